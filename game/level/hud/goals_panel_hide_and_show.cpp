#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::level {
namespace {

/// Lets the player push the goals up, for more of the picture, and pull them down again.
class GoalsPanelHideAndShow final : public Extends<Component, ILevelStartListener> {
 public:
  void OnCreated() override {
    _handlePlace = _handle->GetTransform().GetAnchoredPosition().y;
    scope.Add(_handle->Clicked().Subscribe([this] { Slide(!_isHidden); }));
  }
  void OnLevelStarted() override { Slide(false); }

 private:
  void Slide(bool hides) {
    if (std::exchange(_isHidden, hides) == hides) return;
    _slide.Kill();
    _slide = Sequence(*this)
                 .Append(MoveY(*this, hides ? _way : 0, 0.25f, Space::Anchored))
                 .Join(MoveY(*_handle, _handlePlace + (hides ? _way : 0), 0.25f, Space::Anchored));
    Rotate(*_arrow, hides ? 180 : 0, 0.25f);
  }

  Ref<Button> _handle;
  Ref<Object> _arrow;
  float _way = 250;
  BOOST_DESCRIBE_CLASS(GoalsPanelHideAndShow, (), (), (), (_handle, _arrow, _way))

  bool _isHidden = false;
  float _handlePlace = 0;
  Tween _slide;
};
COMPONENT(GoalsPanelHideAndShow);

}  // namespace
}  // namespace game::level
