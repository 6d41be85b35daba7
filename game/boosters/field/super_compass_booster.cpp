#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object_guard.hpp"
#include "engine/scene/scene.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/level/api/hud.hpp"

namespace game::boosters {
namespace {

constexpr float kReachDistance = 10, kTolerance = 1, kClaimSeconds = 1.5f;

/// The large compass: it turns to the nearest thing, and shoots an arrow that finds it.
class SuperCompassBooster final : public Booster {
 public:
  BoosterType GetType() const override { return BoosterType::SuperCompass; }
  bool CanBeUsed() const override { return HasThingsInSight(); }
  void OnLateUpdate() override {
    if (!_compass || IsPaused()) return;
    if (_claim.IsDone()) _claimed = GetThings().FindNearestHiddenObject(_compass->transform, kTolerance);
    if (!_claimed) return;
    TurnTowards(*_needle, _claimed->GetPositionCenter());
    if (_claim.IsDone() && CanReach(*_claimed)) _claim = Claim(_claimed);
  }

 private:
  Task<> Apply(Token) override {
    End();
    _compass = PutOnField("SuperCompass");
    _needle = _compass->FindByName("needle");
    co_return;
  }
  void End() override {
    _claim = {};
    Leave(std::exchange(_compass, nullptr));
  }

  Vec2 GetWay(const level::IHiddenObject& thing) const {
    return thing.GetPositionCenter() - _compass->transform.GetPosition();
  }
  bool CanReach(const level::IHiddenObject& thing) const {
    const auto* camera = GetScene().GetRoot().Find<level::ICameraOnLevelControl>();
    return GetWay(thing).Length() < kReachDistance / (camera ? camera->GetCurrentZoomFactor() : 1);
  }
  bool PointsAt(const level::IHiddenObject& thing) const {
    const Vec2 way = GetWay(thing);
    const float length = way.Length();
    return length < 0.01f || (way / length - _needle->transform.GetUp()).Length() < 0.3f;
  }

  /// The player may find it first.
  Task<> Claim(Ref<level::IHiddenObject> thing) {
    while (thing && !thing->IsFound() && !PointsAt(*thing)) co_await NextFrame();
    if (!thing || thing->IsFound()) co_return;
    Object& arrow = PutOnField("SuperCompassArrow");
    const ObjectGuard guard(arrow);
    arrow.transform.SetPosition(_compass->transform.GetPosition());
    arrow.transform.LookAt(thing->GetPositionCenter());
    co_await Move(arrow, thing->GetPositionCenter(), kClaimSeconds / 2).Ease(Ease::InQuad);
    while (IsPaused()) co_await NextFrame();
    if (thing) thing->FindWithMagnet();
    if (guard.object) guard.object->SetActive(false);
    co_await Delay(kClaimSeconds / 2);
  }
  BOOST_DESCRIBE_CLASS(SuperCompassBooster, (Booster), (), (), ())

  Ref<Object> _compass, _needle;
  Ref<level::IHiddenObject> _claimed;
  Task<> _claim;
};
COMPONENT(SuperCompassBooster);

}  // namespace
}  // namespace game::boosters
