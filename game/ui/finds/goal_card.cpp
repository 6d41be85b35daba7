#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "game/ui/api/finds.hpp"

namespace game::ui {

COMPONENT(GoalCard);
COMPONENT(BubbleNameView);

constexpr float kFoundAlpha = 0.45f;
constexpr float kStaySeconds = 0.5f, kGoSeconds = 0.2f;
constexpr float kEdge = 16;  // between a name and the edge of the screen

void GoalCard::ShowProgress(int current, int target) {
  _isCompleted = target > 0 && current >= target;
  _textCount->SetText(target > 0 ? fmt::format("{}/{}", current, target) : std::to_string(current));
  _textCount->GetObject().SetActive(target != 1 && !_isCompleted);
  _allFoundMarker->SetActive(_isCompleted);
  _card->SetSprite(FindSprite(_isCompleted ? "ui/card-done" : "ui/card"));
  _image->SetAlpha(_isCompleted ? kFoundAlpha : 1);
}

void GoalCard::Bounce() {
  _bounce.Finish();
  auto& image = *_image;
  _bounce = Sequence(*this)
                .Append(Scale(*_card, 1.1f, 0.12f))
                .Join(Rotate(image, 14, 0.1f))
                .Append(Rotate(image, -14, 0.16f))
                .Append(Rotate(image, 0, 0.1f))
                .Append(Scale(*_card, 1, 0.3f).Ease(Ease::OutBack));
}

void GoalCard::PlaceAt(float x) {
  _move.Finish();
  GetTransform().SetAnchoredPosition({x, 0});
}

void GoalCard::AppearAfter(float seconds) { _bounce = PopUp(*_card).Delay(seconds); }

void GoalCard::SlideTo(float x) {
  _move.Finish();
  _move = MoveX(*this, x, 0.35f, Space::Anchored).Ease(Ease::InOutCubic).Delay(kStaySeconds + kGoSeconds);
}

void GoalCard::ReappearAt(float x) {
  _move.Finish();
  _move = Sequence(*this)
              .Interval(kStaySeconds)
              .Append(Scale(*this, 0, kGoSeconds).Ease(Ease::InBack))
              .Call([this, x] { GetTransform().SetAnchoredPosition({x, 0}); })
              .Append(Scale(*this, 1, 0.25f).Ease(Ease::OutBack));
}

void BubbleNameView::Setup(const Object& goal, std::string nameKey, float seconds) {
  const Rect box = goal.transform.GetRect();
  GetTransform().SetPosition(goal.transform.ToWorld({0, Lerp(box.min.y, box.max.y, _edge)}));
  _plate->Find<LocalizedText>()->SetLocalizationKey(std::move(nameKey));
  LayOut(*_plate);
  // It stays on the screen, wherever its goal is.
  float room = GetObject().GetParent()->transform.GetSize().x / 2 - _plate->transform.GetSize().x / 2 - kEdge;
  float x = GetTransform().GetLocalPosition().x;
  _plate->transform.SetAnchoredPosition({std::clamp(x, -room, room) - x, _plate->transform.GetAnchoredPosition().y});
  PopUp(*this, 0.2f);
  GetObject().DestroyAfter(seconds);
}

}  // namespace game::ui
