#include "game/level/hud/goal_view.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(GoalView);

constexpr float kFoundAlpha = 0.45f;
constexpr float kStaySeconds = 0.5f, kGoSeconds = 0.2f;

void GoalView::Setup(const HiddenObjectProgressDTO& goal) {
  _image->SetSprite({});
  ChangeProgress(goal);
  scope.Start([this] { return LoadPicture(); });
}

Task<> GoalView::LoadPicture() { _image->SetSprite(co_await _assets->LoadSpriteAsync(GetNameKey())); }

void GoalView::ChangeProgress(const HiddenObjectProgressDTO& goal) {
  _goal = goal;
  _textCount->SetText(goal.Progress.GetTextProgress());
  // A single thing needs no count.
  _textCount->GetObject().SetActive(goal.Progress.Target > 1 && !IsCompleted());
  _allFoundMarker->SetActive(IsCompleted());
  _card->SetSprite(FindSprite(IsCompleted() ? "ui/card-done" : "ui/card"));
  _image->SetAlpha(IsCompleted() ? kFoundAlpha : 1);
}

void GoalView::Bounce() {
  _bounce.Finish();
  auto& image = *_image;
  _bounce = Sequence(*this)
                .Append(Scale(*_card, 1.1f, 0.12f))
                .Join(Rotate(image, 14, 0.1f))
                .Append(Rotate(image, -14, 0.16f))
                .Append(Rotate(image, 0, 0.1f))
                .Append(Scale(*_card, 1, 0.3f).Ease(Ease::OutBack));
}

void GoalView::PlaceAt(float x) {
  _move.Finish();
  GetTransform().SetAnchoredPosition({x, 0});
}

void GoalView::AppearAfter(float seconds) {
  _card->GetTransform().SetLocalScale(0);
  _bounce = Scale(*_card, 1, 0.35f).Delay(seconds).Ease(Ease::OutBack);
}

void GoalView::SlideTo(float x) {
  _move.Finish();
  _move = MoveX(*this, x, 0.35f, Space::Anchored).Ease(Ease::InOutCubic).Delay(kStaySeconds + kGoSeconds);
}

void GoalView::ReappearAt(float x) {
  _move.Finish();
  _move = Sequence(*this)
              .Interval(kStaySeconds)
              .Append(Scale(*this, 0, kGoSeconds).Ease(Ease::InBack))
              .Call([this, x] { GetTransform().SetAnchoredPosition({x, 0}); })
              .Append(Scale(*this, 1, 0.25f).Ease(Ease::OutBack));
}

}  // namespace game::level
