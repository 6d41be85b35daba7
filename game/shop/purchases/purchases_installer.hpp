#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::shop {

/// Purchases with real money, and what follows from them.
class PurchasesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::shop
