#pragma once

namespace game::core {

/// Knows how the start before this one ended.
struct ILastStart {
  virtual ~ILastStart() = default;
  /// It came to no screen, though nobody had put the game away.
  virtual bool HasCrashed() const = 0;
};

}  // namespace game::core
