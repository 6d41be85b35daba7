#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ui {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// The loading screen.
struct UILoaderInstaller final : Installer {
  void Install(Container& container) override;
};

/// What it tells the player meanwhile.
struct PreloaderTipsInstaller final : Installer {
  void Install(Container& container) override;
};

/// The texts of the game in the player's language.
struct LocalizationProviderInstaller final : Installer {
  void Install(Container& container) override;
};

/// Small bubbles that explain things.
struct MessageBubbleServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// Windows, the Back key and the waiting screen.
struct WindowsServiceInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::ui
