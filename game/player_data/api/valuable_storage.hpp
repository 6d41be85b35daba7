#pragma once
#include "engine/async/property.hpp"
#include "game/currencies/api/spawned_valuables.hpp"

namespace game::player_data {

/// How much the player has of each valuable of one kind; never less than nothing.
template <class T>
class ValuableStorage {
 public:
  /// What the player never had is there from now on, with 0.
  int GetAmount(T type) { return GetReactiveProperty(type).Get(); }
  const Property<int>& GetReactiveProperty(T type);
  bool HasValuable(T type) const { return _amounts.contains(type); }
  /// False, and no change, if there is too little. Ends at the largest amount.
  bool TryChangeAmount(T type, int amount);
  /// Of a new player.
  void AddNewValuableIfNotExists(T type, int amount) { _amounts.try_emplace(type, amount); }
  /// In the order in which the player first had them.
  const OrderedMap<T, Property<int>>& GetValuables() const { return _amounts; }

  /// The valuable, its new amount and the change; also for a change of 0.
  const Signal<T, int, int>& OnValuableChanged() const { return _changed; }

  currencies::SpawnedValuablesContainer& GetSpawnedValuablesOnAllSeasons() { return _spawned; }

  /// Nobody owes anything.
  void Repair() {
    for (auto& [type, amount] : _amounts) amount.Set(std::max(amount.Get(), 0));
  }

 private:
  OrderedMap<T, Property<int>> _amounts;
  currencies::SpawnedValuablesContainer _spawned;
  Signal<T, int, int> _changed;

  BOOST_DESCRIBE_CLASS(ValuableStorage, (), (), (), (_amounts, _spawned))
  FIELD_RULES(ValuableStorage, {"_amounts", kNoMarks, "amounts"},
              {"_spawned", kNoMarks, "SpawnedValuablesOnAllSeasons"})
};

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
