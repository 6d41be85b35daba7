#include "game/level/hud/current_goals.hpp"

#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/hud/goal_view.hpp"

namespace game::level {

COMPONENT(CurrentGoals);

constexpr float kScrollSeconds = 0.25f, kNameSeconds = 3;
/// When the goals of a new level appear: the loading screen goes first.
constexpr float kFirstSeconds = 0.4f, kNextSeconds = 0.06f;
/// The goal of what was found is seen for so long.
constexpr double kFoundSeconds = 0.7;

void CurrentGoals::OnCreated() {
  scope.Add(_scrollRect->Changed().Subscribe([this](Vec2) { HideName(); }));
}

void CurrentGoals::OnRectChanged() { Arrange(); }

void CurrentGoals::Setup(const std::vector<HiddenObjectProgressDTO>& goals) {
  Object& content = _scrollRect->GetContent();
  content.DestroyChildrenNow();
  HideName();
  _return = {}, _leftAt.reset();
  _goals.clear();
  auto ordered = goals;
  std::ranges::stable_partition(ordered, [](auto& goal) { return !goal.Progress.IsCompleted(); });
  for (auto& goal : ordered) {
    auto& view = GetWorld().templates.Instantiate<GoalView>("GoalView", content);
    view.Setup(goal);
    view.AppearAfter(kFirstSeconds + kNextSeconds * float(_goals.size()));
    view.scope.Add(view.Clicked().Subscribe([this, &view] { ShowName(view); }));
    _goals.emplace_back(view);
  }
  Arrange();
  _scrollRect->SetHorizontalPosition(0);
}

// ---- places

float CurrentGoals::GetRoom() const { return _scrollRect->GetViewport().transform.GetSize().x; }

float CurrentGoals::GetOffset() const {
  return _scrollRect->GetHorizontalPosition() * (_scrollRect->GetContent().transform.GetSize().x - GetRoom());
}

float CurrentGoals::GetPlace(int index) const {
  float free = GetRoom() - float(_goals.size()) * _spacing;
  return std::max(_padding, free / 2) + (float(index) + 0.5f) * _spacing;
}

void CurrentGoals::Arrange() {
  _scrollRect->GetContent().transform.SetWidth(std::max(GetRoom(), float(_goals.size()) * _spacing + 2 * _padding));
  for (int i = 0; i < int(_goals.size()); ++i) _goals[i]->PlaceAt(GetPlace(i));
}

int CurrentGoals::FindIndex(std::string_view objName) const {
  auto found = std::ranges::find(_goals, objName, [](auto& goal) { return goal->GetObjectName(); });
  return found == _goals.end() ? -1 : int(found - _goals.begin());
}

Object* CurrentGoals::ScrollToTarget(std::string_view objName) {
  int index = FindIndex(objName);
  if (index < 0) return nullptr;
  _return = {};
  if (!_leftAt) _leftAt = GetOffset();
  _scrollRect->ScrollTo(Rect::Around({GetPlace(index), 0}, {_spacing, _spacing}), kScrollSeconds);
  return &_goals[index]->GetObject();
}

void CurrentGoals::UpdateGoalProgress(const HiddenObjectProgressDTO& goal) {
  int index = FindIndex(goal.HiddenObjectConfig.ObjName);
  if (index < 0) return;
  _goals[index]->ChangeProgress(goal);
  _goals[index]->Bounce();
  if (goal.Progress.IsCompleted()) PlaceCompletedGoalLast(index);
  _return = After(kFoundSeconds, [this] { ReturnToOpenGoals(); });
}

void CurrentGoals::PlaceCompletedGoalLast(int index) {
  HideName();
  if (_leftAt && GetPlace(index) < *_leftAt) *_leftAt -= _spacing;  // the others close up
  std::rotate(_goals.begin() + index, _goals.begin() + index + 1, _goals.end());
  for (; index + 1 < int(_goals.size()); ++index) _goals[index]->SlideTo(GetPlace(index));
  _goals.back()->ReappearAt(GetPlace(index));
}

/// What is complete stays out of sight, as far as there are open goals to fill the strip with.
void CurrentGoals::ReturnToOpenGoals() {
  const float room = GetRoom(), offset = GetOffset();
  const auto open = std::ranges::count_if(_goals, [](auto& goal) { return !goal->IsCompleted(); });
  const float wanted = std::clamp(std::exchange(_leftAt, std::nullopt).value_or(offset), 0.f,
                                  std::max(0.f, GetPlace(int(open) - 1) + _spacing / 2 - room));
  if (wanted == offset) return;
  _leftAt = wanted;  // until it is there: the next thing may be found on the way
  _scrollRect->ScrollTo(Rect::Around({wanted + room / 2, 0}, {room, _spacing}), kScrollSeconds).OnComplete([this] {
    _leftAt.reset();
  });
}

// ---- names

void CurrentGoals::ShowName(GoalView& goal) {
  bool wasShown = _bubble && _named == &goal;
  HideName();
  if (wasShown) return;
  _named = goal;
  auto& bubble = GetWorld().templates.Instantiate<ui::BubbleNameView>("BubbleNameView", *_bubbles);
  bubble.Setup(goal.GetObject(), goal.GetNameKey(), kNameSeconds);
  _bubble = bubble.GetObject();
}

void CurrentGoals::HideName() {
  if (_bubble) _bubble->Destroy();
  _bubble = nullptr;
}

}  // namespace game::level
