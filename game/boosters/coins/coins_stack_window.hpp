#pragma once
#include "game/game.hpp"

namespace game::boosters {

/// Offers the coins of a stack for a video.
struct UIWindowCoinsStack {
  static constexpr std::string_view kName = "UIWindowCoinsStack";
};

}  // namespace game::boosters
