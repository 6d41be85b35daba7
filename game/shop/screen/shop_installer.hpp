#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::shop {

/// The shop with its groups, the market for coins and the present.
class ShopInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::shop
