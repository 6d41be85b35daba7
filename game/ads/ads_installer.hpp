#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ads {

/// Ads of all kinds but videos, and what starts them.
class AdsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ads
