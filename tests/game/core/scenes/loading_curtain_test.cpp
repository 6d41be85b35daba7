#include <gtest/gtest.h>

#include "game/core/scenes/loading_curtain_service.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::core {
namespace {

TEST(LoadingCurtain, HangsUntilTheTaskHasEnded) {
  UiStage stage;
  stage.world.templates.AddFolder("content/templates");
  LoadingCurtainService service(stage.world);
  auto getAlpha = [&] {
    const Object* curtain = stage.world.FindByName("LoadingCurtain");
    return curtain ? curtain->Get<CanvasGroup>()->GetAlpha() : -1;
  };
  Completion<> work;
  const Task<> shown = service.ShowWith(work.GetTask());
  EXPECT_EQ(getAlpha(), 0);
  for (int i = 0; i < 4; ++i) stage.Frame(0.1);
  EXPECT_EQ(getAlpha(), 1);
  work.Fail(std::make_exception_ptr(std::runtime_error("no connection")));
  stage.Frame(0.1);
  EXPECT_EQ(getAlpha(), -1);
  EXPECT_THROW(shown.GetResult(), std::runtime_error);

  Completion<> done;
  done.Set();
  EXPECT_TRUE(service.ShowWith(done.GetTask()).IsDone());
  EXPECT_EQ(getAlpha(), -1);
}

}  // namespace
}  // namespace game::core
