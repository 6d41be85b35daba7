#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/initialization.hpp"

namespace game::core {

/// Everybody who takes part in the stage does their work, in binding order. Who fails is logged and stops nobody else.
template <class Stage>
void RunStage(Container& container) {
  for (auto* member : container.GetAll<IInitializable<Stage>>()) CallGuarded([&] { member->Initialization(); });
}

/// The fetchables, few at a time, then all manual initialisations. Who fails is logged here too.
Task<> FetchAndInitialize(Container* container);

}  // namespace game::core
