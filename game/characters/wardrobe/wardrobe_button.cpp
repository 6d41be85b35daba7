#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/characters/api/characters.hpp"
#include "game/journey/api/abilities.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::characters {
namespace {

/// Nobody changes clothes while they cast a spell.
class ButtonWardrobe final : public ui::ActionButton {
 public:
  void Inject(ui::IWindowsService& windows) { _windows = &windows; }

 private:
  void Execute() override {
    const auto* spells = GetWorld().Find<journey::IAbilityService>();  // only on the map
    if (spells && spells->IsAbilityActive().Get())
      PunchPosition(*this, {24, 0}, 0.4f, 8);
    else
      _windows->OpenInHigherLayer<UIWindowWardrobe>();
  }
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(ButtonWardrobe);

}  // namespace
}  // namespace game::characters
