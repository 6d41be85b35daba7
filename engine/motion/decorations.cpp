#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/records/random.hpp"
#include "engine/render/sorting.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

// Small things that templates give to their decorations.
namespace engine {
namespace {

/// Turns so many degrees with each frame: where there are fewer of them, it turns more slowly.
class ConstantRotation final : public Component {
 public:
  void OnUpdate() override { GetTransform().SetLocalRotation(GetTransform().GetLocalRotation() + _speed); }

 private:
  float _speed = 0.5f;
  BOOST_DESCRIBE_CLASS(ConstantRotation, (), (), (), (_speed))
};
COMPONENT(ConstantRotation);

/// Goes to a place and back again, for ever, and looks where it goes.
class MoveTween final : public Component {
 public:
  void OnStarted() override {
    if (!_pointDestination) return;
    Move(*this, _pointDestination->transform.GetPosition(), _stepDuration)
        .Loops(kEndless, Loop::BackAndForth)
        .OnLoop([this] {
          const Vec3 scale = GetTransform().GetLocalScale();
          GetTransform().SetLocalScale({-scale.x, scale.y, scale.z});
        });
  }

 private:
  Ref<Object> _pointDestination;
  float _stepDuration = 1;
  BOOST_DESCRIBE_CLASS(MoveTween, (), (), (), (_pointDestination, _stepDuration))
};
COMPONENT(MoveTween);

/// Lets many of a kind differ: the first clip or animator on or below it has its own beginning, speed and size.
class DecorAnimation final : public Component {
 public:
  void OnStarted() override {
    const auto between = [](float first, float last) { return Random::Shared().Between(first, last); };
    const float speed = _randomSpeed ? between(_minSpeed, _maxSpeed) : _maxSpeed,
                start = _randomStartTime ? between(0, 1) : 0;
    if (auto* clip = GetObject().Find<ClipPlayer>()) {
      clip->SetSpeed(speed);
      clip->SetTime(start);
      clip->Play();
    } else if (auto* animator = GetObject().Find<Animator>()) {
      if (_randomSpeed) animator->SetSpeed(speed);
      if (_randomStartTime) animator->Play(animator->GetState(), start);
    } else {
      return;
    }
    constexpr float kSmallest = 0.8f;
    const Vec3 scale = GetTransform().GetLocalScale();
    const float size = _randomScaleDown ? between(kSmallest, 1) : 1;
    GetTransform().SetLocalScale({scale.x * size, scale.y * size, scale.z});
  }

 private:
  bool _randomStartTime = true, _randomSpeed = true, _randomScaleDown = true;
  float _minSpeed = 0.5f, _maxSpeed = 1;
  BOOST_DESCRIBE_CLASS(DecorAnimation, (), (), (),
                       (_randomStartTime, _randomSpeed, _randomScaleDown, _minSpeed, _maxSpeed))
};
COMPONENT(DecorAnimation);

/// Puts all that is drawn on and below it behind everything else.
class AllSpritesToBackgroundLayer final : public Component {
 public:
  void OnCreated() override { MoveToLayer(GetObject(), SortingLayer::Background); }

 private:
  BOOST_DESCRIBE_CLASS(AllSpritesToBackgroundLayer, (), (), (), ())
};
COMPONENT(AllSpritesToBackgroundLayer);

}  // namespace
}  // namespace engine
