/*
 * Binds the account and the installation token, and adds a developer page that shows the token.
 */
#include "game/devtools/api/pages.hpp"
#include "game/platform/installers.hpp"
#include "game/platform/social/installations_provider.hpp"
#include "game/platform/social/social_decorator.hpp"

namespace game::platform {

void SocialServicesInstaller::Install(Container& container) {
  container.Bind<SocialDecorator>().Interfaces();
  container.Bind<InstallationsProvider>().Self().Interfaces();
  devtools::BindPage(container, "Installation", [&container] {
    return std::vector<devtools::Row>{
        {.name = "Token", .get = [&container] { return container.Get<InstallationsProvider>().GetToken(); }}};
  });
}

}  // namespace game::platform
