#pragma once
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "engine/log/logger.hpp"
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
  ViewStateMachine() = default;
  /// The view is in this state already.
  explicit ViewStateMachine(const ViewState& first) : _current(&first) {}

  /// The state must live as long as this.
  void SetState(const ViewState& state, bool instantly = false) {
    scope.Cancel();
    scope.Start([this, &state, instantly] { return Change(&state, instantly); });
  }
  /// The state before leaves while this one comes.
  void SetStateParallel(const ViewState& state, bool instantly = false) {
    scope.Cancel();
    const auto* before = std::exchange(_current, &state);
    if (before && before->Exit) scope.Start([=] { return before->Exit(instantly); });
    if (state.Enter) scope.Start([&state, instantly] { return state.Enter(instantly); });
  }
  /// None comes after it.
  void Leave(bool instantly = false) {
    scope.Cancel();
    scope.Start([this, instantly] { return Change(nullptr, instantly); });
  }
  /// Null before the first one. The one before, while that leaves.
  const ViewState* GetCurrent() const { return _current; }
  bool IsChanging() const { return !scope.IsIdle(); }

 private:
  Task<> Change(const ViewState* next, bool instantly) {
    if (_current && _current->Exit) co_await _current->Exit(instantly);
    _current = next;
    if (next && next->Enter) co_await next->Enter(instantly);
  }

  const ViewState* _current = nullptr;

 public:
  Scope scope;
};

/// The same for those who know a state by its name only, which is a type: `struct Spinning;`.
class UiStateMachine {
 public:
  /// False if there is one of this name, which stays.
  template <class Name>
  bool Add(ViewState state) {
    return _states.try_emplace(KeyOf<Name>(), std::move(state)).second;
  }
  /// A name that nobody has added is logged, and changes nothing.
  template <class Name>
  void Enter(bool instantly = false) {
    if (const auto* state = GetState<Name>())
      _machine.SetState(*state, instantly);
    else
      Logger("UiStateMachine").Error("{0} doesn't contains in the state dictionary", TypeName<Name>());
  }
  /// Null where nobody has added it.
  template <class Name>
  const ViewState* GetState() const {
    const auto found = _states.find(KeyOf<Name>());
    return found == _states.end() ? nullptr : &found->second;
  }
  const ViewState* GetCurrent() const { return _machine.GetCurrent(); }

 private:
  std::map<TypeKey, ViewState> _states;
  ViewStateMachine _machine;
};

}  // namespace game::ui
