#pragma once
#include "game/game.hpp"

namespace game::tutorials {

/// Remembers with the progress what happens only once in a player's life.
struct IOneTimeEventsProvider {
  virtual ~IOneTimeEventsProvider() = default;
  virtual bool IsCompleted(std::string_view id) const = 0;
  /// Saves.
  virtual void Complete(std::string_view id) = 0;
};

}  // namespace game::tutorials
