#include "game/level/objects/goals_first.hpp"

#include "engine/scene/component_type.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/meta_items.hpp"

namespace game::level {

COMPONENT(GoalsFirst);

bool GoalsFirst::TakesTouch(Vec2 worldPoint) const {
  if (_isAsking) return false;
  _isAsking = true;
  Object* behind = (*_renderer)->FindAt(_screen->ToPixels(GetObject())(worldPoint)).object;
  _isAsking = false;
  for (; behind; behind = behind->GetParent()) {
    const auto* goal = behind->Get<IHiddenObject>();
    if ((goal && !goal->IsFound()) || behind->Get<IMetaItem>()) return false;
  }
  return true;
}

}  // namespace game::level
