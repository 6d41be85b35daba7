#include "game/boosters/coins/win_wheel_rewards.hpp"

namespace game::boosters {

data::Rewards WinWheelRewardsProvider::GetAllRewardsOrderedByValue() const {
  const auto& rows = _coins.GetSheetData();
  if (rows.empty()) return {};
  const CoinsSheetData& coins = rows.begin()->second;
  std::array amounts{coins.CoinsWin1, coins.CoinsWin2, coins.CoinsWin3, coins.CoinsWin4};
  std::ranges::sort(amounts);
  data::Rewards rewards;
  for (int amount : amounts)
    rewards.push_back(std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, amount));
  return rewards;
}

}  // namespace game::boosters
