#include "game/level/windows/level_goal_window.hpp"

#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/late_picture.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/daily/api/task_user_model.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/hud/goal_tooltip.hpp"
#include "game/ui/api/window.hpp"

namespace game::level {
namespace {

/// The task that led to the level.
class GoalTaskView final : public Component {
 public:
  void Setup(const daily::TaskUserModel* task) {
    GetObject().SetActive(task != nullptr);
    if (!task) return;
    _points->SetText(std::to_string(task->Points));
    _descriptionText->SetLocalizationKey(task->LocalizationKey, {}, {task->TargetProgress});
    _progress->SetCount(task->LastProgressShown.Get(), task->TargetProgress);
  }

 private:
  Ref<Text> _points;
  Ref<LocalizedText> _descriptionText;
  Ref<ProgressBar> _progress;
  BOOST_DESCRIBE_CLASS(GoalTaskView, (), (), (), (_points, _descriptionText, _progress))
};
COMPONENT(GoalTaskView);

class LevelGoalWindow final : public ui::PayloadWindow<UIWindowLevelGoal::Payload> {
 public:
  void Inject(data::ISeasonConfigsProvider& seasons, ILocalizationProvider& texts, Input& input) {
    _seasons = &seasons;
    _texts = &texts;
    _input = &input;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _task->Setup(payload.TaskUserModel.get());
    ShowTitle(payload.EpisodeSettings);
    if (auto* level = GetWorld().Find<Episode>(); level && !level->GetPlace().empty())
      for (auto& picture : {_place, _surroundings}) picture->Show("daily-days/" + level->GetPlace());
    for (auto [type, amount] : payload.Goals)
      GetWorld().templates.Instantiate<GoalInstanceView>("LevelGoalCard", *_goals).Setup(type, std::to_string(amount));
    if (auto* tooltip = FindTooltip()) tooltip->UpdateGoals(payload.Goals);
  }

  void ShowTitle(const EpisodeSettings& episode) {
    if (episode.GameModeType == GameModeType::Event)
      return _title->SetLocalizationKey(episode.SeasonID + "_event_name");
    const std::string& season = _seasons->GetSeasonConfig(episode.SeasonID).GetLocalizationKey();
    if (season.empty()) return;
    _texts->SetGlobalVariable("season", {.text = {season}});
    _title->SetArgumentsToLocalizationText({episode.EpisodeNumber});
  }

  /// Nobody can close it while it opens.
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this]() -> Task<> {
      co_await FirstOf(Delay(5), Next(_input->touchBegan));
      Close();
    });
  }

  void OnClosed() override {
    if (auto* tooltip = FindTooltip()) tooltip->EnableForSeconds(3);
  }
  GoalTooltipView* FindTooltip() const { return GetWorld().Find<GoalTooltipView>(); }

  Ref<LocalizedText> _title;
  Ref<Object> _goals;
  Ref<GoalTaskView> _task;
  /// Seen through the lens, and around it.
  Ref<LatePicture> _place, _surroundings;
  BOOST_DESCRIBE_CLASS(LevelGoalWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _goals, _task, _place, _surroundings))

  data::ISeasonConfigsProvider* _seasons = nullptr;
  ILocalizationProvider* _texts = nullptr;
  Input* _input = nullptr;
};
COMPONENT(LevelGoalWindow);

}  // namespace
}  // namespace game::level
