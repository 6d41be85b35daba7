#pragma once
#include "engine/draw/text_layout.hpp"

namespace engine {

/// The styles that texts share by name, as they stand in `content/styles.json`: "body", "title", "button", "hud", …
/// What a style leaves open is as in the one that it names as "like", or in "body". An unknown style is logged and is
/// "body".
TextStyle FindTextStyle(const std::string& name);

}  // namespace engine
