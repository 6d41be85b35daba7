#include "game/player_data/cloud/cloud_installer.hpp"

#include "game/player_data/cloud/account_deletion.hpp"
#include "game/player_data/cloud/progress_resolver.hpp"
#include "game/player_data/cloud/user_authentication_provider.hpp"

namespace game::player_data {

void CloudInstaller::Install(Container& container) {
  container.Bind<UserAuthenticationProvider>().Interfaces();
  container.Bind<CloudSavePresenter>().Interfaces();
  container.Bind<SaveLoadServiceHandler>().Self();
  container.Bind<ProgressResolver>().Interfaces();
  container.Bind<AccountDeleteModalBehaviour>().Self();
}

}  // namespace game::player_data
