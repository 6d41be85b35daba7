#include "engine/input/input.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {
namespace {

/// Follows the finger or the mouse; its picture is smaller while that is pressed.
class CustomCursor final : public Component {
 public:
  void Inject(const Input& input, const Screen& screen) { _input = &input, _screen = &screen; }

  void OnUpdate() override {
    GetTransform().SetPosition(_screen->GetPositionAt(_input->GetPosition(), GetObject()));
    if (std::exchange(_isPressed, _input->IsPressed()) == _isPressed) return;
    KillTweens(*_cursor);
    Scale(*_cursor, _isPressed ? _scaleMin : _scaleMax, _isPressed ? _decreaseDuration : _increaseDuration)
        .Ease(Ease::InOutSine);
  }

 private:
  Ref<Object> _cursor;
  float _scaleMin = 0.9f, _decreaseDuration = 0.2f, _scaleMax = 1, _increaseDuration = 0.2f;
  BOOST_DESCRIBE_CLASS(CustomCursor, (), (), (), (_cursor, _scaleMin, _decreaseDuration, _scaleMax, _increaseDuration))

  const Input* _input = nullptr;
  const Screen* _screen = nullptr;
  bool _isPressed = false;
};
COMPONENT(CustomCursor);

}  // namespace
}  // namespace engine
