#include "game/core/time/server_error_view_controller.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"

namespace game::core {

Task<> ServerErrorViewController::OpenServersConnectionErrorWindow() {
  struct Guard {
    ~Guard() {
      if (view) view->Destroy();
    }
    Ref<Object> view;
  } guard{_world.templates.Instantiate("ServerErrorView", _world.GetKept().GetRoot())};
  co_await Next(guard.view->Find<Button>()->Clicked());
}

}  // namespace game::core
