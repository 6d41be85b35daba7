#pragma once
#include "game/game.hpp"

namespace game::currencies {

/// A message that tells of a change in what the player owns. Whoever counts such messages counts by its size.
struct IValuableChangedMessage {
  virtual ~IValuableChangedMessage() = default;
  /// Below 0 when something was spent.
  virtual int GetDelta() const = 0;
};

}  // namespace game::currencies
