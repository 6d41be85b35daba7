#pragma once
#include "engine/container/implements.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::core {

// What groups of messages have in common. They all travel by the `engine::MessageBroker`.

/// Names a moment of the game; sounds, analytics and others know it by this text.
struct IMessagePlacement {
  virtual ~IMessagePlacement() = default;
  virtual std::string GetPlacement() const = 0;
};

/// The player has pressed something.
struct IMessageActionButton : Implements<IMessagePlacement> {};

/// Comes whenever so much time has passed since the game started or came back to the front.
struct IMessageTimeSpanTick {
  virtual ~IMessageTimeSpanTick() = default;
  virtual TimeSpan GetDuration() const = 0;
};

struct MessageLocal1SecTick final : Implements<IMessageTimeSpanTick> {
  TimeSpan GetDuration() const override { return {0, 0, 1}; }
};
struct MessageLocal5SecTick final : Implements<IMessageTimeSpanTick> {
  TimeSpan GetDuration() const override { return {0, 0, 5}; }
};
struct MessageLocal1MinTick final : Implements<IMessageTimeSpanTick> {
  TimeSpan GetDuration() const override { return {0, 1, 0}; }
};

/// A moment that has nothing to tell but its name.
struct MessagePlacement final : Implements<IMessagePlacement> {
  explicit MessagePlacement(std::string_view placement) : Placement(placement) {}
  std::string GetPlacement() const override { return Placement; }

  std::string Placement;
};

/// The game is leaving the lobby.
struct LobbyExitMessage {};

}  // namespace game::core
