#include "game/core/api/placements.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/daily/installers.hpp"
#include "game/daily/levels/daily_level_launcher.hpp"
#include "game/daily/levels/day_star_sound.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/lobby/api/feature_entry.hpp"
#include "game/platform/api/bind_sounds.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::daily {
namespace {

/// The list on the home tab. A level that waits there marks it until the player has looked, each day.
class DailyLevelsList final : public Implements<lobby::IHomeList> {
 public:
  DailyLevelsList(const DailyBundles& bundles, const lobby::FeatureEntry::Services& services,
                  const tutorials::IUnlockConditionTexts& conditions)
      : _bundles(bundles), _services(services), _conditions(conditions) {}

  lobby::HomeScreenType GetType() const override { return lobby::HomeScreenType::Daily; }
  std::string_view GetTitle() const override { return "daily_levels_title"; }
  std::string_view GetScreen() const override { return "DailyBundleScreen"; }
  std::string GetLock() const override { return IsOpen() ? "" : _conditions.GetText(kFeature); }
  bool IsMarked() const override {
    return _services.clock.IsSynced().Get() && IsOpen() && _bundles.HasActiveLevel().Get() &&
           _lookedOn != GetToday(_services.clock);
  }
  Task<bool> Prepare(Token) override {
    if (_services.clock.IsSynced().Get()) _lookedOn = GetToday(_services.clock);
    return lobby::CanSeeDays(_services);
  }

 private:
  static constexpr auto kFeature = tutorials::FeatureType::DailyLevels;
  bool IsOpen() const { return _services.features.IsUnlocked(kFeature); }

  const DailyBundles& _bundles;
  const lobby::FeatureEntry::Services& _services;
  const tutorials::IUnlockConditionTexts& _conditions;
  DateTime _lookedOn;
};

}  // namespace

void DailyBundlesInstaller::Install(Container& container) {
  data::BindSheet<DailyLevelBundleData>(container);
  data::BindSheet<DailyLevelConfigData>(container);
  data::BindSheet<DailyLevelsGlobalConfigData>(container);
  data::BindSheet<DailyLevelBundleRewardData>(container);
  player_data::BindUserData<DailyBundleUserModel>(container, "DailyBundleUserData");
  container.Bind<DailyLevelTables>().Self().Interfaces();
  container.Install<DailyGameplayInstaller>();
  container.Bind<DailyBundles>().Self().Interfaces();
  container.Bind<DailyGameLauncher>().Self();
  container.Bind<DailyLevelsList>().Interfaces();
  container.Bind<DayStarSound>().Interfaces();
  namespace placements = core::placements;
  platform::BindSounds(container, {{placements::kDailyLevelFinishedShow, "eventwin"},
                                   {placements::kDailyLevelFinishedStarShow, "points"},
                                   {placements::kDailyFlightOfStar, "daily_flight_of_star"},
                                   {placements::kDailyProgressBarStartCollected, "daily_progress_bar_star_collected"},
                                   {placements::kDailyChestProgress, "daily_chest_progress"},
                                   {placements::kDailyDaySelected, "daily_day_selected"},
                                   {placements::kDailyLevelFinished, "end_lvl"}});
  devtools::BindWindowSample<currencies::UIWindowDailyLevelReward>(container, [] {
    auto gifts = std::make_shared<currencies::NewGifts>();
    gifts->rewards = {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Energy, 15),
                      std::make_shared<data::RewardBooster>(boosters::BoosterType::Compass, 2)};
    return currencies::UIWindowDailyLevelReward::Payload{gifts};
  });
}

}  // namespace game::daily
