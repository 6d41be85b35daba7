#pragma once
#include "game/game.hpp"

namespace game::player_data {

/// The game's settings.
struct UIWindowSettings {
  static constexpr std::string_view kName = "UIWindowSettings";
};

}  // namespace game::player_data
