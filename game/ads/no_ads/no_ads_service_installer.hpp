#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ads {

/// Being rid of ads.
class NoAdsServiceInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ads
