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

  /// A mark that somebody else has made is left alone. What comes out of a producer leaves the producer's mark behind.
  void Mark(level::IHiddenObject* target) {
    auto* mark = target ? &target->GetMarkedWithHintBehaviour() : nullptr;
    if (_marked && _mark == mark) return;
    if (std::exchange(_marked, nullptr)) _mark->HideMark();
    if (!target || mark->IsMarkedWithHint()) return;
    _marked = target, _mark = mark;
    scope.Start([mark] { return mark->MarkWithHint(std::string(EnumName(SortingLayer::BoosterOnField))); });
  }
  BOOST_DESCRIBE_CLASS(CompassBooster, (Booster), (), (), ())

  Ref<Object> _compass, _needle;
  /// Whose mark it is lives as long as the thing that had it.
  Ref<level::IHiddenObject> _marked;
  level::IMarkedWithHintBehaviour* _mark = nullptr;
};
COMPONENT(CompassBooster);

}  // namespace
}  // namespace game::boosters
