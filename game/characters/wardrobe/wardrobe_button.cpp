#include "engine/scene/component_type.hpp"
#include "game/characters/api/characters.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::characters {
namespace {

class ButtonWardrobe final : public ui::ActionButton {
 public:
  void Inject(ui::IWindowsService& windows) { _windows = &windows; }

 private:
  void Execute() override { _windows->OpenInCurrentLayer<UIWindowWardrobe>(); }
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(ButtonWardrobe);

}  // namespace
}  // namespace game::characters
