#include "engine/log/logger.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/sorting.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/internal_location.hpp"

namespace game::boosters {
namespace {

/// Of the things this near to the middle of the picture any will do.
constexpr float kTolerance = 2;
constexpr float kFlySeconds = 0.5f;

/// The lens: it leads the player to a thing and leaves a circle around it. When all things have one, or wait elsewhere,
/// it leads to a close-up.
class SearchBooster final : public Booster {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  BoosterType GetType() const override { return BoosterType::Search; }
  bool CanBeUsed() const override { return !GetLevel().IsInternalLocationOpened() && FindTarget().GetPlace(); }

 private:
  /// One of them, or nothing.
  struct Target {
    level::IHiddenObject* thing = nullptr;
    level::IInternalLocationOpener* closeUp = nullptr;

    level::ITransformPoint* GetPlace() const { return thing ? static_cast<level::ITransformPoint*>(thing) : closeUp; }
    level::IMarkedWithHintBehaviour& GetMark() const {
      return thing ? thing->GetMarkedWithHintBehaviour() : closeUp->GetMarkedWithHintBehaviour();
    }
  };

  Task<> Apply(Token) override {
    Object& lens = PutOnField("Lens");
    lens.transform.SetPosition(_screen->GetPositionAt(GetObject(), lens));
    struct Guard {
      ~Guard() { Leave(lens); }
      Ref<Object> lens;
    } guard{lens};
    Target target;
    bool wasInside = false;
    do {  // the player may find the thing meanwhile, or take it out of another one
      target = FindTarget();
      auto* place = target.GetPlace();
      if (!place) throw InformationException("The lens comes back: all has been found meanwhile");
      wasInside = target.thing && target.thing->IsInsideProducer();
      if (auto* camera = GetScene().GetRoot().Find<level::ICameraOnLevelControl>())
        camera->ScrollAndZoomToObject(place->GetTransform());
      co_await Move(lens, place->GetPositionCenter(), kFlySeconds).Ease(Ease::InOutSine);
    } while (target.thing && (target.thing->IsFound() || target.thing->IsInsideProducer() != wasInside));
    co_await target.GetMark().MarkWithHint(std::string(EnumName(SortingLayer::BoosterOnField)));
  }

  Target FindTarget() const {
    const auto* camera = GetScene().GetRoot().Find<Camera>();
    if (!camera) return {};
    if (auto* thing = GetThings().FindNearestForCompassOrSearch(camera->GetTransform(), GetType(), kTolerance))
      return {.thing = thing};
    if (auto* closeUp = GetThings().FindNearestNotMarkedLocationOpener(camera->GetTransform()))
      return {.closeUp = closeUp};
    return {};
  }
  BOOST_DESCRIBE_CLASS(SearchBooster, (Booster), (), (), ())

  Screen* _screen = nullptr;
};
COMPONENT(SearchBooster);

}  // namespace
}  // namespace game::boosters
