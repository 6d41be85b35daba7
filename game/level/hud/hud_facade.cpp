#include "game/level/hud/hud_facade.hpp"

#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(HudFacade);

float HudFacade::GetTopHudPanelWithUnsafeAreaHeightPercentage() const {
  return 1 - _screen->GetPoint(*_goalsPanel, {0, 0}).y / _screen->GetSize().y;
}

float HudFacade::GetBottomHudPanelWithUnsafeAreaHeightPercentage() const {
  return _screen->GetPoint(*_tasksPanel, {0, 1}).y / _screen->GetSize().y;
}

}  // namespace game::level
