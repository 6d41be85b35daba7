#include "game/level/hud/goal_tooltip.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/files/preferences.hpp"
#include "engine/input/input.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/hud/current_goals.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::level {

COMPONENT(GoalTooltipView);

constexpr std::string_view kShowCountKey = "games.zelmor.goal_tooltip_show_count";
constexpr int kShowCountLimit = 3;
constexpr float kSeconds = 3;
constexpr float kTimerHeight = 108;

void GoalTooltipView::Inject(MessageBroker& broker, Input& input, Preferences& preferences,
                             tutorials::ITutorialEvents& tutorials, ui::IQuietMoment& quiet) {
  _broker = &broker;
  _input = &input;
  _preferences = &preferences;
  _tutorials = &tutorials;
  _quiet = &quiet;
}

void GoalTooltipView::OnCreated() {
  _container->SetActive(false);
  scope.Add(_input->touchBegan.Subscribe([this](const Touch&) { Hide(); }));
  scope.Add(_broker->Receive<MessageEpisodeGoalCall>().Subscribe([this](const MessageEpisodeGoalCall& message) {
    Goals goals{{GoalType::HiddenItems, message.HiddenItemsCount},
                {GoalType::InteractiveObjects, message.InteractiveObjectsCount},
                {GoalType::Puzzles, message.PuzzlesCount}};
    std::erase_if(goals, [](auto& goal) { return goal.Amount <= 0; });
    _beginning = ShowWhenLevelBegins(std::move(goals));
  }));
  scope.Add(_broker->Receive<MessageEpisodeCompleted>().Subscribe([this](auto&) { _beginning = {}; }));
  scope.Add(_broker->Receive<MessageEpisodeAbandoned>().Subscribe([this](auto&) { _beginning = {}; }));
}

Task<> GoalTooltipView::ShowWhenLevelBegins(Goals goals) {
  co_await Delay(0.1);
  co_await While([this] { return _tutorials->IsTutorialActive(); });
  UpdateGoals(std::move(goals));
  int count = _preferences->GetInt(kShowCountKey);
  if (count >= kShowCountLimit || _goals.empty()) co_return;
  EnableForSeconds(kSeconds);
  _preferences->SetInt(kShowCountKey, count + 1);
}

void GoalTooltipView::EnableForSeconds(float seconds) {
  if (_goals.empty()) return;
  Hide();
  if (auto* strip = GetScene().GetRoot().Find<ICurrentGoals>()) strip->HideName();
  ShowGoals();
  _undisturbed = _quiet->KeepAway();
  _container->SetActive(true);
  _container->transform.SetLocalScale(0);
  _container->transform.SetAnchoredPosition({0, _timers->GetChildCount() > 0 ? -kTimerHeight : 0});
  _timer = Sequence(*this)
               .Append(Scale(*_container, 1, 0.25f).Ease(Ease::OutBack))
               .Interval(seconds)
               .Append(Scale(*_container, 0, 0.2f).Ease(Ease::InBack))
               .Call([this] { Hide(); });
}

void GoalTooltipView::ShowGoals() {
  _rows->DestroyChildrenNow();
  for (auto [type, amount] : _goals) {
    int found = GetGoalValue(_mediator->GetAllHiddenObjects(), type).Current;
    GetWorld()
        .templates.Instantiate<GoalInstanceView>("GoalInstanceView", *_rows)
        .Setup(type, Progress{found, amount}.GetTextProgress());
  }
}

void GoalTooltipView::OnCorrectFound(IHiddenObject&) {
  if (_container->IsActive()) ShowGoals();
}

void GoalTooltipView::Hide() {
  _timer.Kill();
  _undisturbed.reset();
  _container->SetActive(false);
}

namespace {

/// Shows the level's goals.
class ButtonGoalView final : public ui::ActionButton {
 private:
  void Execute() override { _goalTooltip->EnableForSeconds(kSeconds); }

  Ref<GoalTooltipView> _goalTooltip;
  BOOST_DESCRIBE_CLASS(ButtonGoalView, (), (), (), (_goalTooltip))
};
COMPONENT(ButtonGoalView);

}  // namespace
}  // namespace game::level
