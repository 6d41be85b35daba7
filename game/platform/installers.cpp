#include "game/platform/installers.hpp"

namespace game::platform {

void Features::Install(Container& container) {
  container.Install<AudioSystemInstaller>();
  container.Install<NotificationsInstaller>();
  container.Install<SupportInstaller>();
  container.Install<ReviewInstaller>();
  container.Install<SocialServicesInstaller>();
  container.Install<AchievementsInstaller>();
}

}  // namespace game::platform
