#include "game/lobby/installers.hpp"

#include "game/lobby/seasons/download_error_handler.hpp"
#include "game/lobby/seasons/gameplay_start_service.hpp"
#include "game/lobby/seasons/mode_settings_provider.hpp"
#include "game/lobby/seasons/season_preview_sprite_provider.hpp"
#include "game/lobby/seasons/season_purchase_service.hpp"
#include "game/lobby/windows/lobby_windows_opener_service.hpp"

namespace game::lobby {

void Features::Install(Container& container) {
  container.Bind<SeasonPreviewSpriteProvider>().Interfaces();
  container.Bind<DownloadErrorHandler>().Interfaces();
  container.Bind<GameplayStartService>().Interfaces();
  container.Bind<SeasonPurchaseService>().Interfaces();
  container.Bind<ModeSettingsProvider>().Interfaces();
  container.Install<NewsInstaller>();
  container.Bind<LobbyWindowsOpenerService>().Interfaces();
  container.Install<LobbyInstaller>();
  container.Install<EntriesInstaller>();
}

}  // namespace game::lobby
