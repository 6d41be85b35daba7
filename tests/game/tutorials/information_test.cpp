#include <gtest/gtest.h>

#include "game/tutorials/information/information_windows.hpp"
#include "game/tutorials/lessons/tutorial_puzzles_is_finished_provider.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "game/ui/tooltips/ui_tooltip.hpp"
#include "game/ui/windows/windows_service.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/bystanders.hpp"

namespace game::tutorials {
namespace {

struct InformationStage : level::LevelStage {
  InformationStage() {
    project.BindInstance(closeUps).Interfaces();
    project.BindInstance(quiet).Interfaces();
    project.BindInstance(tooltip).Interfaces();
    project.BindInstance(preferences).Self();
  }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 0.05) Frame(0.05);
  }

  Saved<OneTimeEventsUserModel> once;
  OneTimeEventsProvider onceProvider{once, saves};
  TutorialPuzzlesIsFinishedProvider closeUps{classic, onceProvider};
  ui::AlwaysQuiet quiet;
  ui::UITooltip tooltip{world, screen, input};
};

TEST(Information, TellsBeginnersOnlyOfWhatTheyHaveMet) {
  struct Case {
    int reached;
    bool hasFound;
    std::string_view tips;
  };
  for (const auto& [reached, hasFound, tips] : {
           Case{1, true, "find "},
           Case{2, false, "find "},
           Case{2, true, "find producers "},
           Case{3, false, "find producers "},
           Case{3, true, "find producers "},
           Case{4, false, "find producers closeUps "},
       }) {
    SCOPED_TRACE(fmt::format("level {}, {}", reached, hasFound));
    InformationStage stage;
    Bystanders bystanders;
    ui::WindowsService windows(stage.world, stage.lock, stage.broker, bystanders.Get<assets::IAssetsProvider>());
    stage.GetProgress().SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", reached});
    if (hasFound) stage.GetProgress().AddFoundIndex("countryside", 0);
    static_cast<ui::IWindowsService&>(windows).OpenInHigherLayer<UIWindowClassicInfo>();
    stage.Pass(3);
    std::string shown;
    for (auto& tip : stage.world.FindByName("tips")->GetChildren())
      if (tip->IsActive() && tip->transform.GetLocalScale().x == 1) shown += tip->GetName() + " ";
    EXPECT_EQ(shown, tips);
    EXPECT_TRUE(stage.world.FindByName("UIWindowClassicInfo")->FindChild("close")->IsActive());
  }
}

TEST(Information, OpensByItselfOnceItCan) {
  InformationStage stage;
  const auto look = [&] {
    Object& button =
        stage.Build(R"(<object name="days" size="100 100"><Button/><InformationButton topic="DailyLevels"/></object>)");
    stage.Pass(2);
    button.DestroyNow();
    return stage.windows.opened.size();
  };
  stage.windows.isBusy = true;
  EXPECT_EQ(look(), 0u);
  stage.windows.isBusy = false;
  EXPECT_EQ(look(), 1u) << "what couldn't open hasn't been read";
  EXPECT_EQ(look(), 1u) << "who has read it knows it";
}

}  // namespace
}  // namespace game::tutorials
