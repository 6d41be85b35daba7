#pragma once

namespace engine {}
namespace services {}

/// The game: one namespace a subsystem inside it.
namespace game {
using namespace engine;
using namespace services;
}  // namespace game
