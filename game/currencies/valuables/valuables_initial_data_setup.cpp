#include "game/currencies/valuables/valuables_initial_data_setup.hpp"

#include "engine/log/logger.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"

namespace game::currencies {

constexpr std::string_view kEvent = "ValuablesInitialEvent";

void ValuablesInitialDataSetup::Initialization() {
  TrySetupInitialValues();
  _onOverride = _progress.OverrideCompleted().Subscribe([this] { TrySetupInitialValues(); });
}

void ValuablesInitialDataSetup::TrySetupInitialValues() {
  if (_events.IsCompleted(kEvent)) return;
  if (auto& rows = _amounts.GetSheetData(); !rows.empty())
    for (auto& reward : rows.begin()->second.rewards) AddStartValue(*reward);
  if (auto& rows = _energy.GetSheetData(); !rows.empty()) AddStartValue(rows.begin()->second.StartEnergy);
  _events.Complete(kEvent);
}

void ValuablesInitialDataSetup::AddStartValue(const data::IReward& reward) {
  const auto type = TryGetRewardValuableType(reward);
  if (!type) return LogException(InformationException("A new player can't begin with " + reward.ToString()));
  const int amount = _valuables.GetReactiveProperty(*type).Get();
  const Logger log("ValuablesInitialSetup");
  if (amount > 0) return log.Information("{0} is not added to the {1} that the player has", reward.ToString(), amount);
  _valuables.TryChangeAmount(*type, dynamic_cast<const data::AReward&>(reward).Value);
  log.Information("{0} has been added to the storage", reward.ToString());
}

}  // namespace game::currencies
