#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/game.hpp"

namespace game::ui {

constexpr float kSeconds = 0.25f;

/// A panel that folds into the edge of the screen, and the handle that pulls it out again. Its arrow, which points to
/// the right by nature, shows where the panel goes next.
class HideOpenPanelView final : public Component {
 public:
  void OnCreated() override {
    _open = _panel->transform.GetAnchoredPosition();
    scope.Add(_handle->Clicked().Subscribe([this] { Move(!_isHidden, kSeconds); }));
    Move(_isHidden, 0);
  }

 private:
  void Move(bool hides, float seconds) {
    _isHidden = hides;
    KillTweens(*_panel);
    KillTweens(*_arrow);
    engine::Move(*_panel, hides ? _open + _way : _open, seconds, Space::Anchored);
    Rotate(*_arrow, hides ? 180 : 0, seconds);
  }

  Ref<Object> _panel, _arrow;
  Ref<Button> _handle;
  Vec2 _way{210, 0};
  bool _isHidden = false;
  BOOST_DESCRIBE_CLASS(HideOpenPanelView, (), (), (), (_panel, _arrow, _handle, _way, _isHidden))

  Vec2 _open;
};
COMPONENT(HideOpenPanelView);

}  // namespace game::ui
