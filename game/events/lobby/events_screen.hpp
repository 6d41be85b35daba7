#pragma once
#include "game/events/level/event_game_launcher.hpp"
#include "game/events/level/event_results.hpp"

namespace game::events {

/// Which event the player looks at; empty for all of them. It outlives the lobby.
struct EventsScreenState {
  std::string EventID;
  /// Somebody else has led there.
  Signal<> Changed;
};

/// By which the player's progress remembers that an event was announced.
inline std::string GetLaunchEventId(std::string_view eventId) { return fmt::format("{}_event_launch", eventId); }

}  // namespace game::events
