#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::shop {

/// Products that free from ads.
class NoAdsProductsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::shop
