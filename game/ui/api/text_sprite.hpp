#pragma once
#include "game/game.hpp"

namespace game::ui {

/// The mark that shows a picture within a text, such as "coin-icon".
inline std::string TextSprite(std::string_view name) { return fmt::format(R"(<sprite="{0}" name="{0}">)", name); }

}  // namespace game::ui
