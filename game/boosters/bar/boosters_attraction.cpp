#include "engine/async/timers.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "game/boosters/bar/boosters_group.hpp"

namespace game::boosters {
namespace {

/// Lets a booster that the player has shine when nothing was found for a while.
class BoostersAttraction final
    : public Extends<Component, level::ILevelStartListener, level::ICorrectItemFoundListener> {
 public:
  void OnCreated() override { _bar = GetObject().Need<BoostersGroup>(); }
  void OnLevelStarted() override { Wait(); }
  void OnCorrectFound(level::IHiddenObject&) override { Wait(); }

 private:
  void Wait() {
    constexpr double kSeconds = 30;
    _timer = After(kSeconds, [this] {
      Attract();
      Wait();
    });
  }

  void Attract() {
    const auto* activated = _bar->FindActivated();
    if (activated && activated->GetType() == BoosterType::Compass) return;
    std::vector<BoosterButton*> owned;
    BoosterButton* search = nullptr;
    for (auto& button : _bar->GetButtons()) {
      if (!button->GetObject().IsActiveInTree() || !button->IsUnlocked()) continue;
      if (button->GetAmount() > 0) owned.push_back(button.Get());
      if (button->GetType() == BoosterType::Search) search = button.Get();
    }
    auto* chosen = owned.empty() ? search : Random::Shared().Pick(owned);
    if (chosen) chosen->PlayAttraction();
  }
  BOOST_DESCRIBE_CLASS(BoostersAttraction, (), (), (), ())

  Ref<BoostersGroup> _bar;
  Subscription _timer;
};
COMPONENT(BoostersAttraction);

}  // namespace
}  // namespace game::boosters
