#include "game/tutorials/lessons/lessons_page.hpp"

#include "engine/files/preferences.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/information/information_windows.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/tutorials/unlocking/feature_unlock_provider.hpp"
#include "game/tutorials/unlocking/feature_unlock_tutorial.hpp"

namespace game::tutorials {
namespace {

/// Progress stays: what was found in the first levels isn't taught again by itself.
std::string ForgetAll(Container& container) {
  using player_data::IUserDataProvider;
  container.Get<IUserDataProvider<TutorialsStepsProgress>>().GetData() = {};
  auto& events = container.Get<IUserDataProvider<OneTimeEventsUserModel>>().GetData().CompletedEvents;
  for (auto& entry : EnumEntries<FeatureType>())
    std::erase(events, FeatureUnlockProvider::GetEventID(FeatureType(entry.value)));
  container.Get<Preferences>().Delete(kInformationTooltipKey);
  container.Get<player_data::ISaveTriggerProvider>().RequestSave();
  return "Forgotten";
}

std::vector<devtools::Row> GetRows(Container& container) {
  std::vector<devtools::Row> rows{{.name = "Forget all", .press = [&container] { return ForgetAll(container); }}};
  auto& world = container.Get<World>();
  for (auto* lesson : world.FindAll<LevelLesson>()) {
    const std::string_view type = lesson->GetType().name;
    rows.push_back({.name = devtools::ToWords(type.substr(type.rfind(':') + 1)),
                    .press =
                        [&world, lesson = Ref(*lesson)] {
                          for (auto* other : world.FindAll<LevelLesson>()) other->End();
                          if (lesson) lesson->Begin();
                          return "";
                        },
                    .folds = true});
  }
  if (!world.FindByName("HomeScreen")) return rows;
  for (auto& entry : EnumEntries<FeatureType>())
    if (const auto* button = FeatureUnlockTutorial::FindButton(FeatureType(entry.value));
        button && container.Get<IFeatureUnlockProvider>().IsUnlocked(button->feature))
      rows.push_back({.name = devtools::ToWords(entry.name),
                      .press =
                          [&container, button] {
                            auto& lessons = container.Get<FeatureUnlockTutorial>();
                            lessons.scope.Start([&lessons, button] { return lessons.Show(*button); });
                            return "";
                          },
                      .folds = true});
  return rows;
}

}  // namespace

void BindLessonsPage(Container& container) {
  devtools::BindPage(container, "Lessons", [&container] { return GetRows(container); });
}

}  // namespace game::tutorials
