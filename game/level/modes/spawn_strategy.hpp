#pragma once
#include "engine/records/ordered_map.hpp"
#include "game/level/api/game_mode.hpp"

namespace game::level {

/// Shows a limited number of objects at the start, at least one of each picture; each find brings the next copy.
class LevelObjectsSpawnStrategyMaxCountOnStart final : public ILevelObjectsSpawnStrategy {
 public:
  explicit LevelObjectsSpawnStrategyMaxCountOnStart(int maxShownObjectsCount = 30)
      : _maxShownObjectsCount(maxShownObjectsCount) {}

  void Initialize(std::vector<IHiddenObject*> objects) override;
  void TrySpawnNextOnFound(IHiddenObject& found) override;
  void TrySpawnNextWithoutFoundItems(IHiddenObject& found, const std::vector<int>& savedFoundIndexes) override;

 private:
  /// The copies of one picture. Those in front were shown, passed over, or found in an earlier visit.
  struct ObjectsGroup {
    std::vector<IHiddenObject*> objects;
    std::size_t appearedCount = 0;

    bool AllAppeared();
    /// Null after the last one.
    IHiddenObject* TakeNext() { return AllAppeared() ? nullptr : objects[appearedCount++]; }
  };
  ObjectsGroup* FindGroupWithObjectsLeft();

  int _maxShownObjectsCount;
  OrderedMap<std::string, ObjectsGroup> _groups;
};

}  // namespace game::level
