#include "engine/async/waits.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/drawable.hpp"
#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"

namespace game::boosters {
namespace {

constexpr float kPullSeconds = 1;

/// The magnet: the nearest three things fly to it, and are found.
class MagnetBooster final : public Booster {
 public:
  void Inject(TouchLock& lock) { _lock = &lock; }
  BoosterType GetType() const override { return BoosterType::Magnet; }
  bool CanBeUsed() const override { return HasThingsInSight(); }

 private:
  Task<> Apply(Token) override {
    Object& magnet = PutOnField("Magnet");
    struct Guard {
      ~Guard() { Leave(magnet); }
      Ref<Object> magnet;
    } guard{magnet};
    TouchLock::Guard isLocked(*_lock, "Magnet");

    std::vector<Object*> places;
    for (auto& place : magnet.FindByName("places")->GetChildren()) places.push_back(place.get());
    std::vector<Ref<level::IHiddenObject>> things;
    for (auto* thing : GetThings().FindNearestStaticOrProducedObjectsOfCount(magnet.transform, int(places.size()))) {
      const auto place = std::ranges::min_element(places, {}, [&](Object* free) {
        return (Vec2(free->transform.GetPosition()) - thing->GetPositionCenter()).Length();
      });
      Pull(*thing, (*place)->transform.GetPosition());
      places.erase(place);
      things.emplace_back(thing);
    }
    co_await Delay(kPullSeconds);
    for (auto& thing : things)
      if (thing) thing->FindWithMagnet();
  }

  static void Pull(level::IHiddenObject& thing, Vec2 to) {
    Object& object = dynamic_cast<Component&>(thing).GetObject();
    MoveToLayer(object, SortingLayer::BoosterOnField);
    for (auto* drawable : object.FindAll<Drawable>()) drawable->SetMaskRule(MaskRule::None);
    Move(object, to, kPullSeconds).Ease(Ease::InOutQuad);
  }
  BOOST_DESCRIBE_CLASS(MagnetBooster, (Booster), (), (), ())

  TouchLock* _lock = nullptr;
};
COMPONENT(MagnetBooster);

}  // namespace
}  // namespace game::boosters
