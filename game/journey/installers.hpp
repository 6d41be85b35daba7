#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// What lives in the journey's scene.
struct SceneFeatures final : Installer {
  void Install(Container& container) override;
};

/// The player's figure on the map, and what it throws. They live in the journey's scene.
struct AvatarInstaller final : Installer {
  void Install(Container& container) override;
};

/// What somebody new is shown on the map, and the ads that wait for it. They live in the journey's scene.
struct GuideInstaller final : Installer {
  void Install(Container& container) override;
};

/// The player's progress on the map, and all that is known of it. The lobby needs them too.
struct JourneyProgressInstaller final : Installer {
  void Install(Container& container) override;
};

/// The pass, its tables, windows and sounds.
struct JourneyPassInstaller final : Installer {
  void Install(Container& container) override;
};

/// The rules of quests, which the lobby needs too.
struct QuestsInstaller final : Installer {
  void Install(Container& container) override;
};

/// Quests as they are played on the map.
struct QuestsSceneInstaller final : Installer {
  void Install(Container& container) override;
};

/// What the spells need in the journey's scene.
struct SpellsInstaller final : Installer {
  void Install(Container& container) override;
};

/// What the wardrobe means to the map. It lives in the journey's scene.
struct WardrobeOnMapInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::journey
