#pragma once
#include "engine/input/touch_lock.hpp"
#include "game/level/api/internal_location.hpp"

namespace game::boosters {

/// Solves the puzzles of a close-up before the player's eyes, who can touch nothing meanwhile. No booster does so yet.
inline Task<> AutoCollectInternalLocation(level::IInternalLocation* location, TouchLock& touches, Token token = {}) {
  const TouchLock::Guard isLocked(touches, "AutoCollectInternalLocation");
  if (location->HasPuzzles()) co_await location->HintInteractableAll(token);
}

}  // namespace game::boosters
