#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::lobby {

/// The home tab with its seasons, for the whole run.
class LobbyInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// What lives with the lobby's scene.
class LobbySceneInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::lobby
