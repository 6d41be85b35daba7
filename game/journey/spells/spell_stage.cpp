#include "game/journey/spells/spell_stage.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/particle_system.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace game::journey {

COMPONENT(SpellStage);

constexpr float kFadeSeconds = 1.2f;

void SpellStage::OnUpdate() {
  if (std::exchange(_wasPaused, IsPaused()) == IsPaused()) return;
  const float rate = IsPaused() ? 0.f : 1.f;
  for (auto* particles : GetObject().FindAll<ParticleSystem>()) particles->SetPlayRate(rate);
  for (auto* clip : GetObject().FindAll<ClipPlayer>()) clip->SetSpeed(rate);
}

float SpellStage::GetStep() const { return IsPaused() ? 0 : float(Now().frame); }

Task<> SpellStage::Play(float seconds, std::function<void(float share)> show) {
  float passed = 0;
  do {
    co_await NextFrame();
    passed += GetStep();
    if (show) show(passed < seconds ? passed / seconds : 1);
  } while (passed < seconds);
}

SpellStage::Prop::~Prop() {
  if (!_object) return;
  for (auto* particles : _object->FindAll<ParticleSystem>()) particles->Stop();
  for (auto* picture : _object->FindAll<SpriteRenderer>()) picture->SetEnabled(false);
  _object->DestroyAfter(kFadeSeconds);
}

SpellStage::Prop SpellStage::Put(const std::string& name, Vec2 place) {
  Object& object = GetWorld().templates.Instantiate(name, GetObject());
  object.transform.SetPosition(place);
  return Prop(object);
}

void SpellStage::Flash(const std::string& name, Vec2 place) {
  Object& object = GetWorld().templates.Instantiate(name, GetObject());
  object.transform.SetPosition(place);
  object.DestroyAfter(2);
}

}  // namespace game::journey
