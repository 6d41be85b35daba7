#include "engine/input/pointer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/ui/api/window.hpp"

namespace game::ui {
namespace {

/// Closes its window when it is tapped, as soon as the window's button could: for the room around it.
class ClosesBeside final : public Extends<Component, IClickHandler> {
 public:
  void OnClick(PointerEvent&) override {
    auto& window = *GetObject().FindAbove<BaseWindow>();
    if (window.IsClosableFromUser()) window.OnBackClick();
  }
};
COMPONENT(ClosesBeside);

}  // namespace
}  // namespace game::ui
