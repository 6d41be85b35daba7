#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::events {

/// Live events: their tickets, levels and boxes, and their tab in the lobby.
class EventsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::events
