#include "engine/async/time.hpp"
#include "engine/input/pointer.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/boosters/field/field_of_boosters.hpp"
#include "game/boosters/field/ray_effect.hpp"

namespace game::boosters {
namespace {

/// Flies after the finger that holds it, so that its beam ends under the fingertip. Its object's place is that end.
class Ufo final : public Extends<Component, IPressHandler, IDragHandler> {
 public:
  using Needs = Types<StaysOnScreen>;
  void Inject(Screen& screen) { _screen = &screen; }
  void OnPress(PointerEvent& event) override { Follow(event.position); }
  void OnDrag(PointerEvent& event) override { Follow(event.position); }
  void OnUpdate() override {
    constexpr float kSpeed = 14;
    Vec2& place = GetObject().Need<StaysOnScreen>().place;
    if (_goal) place = place + (*_goal - place) * std::min(float(Now().frame) * kSpeed, 1.f);
  }

 private:
  void Follow(Vec2 pixel) {
    const Vec2 size = _screen->GetSize();
    _goal = {pixel.x / size.x, pixel.y / size.y};
  }

  Screen* _screen = nullptr;
  std::optional<Vec2> _goal;
};
COMPONENT(Ufo);

/// The flying saucer: the player leads it over the picture, and it takes what its beam touches.
class UfoBooster final : public Booster {
 public:
  BoosterType GetType() const override { return BoosterType::Ufo; }
  bool CanBeUsed() const override { return HasThingsInSight(); }
  void OnLateUpdate() override {
    constexpr float kReachDistance = 1, kTolerance = 1;
    if (!_ufo || IsPaused()) return;
    auto* nearest = GetThings().FindNearestHiddenObject(_ufo->transform, kTolerance);
    if (!nearest) return;
    if (!(_nearest == nearest)) PointAt(*nearest);
    if ((nearest->GetPositionCenter() - Vec2(_ufo->transform.GetPosition())).Length() < kReachDistance)
      nearest->FindWithMagnet();
  }

 private:
  Task<> Apply(Token) override {
    End();
    _ufo = PutOnField("Ufo");
    co_return;
  }
  void End() override {
    _nearest = nullptr;
    if (_ray) _ray->Destroy();
    Leave(std::exchange(_ufo, nullptr));
  }
  void PointAt(level::IHiddenObject& thing) {
    if (_ray) _ray->Destroy();
    _nearest = thing;
    _ray = PutOnField("RayEffect");
    _ray->Need<RayEffect>().Setup(thing);
  }
  BOOST_DESCRIBE_CLASS(UfoBooster, (Booster), (), (), ())

  Ref<Object> _ufo, _ray;
  Ref<level::IHiddenObject> _nearest;
};
COMPONENT(UfoBooster);

}  // namespace
}  // namespace game::boosters
