#include "game/daily/api/windows.hpp"
#include "game/daily/calendar/weekly_rewards.hpp"
#include "game/daily/installers.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/lobby/api/feature_entry.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::daily {
namespace {

class CalendarEntry final : public Extends<lobby::FeatureEntryTo<UIWindowDailyReward>, lobby::ILevelButton> {
 public:
  CalendarEntry(const Services& services, WeeklyRewards& calendar, const core::IServerTimeProvider& clock)
      : Extends(services), _calendar(calendar) {
    scope.Add(calendar.Updated().Subscribe([this] { Update(); }));
    scope.Add(clock.IsSynced().Bind([this](bool) { Update(); }));
  }

  tutorials::FeatureType GetFeature() const override { return tutorials::FeatureType::DailyEpisodeReward; }
  std::string_view GetTemplate() const override { return "DailyRewardOpenButtonView"; }
  bool IsActive() const override { return FeatureEntry::IsActive(); }
  const Property<bool>& IsMarked() const override { return _isMarked; }
  bool& IsUnfolded() override { return _calendar.GetModel().IsOpened; }
  std::string_view GetPlacement() const override { return "msg_daily_reward_open_request"; }

 private:
  void Update() { _isMarked.Set(_calendar.IsAnyReadyToClaim()); }

  WeeklyRewards& _calendar;
  Property<bool> _isMarked;
};

}  // namespace

void CalendarInstaller::Install(Container& container) {
  data::BindSheet<DailyRewardWeeklyData>(container);
  player_data::BindUserData<DailyRewardUserModel>(container, "DailyRewardUserDataWeekly");
  container.Bind<WeeklyRewards>().Self().Interfaces();
  container.Bind<CalendarEntry>().As<lobby::FeatureEntry>().Interfaces();
  devtools::BindWindowSample<UIWindowDailyReward>(container);
}

}  // namespace game::daily
