#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::core {

/// The trusted clock and the device's, and what keeps them in step.
class TimeServiceInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::core
