#pragma once
#include "game/level/objects/hidden_object.hpp"
#include "game/level/puzzles/puzzle_bundle.hpp"

namespace game::level {

class AllLocationPuzzles;

/// An item that shows up when the steps of a puzzle are done. Item and steps lie below its object. Nothing of it is
/// saved but the find.
class PuzzleFacade final : public Component {
 public:
  /// False where the level was put together wrongly.
  bool CanBeSolved() const;
  void Initialize(AllLocationPuzzles& all);
  void OnOpen();

  bool IsSolved() const { return !GetCurrentStep() || IsHiddenCollected(); }
  bool IsHiddenCollected() const { return _hiddenObject->IsFound(); }
  bool IsStarted() const;
  int GetStepsLeft() const;

  HintPlaces GetHintPlaces() const;
  void SetHintUsed() { _hiddenObject->SetHintUsed(); }
  /// The next step, or the find.
  Task<> DoNextStep();

  // ---- from its steps
  void OnAnySubStepSolved(PuzzleBundle& step);
  void OnPickedUp();
  void OnPutBack();
  AllLocationPuzzles& GetAll() const { return *_all; }

 private:
  /// Brings everything to where it stands.
  void Refresh();
  /// The first that isn't solved; null if all are.
  PuzzleBundle* GetCurrentStep() const;

  /// All steps can be done from the start.
  bool _inAnyOrder = false;
  /// They go with the item.
  std::vector<Ref<Object>> _deactivateObjectsOnFound;
  BOOST_DESCRIBE_CLASS(PuzzleFacade, (), (), (), (_inAnyOrder, _deactivateObjectsOnFound))

  Ref<AllLocationPuzzles> _all;
  Ref<HiddenObject> _hiddenObject;
  std::vector<PuzzleBundle*> _bundles;
};

}  // namespace game::level
