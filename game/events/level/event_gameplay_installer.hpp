#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::events {

/// What a live event adds to a level.
class EventGameplayInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::events
