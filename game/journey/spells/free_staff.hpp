#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/timers.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::journey {

/// Whoever has no staff left gets one after a time, which also passes away from the map. It lives in the journey's
/// scene.
class FreeStaff final : public Implements<IInitializable> {
 public:
  using Abilities = player_data::ValuableStorage<AbilityType>;
  using Boosters = player_data::ValuableStorage<currencies::MetaBoosterType>;

  FreeStaff(player_data::IUserDataProvider<JourneyModeProgress>& progress,
            player_data::IUserDataProvider<Abilities>& abilities, player_data::IUserDataProvider<Boosters>& boosters,
            player_data::ISaveTriggerProvider& save, data::ISheetDataProvider<JourneyVariablesData>& variables,
            core::IServerTimeProvider& clock, core::ITimerService& timers,
            currencies::IValuableDisplayController& counter)
      : _progress(progress),
        _abilities(abilities),
        _boosters(boosters),
        _save(save),
        _variables(variables),
        _clock(clock),
        _timers(timers),
        _counter(counter) {}

  void Initialize() override;

 private:
  AbilityChargesModel& GetModel() { return _progress.GetData().AbilitiesModel.AbilityChargesModel; }
  /// Older saves kept charges of their own.
  void ConvertCharges();
  void Wait();

  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::IUserDataProvider<Abilities>& _abilities;
  player_data::IUserDataProvider<Boosters>& _boosters;
  player_data::ISaveTriggerProvider& _save;
  data::ISheetDataProvider<JourneyVariablesData>& _variables;
  core::IServerTimeProvider& _clock;
  core::ITimerService& _timers;
  currencies::IValuableDisplayController& _counter;

  std::unique_ptr<core::ITimer> _timer;
  Subscription _onAmount;
};

}  // namespace game::journey
