#include "game/ui/windows/windows_installer.hpp"

#include "engine/draw/sprite.hpp"
#include "engine/draw/texture.hpp"
#include "game/ui/buttons/plain_button_announcer.hpp"
#include "game/ui/windows/error_window_opener_service.hpp"
#include "game/ui/windows/escape_button_listener.hpp"
#include "game/ui/windows/waiting_screen_service.hpp"
#include "game/ui/windows/window_rules.hpp"
#include "game/ui/windows/windows_service.hpp"

namespace game::ui {
namespace {

/// Keeps the pictures that the whole interface is made of.
struct InterfaceAtlas {
  std::shared_ptr<const Atlas> atlas = Atlas::Load("ui");
};

}  // namespace

void WindowsServiceInstaller::Install(Container& container) {
  container.Bind<InterfaceAtlas>().Self().Eager();
  container
      .BindInstance(std::make_unique<WindowsAddressesProvider>(
          WindowsAddressesProvider::ReadRules(GetContentFolder() / "windows.json")))
      .Interfaces();
  container.Bind<LobbyWindowsLoader>().Interfaces();
  container.Bind<GameWindowsLoader>().Interfaces();
  container.Bind<JourneyWindowsLoader>().Interfaces();
  container.Bind<WindowsService>().Interfaces();
  container.Bind<WaitingScreenService>().Interfaces();
  container.Bind<ErrorWindowOpenerService>().Interfaces();
  container.Bind<PlainButtonAnnouncer>().Self().Eager();
  container.Bind<EscapeButtonListener>().Self().Eager();
}

}  // namespace game::ui
