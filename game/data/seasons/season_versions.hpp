#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::data {

/// Lets a remote setting choose the second versions of early classic levels.
class SeasonsVersionsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// The name of the second version, where there is one.
std::string DecorateNameWithVersion(std::string assetKey);

}  // namespace game::data
