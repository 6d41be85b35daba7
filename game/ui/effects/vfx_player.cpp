#include "game/ui/effects/vfx_player.hpp"

#include "engine/motion/particle_system.hpp"
#include "engine/scene/world.hpp"

namespace game::ui {

constexpr float kSeconds = 5;

static std::string GetTemplate(VFXEffect effect) {
  switch (effect) {
    case VFXEffect::KeysIncrease:
      return "StarPS";
    case VFXEffect::GoalComplete:
      return "CloudPS1";
    case VFXEffect::HideMessage:
      return "ExplocionPS";
  }
  return {};
}

void VFXPlayer::Play(VFXEffect effect, Vec2 position, Vec2 size) {
  Scene* scene = _world.GetActiveScene();
  if (!scene) return;  // it is ending, and takes leave of nobody
  // Whoever celebrates goes on, even if there is nothing to be seen.
  CallGuarded([&] {
    Object& particles = _world.templates.Instantiate(GetTemplate(effect), scene->GetRoot());
    particles.transform.SetPosition(position);
    if (size != Vec2{}) {
      particles.transform.SetLocalScale(size);
      if (effect == VFXEffect::HideMessage)  // a wider bubble is more paper
        for (auto* pieces : particles.FindAll<ParticleSystem>()) pieces->MultiplyBurst(size.x);
    }
    particles.DestroyAfter(kSeconds);
  });
}

}  // namespace game::ui
