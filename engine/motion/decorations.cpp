#include "engine/async/time.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/records/random.hpp"
#include "engine/render/sorting.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

// Small things that templates give to their decorations.
namespace engine {
namespace {

/// Turns for ever, by so many degrees in a sixtieth of a second; clockwise below 0.
class ConstantRotation final : public Component {
 public:
  void OnUpdate() override {
    GetTransform().SetLocalRotation(GetTransform().GetLocalRotation() + _speed * 60 * float(Now().frame));
  }

 private:
  float _speed = 0.5f;
  BOOST_DESCRIBE_CLASS(ConstantRotation, (), (), (), (_speed))
};
COMPONENT(ConstantRotation);

/// Lets something drift around its place without ever repeating itself, as a clip does:
/// `<Wiggle range="0.2 0.1" turn="4" seconds="3"/>`.
class Wiggle final : public Component {
 public:
  void OnStarted() override {
    const auto& now = GetTransform();
    _to = _home = {now.GetLocalPosition(), now.GetLocalScale(), now.GetLocalRotation()};
    Turn();
  }

  void OnUpdate() override {
    _passed += float(Now().frame);
    const float share = _seconds > 0 ? std::min(_passed / _seconds, 1.f) : 1;
    const float way = ApplyEase(Ease::InOutSine, share);
    GetTransform().SetLocalPosition(Lerp(_from.place, _to.place, way));
    GetTransform().SetLocalRotation(std::lerp(_from.angle, _to.angle, way));
    if (_growth != Vec2()) {
      const Vec2 scale = Lerp(_from.scale, _to.scale, way);
      GetTransform().SetLocalScale({scale.x, scale.y, 1});
    }
    if (share == 1) Turn();
  }

 private:
  struct Pose {
    Vec2 place, scale;
    float angle = 0;
  };
  /// Off to somewhere else, or home again.
  void Turn() {
    _passed = 0;
    _from = std::exchange(_to, _home);
    _isAway = !_isAway;
    if (_returns && !_isAway) return;
    const auto within = [](float range) { return Random::Shared().Between(-range, range); };
    _to.place = _to.place + Vec2{within(_range.x), within(_range.y)};
    _to.scale = _to.scale + Vec2{within(_growth.x), within(_growth.y)};
    _to.angle += within(_turn);
  }

  Vec2 _range{2, 2};      ///< how far from its place, to either side
  Vec2 _growth;           ///< how much larger or smaller
  float _turn = 1;        ///< by how many degrees
  float _seconds = 1;     ///< from one point to the next
  bool _returns = false;  ///< to its place after each point
  BOOST_DESCRIBE_CLASS(Wiggle, (), (), (), (_range, _growth, _turn, _seconds, _returns))

  Pose _home, _from, _to;
  float _passed = 0;
  bool _isAway = false;
};
COMPONENT(Wiggle);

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
