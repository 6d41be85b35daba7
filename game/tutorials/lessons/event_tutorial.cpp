#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/hud.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::tutorials {
namespace {

/// Says once in each live event that its levels are played against the clock, which waits until that was read.
class EventTutorial final : public LevelLesson {
 public:
  void Inject(const Services& services, player_data::IUserDataProvider<TutorialsStepsProgress>& steps,
              player_data::ISaveTriggerProvider& save, ui::IWindowsService& windows, ui::ILoaderService& loader) {
    LevelLesson::Inject(services);
    _steps = &steps, _save = &save, _windows = &windows, _loader = &loader;
  }
  bool IsDue() const override {
    const auto& episode = GetLevel().GetEpisodeSettings();
    return episode.GameModeType == level::GameModeType::Event && !std::ranges::count(GetShown(), episode.SeasonID);
  }

 private:
  Task<> Teach() override {
    co_await While([this] { return _loader->IsActive() || !_windows->AllClosedAndNotOpening(); });
    GetShown().push_back(GetLevel().GetEpisodeSettings().SeasonID);
    _save->RequestSave();
    const Ref<Object> clock =
        GetWorld().Find<level::IHudFacade>()->GetTimerAreaTransform().FindChild("EventModeTimePressureView");
    co_await GetStage().TeachUntilRead({.Text = "tut_event_first_enter", .Target = clock, .HasHand = false});
  }
  /// The events whose levels the player knows.
  std::vector<std::string>& GetShown() const { return _steps->GetData().TutorialEventMode.ShownEventsFirstEnter; }

  BOOST_DESCRIBE_CLASS(EventTutorial, (), (), (), ())

  player_data::IUserDataProvider<TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::ILoaderService* _loader = nullptr;
};
COMPONENT(EventTutorial);

}  // namespace
}  // namespace game::tutorials
