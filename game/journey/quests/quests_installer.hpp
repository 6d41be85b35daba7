#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// The rules of quests, which the lobby needs too.
class QuestsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// Quests as they are played on the map.
class QuestsSceneInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::journey
