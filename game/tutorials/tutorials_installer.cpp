#include "game/devtools/api/window_samples.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/hand/hand_tutorial.hpp"
#include "game/tutorials/information/information_windows.hpp"
#include "game/tutorials/installers.hpp"
#include "game/tutorials/lessons/lessons_page.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/tutorials/lessons/tutorial_controller.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "game/tutorials/lessons/tutorial_puzzles_is_finished_provider.hpp"

namespace game::tutorials {

void TutorialsInstaller::Install(Container& container) {
  player_data::BindUserData<OneTimeEventsUserModel>(container, "OneTimeEventsUserData");
  player_data::BindUserData<TutorialsStepsProgress>(container, "TutorialUserData");
  container.Bind<TutorialEvents>().Self().Interfaces();
  container.Bind<HandTutorialFactory>().Interfaces();
  container.Bind<TutorialController>().Interfaces();
  container.Bind<TutorialPuzzlesIsFinishedProvider>().Interfaces();
  container.Bind<LevelLesson::Services>().Self();
  BindLessonsPage(container);
  devtools::BindWindowSample<UIWindowClassicInfo>(container);
  devtools::BindWindowSample<UIWindowJourneyInfo>(container);
  devtools::BindWindowSample<UIWindowDailyLevelInfo>(container);
  devtools::BindWindowSample<UIWindowDailyWeeklyTaskInfo>(container);
}

}  // namespace game::tutorials
