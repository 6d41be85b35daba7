#pragma once
#include "engine/motion/tween.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::level {

class PuzzleFacade;

/// What a hint points at: the hand taps one place, or drags from the first to the second.
struct HintPlaces {
  std::vector<ITransformPoint*> hand, circles;
};

/// A step of a puzzle, which takes so many taps or drops. The pictures below its child "stages" follow each other as it
/// gets on; the last one shows it solved. Where there are more than taps, those between are seen on the way. An
/// `Animator` or `SpritesAnimator` on or below it plays "Tap" or "Drop"; where there are several to do, "Tap1", "Tap2"
/// and so on.
class PuzzleBundle : public Extends<Component, ITransformPoint> {
 public:
  virtual void Initialize(PuzzleFacade& puzzle);
  /// False where the level was put together wrongly.
  virtual bool CanBeSolved() const = 0;

  virtual int GetTotalSteps() const = 0;
  int GetStepsDone() const { return _stepsDone; }
  int GetStepsLeft() const { return GetTotalSteps() - _stepsDone; }
  bool IsSolved() const { return GetStepsLeft() <= 0; }

  /// The close-up has opened: the animations stand where they have ended.
  void OnOpen() const { Animate(true); }
  /// Only then it answers to the player.
  virtual void SetCurrent(bool isCurrent);
  /// What it hides was found in an earlier play.
  virtual void ShowSolved();

  virtual HintPlaces GetHintPlaces() { return {{this}, {this}}; }
  /// Does before the player's eyes what the player would do next.
  virtual Task<> DoNextStep() = 0;

  Transform& GetTransform() const override { return Component::GetTransform(); }
  Vec2 GetPositionCenter() const override;

 protected:
  /// One more tap or drop.
  void CountStep();
  PuzzleFacade& GetPuzzle() const { return *_puzzle; }
  Object& GetStages() const { return *GetObject().FindChild("stages"); }
  bool HasStages() const;
  /// What its animations are called.
  virtual std::string_view GetTrigger() const = 0;

 private:
  void Animate(bool isOver) const;
  /// Of its pictures the one that belongs to what is done.
  int GetStage() const;
  void ShowStage(int stage);
  /// Through the pictures on the way.
  void GoOn();

  Ref<PuzzleFacade> _puzzle;
  int _stepsDone = 0, _stage = 0;
  Tween _change;
};

}  // namespace game::level
