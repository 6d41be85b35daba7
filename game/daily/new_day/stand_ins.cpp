#include "game/daily/new_day/stand_ins.hpp"

#include "engine/files/preferences.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/timers.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::daily {
namespace {
class StandInTimer final
    : public Implements<IRewardsTimerService, core::IInitializable<core::PreloaderInitializeState>> {
 public:
  StandInTimer(core::IServerTimeProvider& clock, core::ITimerService& timers, Preferences& preferences)
      : _clock(clock), _timers(timers), _preferences(preferences) {}
  void Initialization() override {
    scope.Add(_clock.IsSynced().Bind([this](bool synced) {
      if (!synced || _timer) return;
      auto stored = DateTime::Parse(_preferences.GetText("stand_in_reset"));
      Start(stored ? *stored : Next());
    }));
  }
  DateTime Next() {
    auto next = _clock.GetServerTime().Date().AddDays(1);
    _preferences.SetText("stand_in_reset", next.ToIso());
    return next;
  }
  void Start(DateTime at) {
    _timer = _timers.Create(
        {.Time = at, .IsServerTimeBased = true}, [this](double s) { _data.Set({TimeSpan::FromSeconds(s), true}); },
        [this] {
          for (auto* r : _resetters) r->OnRewardsTimerReset();
          auto next = Next();
          scope.Start([this, next]() -> Task<> {
            co_await NextFrame();
            Start(next);
          });
        });
    _timer->Start();
  }
  const Property<TimerData>& GetTimerData() const override { return _data; }
  Subscription Register(IRewardsTimeResetter& r) override {
    _resetters.push_back(&r);
    return {};
  }
  core::IServerTimeProvider& _clock;
  core::ITimerService& _timers;
  Preferences& _preferences;
  std::unique_ptr<core::ITimer> _timer;
  std::vector<IRewardsTimeResetter*> _resetters;
  Property<TimerData> _data;
  Scope scope;
};
class StandInFeatures final : public Implements<tutorials::IFeatureUnlockProvider> {
 public:
  bool IsUnlocked(tutorials::FeatureType) const override { return true; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
};
}  // namespace
void StandIns::Install(Container& c) {
  c.Bind<StandInTimer>().Interfaces();
  c.Bind<StandInFeatures>().Interfaces();
}
}  // namespace game::daily
