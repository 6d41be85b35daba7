#include "game/level/hud/goal_view.hpp"

#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(GoalView);

void GoalView::Setup(const HiddenObjectProgressDTO& goal) {
  SetPicture({});
  _closeUp->SetActive(goal.IsInsideLocation);
  ChangeProgress(goal);
  scope.Start([this] { return LoadPicture(); });
}

Task<> GoalView::LoadPicture() { SetPicture(co_await _assets->LoadSpriteAsync(GetNameKey())); }

void GoalView::ChangeProgress(const HiddenObjectProgressDTO& goal) {
  if (goal.Progress.Current < _goal.Progress.Current) return;  // a later find was quicker
  _goal = goal;
  ShowProgress(goal.Progress.Current, goal.Progress.Target);
}

}  // namespace game::level
