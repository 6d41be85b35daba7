#include "game/platform/social/social_services_installer.hpp"

#include "game/platform/social/social_decorator.hpp"

namespace game::platform {

void SocialServicesInstaller::Install(Container& container) { container.Bind<SocialDecorator>().Interfaces(); }

}  // namespace game::platform
