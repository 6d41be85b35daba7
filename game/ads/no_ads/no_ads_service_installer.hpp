#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ads {

/// How the player can skip ads, or be rid of them.
class NoAdsServiceInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ads
