#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/energy/energy_tables.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/one_time_events.hpp"

namespace game::currencies {

/// What a new player has. Only the first row counts.
struct ValuablesInitialData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"ValuablesInitialData", "ValuablesInitial"};
  BOOST_DESCRIBE_CLASS(ValuablesInitialData, (data::RewardableSheetData), (), (), ())
};

/// Gives it to each player once. What they have already stays as it is.
class ValuablesInitialDataSetup final
    : public Implements<core::IInitializable<core::PostRemoteFetchedInitializeState>> {
 public:
  ValuablesInitialDataSetup(const data::ISheetDataProvider<ValuablesInitialData>& amounts,
                            const data::ISheetDataProvider<EnergyConfigData>& energy,
                            IUserDataValuableStorageAdapter& valuables, tutorials::IOneTimeEventsProvider& events,
                            player_data::IUserDataContainerBinder& progress)
      : _amounts(amounts), _energy(energy), _valuables(valuables), _events(events), _progress(progress) {}

  void Initialization() override;

 private:
  void TrySetupInitialValues();
  void AddStartValue(const data::IReward& reward);

  const data::ISheetDataProvider<ValuablesInitialData>& _amounts;
  const data::ISheetDataProvider<EnergyConfigData>& _energy;
  IUserDataValuableStorageAdapter& _valuables;
  tutorials::IOneTimeEventsProvider& _events;
  player_data::IUserDataContainerBinder& _progress;
  Subscription _onOverride;
};

}  // namespace game::currencies
