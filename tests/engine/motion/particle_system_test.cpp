#include "engine/motion/particle_system.hpp"

#include <fstream>
#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "engine/motion/motion.hpp"
#include "tests/support/stage.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {
namespace {

class ParticleTest : public testing::Test, protected Stage {
 protected:
  ParticleSystem& Make(std::string_view fields) {
    std::ofstream(folder / "effect.xml") << "<object><ParticleSystem sprites='ui/spark' " << fields << "/></object>";
    world.templates.AddFolder(folder.GetPath());
    world.templates.Drop("effect");
    return world.templates.Instantiate<ParticleSystem>("effect", world.GetKept().GetRoot());
  }
  static void Play(float seconds, float frame = 1 / 32.f) {
    for (; seconds > 0; seconds -= frame) StepMotion(frame);
  }

  std::shared_ptr<const Atlas> ui = Atlas::Load("ui");
  TemporaryFolder folder;
};

TEST_F(ParticleTest, EveryEffectShowsAndEnds) {
  world.templates.AddFolder(GetContentFolder() / "templates" / "effects");
  Canvas& canvas = AddCanvas("canvas", CanvasMode::Overlay);
  ASSERT_FALSE(world.templates.GetNames().empty());
  for (auto& name : world.templates.GetNames()) {
    SCOPED_TRACE(name);
    Object& effect = world.templates.Instantiate(name, canvas.GetObject());
    auto systems = effect.FindAll<ParticleSystem>();
    auto count = [&] {
      std::size_t all = 0;
      for (auto* system : systems) all += system->GetCount();
      return all;
    };
    Play(0.1f);
    EXPECT_GT(count(), 0u);
    float length = 0;
    for (auto* system : systems) {
      length = std::max(length, system->GetLength());
      system->Stop();
    }
    Play(length);
    EXPECT_EQ(count(), 0u);
    effect.SetActive(false);
    effect.SetActive(true);
    Play(0.1f);
    EXPECT_GT(count(), 0u) << "it starts at every activation";
    effect.DestroyNow();
  }
}

TEST_F(ParticleTest, BeginsWhereItIsPutAfterItWasMade) {
  auto& effect = Make("burst='4' duration='0' speed='0' size='10'");
  effect.GetTransform().SetPosition({5, 3, 0});
  Play(1 / 32.f);
  EXPECT_LT((effect.GetWorldBounds().Center() - Vec2{5, 3}).Length(), 0.01f);
  EXPECT_LT(effect.GetWorldBounds().Width(), 1);
}

TEST_F(ParticleTest, TheNumberDoesntDependOnTheFrames) {
  for (float frame : {0.25f, 1 / 64.f}) {
    auto& system = Make("rate='20' burst='3' duration='0.5' life='9' loop='false'");
    Play(2, frame);
    EXPECT_EQ(system.GetCount(), 13u);
    EXPECT_FALSE(system.IsEmitting());
    auto& loop = Make("burst='3' duration='0.5' life='9' loop='true'");
    Play(1.75f, frame);
    EXPECT_EQ(loop.GetCount(), 12u);
  }
}

TEST_F(ParticleTest, TheSameSeedGivesTheSamePicture) {
  auto fly = [&](std::string_view seed) {
    auto& system = Make(fmt::format("burst='5' speed='0 900' life='2' seed='{}'", seed));
    Play(0.5f);
    return system.GetWorldBounds();
  };
  EXPECT_EQ(fly("7"), fly("7"));
  EXPECT_NE(fly("7"), fly("8"));
  EXPECT_NE(fly("0"), fly("0"));
}

TEST_F(ParticleTest, ItTrailsAndCountsInPixels) {
  auto& system = Make("rate='100' duration='1' life='9' speed='0' size='0'");
  StepMotion(0);
  system.GetTransform().SetPosition({4, 0});
  Play(1, 0.5f);
  EXPECT_NEAR(system.GetWorldBounds().Width(), 4, 0.2);

  auto& flying = Make("burst='1' duration='0' life='9' speed='100' spread='0' direction='-90' size='0'");
  flying.GetTransform().SetLocalScale(3);
  flying.Play();
  Play(1);
  EXPECT_EQ(flying.GetWorldBounds().max, (Vec2{3, 0}));
}

}  // namespace
}  // namespace engine
