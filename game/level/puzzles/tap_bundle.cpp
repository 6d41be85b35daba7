#include "game/level/puzzles/tap_bundle.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(TapBundle);

void TapBundle::Tap() {
  if (IsSolved()) return;
  CountStep();
  for (auto& stage : GetStages().GetChildren())
    if (stage->IsActive()) Punch(*stage, {0.05f, -0.05f}, 0.3f, 8);
}

Task<> TapBundle::DoNextStep() {
  Tap();
  co_return;
}

}  // namespace game::level
