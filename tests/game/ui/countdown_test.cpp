#include "game/ui/api/countdown.hpp"

#include <gtest/gtest.h>

#include "engine/async/timers.hpp"
#include "engine/loop/application.hpp"
#include "engine/ui/text.hpp"
#include "game/core/timers/timer_service.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::ui {
namespace {

TEST(Countdown, WritesWhatIsLeftUntilTheEnd) {
  UiStage stage;
  core::ManualClock clock;
  Application application;
  stage.project.BindInstance(clock).Interfaces();
  stage.project.BindInstance(application).Self();
  stage.project.BindInstance(stage.texts).Interfaces();
  stage.project.Bind<core::TimerService>().Interfaces();
  Object& plain = stage.Build(R"(<object name="plain"><Text/><Countdown/></object>)");
  Object& sentence =
      stage.Build(R"(<object name="sentence"><LocalizedText key="collection_time_left"/><Countdown/></object>)");
  std::string ended;
  for (auto* object : {&plain, &sentence})
    object->Need<Countdown>().CountTo({.Time = clock.now.AddSeconds(62), .IsServerTimeBased = true},
                                      [&ended, object] { ended += object->GetName() + ' '; });

  struct Step {
    double seconds;
    bool isSynced;
    std::string_view plain, sentence, ended;
  };
  for (auto& step : std::initializer_list<Step>{
           {0, true, "1m 2s", "1m 2s left", ""},
           {3, true, "00:59", "00:59 left", ""},
           {100, false, "No Connection", "No Connection left", ""},
           {0, true, "00:00", "00:00 left", "plain sentence "},
           {9, true, "00:00", "00:00 left", "plain sentence "},
       }) {
    clock.now = clock.now.AddSeconds(step.seconds);
    clock.isSynced.Set(step.isSynced);
    for (int frame = 0; frame < 3; ++frame) EmitEveryFrame();
    EXPECT_TRUE(plain.Need<engine::Text>().GetText().ends_with(step.plain)) << plain.Need<engine::Text>().GetText();
    EXPECT_TRUE(sentence.Need<engine::Text>().GetText().ends_with(step.sentence))
        << sentence.Need<engine::Text>().GetText();
    EXPECT_EQ(ended, step.ended);
  }
  stage.project.End();
}

}  // namespace
}  // namespace game::ui
