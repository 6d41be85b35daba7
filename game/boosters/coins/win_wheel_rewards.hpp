#pragma once
#include "game/boosters/coins/coins_sheet_data.hpp"
#include "game/data/api/rewards.hpp"

namespace game::boosters {

/// What a wheel after a won level brings.
class WinWheelRewardsProvider final {
 public:
  explicit WinWheelRewardsProvider(const data::ISheetDataProvider<CoinsSheetData>& coins) : _coins(coins) {}
  /// Coins, the fewest first; nothing while nobody knows what coins are worth.
  data::Rewards GetAllRewardsOrderedByValue() const;

 private:
  const data::ISheetDataProvider<CoinsSheetData>& _coins;
};

}  // namespace game::boosters
