#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Small bubbles that explain things.
class MessageBubbleServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ui
