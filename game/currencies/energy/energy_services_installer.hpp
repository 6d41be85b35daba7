#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// Energy, which levels may cost.
class EnergyServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
