#include "game/level/modes/spawn_strategy.hpp"

#include "game/level/api/hidden_object.hpp"

namespace game::level {

bool LevelObjectsSpawnStrategyMaxCountOnStart::ObjectsGroup::AllAppeared() {
  while (appearedCount < objects.size() && objects[appearedCount]->IsFound()) ++appearedCount;
  return appearedCount == objects.size();
}

void LevelObjectsSpawnStrategyMaxCountOnStart::Initialize(std::vector<IHiddenObject*> objects) {
  _groups.clear();
  for (auto* object : objects) {
    _groups[object->GetID()].objects.push_back(object);
    object->HideImmediately();
  }
  if (_groups.empty()) return;
  // Round by round, so that all pictures are there before a second copy of one.
  std::size_t shownCount = std::max<std::size_t>(std::max(_maxShownObjectsCount, 0), _groups.size());
  for (std::size_t turn = 0; turn <= objects.size();)
    for (auto& [_, group] : _groups)
      if (turn++ < shownCount)
        if (auto* object = group.TakeNext()) object->ShowImmediately();
}

void LevelObjectsSpawnStrategyMaxCountOnStart::TrySpawnNextOnFound(IHiddenObject& found) {
  auto own = _groups.find(found.GetID());
  if (own == _groups.end()) return;
  auto* group = own->second.AllAppeared() ? FindGroupWithObjectsLeft() : &own->second;
  if (group) group->TakeNext()->AnimateShow();
}

void LevelObjectsSpawnStrategyMaxCountOnStart::TrySpawnNextWithoutFoundItems(
    IHiddenObject& found, const std::vector<int>& savedFoundIndexes) {
  auto own = _groups.find(found.GetID());
  if (own == _groups.end()) return;
  auto isLeft = [&](IHiddenObject* object) {
    return std::ranges::find(savedFoundIndexes, object->GetIndexOnMap()) == savedFoundIndexes.end();
  };
  auto tryShowNext = [&](ObjectsGroup& group) {
    auto* next = group.TakeNext();
    if (!next || !isLeft(next)) return false;
    next->AnimateShow();
    return true;
  };
  if (tryShowNext(own->second)) return;
  auto* other = FindGroupWithObjectsLeft();
  if (other && std::ranges::any_of(other->objects, isLeft)) tryShowNext(*other);
}

auto LevelObjectsSpawnStrategyMaxCountOnStart::FindGroupWithObjectsLeft() -> ObjectsGroup* {
  auto found = std::ranges::find_if(_groups, [](auto& group) { return !group.second.AllAppeared(); });
  return found == _groups.end() ? nullptr : &found->second;
}

}  // namespace game::level
