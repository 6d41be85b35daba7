#include <gtest/gtest.h>

#include "engine/ui/button.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::lobby {
namespace {

TEST(LevelEntries, LeaveTapsToWhatIsLookedForBehindThem) {
  level::LevelStage stage;
  stage.StartLevel({"pot", "jar"});
  auto& pot = stage.GetItem(0);
  pot.GetObject().Add<Pane>();
  Object& button = stage.Build(
      R"(<object name="button" size="200 200"><GoalsFirst/><Image takesTouches="true"/><Button/></object>)");
  int clicks = 0;
  auto heard = button.Need<Button>().Clicked().Subscribe([&] { ++clicks; });
  stage.Frame();
  stage.Tap(button);
  EXPECT_TRUE(pot.IsFound());
  EXPECT_EQ(clicks, 0);
  stage.Tap(button);
  EXPECT_EQ(clicks, 1) << "nothing is left behind it";
}

}  // namespace
}  // namespace game::lobby
