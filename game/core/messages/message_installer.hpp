#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::core {

/// The way of all messages, and the heartbeat.
class MessageInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::core
