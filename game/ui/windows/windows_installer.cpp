#include "game/ui/windows/windows_installer.hpp"

#include "game/ui/windows/escape_button_listener.hpp"
#include "game/ui/windows/waiting_screen_service.hpp"
#include "game/ui/windows/windows_service.hpp"

namespace game::ui {

void WindowsServiceInstaller::Install(Container& container) {
  container.Bind<WindowsService>().Interfaces();
  container.Bind<WaitingScreenService>().Interfaces();
  container.Bind<EscapeButtonListener>().Self().Eager();
}

}  // namespace game::ui
