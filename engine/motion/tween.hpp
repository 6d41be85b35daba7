#pragma once
#include "engine/async/task.hpp"
#include "engine/motion/ease.hpp"
#include "engine/scene/object.hpp"

namespace engine {

class TweenState;

/// Whose life a tween shares: it ends quietly with that object or scope. A component stands for its object.
struct TweenOwner {
  TweenOwner(Object& owner) : object(owner) {}
  TweenOwner(const Component& owner) : object(owner.GetObject()) {}
  TweenOwner(Scope& owner) : scope(&owner) {}

  Ref<Object> object;
  Scope* scope = nullptr;
};

enum class Loop { Restart, BackAndForth, Incremental };
constexpr int kEndless = -1;

/// A change over game time, and a handle to it that can be copied, kept or dropped: it runs by itself, from the next
/// tween step on. `tweens.hpp` has the functions that start one:
///
///     Move(*coin, purse, 0.4f).Ease(Ease::OutBack).Delay(0.1f).OnComplete([this] { Count(); });
///     co_await Fade(*image, 0, 0.2f);
///
/// It ends with its target, and then calls nothing any more. Callbacks that use anything else need `In`.
class Tween {
 public:
  /// A tween that is over.
  Tween() = default;
  explicit Tween(std::shared_ptr<TweenState> state) : _state(std::move(state)) {}

  // ---- settings, to be made in the call that starts it
  /// Quadratic out, if not set.
  Tween& Ease(engine::Ease ease);
  /// The start value is read after it.
  Tween& Delay(float seconds);
  /// `kEndless`, or how often in all.
  Tween& Loops(int count, Loop kind = Loop::Restart);
  /// The goal counts from where it starts.
  Tween& Relative();
  /// Only whole values are shown.
  Tween& Snap();
  /// Takes as long as this speed needs, in place of the duration. Not for steps of sequences.
  Tween& Speed(float unitsPerSecond);
  /// It also ends with this scope, for example the `activeScope` of a component.
  Tween& In(Scope& scope);

  Tween& OnStart(std::function<void()> f);
  Tween& OnUpdate(std::function<void()> f);
  /// At the end of each loop.
  Tween& OnLoop(std::function<void()> f);
  /// When it has reached its end.
  Tween& OnComplete(std::function<void()> f);
  /// Once, when it has ended or was killed.
  Tween& OnEnd(std::function<void()> f);

  // ---- control; harmless when it is over
  bool IsOver() const;
  /// Stops where it stands.
  void Kill() const;
  /// Jumps to the end first. An endless one stops where it stands.
  void Finish() const;
  void Pause() const;
  void Resume() const;

  // ---- waiting
  /// Ends when the tween does: true if it reached its end, false if it was killed.
  Task<bool>::Awaiter operator co_await() const;
  /// The token kills it where it stands, and throws Cancelled.
  Task<> With(Token token) const;
  /// The same without Cancelled.
  Task<bool> Quiet(Token token) const;

 protected:
  friend class Sequence;
  std::shared_ptr<TweenState> _state;
};

/// Tweens on a common time line:
///
///     Sequence(*this).Append(Scale(*star, 1.2f, 0.2f)).Join(Fade(*glow, 1, 0.2f)).Interval(0.5f).Call([] { … });
///
/// Its ease is linear, if not set. Steps whose targets are gone are passed over.
class Sequence : public Tween {
 public:
  explicit Sequence(TweenOwner owner);

  /// After all there is so far.
  Sequence& Append(const Tween& step);
  /// Together with the step before.
  Sequence& Join(const Tween& step);
  Sequence& Insert(float time, const Tween& step);
  Sequence& Interval(float seconds);
  /// Called when the time line gets here, each time it runs forward.
  Sequence& Call(std::function<void()> f);
};

/// All that run on the object and its components.
std::vector<Tween> GetTweens(TweenOwner owner);
void KillTweens(TweenOwner owner);

/// Once a frame: moves all tweens on by game time.
void StepTweens(double seconds);

}  // namespace engine
