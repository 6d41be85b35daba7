#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::collections {

/// Items and stars hidden in levels, and what they are good for.
class CollectionsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// New sets of collections, again and again, for whoever is through with the first ones.
class CollectionsExtInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::collections
