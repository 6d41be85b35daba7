#include "engine/files/content.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/buttons/plain_button_announcer.hpp"
#include "game/ui/installers.hpp"
#include "game/ui/windows/error_window_opener_service.hpp"
#include "game/ui/windows/escape_button_listener.hpp"
#include "game/ui/windows/quiet_moment.hpp"
#include "game/ui/windows/waiting_screen_service.hpp"
#include "game/ui/windows/window_rules.hpp"
#include "game/ui/windows/windows_service.hpp"

namespace game::ui {

void WindowsServiceInstaller::Install(Container& container) {
  container
      .BindInstance(std::make_unique<WindowsAddressesProvider>(
          WindowsAddressesProvider::ReadRules(GetContentFolder() / "windows.json")))
      .Interfaces();
  container.Bind<LobbyWindowsLoader>().Interfaces();
  container.Bind<GameWindowsLoader>().Interfaces();
  container.Bind<JourneyWindowsLoader>().Interfaces();
  container.Bind<WindowsService>().Interfaces();
  container.Bind<QuietMoment>().Interfaces();
  container.Bind<WaitingScreenService>().Interfaces();
  container.Bind<ErrorWindowOpenerService>().Interfaces();
  container.Bind<PlainButtonAnnouncer>().Self().Eager();
  container.Bind<EscapeButtonListener>().Self().Eager();

  devtools::BindWindowSample<UIWindowWarning>(container, [] { return WarningType::season_loading_internet_error; });
  devtools::BindWindowSample<UIWindowModal>(container,
                                            [] { return ModalWindowPayload{.ContentKey = "general_error"}; });
}

}  // namespace game::ui
