#pragma once
#include "engine/log/logger.hpp"
#include "game/core/api/state.hpp"

namespace game::core {

/// A state that goes by a value of an enumeration.
template <class E>
struct IEnumState : IState {
  virtual E GetStateType() const = 0;
};

/// Goes from state to state by those values. The states are somebody else's.
template <class E>
class EnumStateMachine final {
 public:
  /// The first one of its value stays.
  void AddState(IEnumState<E>& state) { _states.emplace(state.GetStateType(), &state); }

  /// Null before the first one.
  IEnumState<E>* GetCurrentState() const { return _current; }
  /// Leaves the current one, also to enter it again. Where there is no such state, it stays; the log tells.
  void Enter(E type) {
    const auto next = _states.find(type);
    if (next == _states.end()) return Log(LogLevel::Error, fmt::format("State {} not found", EnumName(type)));
    if (_current) _current->Exit();
    _current = next->second;
    _current->Enter();
  }

 private:
  std::map<E, IEnumState<E>*> _states;
  IEnumState<E>* _current = nullptr;
};

}  // namespace game::core
