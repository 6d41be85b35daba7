#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::devtools {

/// The button in the settings window behind which a password is typed. Only where the program knows one.
class LoginInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::devtools
