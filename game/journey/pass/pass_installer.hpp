#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// The pass, its tables, windows and sounds.
class JourneyPassInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::journey
