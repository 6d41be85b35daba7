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

}  // namespace game::player_data
