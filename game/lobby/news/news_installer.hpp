#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::lobby {

class NewsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::lobby
