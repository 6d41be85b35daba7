#include "engine/async/waits.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/render/sorting.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/level/api/internal_location.hpp"

namespace game::boosters {
namespace {

/// What works in close-ups only: a wand that waves first.
class WandBooster
    : public Extends<Booster, level::IInternalLocationOpenedListener, level::IInternalLocationClosedListener> {
 public:
  void Inject(TouchLock& lock) { _lock = &lock; }
  /// One hint is enough.
  bool CanBeUsed() const override {
    if (!_location) return false;
    if (_location->HasPuzzles()) return _location->CanUseHint();
    return !_location->FindMarkedProducedObject() && _location->FindNotMarkedProducedObject();
  }
  void OnInternalLocationOpened(level::IInternalLocation& location) override { _location = location; }
  void OnInternalLocationClosed(level::IInternalLocation&) override { _location = nullptr; }

 protected:
  virtual Task<> WorkIn(level::IInternalLocation& location) = 0;
  void End() override { _location = nullptr; }

 private:
  Task<> Apply(Token) override {
    constexpr float kWaveSeconds = 0.7f, kGoSeconds = 2;
    Object& wand = GetWorld().templates.Instantiate(_wand, GetScene().GetRoot());
    wand.DestroyAfter(kGoSeconds);
    {
      const TouchLock::Guard isLocked(*_lock, "Wand");
      co_await Delay(kWaveSeconds);
    }
    co_await WorkIn(*_location);
  }

  std::string _wand;
  BOOST_DESCRIBE_CLASS(WandBooster, (Booster), (), (), (_wand))

  TouchLock* _lock = nullptr;
  Ref<level::IInternalLocation> _location;
};

/// The magic wand: a hint.
class MagicBooster final : public WandBooster {
 public:
  BoosterType GetType() const override { return BoosterType::Magic; }

 private:
  Task<> WorkIn(level::IInternalLocation& location) override {
    if (location.HasPuzzles()) {
      location.Hint();
    } else if (auto* thing = location.FindNotMarkedProducedObject()) {
      co_await thing->GetMarkedWithHintBehaviour().MarkWithHint(std::string(EnumName(SortingLayer::Location_1)));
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
  Task<> WorkIn(level::IInternalLocation& location) override { return location.ForceCompleteAsync(); }
  BOOST_DESCRIBE_CLASS(ExtraMagicBooster, (WandBooster), (), (), ())
};
COMPONENT(ExtraMagicBooster);

}  // namespace
}  // namespace game::boosters
