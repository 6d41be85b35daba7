#pragma once
#include "engine/async/property.hpp"
#include "game/currencies/api/spawned_valuables.hpp"

namespace game::player_data {

/// How much the player has of each valuable of one kind; never less than nothing.
template <class T>
class ValuableStorage {
 public:
  int GetAmount(T type);
  const Property<int>& GetReactiveProperty(T type);
  bool CanChangeAmount(T type, int amount);
  /// False, and no change, if there is too little.
  bool TryChangeAmount(T type, int amount);
  void AddNewValuableIfNotExists(T type, int amount);

  /// The valuable, its new amount and the change; also for a change of 0.
  const Signal<T, int, int>& OnValuableChanged() const { return _changed; }

  currencies::SpawnedValuablesContainer& GetSpawnedValuablesOnAllSeasons() { return _spawned; }

 private:
  OrderedMap<T, Property<int>> _amounts;
  currencies::SpawnedValuablesContainer _spawned;
  Signal<T, int, int> _changed;

  BOOST_DESCRIBE_CLASS(ValuableStorage, (), (), (), (_amounts, _spawned))
  FIELD_RULES(ValuableStorage, {"_amounts", kNoMarks, "amounts"},
              {"_spawned", kNoMarks, "SpawnedValuablesOnAllSeasons"})
};

}  // namespace game::player_data
