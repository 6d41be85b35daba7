#include "game/ui/windows/waiting_screen_service.hpp"

#include "engine/async/timers.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"

namespace game::ui {

void WaitingScreenService::Open(WaitingScreenConfiguration configuration) {
  if (_screen) return;
  _screen = _world.templates.Instantiate("WaitingScreen", _world.GetKept().GetRoot());
  auto closeAnd = [this](std::function<void()> action) {
    return [this, action] {
      Close();
      if (action) action();
    };
  };
  scope.Add(After(configuration.AutoCloseDelay, closeAnd(configuration.OnAutoClose)));
  if (!configuration.CloseButtonShowingDelay) return;
  Button& button = _screen->FindByName("close", Search::All)->Need<Button>();
  scope.Add(button.Clicked().Subscribe(closeAnd(configuration.OnUserClosed)));
  scope.Add(After(*configuration.CloseButtonShowingDelay, [&button] { button.GetObject().SetActive(true); }));
}

void WaitingScreenService::Close() {
  if (!_screen) return;
  _screen->DestroyNow();
  scope.Cancel();
}

}  // namespace game::ui
