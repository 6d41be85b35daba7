#pragma once
#include "engine/motion/tween.hpp"

namespace engine {

/// What a punch swings.
enum class Swinging { Nothing, Scale, Place, Angle };

/// What a tween does, on a time line of its own: first the delay, then the loops.
class TweenState : public std::enable_shared_from_this<TweenState> {
 public:
  enum class Ending { Complete, Killed, Quiet };

  explicit TweenState(Ref<Object> target = {}) : target(target), _hasTarget(target) {}
  virtual ~TweenState() = default;

  /// Moves on by itself; steps of sequences are moved by these.
  void Step(double seconds);
  /// Shows the state at this time and calls what lies on the way there.
  void MoveTo(double time);
  /// Back to before it began.
  void Rewind();
  void Finish();
  virtual void End(Ending how);

  bool IsOver() const { return _isOver; }
  bool IsLost() const { return _hasTarget && !target; }
  bool CanGoOn() const { return !_isOver && !IsLost(); }
  bool IsAtEnd() const { return _isAtEnd; }
  bool IsFlying() const { return _isBegun && !_isOver && !isPaused && !isStep && !IsEndless(); }
  bool IsEndless() const { return loops == kEndless; }
  double GetDuration() const { return delay + seconds * loops; }

  Ref<Object> target;
  engine::Ease ease = engine::Ease::OutQuad;
  double delay = 0, seconds = 0;
  int loops = 1;
  Loop loop = Loop::Restart;
  /// How many loops of the sequence around it were completed, where these add up.
  int carry = 0;
  double speed = 0;
  Swinging swinging = Swinging::Nothing;
  bool isRelative = false, isSnapping = false, isPaused = false, isStep = false, isInScope = false;
  std::function<void()> started, updated, looped, completed, ended;
  Completion<bool> done;

 protected:
  /// Reads the start value, each time it begins.
  virtual void Begin() {}
  /// `share` of the time of a loop, counted from 0, has passed.
  virtual void Show(int lap, double share) = 0;
  virtual void ShowStart() { Show(0, 0); }
  /// With ease, and backwards where the loop runs back.
  double GetProgress(int lap, double share) const;

 private:
  bool _hasTarget;
  double _time = 0;
  int _lap = 0;
  bool _isBegun = false, _isAtEnd = false, _isFinishing = false, _isOver = false;
};

/// Brings an object to rest that still swings so: the next swing would take where it is for its place.
void EndSwing(const TweenOwner& owner, Swinging what);

/// Lets it run from the next tween step on.
void Start(std::shared_ptr<TweenState> state, const TweenOwner& owner);

}  // namespace engine
