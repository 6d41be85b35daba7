#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/sound/vibrator.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/toggle.hpp"
#include "game/core/api/messages.hpp"
#include "game/platform/api/audio.hpp"
#include "game/player_data/cloud/account_deletion.hpp"
#include "game/player_data/cloud/progress_resolver.hpp"
#include "game/ui/api/window.hpp"

namespace game::player_data {
namespace {

/// A switch for what the player wants to hear and feel. Its row goes where nothing can vibrate.
class AudioSettingToggle final : public Component {
 public:
  void Inject(platform::IPlayerAudioSettingsProvider& settings, const Vibrator& vibrator) {
    _settings = &settings, _vibrator = &vibrator;
  }

  void OnCreated() override {
    if (_setting == platform::AudioSettingType::Haptic && !_vibrator->IsPresent())
      GetObject().GetParent()->SetActive(false);
    auto& toggle = GetObject().Need<Toggle>();
    toggle.SetOnSilently(_settings->IsOnBySavedProgress(_setting));
    scope.Add(toggle.Changed().Subscribe([this](bool isOn) { _settings->ChangeStateInProgress(_setting, isOn); }));
  }

 private:
  platform::AudioSettingType _setting = platform::AudioSettingType::Sound;
  BOOST_DESCRIBE_CLASS(AudioSettingToggle, (), (), (), (_setting))

  platform::IPlayerAudioSettingsProvider* _settings = nullptr;
  const Vibrator* _vibrator = nullptr;
};
COMPONENT(AudioSettingToggle);

/// Compares the progress with the cloud's, and deletes the account.
class SettingsWindow final : public ui::Window {
 public:
  void Inject(IProgressResolver& resolver, IRemoteProgressPresenceProvider& presence, ui::IWindowsService& windows,
              ui::IWaitingScreenService& waiting, AccountDeleteModalBehaviour& deletion, MessageBroker& broker) {
    _resolver = &resolver, _presence = &presence, _windows = &windows, _waiting = &waiting;
    _deletion = &deletion, _broker = &broker;
  }

 private:
  void OnOpening() override {
    activeScope.Add(_remoteProgressButton->Clicked().Subscribe([this] {
      if (activeScope.IsIdle()) activeScope.Start([this] { return ResolveRemoteProgress(); });
      _broker->Publish(core::MessagePlacement("msg_remote_progress_resolve_request"));
    }));
    activeScope.Add(_deleteAccountButton->Clicked().Subscribe([this] {
      _deletion->Execute();
      _broker->Publish(core::MessagePlacement("msg_account_deletion_request"));
    }));
  }

  Task<> ResolveRemoteProgress() {
    try {
      const ProgressStatus status = co_await GetRemoteProgressStatus();
      if (status == ProgressStatus::Outdated)
        co_await _resolver->RunResolutionAsync(false);
      else
        _windows->OpenInHigherLayer<ui::UIWindowWarning>(GetWarning(status));
    } catch (const std::exception&) {
      LogException(std::current_exception(), "RemoteProgress");
      _windows->OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::general_error);
    }
  }

  /// The player waits for the answer, but not for ever.
  Task<ProgressStatus> GetRemoteProgressStatus() {
    constexpr double kPatienceSeconds = 8;
    const ui::WaitingScreenGuard waiting(*_waiting);
    TokenSource patience;
    patience.CancelAfter(kPatienceSeconds);
    co_return (co_await _presence->IsRemoteProgressExist().Quiet(patience.GetToken())).value_or(ProgressStatus::Failed);
  }

  static ui::WarningType GetWarning(ProgressStatus status) {
    if (status == ProgressStatus::Failed) return ui::WarningType::error_no_internet;
    return status == ProgressStatus::UpToDate ? ui::WarningType::cloud_progress_up_to_date
                                              : ui::WarningType::cloud_progress_unauthorized;
  }

  Ref<Button> _remoteProgressButton, _deleteAccountButton;
  BOOST_DESCRIBE_CLASS(SettingsWindow, (ui::Window), (), (), (_remoteProgressButton, _deleteAccountButton))

  IProgressResolver* _resolver = nullptr;
  IRemoteProgressPresenceProvider* _presence = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::IWaitingScreenService* _waiting = nullptr;
  AccountDeleteModalBehaviour* _deletion = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(SettingsWindow);

}  // namespace
}  // namespace game::player_data
