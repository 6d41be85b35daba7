#pragma once
#include "game/game.hpp"

namespace game::core {

/// A state that doesn't know what comes before or after it.
struct ITransitionState {
  virtual ~ITransitionState() = default;
  virtual void OnEnter() = 0;
  /// The machine was asked to go on, and this is where it came to rest.
  virtual void OnStay() = 0;
  virtual void OnExit() = 0;
};

/// Follows transitions from state to state for as long as their conditions hold. The states are somebody else's.
class TransitionStateMachine final {
 public:
  using Condition = std::function<bool()>;

  /// Of several that are possible, the first one counts; those from any state go before all others.
  void AddTransition(ITransitionState& from, ITransitionState& to, Condition condition);
  void AddAnyTransition(ITransitionState& to, Condition condition);

  /// Null before the first one.
  ITransitionState* GetCurrentState() const { return _current; }
  /// Does nothing if it is the current one.
  void SetState(ITransitionState& state);
  /// Goes on until no transition is possible. Throws when there is no end to it.
  void Execute();

 private:
  struct Transition {
    ITransitionState* from;  ///< null: from any state
    ITransitionState* to;
    Condition condition;
  };
  ITransitionState* FindNext() const;

  std::vector<Transition> _transitions;
  ITransitionState* _current = nullptr;
};

}  // namespace game::core
