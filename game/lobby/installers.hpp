#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::lobby {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// The buttons that lead to features. Each one binds its own `FeatureEntry`.
struct EntriesInstaller final : Installer {
  void Install(Container& container) override;
};

/// The home tab with its seasons, for the whole run.
struct LobbyInstaller final : Installer {
  void Install(Container& container) override;
};

/// What lives with the lobby's scene.
struct LobbySceneInstaller final : Installer {
  void Install(Container& container) override;
};

struct NewsInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::lobby
