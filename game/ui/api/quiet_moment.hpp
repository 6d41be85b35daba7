#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::ui {

/// What nobody has asked for: a full-screen ad, with all that is offered in its place, a product, or the question how
/// the player likes the game.
enum class Sale { Ad, Offer, Review };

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
  /// For whoever sells. They let all others pass until the player has found something in this level, and for a minute
  /// after its start and after each window, lesson or other sale. Nobody sells just before the last finds, nor an offer
  /// and an ad in one level. The map counts as a level. Whoever gets no turn there goes on waiting, also at home.
  virtual Task<std::shared_ptr<void>> WaitToSell(Sale sale) = 0;
  /// Keeps all others away, until it is let go.
  [[nodiscard]] virtual std::shared_ptr<void> KeepAway() = 0;
};

/// `Wait`, for whoever has something to say only while this holds: it may have changed before their turn.
Task<std::shared_ptr<void>> WaitUntil(IQuietMoment* quiet, std::function<bool()> holds);

}  // namespace game::ui
