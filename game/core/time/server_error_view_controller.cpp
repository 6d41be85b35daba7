#include "game/core/time/server_error_view_controller.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/object_guard.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"

namespace game::core {

Task<> ServerErrorViewController::OpenServersConnectionErrorWindow() {
  const ObjectGuard view(_world.templates.Instantiate("ServerErrorView", _world.GetKept().GetRoot()));
  co_await Next(view.object->Find<Button>()->Clicked());
}

}  // namespace game::core
