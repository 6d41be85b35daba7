#pragma once
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::analytics {
struct IAnalyticsEventsLevelObjects;
}

namespace game::level {

class LevelMediator;
class PuzzleFacade;

/// The puzzles of a close-up, and the hints for them: a hand that shows what to do, and circles around where.
class AllLocationPuzzles final : public Component {
 public:
  void Inject(MessageBroker& broker, tutorials::IHandTutorialFactory& hands, boosters::ICircleHintFactory& circles,
              analytics::IAnalyticsEventsLevelObjects& tracker);
  void Initialize(const Object& content, LevelMediator* mediator);
  /// A hint that was shown when the close-up was left is shown again.
  void OnOpen();
  void OnDisabled() override { HideHint(); }

  bool IsInit() const { return !_puzzlesFacades.empty(); }
  bool AllSolved() const;
  bool CanUseHint() const { return !_puzzleSelected && !AllSolved(); }
  void Hint();
  Task<> HintInteractableAll(Token token);

  // ---- from its puzzles
  void OnStepSolved(std::string_view name, bool isPuzzleSolved);
  /// What the hint showed has happened.
  void OnHintDone(const PuzzleFacade& puzzle);
  void PauseHint(const PuzzleFacade& puzzle);
  void ResumeHint(const PuzzleFacade& puzzle);
  void OnPanelChanged(bool isOpened);
  /// For what lies over the close-up.
  Object& GetPanels() const { return *_panels; }

 private:
  PuzzleFacade* GetPuzzleForHint() const;
  void ShowHint();
  void HideHint();

  Ref<Object> _panels, _hands, _circlesParent;
  BOOST_DESCRIBE_CLASS(AllLocationPuzzles, (), (), (), (_panels, _hands, _circlesParent))

  MessageBroker* _broker = nullptr;
  tutorials::IHandTutorialFactory* _handFactory = nullptr;
  boosters::ICircleHintFactory* _circleFactory = nullptr;
  analytics::IAnalyticsEventsLevelObjects* _tracker = nullptr;
  Ref<LevelMediator> _mediator;
  std::vector<PuzzleFacade*> _puzzlesFacades;
  Ref<PuzzleFacade> _puzzleSelected;
  Ref<Object> _hand;
  std::vector<Ref<Object>> _circles;
};

}  // namespace game::level
