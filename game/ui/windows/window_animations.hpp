#pragma once
#include "engine/motion/tween.hpp"
#include "game/ui/api/window.hpp"

namespace game::ui {

/// How long the darken under a window takes to come and go with it.
float GetOpenDuration(AnimationId animation);
float GetCloseDuration(AnimationId animation);

/// One that is over already, for a window without an animation.
Tween AnimateOpening(Object& window, AnimationId animation);
Tween AnimateClosing(Object& window, AnimationId animation);

}  // namespace game::ui
