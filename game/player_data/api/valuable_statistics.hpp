#pragma once
#include "engine/records/json.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// How much the player has spent and received of each valuable of one kind.
template <class T>
struct ValuableStorageStatistics {
  OrderedMap<T, int> SpendAmount, ReceiveAmount;

  void OnChangeAmount(T type, int amount) { (amount < 1 ? SpendAmount : ReceiveAmount)[type] += std::abs(amount); }
  /// Of all valuables where none is named.
  int GetSpendAmount(const std::vector<T>& types = {}) const { return Sum(SpendAmount, types); }
  int GetReceiveAmount(const std::vector<T>& types = {}) const { return Sum(ReceiveAmount, types); }

  BOOST_DESCRIBE_CLASS(ValuableStorageStatistics, (), (SpendAmount, ReceiveAmount), (), ())

 private:
  static int Sum(const OrderedMap<T, int>& amounts, const std::vector<T>& types) {
    int sum = 0;
    for (auto& [type, amount] : amounts)
      if (types.empty() || std::ranges::find(types, type) != types.end()) sum += amount;
    return sum;
  }
};

}  // namespace game::player_data
