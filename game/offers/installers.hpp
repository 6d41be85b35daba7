#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::offers {

/// Offers for one player, made when something has happened.
struct OffersInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::offers
