#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// What lies in levels to be taken.
class DynamicSpawnInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
