#pragma once

namespace game::core {

/// Knows how the starts before this one ended.
struct ILastStart {
  virtual ~ILastStart() = default;
  /// So many came to no screen in a row, though nobody had put the game away.
  virtual int CountCrashes() const = 0;
  bool HasCrashed() const { return CountCrashes() > 0; }
};

}  // namespace game::core
