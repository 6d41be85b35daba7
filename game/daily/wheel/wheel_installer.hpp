#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::daily {

/// The wheel of fortune.
class PickerWheelServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::daily
