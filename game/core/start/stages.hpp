#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/initialization.hpp"

namespace game::core {

/// The fetchables, few at a time, then all manual initialisations. Who fails is logged here too.
Task<> FetchAndInitialize(Container* container);

}  // namespace game::core
