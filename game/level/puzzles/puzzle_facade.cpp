#include "game/level/puzzles/puzzle_facade.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/puzzles/all_location_puzzles.hpp"

namespace game::level {

COMPONENT(PuzzleFacade);

/// The last step is seen before the item comes.
constexpr float kRevealSeconds = 0.35f;

bool PuzzleFacade::CanBeSolved() const {
  auto steps = GetObject().FindAll<PuzzleBundle>();
  return GetObject().FindAll<HiddenObject>().size() == 1 && !steps.empty() &&
         std::ranges::all_of(steps, [](auto* step) { return step->CanBeSolved(); });
}

void PuzzleFacade::Initialize(AllLocationPuzzles& all) {
  _all = all;
  _hiddenObject = GetObject().Find<HiddenObject>(Search::All);
  _bundles = GetObject().FindAll<PuzzleBundle>();
  for (auto* step : _bundles) step->Initialize(*this);
  scope.Add(_hiddenObject->Found().Subscribe([this](IHiddenObject&) {
    _all->OnHintDone(*this);
    Refresh();
  }));
  if (IsHiddenCollected())
    for (auto* step : _bundles) step->ShowSolved();
  Refresh();
}

void PuzzleFacade::OnOpen() {
  for (auto* step : _bundles) step->OnOpen();
  Refresh();
}

void PuzzleFacade::Refresh() {
  auto* current = GetCurrentStep();
  for (auto* step : _bundles) step->SetCurrent(!step->IsSolved() && (_inAnyOrder || step == current));
  if (!IsHiddenCollected()) return _hiddenObject->GetObject().SetActive(IsSolved());
  for (auto& object : _deactivateObjectsOnFound) object->SetActive(false);
}

PuzzleBundle* PuzzleFacade::GetCurrentStep() const {
  auto step = std::ranges::find_if(_bundles, [](auto* bundle) { return !bundle->IsSolved(); });
  return step == _bundles.end() ? nullptr : *step;
}

bool PuzzleFacade::IsStarted() const {
  return std::ranges::any_of(_bundles, [](auto* step) { return step->GetStepsDone() > 0; });
}

int PuzzleFacade::GetStepsLeft() const {
  int left = 0;
  for (auto* step : _bundles) left += step->GetStepsLeft();
  return left;
}

void PuzzleFacade::OnAnySubStepSolved(PuzzleBundle& step) {
  _all->OnHintDone(*this);
  _all->OnStepSolved(step.GetObject().GetName(), IsSolved());
  if (!IsSolved()) return Refresh();
  for (auto* done : _bundles) done->SetCurrent(false);
  activeScope.Start([this]() -> Task<> {
    co_await Delay(kRevealSeconds);
    if (!IsHiddenCollected()) _hiddenObject->AnimateShow();
  });
}

void PuzzleFacade::OnPickedUp() { _all->PauseHint(*this); }
void PuzzleFacade::OnPutBack() { _all->ResumeHint(*this); }

HintPlaces PuzzleFacade::GetHintPlaces() const {
  auto* step = GetCurrentStep();
  return step ? step->GetHintPlaces() : HintPlaces{{_hiddenObject.Get()}, {_hiddenObject.Get()}};
}

Task<> PuzzleFacade::DoNextStep() {
  if (auto* step = GetCurrentStep()) co_return co_await step->DoNextStep();
  _hiddenObject->ForceFind();
}

}  // namespace game::level
