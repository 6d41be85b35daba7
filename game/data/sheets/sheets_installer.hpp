#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::data {

/// The tables, and the seasons that they list.
class SpreadSheetProvidersInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::data
