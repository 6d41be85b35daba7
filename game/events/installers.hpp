#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::events {

/// Live events: their tickets, levels and boxes, and their tab in the lobby.
struct EventsInstaller final : Installer {
  void Install(Container& container) override;
};

/// What a live event adds to a level.
struct EventGameplayInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::events
