#pragma once
#include "game/game.hpp"

namespace game::core {

/// A state of a state machine, whichever way it is entered.
struct IExitableState {
  virtual ~IExitableState() = default;
  virtual void Exit() = 0;
};

/// A state that is entered without more ado.
struct IState : virtual IExitableState {
  virtual void Enter() = 0;
};

/// A state that is entered with a payload.
template <class P>
struct IPayloadedState : virtual IExitableState {
  using Payload = P;
  virtual void Enter(P payload) = 0;
};

}  // namespace game::core
