#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::ui {

/// How a view comes into one of its states, and out of it. Both may take their time, or come at once when they are told
/// to; either may be missing.
struct ViewState {
  std::function<Task<>(bool instantly)> Enter, Exit;
};

/// Keeps a view in one state at a time. Entering another one ends the change that is under way.
class ViewStateMachine {
 public:
  /// The state must live as long as this.
  void SetState(const ViewState& state, bool instantly = false) {
    scope.Cancel();
    scope.Start([this, &state, instantly] { return Change(&state, instantly); });
  }
  /// Null before the first one. The one before, while that leaves.
  const ViewState* GetCurrent() const { return _current; }
  bool IsChanging() const { return !scope.IsIdle(); }

 private:
  Task<> Change(const ViewState* next, bool instantly) {
    if (_current && _current->Exit) co_await _current->Exit(instantly);
    _current = next;
    if (next->Enter) co_await next->Enter(instantly);
  }

  const ViewState* _current = nullptr;

 public:
  Scope scope;
};

}  // namespace game::ui
