#include "game/core/api/transition_state_machine.hpp"

namespace game::core {

void TransitionStateMachine::AddTransition(ITransitionState& from, ITransitionState& to, Condition condition) {
  _transitions.push_back({&from, &to, std::move(condition)});
}

void TransitionStateMachine::AddAnyTransition(ITransitionState& to, Condition condition) {
  _transitions.push_back({nullptr, &to, std::move(condition)});
}

void TransitionStateMachine::SetState(ITransitionState& state) {
  if (&state == _current) return;
  if (_current) _current->OnExit();
  _current = &state;
  state.OnEnter();
}

void TransitionStateMachine::Execute() {
  // Whoever passes through more states than there are transitions goes round in circles.
  for (std::size_t steps = 0; auto* next = FindNext(); ++steps) {
    if (steps > _transitions.size()) throw std::logic_error("These transitions have no end");
    SetState(*next);
  }
  if (_current) _current->OnStay();
}

ITransitionState* TransitionStateMachine::FindNext() const {
  for (const ITransitionState* from : {static_cast<ITransitionState*>(nullptr), _current})
    for (auto& transition : _transitions)
      if (transition.from == from && transition.to != _current && transition.condition()) return transition.to;
  return nullptr;
}

}  // namespace game::core
