/*
 * Gathers what is known about the player and opens a way to the help desk. Open tries the help
 * page first and falls back to mail, then to the clipboard. Before the page opens, the progress
 * and the remote configuration are encrypted and sent off in the background, and their links
 * travel with the facts. A failure while gathering costs only these details, not the page.
 */
#include "game/platform/support/feedback.hpp"

#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::platform {

const Logger kLogger("Feedback");

/// A way that fails is none, and the next one is tried.
static bool Try(const std::function<bool()>& open) {
  // Stays false when the call throws, so an exception and a plain refusal look the same to the
  // caller.
  bool isOpen = false;
  CallGuarded([&] { isOpen = open(); });
  return isOpen;
}

// ---- what is known

PlayerFactsProvider::PlayerFactsProvider(IDevice& device, IPublisher& publisher, IAttribution& attribution,
                                         const Remote<data::ExperimentNameRemoteModel>& experiment,
                                         const Remote<data::ExperimentCohortRemoteModel>& cohort,
                                         player_data::IUserDataProvider<ads::AdsUserModel>& ads,
                                         currencies::IUserDataValuableStorageAdapter& valuables,
                                         shop::IPaidUserStatusProvider& status)
    : _device(device),
      _publisher(publisher),
      _experiment(experiment),
      _cohort(cohort),
      _ads(ads),
      _valuables(valuables),
      _status(status) {
  // Runs in the background from construction on. GetFacts doesn't wait for it, so facts taken
  // early go out without the id.
  scope.Start([this, &attribution]() -> Task<> { _advertisingId = co_await attribution.GetAdvertisingId(); });
}

PlayerFacts PlayerFactsProvider::GetFacts() const {
  // The value at this moment; later changes don't reach facts already taken.
  const auto count = [this](const currencies::Valuable& type) { return _valuables.GetReactiveProperty(type).Get(); };
  return {.deviceId = _device.GetId(),
          .advertisingId = _advertisingId,
          .version = _device.GetVersion(),
          .history = _publisher.GetHistory(),
          .totalSeconds = _publisher.GetIdentity().totalSeconds,
          .utcNow = _device.GetUtcTime(),
          .experiment = _experiment.GetModel().Name,
          .cohort = _cohort.GetModel().Cohort,
          .hasNoAds = _ads.GetData().NoAds,
          .valuables = {.Hint = count(boosters::BoosterType::Search),
                        .Pointer = count(boosters::BoosterType::Compass),
                        .Magnet = count(boosters::BoosterType::Magnet),
                        .Coins = count(currencies::CurrencyType::Coin)},
          .paidUserType = _status.GetPaidUserType().Get()};
}

// ---- the ways to the help desk

void Feedback::Open() {
  // Checked first, as the page and the uploads need a connection. Mail is the way out both when
  // the page is switched off and when it fails to open.
  if (!_device.IsOnline())
    _windows.OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::error_no_internet);
  else if (!_setting.GetModel().IsEnabled || !OpenPage())
    OpenMail();
}

bool Feedback::OpenPage() {
  boost::json::object config;
  // Whoever needs help gets it, whatever fails here.
  CallGuarded([&] {
    const std::string progress = Upload("progress", [this] {
      return _serialization.Serialize(_progress.GetProgress(), player_data::ProgressSourceType::Local);
    });
    const std::string configuration = Upload("remote_config", [this] { return data::SerializeAll(_models); });
    PlayerFacts facts = _facts.GetFacts();
    // GetFacts leaves the links to its caller, because they exist only after both uploads have
    // been started.
    facts.progressLink = progress, facts.configurationLink = configuration;
    // Assigned last: if anything above throws, the object stays empty and the page opens without
    // the facts.
    config = GetFeedbackConfig(facts);
  });
  return Try([&] { return _support.OpenHelp(config); });
}

std::string Feedback::Upload(std::string_view prefix, const std::function<std::string()>& getText) {
  // The prefix keeps the two files of one request apart, and the time, exact to the second,
  // separates one request from the next.
  const std::string key = fmt::format("{}/progresses/{}_{}.zelmor", _device.GetId(), prefix,
                                      _clock.GetLocalTime().ToString("yyyy_MM_dd_HH_mm_ss"));
  // The text is made and encrypted right here, before the task starts. It is thus a snapshot of
  // this moment, and an error in making it reaches the guard in OpenPage, while a failed upload is
  // only logged.
  scope.Start([this, key, text = _encryptor.Encrypt(getText())]() -> Task<> {
    try {
      co_await _uploads.Upload(key, text);
      kLogger.Debug("{0} is uploaded", key);
    } catch (const std::exception& error) {
      kLogger.Warning("{0} can't be uploaded: {1}", key, error.what());
    }
  });
  // Given out while the upload may still be running, so the link can lead nowhere for a while, or
  // for good if the upload fails.
  return _uploads.GetLink(key);
}

void Feedback::OpenMail() {
  const std::string address = UploadSettings::Read(_data).MailAddress;
  // Without an address neither mail nor clipboard is of use, so the player gets a general error.
  if (address.empty()) return void(_windows.OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::general_error));
  const std::string subject = fmt::format("{} Feedback v. {}", _device.GetProductName(), _device.GetVersion());
  if (Try([&] { return _support.OpenMail(address, subject, ""); })) return;
  // The last resort when no mail can be opened: the address is copied and shown, so the player can
  // write from elsewhere.
  _device.SetClipboard(address);
  _device.ShowMessage(address);
}

namespace {

// Hands a press straight to Feedback, which must be injected before the first press.
class ButtonFeedback final : public ui::ActionButton {
 public:
  void Inject(Feedback& feedback) { _feedback = &feedback; }

 private:
  void Execute() override { _feedback->Open(); }
  Feedback* _feedback = nullptr;
};
COMPONENT(ButtonFeedback);

}  // namespace
}  // namespace game::platform
