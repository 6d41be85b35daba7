#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Knows when the player can be interrupted, so that nobody has to ask everybody else.
///
/// What belongs to the course of a level, such as its goals and its end, waits for nothing. It keeps others away, as
/// all do that mustn't be disturbed.
struct IQuietMoment {
  virtual ~IQuietMoment() = default;

  /// Nothing else is being shown, taught or waited for: there is no window, loading or waiting screen, nor anybody who
  /// keeps others away.
  virtual bool IsFree() const = 0;
  /// The player also reads nothing, and has touched nothing for two seconds.
  virtual bool IsQuiet() const = 0;

  /// For whoever interrupts the player. They come one at a time, in the order in which they began to wait: the next one
  /// comes when this one has let go what it gets here.
  virtual Task<std::shared_ptr<void>> Wait() = 0;
  /// Keeps all others away, until it is let go.
  [[nodiscard]] virtual std::shared_ptr<void> KeepAway() = 0;
};

}  // namespace game::ui
