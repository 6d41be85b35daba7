#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::assets {

/// What loads assets, on request and with scenes.
class AssetsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::assets
