#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// Getting and paying.
class RewardServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
