#include "game/devtools/api/window_samples.hpp"
#include "game/player_data/api/settings_window.hpp"
#include "game/player_data/cloud/account_deletion.hpp"
#include "game/player_data/cloud/progress_resolver.hpp"
#include "game/player_data/cloud/progress_windows.hpp"
#include "game/player_data/cloud/user_authentication_provider.hpp"
#include "game/player_data/installers.hpp"

namespace game::player_data {

void CloudInstaller::Install(Container& container) {
  container.Bind<UserAuthenticationProvider>().Interfaces();
  container.Bind<CloudSavePresenter>().Interfaces();
  container.Bind<SaveLoadServiceHandler>().Self();
  container.Bind<ProgressResolver>().Interfaces();
  container.Bind<AccountDeleteModalBehaviour>().Self();

  const auto choose = [] {
    return std::make_shared<const CloudProgressChoice>(
        CloudProgressChoice{{3, "countryside", 1800}, {12, "asian_adventure", 93600}, [](DataSource) {}});
  };
  devtools::BindWindowSample<UIWindowSettings>(container);
  devtools::BindWindowSample<UIWindowCloudProgress>(container, choose);
  devtools::BindWindowSample<UIWindowCloudProgressOverwriting>(
      container, [choose] { return std::pair(DataSource::Local, choose()); });
  devtools::BindWindowSample<UIWindowAccountDeletion>(
      container, [] { return ui::ModalWindowPayload{.ContentKey = "delete_account_warning"}; });
}

}  // namespace game::player_data
