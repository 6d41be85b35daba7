#include <gtest/gtest.h>

#include "engine/render/sprite_renderer.hpp"
#include "game/level/hud/appearance_fade.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::level {
namespace {

TEST(Appearance, ComesAndGoesAsAWhole) {
  LevelStage stage;
  Object& crow = stage.Build(R"(<object><SpriteRenderer/><AppearanceFadeSpriteRenderers/>
      <object name="wing"><SpriteRenderer/></object></object>)");
  auto& appearance = crow.Need<AppearanceFadeSpriteRenderers>();
  const auto getAlpha = [&] { return crow.FindByName("wing", Search::All)->Need<SpriteRenderer>().GetAlpha(); };
  int calls = 0;
  appearance.AnimateHide([&] { ++calls; });
  stage.RunFrames(8);
  const float halfway = getAlpha();
  EXPECT_LT(halfway, 1);
  appearance.AnimateShow([&] { ++calls; });
  EXPECT_EQ(getAlpha(), halfway) << "it doesn't flicker";
  stage.RunFrames(30);
  EXPECT_TRUE(appearance.IsShown());
  EXPECT_EQ(getAlpha(), 1);
  EXPECT_EQ(calls, 1);
  appearance.AnimateHide();
  stage.RunFrames(30);
  EXPECT_FALSE(crow.IsActive());
  appearance.AnimateShow();
  EXPECT_EQ(getAlpha(), 0);

  auto& locker = stage.Build("<object><ViewLocker/></object>").Need<ViewLocker>();
  auto& group = locker.GetObject().Need<CanvasGroup>();
  locker.LockView();
  EXPECT_LT(group.GetAlpha(), 0.5f);
  EXPECT_FALSE(group.TakesTouch({}));
  locker.Unlock();
  EXPECT_EQ(group.GetAlpha(), 1);
  EXPECT_TRUE(group.TakesTouch({}));
}

}  // namespace
}  // namespace game::level
