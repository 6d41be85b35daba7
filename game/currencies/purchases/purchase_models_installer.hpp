#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// Buttons that sell something.
class PurchaseModelsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
