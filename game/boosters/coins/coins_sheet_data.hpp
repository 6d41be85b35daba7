#pragma once
#include "game/data/api/sheets.hpp"

namespace game::boosters {

/// What coins in levels are worth. Only the first row counts.
struct CoinsSheetData {
  static constexpr data::Sheet kSheet{"CoinsSheetData", "Coins"};
  int CoinsPerCoin = 0, CoinsPerStack = 0;
  /// How many stacks may be taken a day.
  int StacksDailyLimit = 0;
  int CoinsWin1 = 0, CoinsWin2 = 0, CoinsWin3 = 0, CoinsWin4 = 0;
  int ShopCoinsPerRV = 0, ShopCoinsLimit = 0, AnimationFlyCoinsCount = 0;
  BOOST_DESCRIBE_CLASS(CoinsSheetData, (),
                       (CoinsPerCoin, CoinsPerStack, StacksDailyLimit, CoinsWin1, CoinsWin2, CoinsWin3, CoinsWin4,
                        ShopCoinsPerRV, ShopCoinsLimit, AnimationFlyCoinsCount),
                       (), ())
};

}  // namespace game::boosters
