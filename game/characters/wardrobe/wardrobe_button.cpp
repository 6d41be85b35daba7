#include "engine/container/parameters.hpp"
#include "engine/scene/component_type.hpp"
#include "game/characters/api/characters.hpp"
#include "game/journey/api/abilities.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::characters {
namespace {

/// Nobody changes clothes while they cast a spell.
class ButtonWardrobe final : public ui::ActionButton {
 public:
  void Inject(ui::IWindowsService& windows, Optional<journey::IAbilityService> spells) {
    _windows = &windows, _spells = spells;
  }

 private:
  void Execute() override {
    if (!_spells || !_spells->IsAbilityActive().Get()) _windows->OpenInCurrentLayer<UIWindowWardrobe>();
  }

  ui::IWindowsService* _windows = nullptr;
  Optional<journey::IAbilityService> _spells;
};
COMPONENT(ButtonWardrobe);

}  // namespace
}  // namespace game::characters
