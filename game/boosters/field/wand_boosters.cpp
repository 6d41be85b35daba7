#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/sorting.hpp"
#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/level/api/internal_location.hpp"

namespace game::boosters {
namespace {

/// What works in close-ups only.
class WandBooster
    : public Extends<Booster, level::IInternalLocationOpenedListener, level::IInternalLocationClosedListener> {
 public:
  /// One hint is enough.
  bool CanBeUsed() const override {
    if (!_location) return false;
    if (_location->HasPuzzles()) return _location->CanUseHint();
    return !_location->FindMarkedProducedObject() && _location->FindNotMarkedProducedObject();
  }
  void OnInternalLocationOpened(level::IInternalLocation& location) override { _location = location; }
  void OnInternalLocationClosed(level::IInternalLocation&) override { _location = nullptr; }

 protected:
  level::IInternalLocation& GetLocation() const { return *_location; }
  void End() override { _location = nullptr; }

 private:
  Ref<level::IInternalLocation> _location;
  BOOST_DESCRIBE_CLASS(WandBooster, (Booster), (), (), ())
};

/// The magic wand: a hint.
class MagicBooster final : public WandBooster {
 public:
  BoosterType GetType() const override { return BoosterType::Magic; }

 private:
  Task<> Apply(Token) override {
    if (GetLocation().HasPuzzles()) {
      GetLocation().Hint();
    } else if (auto* thing = GetLocation().FindNotMarkedProducedObject()) {
      co_await thing->GetMarkedWithHintBehaviour().MarkWithHint(std::string(EnumName(SortingLayer::BoosterOnField)));
    }
  }
  BOOST_DESCRIBE_CLASS(MagicBooster, (WandBooster), (), (), ())
};
COMPONENT(MagicBooster);

/// The super wand: everything that is left.
class ExtraMagicBooster final : public WandBooster {
 public:
  BoosterType GetType() const override { return BoosterType::ExtraMagic; }

 private:
  Task<> Apply(Token) override { co_await GetLocation().ForceCompleteAsync(); }
  BOOST_DESCRIBE_CLASS(ExtraMagicBooster, (WandBooster), (), (), ())
};
COMPONENT(ExtraMagicBooster);

}  // namespace
}  // namespace game::boosters
