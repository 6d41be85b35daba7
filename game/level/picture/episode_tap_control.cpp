#include "game/level/picture/episode_tap_control.hpp"

#include "engine/scene/component_type.hpp"
#include "game/level/api/episode.hpp"

namespace game::level {

COMPONENT(EpisodeTapControl);
COMPONENT(Episode);

}  // namespace game::level
