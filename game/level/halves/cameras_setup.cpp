#include "engine/log/logger.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/game.hpp"

namespace game::level {
namespace {

/// Shares the room between the panels among two cameras, one above the other.
class CamerasSetup final : public Component {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  void OnStarted() override { Setup(); }
  void OnRectChanged() override { Setup(); }

 private:
  void Setup() {
    const float height = _screen->GetSize().y;
    const float low = _screen->GetPoint(*_bottomScalablePanel, {0, 1}).y / height;
    const float high = _topPanel ? _screen->GetPoint(*_topPanel, {0, 0}).y / height : 1;
    const float middle = (low + high) / 2;
    _cameraBottom->SetPart({{0, low}, {1, middle}});
    _cameraTop->SetPart({{0, middle}, {1, high}});

    const float parentHeight = _separator->GetParent()->transform.GetSize().y;
    Log(LogLevel::Debug, fmt::format("parentHeight {}", parentHeight));
    const float own = _separator->transform.GetSize().y;
    _separator->transform.SetAnchoredPosition({0, middle * parentHeight - own / 2});
  }

  Ref<Object> _bottomScalablePanel, _topPanel, _separator;
  Ref<Camera> _cameraTop, _cameraBottom;
  BOOST_DESCRIBE_CLASS(CamerasSetup, (), (), (),
                       (_bottomScalablePanel, _topPanel, _separator, _cameraTop, _cameraBottom))

  Screen* _screen = nullptr;
};
COMPONENT(CamerasSetup);

}  // namespace
}  // namespace game::level
