#include "game/level/picture/episode_tap_control.hpp"

#include "engine/scene/component_type.hpp"
#include "game/level/api/episode.hpp"

namespace game::level {

COMPONENT(EpisodeTapControl);
COMPONENT(Episode);

void EpisodeTapControl::OnRelease(PointerEvent& event) {
  event.cancelsClick |= _takesPart[event.touch];
  _takesPart.erase(event.touch);
}

void EpisodeTapControl::OnDragBegin(PointerEvent& event) {
  event.cancelsClick = true;
  ++_dragCount;
  for (auto& [_, takesPart] : _takesPart) takesPart = true;
}

}  // namespace game::level
