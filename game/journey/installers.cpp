#include "game/journey/installers.hpp"

#include "game/journey/map/map_sounds.hpp"

namespace game::journey {

void Features::Install(Container& container) {
  container.Install<JourneyProgressInstaller>();
  container.Install<JourneyPassInstaller>();
}

void SceneFeatures::Install(Container& container) {
  container.Bind<JourneyMessageSoundBinder>().Interfaces();
  container.Install<QuestsSceneInstaller>();
  container.Install<AvatarInstaller>();
  container.Install<SpellsInstaller>();
  container.Install<WardrobeOnMapInstaller>();
  container.Install<GuideInstaller>();
}

}  // namespace game::journey
