#include "engine/log/logger.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/objects/hidden_object.hpp"

namespace game::level {
namespace {

enum class AnimationTrigger { Tap_1, Tap_2, Tap_3 };
BOOST_DESCRIBE_ENUM(AnimationTrigger, Tap_1, Tap_2, Tap_3)

/// Plays an animation when the item is found. It rests until then.
class HiddenObjectDisappearBehaviourAnimator final : public Extends<Component, IHiddenObjectCustomDisappearBehaviour> {
 public:
  void OnCreated() override {
    if (auto* animator = FindAnimator()) animator->SetEnabled(false);
  }

  void Disappear() override {
    std::string trigger(EnumName(_animationTrigger));
    auto* animator = FindAnimator();
    if (animator && animator->HasParameter(trigger)) {
      animator->SetEnabled(true);
      animator->SetTrigger(trigger);
      return;
    }
    GetObject().SetActive(false);
    Log(LogLevel::Error, fmt::format("Animation trigger {} not found for object {}. Deactivated without anim.", trigger,
                                     GetObject().GetName()));
  }

 private:
  Animator* FindAnimator() const { return GetObject().Find<Animator>(); }

  AnimationTrigger _animationTrigger = AnimationTrigger::Tap_1;
  BOOST_DESCRIBE_CLASS(HiddenObjectDisappearBehaviourAnimator, (), (), (), (_animationTrigger))
};
COMPONENT(HiddenObjectDisappearBehaviourAnimator);

}  // namespace
}  // namespace game::level
