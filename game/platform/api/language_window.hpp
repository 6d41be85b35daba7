#pragma once
#include "game/game.hpp"

namespace game::platform {

/// Lets the player choose a language.
struct UIWindowChangeLanguage {
  static constexpr std::string_view kName = "UIWindowChangeLanguage";
};

}  // namespace game::platform
