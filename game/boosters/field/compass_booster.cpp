#include "engine/render/sorting.hpp"
#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/level/api/internal_location.hpp"

namespace game::boosters {
namespace {

/// The compass: it points at the nearest thing, which has a circle meanwhile, and then at the next one. When there is
/// nothing on the picture, it points to a close-up.
class CompassBooster final : public Booster {
 public:
  BoosterType GetType() const override { return BoosterType::Compass; }
  bool CanBeUsed() const override { return true; }
  void OnLateUpdate() override {
    if (!_compass) return;
    auto* target = GetThings().FindNearestForCompassOrSearch(_compass->transform, GetType(), 0);
    Mark(target);
    if (target)
      TurnTowards(*_needle, target->GetPositionCenter());
    else if (auto* opener = GetThings().FindNearestNotMarkedLocationOpener(_compass->transform))
      TurnTowards(*_needle, opener->GetPositionCenter());
  }

 private:
  Task<> Apply(Token) override {
    End();
    _compass = PutOnField("Compass");
    _needle = _compass->FindByName("needle");
    co_return;
  }
  void End() override {
    Mark(nullptr);
    Leave(std::exchange(_compass, nullptr));
  }

  /// A mark that somebody else has made is left alone.
  void Mark(level::IHiddenObject* target) {
    if (_marked && _marked == target) return;
    if (auto marked = std::exchange(_marked, nullptr)) marked->GetMarkedWithHintBehaviour().HideMark();
    if (!target || target->GetMarkedWithHintBehaviour().IsMarkedWithHint()) return;
    _marked = target;
    scope.Start([target] {
      return target->GetMarkedWithHintBehaviour().MarkWithHint(std::string(EnumName(SortingLayer::BoosterOnField)));
    });
  }
  BOOST_DESCRIBE_CLASS(CompassBooster, (Booster), (), (), ())

  Ref<Object> _compass, _needle;
  Ref<level::IHiddenObject> _marked;
};
COMPONENT(CompassBooster);

}  // namespace
}  // namespace game::boosters
