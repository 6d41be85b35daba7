#include "game/daily/levels/daily_bundles_installer.hpp"

#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/daily/gifts/gift_window.hpp"
#include "game/daily/levels/daily_level_launcher.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/platform/api/audio.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::daily {
namespace {

/// The list on the home tab.
class DailyLevelsList final : public Implements<lobby::IHomeList> {
 public:
  DailyLevelsList(const DailyBundles& bundles, const tutorials::IFeatureUnlockProvider& features,
                  const core::IServerTimeProvider& clock, ui::IErrorWindowOpenerService& errors,
                  ui::IWaitingScreenService& waiting, const tutorials::IUnlockConditionTexts& conditions)
      : _bundles(bundles),
        _features(features),
        _clock(clock),
        _errors(errors),
        _waiting(waiting),
        _conditions(conditions) {}

  lobby::HomeScreenType GetType() const override { return lobby::HomeScreenType::Daily; }
  std::string_view GetTitle() const override { return "daily_levels_title"; }
  std::string_view GetScreen() const override { return "DailyBundleScreen"; }
  std::string GetLock() const override {
    return _features.IsUnlocked(tutorials::FeatureType::DailyLevels)
               ? ""
               : _conditions.GetText(tutorials::FeatureType::DailyLevels);
  }
  bool IsMarked() const override {
    return _clock.IsSynced().Get() && _features.IsUnlocked(tutorials::FeatureType::DailyLevels) &&
           _bundles.HasActiveLevel().Get();
  }
  /// Its days are counted by the trusted clock.
  Task<bool> Prepare(Token) override {
    if (!_clock.IsSynced().Get()) {
      ui::WaitingScreenGuard waiting(_waiting);
      co_await core::HasServerTime(_clock);
    }
    co_return !_errors.TryOpenNoInternetWindow();
  }

 private:
  const DailyBundles& _bundles;
  const tutorials::IFeatureUnlockProvider& _features;
  const core::IServerTimeProvider& _clock;
  ui::IErrorWindowOpenerService& _errors;
  ui::IWaitingScreenService& _waiting;
  const tutorials::IUnlockConditionTexts& _conditions;

 public:
  Scope scope;
};

class DailyMessageSoundBinder final : public MessageReceiver<core::IMessagePlacement> {
 public:
  DailyMessageSoundBinder(MessageBroker& broker, platform::IAudioEvents& audio)
      : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const core::IMessagePlacement& message) override {
    namespace placements = core::placements;
    static constexpr std::pair<std::string_view, std::string_view> kSounds[]{
        {placements::kDailyLevelFinishedShow, "eventwin"},
        {placements::kDailyLevelFinishedStarShow, "points"},
        {placements::kDailyFlightOfStar, "daily_flight_of_star"},
        {placements::kDailyProgressBarStartCollected, "daily_progress_bar_star_collected"},
        {placements::kDailyChestProgress, "daily_chest_progress"},
        {placements::kDailyLevelFinished, "end_lvl"},
    };
    const std::string placement = message.GetPlacement();
    for (auto& [name, clip] : kSounds)
      if (name == placement) _audio.PlayOneShot(clip);
  }

  platform::IAudioEvents& _audio;
};

}  // namespace

void DailyBundlesInstaller::Install(Container& container) {
  data::BindSheet<DailyLevelBundleData>(container);
  data::BindSheet<DailyLevelConfigData>(container);
  data::BindSheet<DailyLevelBundleRewardData>(container);
  player_data::BindUserData<DailyBundleUserModel>(container, "DailyBundleUserData");
  container.Bind<DailyLevelTables>().Self().Interfaces();
  container.Install<DailyGameplayInstaller>();
  container.Bind<DailyBundles>().Self().Interfaces();
  container.Bind<DailyGameLauncher>().Self();
  container.Bind<DailyLevelsList>().Interfaces();
  container.Bind<DailyMessageSoundBinder>().Interfaces();
  devtools::BindWindowSample<UIWindowDailyLevelReward>(container, [] {
    auto gifts = std::make_shared<NewGifts>();
    gifts->rewards = {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Energy, 15),
                      std::make_shared<data::RewardBooster>(boosters::BoosterType::Compass, 2)};
    return UIWindowDailyLevelReward::Payload{gifts};
  });
}

}  // namespace game::daily
