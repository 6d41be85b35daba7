#include "game/level/puzzles/all_location_puzzles.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"

namespace game::level {

COMPONENT(AllLocationPuzzles);

namespace {

constexpr float kHintSeconds = 0.8f, kBetweenSeconds = 1.5f;
constexpr int kMaxSteps = 100;

}  // namespace

void AllLocationPuzzles::Inject(MessageBroker& broker, tutorials::IHandTutorialFactory& hands,
                                boosters::ICircleHintFactory& circles,
                                analytics::IAnalyticsEventsLevelObjects& tracker) {
  _broker = &broker;
  _handFactory = &hands;
  _circleFactory = &circles;
  _tracker = &tracker;
}

void AllLocationPuzzles::Initialize(const Object& content, LevelMediator* mediator) {
  _mediator = mediator;
  _puzzlesFacades = content.FindAll<PuzzleFacade>();
  for (auto* puzzle : _puzzlesFacades) puzzle->Initialize(*this);
}

void AllLocationPuzzles::OnOpen() {
  for (auto* puzzle : _puzzlesFacades) puzzle->OnOpen();
  if (_puzzleSelected) ShowHint();
}

void AllLocationPuzzles::OnStepSolved(std::string_view name, bool isPuzzleSolved) {
  namespace placements = core::placements;
  _broker->Publish(
      core::MessagePlacement(isPuzzleSolved ? placements::kPuzzleSolved : placements::kProducerInteracted));
  _tracker->TrackInternalLocationSolved(name);
  if (_mediator) _mediator->OnPuzzleStepSolved();
}

void AllLocationPuzzles::OnPanelChanged(bool isOpened) {
  if (isOpened)
    HideHint();
  else if (_puzzleSelected && IsRunning())
    ShowHint();
  if (_mediator) _mediator->OnPanelInsideInternalLocationStateChanged(isOpened);
}

// ---- hints

bool AllLocationPuzzles::AllSolved() const {
  return std::ranges::all_of(_puzzlesFacades, [](auto* puzzle) { return puzzle->IsHiddenCollected(); });
}

/// One that was begun before the others, the shortest first; and those whose item only waits to be taken last.
PuzzleFacade* AllLocationPuzzles::GetPuzzleForHint() const {
  const auto rank = [](const PuzzleFacade* puzzle) {
    return std::tuple(puzzle->IsSolved(), !puzzle->IsStarted(), puzzle->GetStepsLeft());
  };
  PuzzleFacade* best = nullptr;
  for (auto* puzzle : _puzzlesFacades)
    if (!puzzle->IsHiddenCollected() && (!best || rank(puzzle) < rank(best))) best = puzzle;
  return best;
}

void AllLocationPuzzles::Hint() {
  _puzzleSelected = GetPuzzleForHint();
  if (!_puzzleSelected) return;
  _puzzleSelected->SetHintUsed();
  ShowHint();
}

Task<> AllLocationPuzzles::HintInteractableAll(Token token) {
  for (int step = 0; step < kMaxSteps; ++step) {
    Hint();
    if (!_puzzleSelected) co_return;
    co_await Delay(kHintSeconds).With(token);
    if (_puzzleSelected) {
      Ref puzzle = _puzzleSelected;
      HideHint();
      co_await puzzle->DoNextStep().With(token);
    }
    co_await Delay(kBetweenSeconds).With(token);
  }
  Log(LogLevel::Error, "HintInteractableAll maxIterations exceeded");
}

void AllLocationPuzzles::ShowHint() {
  HideHint();
  const HintPlaces places = _puzzleSelected->GetHintPlaces();
  if (places.hand.empty()) return;
  _hand = places.hand.size() > 1 ? _handFactory->CreateHandAtAndMoveByPath(places.hand, *_hands)
                                 : _handFactory->CreateEndlessTapHandAndFollow(*places.hand.front(), *_hands);
  for (auto* place : places.circles)
    _circles.push_back(_circleFactory->CreateCircleHint(*place, *_circlesParent, "Location_1"));
}

void AllLocationPuzzles::HideHint() {
  if (_hand) _handFactory->DestroyHand();
  for (auto& circle : std::exchange(_circles, {}))
    if (circle) circle->Destroy();
}

void AllLocationPuzzles::OnHintDone(const PuzzleFacade& puzzle) {
  if (_puzzleSelected != &puzzle) return;
  HideHint();
  _puzzleSelected = nullptr;
}

void AllLocationPuzzles::PauseHint(const PuzzleFacade& puzzle) {
  if (_puzzleSelected == &puzzle) HideHint();
}

void AllLocationPuzzles::ResumeHint(const PuzzleFacade& puzzle) {
  if (_puzzleSelected == &puzzle) ShowHint();
}

}  // namespace game::level
