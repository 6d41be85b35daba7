#include "game/level/puzzles/puzzle_bundle.hpp"

#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/objects/sprites_animator.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"

namespace game::level {

void PuzzleBundle::Initialize(PuzzleFacade& puzzle) {
  _puzzle = puzzle;
  ShowStage(GetStage());
}

bool PuzzleBundle::HasStages() const {
  auto* stages = GetObject().FindChild("stages");
  return stages && stages->GetChildCount() > 0;
}

void PuzzleBundle::SetCurrent(bool isCurrent) {
  for (auto* collider : GetStages().FindAll<Collider>(Search::All)) collider->SetEnabled(isCurrent);
}

void PuzzleBundle::ShowSolved() {
  _stepsDone = GetTotalSteps();
  ShowStage(GetStage());
}

Vec2 PuzzleBundle::GetPositionCenter() const {
  auto* collider = GetStages().Find<Collider>();
  return collider ? collider->GetWorldBounds().Center() : Vec2(GetTransform().GetPosition());
}

void PuzzleBundle::CountStep() {
  ++_stepsDone;
  GoOn();
  Animate(false);
  _puzzle->OnAnySubStepSolved(*this);
}

void PuzzleBundle::Animate(bool isOver) const {
  if (_stepsDone == 0) return;
  const std::string name =
      GetTotalSteps() > 1 ? fmt::format("{}{}", GetTrigger(), _stepsDone) : std::string(GetTrigger());
  for (auto* animator : GetObject().FindAll<Animator>()) isOver ? animator->Play(name, 1) : animator->SetTrigger(name);
  constexpr int kLastFrame = std::numeric_limits<int>::max();
  for (auto* animator : GetObject().FindAll<SpritesAnimator>())
    if (animator->HasAnimation(name)) animator->ForcePlay(name, false, isOver ? kLastFrame : 0);
}

int PuzzleBundle::GetStage() const {
  return _stepsDone * (int(GetStages().GetChildCount()) - 1) / std::max(1, GetTotalSteps());
}

void PuzzleBundle::ShowStage(int stage) {
  _stage = stage;
  auto stages = GetStages().GetChildren();
  for (std::size_t i = 0; i < stages.size(); ++i) stages[i]->SetActive(int(i) == stage);
}

void PuzzleBundle::GoOn() {
  constexpr float kPictureSeconds = 0.09f;
  const int goal = GetStage();
  _change.Kill();
  ShowStage(std::min(_stage + 1, goal));
  if (_stage == goal) return;
  _change = Counter(*this, float(_stage), float(goal), kPictureSeconds * float(goal - _stage), [this](float stage) {
              ShowStage(int(stage));
            }).Ease(Ease::Linear);
}

}  // namespace game::level
