#include "game/level/producers/producing.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(Path);
COMPONENT(HiddenObjectProducerMovement);

Tween Path::MoveThroughPoints(Object& object) const {
  std::vector<Vec2> points;
  for (auto& point : GetObject().GetChildren()) {
    if (!point->IsActive()) continue;
    object.transform.SetPosition(point->transform.GetPosition());
    points.push_back(object.transform.GetLocalPosition());
  }
  if (points.empty()) points.push_back(object.transform.GetLocalPosition());
  object.transform.SetLocalPosition(points.front());
  return engine::Path(object, points, _durationOneSegment * float(points.size() - 1), Curve::Smooth, Space::Local);
}

namespace {

/// An animation plays while the item is on its way.
class ProducingDecoratorToggleAnimation final : public Extends<Component, IProducingDecorator> {
 public:
  void OnProduce() override { _animation->Play(); }
  void OnMovedToFinalPoint() override {
    _animation->SetTime(1);  // how it rests
    _animation->Play();
    _animation->Stop();
  }

 private:
  Ref<ClipPlayer> _animation;
  BOOST_DESCRIBE_CLASS(ProducingDecoratorToggleAnimation, (), (), (), (_animation))
};
COMPONENT(ProducingDecoratorToggleAnimation);

/// Somebody shows up with the item, and then runs to a place of its own.
class ProducingDecoratorRat final : public Extends<Component, IProducingDecorator> {
 public:
  void OnProduce() override {
    _animator->SetTrigger(_trigger);
    scope.Start([this] { return Run(); });  // also when the item is found at once
  }

 private:
  Task<> Run() {
    co_await Delay(1.5);
    const auto at = [](const Ref<Object>& object) { return Vec2(object->transform.GetPosition()); };
    co_await Move(*_objectToMoveByPath, at(_objectToMoveByPath) + at(_ratFinalPoint) - at(_ratSelf), 1);
    _animator->SetEnabled(false);
  }

  Ref<Animator> _animator;
  std::string _trigger = "RatReveal";
  Ref<Object> _objectToMoveByPath, _ratSelf, _ratFinalPoint;
  BOOST_DESCRIBE_CLASS(ProducingDecoratorRat, (), (), (),
                       (_animator, _trigger, _objectToMoveByPath, _ratSelf, _ratFinalPoint))
};
COMPONENT(ProducingDecoratorRat);

}  // namespace
}  // namespace game::level
