#include "game/journey/map/map_sounds.hpp"

#include "game/core/api/placements.hpp"

namespace game::journey {

void JourneyMessageSoundBinder::OnReceive(const core::IMessagePlacement& message) {
  const std::string placement = message.GetPlacement();
  if (placement == core::placements::kRegionUnlocked) _audio.PlayOneShot("end_lvl");
  if (placement == core::placements::kJourneyLaunch) {
    _audio.PauseAmbient();
    _audio.PlayAmbient("journey_ambient");
  }
}

}  // namespace game::journey
