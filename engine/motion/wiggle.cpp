#include "engine/async/time.hpp"
#include "engine/motion/ease.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"

namespace engine {
namespace {

/// Lets something drift around its place without ever repeating itself, as a clip does:
/// `<Wiggle range="0.2 0.1" turn="4" seconds="3"/>`.
class Wiggle final : public Component {
 public:
  void OnStarted() override {
    _home =
        _to = {GetTransform().GetLocalPosition(), GetTransform().GetLocalScale(), GetTransform().GetLocalRotation()};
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
  float _turn = 1;        ///< the same in degrees
  float _seconds = 1;     ///< from one point to the next
  bool _returns = false;  ///< to its place after each point
  BOOST_DESCRIBE_CLASS(Wiggle, (), (), (), (_range, _growth, _turn, _seconds, _returns))

  Pose _home, _from, _to;
  float _passed = 0;
  bool _isAway = false;
};
COMPONENT(Wiggle);

}  // namespace
}  // namespace engine
