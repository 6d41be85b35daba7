#include "game/ui/effects/vfx_player.hpp"

#include <fstream>
#include <gtest/gtest.h>

#include "engine/motion/motion.hpp"
#include "engine/motion/particle_system.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::ui {
namespace {

TEST(Effects, HaveTheSizeThatIsAskedFor) {
  UiStage stage;
  std::ofstream(stage.folder / "Level.xml") << "<object/>";
  stage.world.templates.AddFolder(stage.folder.GetPath());
  stage.world.templates.AddFolder("content/templates/effects");
  auto loading = stage.world.Load("Level");
  while (!loading.IsDone()) stage.Frame();
  VFXPlayer player(stage.world);
  const struct {
    VFXEffect effect;
    Vec2 size, scale;
    std::size_t pieces;
  } cases[]{{VFXEffect::GoalComplete, {}, {1, 1}, 40},
            {VFXEffect::GoalComplete, {2, 3}, {2, 3}, 40},
            {VFXEffect::HideMessage, {1, 1}, {1, 1}, 50},
            {VFXEffect::HideMessage, {2, 2}, {2, 2}, 100}};  // there is twice as much of it
  for (auto& [effect, size, scale, pieces] : cases) {
    player.Play(effect, {}, size);
    StepMotion(1 / 60.f);
    Object& shown = *stage.world.GetActiveScene()->GetRoot().GetChildren().back();
    std::size_t count = 0;
    for (auto* system : shown.FindAll<ParticleSystem>()) count += system->GetCount();
    EXPECT_EQ(count, pieces);
    EXPECT_EQ(Vec2(shown.transform.GetLocalScale().x, shown.transform.GetLocalScale().y), scale);
  }
}

}  // namespace
}  // namespace game::ui
