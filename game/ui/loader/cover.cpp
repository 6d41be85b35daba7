#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/game.hpp"

namespace game::ui {
namespace {

/// The large picture behind everything that loads. It is only in memory while it is seen.
class Cover final : public Component {
 public:
  void OnEnabled() override {
    constexpr const char* kTemplate = "CoverPicture";
    _picture = GetWorld().templates.Instantiate(kTemplate, GetObject());
    GetWorld().templates.Drop(kTemplate);
    WaitForImages(*_picture);
  }
  void OnDisabled() override {
    if (_picture) _picture->Destroy();
  }

 private:
  Ref<Object> _picture;
};
COMPONENT(Cover);

}  // namespace
}  // namespace game::ui
