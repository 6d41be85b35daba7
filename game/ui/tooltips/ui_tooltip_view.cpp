#include "game/ui/tooltips/ui_tooltip_view.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/rows.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::ui {

COMPONENT(UITooltipView);

namespace {

constexpr float kScreenMargin = 20;
/// How near the arrow comes to the bubble's corners.
constexpr float kCornerMargin = 90;
/// How far it reaches into the bubble's edge, which has a shadow below.
constexpr float kArrowOverlap = 21, kShadow = 20;

/// What is too large for the room begins at its lower end.
float KeepInside(float value, float half, float room) { return std::max(std::min(value, room - half), half - room); }

float GetOverlap(const Rect& a, const Rect& b) {
  const Vec2 size{std::min(a.max.x, b.max.x) - std::max(a.min.x, b.min.x),
                  std::min(a.max.y, b.max.y) - std::max(a.min.y, b.min.y)};
  return std::max(0.f, size.x) * std::max(0.f, size.y);
}

/// The one that the bubble's point lies on.
Vec2 GetEdge(const Rect& target, PivotType pivot) { return target.Center() - GetSide(pivot) * target.Size() / 2; }

float GetArrowOverlap(Vec2 side) { return side.y < 0 ? kArrowOverlap + kShadow : kArrowOverlap; }

}  // namespace

void UITooltipView::Show(const TooltipModel& model, Vec2 target) {
  Fill(model);
  Place(target, model.PivotType);
  Appear();
}

void UITooltipView::ShowBeside(const TooltipModel& model, const Rect& target, std::span<const Rect> words) {
  using enum PivotType;
  constexpr PivotType kPivots[]{BottomCenter, TopCenter, CenterLeft, CenterRight};
  constexpr float kTargetWeight = 4;
  Fill(model);
  const auto getCovered = [&](PivotType pivot) {
    const Rect body = Rect::Around(GetMiddle(GetEdge(target, pivot), pivot), _body->transform.GetSize());
    float covered = kTargetWeight * GetOverlap(body, target);
    for (auto& word : words) covered += GetOverlap(body, word);
    return covered;
  };
  const PivotType pivot = *std::ranges::min_element(kPivots, {}, getCovered);
  Place(GetEdge(target, pivot), pivot);
  Appear();
}

void UITooltipView::Appear() {
  _fade.Kill();
  _group->SetAlpha(0);
  _fade = Fade(*_group, 1, 0.3f).Delay(0.05f);
  KillTweens(*_body);
  _body->transform.SetLocalScale(0.8f);
  Scale(*_body, 1, 0.3f).Delay(0.05f).Ease(Ease::OutBack);
}

void UITooltipView::Hide() {
  _fade.Kill();
  GetObject().SetActive(false);
}

bool UITooltipView::Covers(Vec2 point) const {
  const Rect body = _body->transform.GetRect();
  const Vec2 place = _body->transform.ToLocal(point);
  return body.Contains(place) && place.x < body.max.x && place.y < body.max.y;
}

const Signal<>& UITooltipView::CloseClicked() const { return _close->Need<Button>().Clicked(); }

// ---- content

void UITooltipView::Fill(const TooltipModel& model) {
  GetObject().SetActive(true);
  Fill(*_header, model.Header);
  Fill(*_content, model.Content);
  _close->SetActive(model.WithCloseButton);
  _arrow->SetActive(model.WithArrow);

  _rewards->SetActive(!model.Rewards.empty());
  FillRow(*_rewards, model.Rewards, [this](Object& item, auto& reward) {
    auto* amount = dynamic_cast<const data::AReward*>(reward.get());
    item.Find<Text>()->SetText(amount ? std::to_string(amount->Value) : std::string());
    if (amount)
      item.Find<Image>()->SetSprite((*_valuables)->GetAmountSprite(currencies::GetRewardValuableType(*reward)));
  });
  _collections->SetActive(!model.Collections.empty());
  FillRow(*_collections, model.Collections,
          [](Object& item, const Sprite& sprite) { item.Find<Image>()->SetSprite(sprite); });
  _star->SetActive(!model.Collections.empty());
  _star->Need<Image>().SetSprite(FindSprite(model.IsActiveStar ? "ui/star" : "ui/star-off"));
  LayOut(GetObject());
}

void UITooltipView::Fill(LocalizedText& view, const TooltipText& text) {
  const data::LocalizationKey& key = text.Key;
  view.GetObject().SetActive(!key.Key.empty());
  view.SwitchLocalizationComponents(text.IsLocalized);
  if (!text.IsLocalized) {
    view.SetText(key.Key);
  } else if (text.IsLocalizedKey && key.Args.size() == 1) {
    view.SetLocalizationKey(key.Key);
    view.SetLocalizedArgumentToText("0", key.Args.front().ToString());
  } else {
    view.SetLocalizationKey(key.Key, {}, key.Args);
  }
  view.SetColor(text.Color);
  view.SetFontSize(text.FontSize);
  view.GetObject().Need<LayoutElement>().preferredWidth = text.Width;
}

// ---- place

Vec2 UITooltipView::GetMiddle(Vec2 target, PivotType pivot) const {
  const Vec2 half = _body->transform.GetSize() / 2, side = GetSide(pivot),
             room = GetTransform().GetSize() / 2 - Vec2{kScreenMargin, kScreenMargin};
  const float tip = _arrow->IsActive() ? _arrow->transform.GetSize().y - GetArrowOverlap(side) : 0;
  const Vec2 middle = target - side * (half + Vec2{tip, tip});
  return {KeepInside(middle.x, half.x, room.x), KeepInside(middle.y, half.y, room.y)};
}

void UITooltipView::Place(Vec2 target, PivotType pivot) {
  const Vec2 half = _body->transform.GetSize() / 2, side = GetSide(pivot), middle = GetMiddle(target, pivot);
  const float overlap = GetArrowOverlap(side);
  _body->transform.SetPosition(middle);

  // The arrow stands on the edge that faces the target, as near to it as the corners allow.
  bool isBeside = side.x != 0 && side.y == 0;
  Vec2 edge = isBeside ? Vec2{side.x, 0} : Vec2{0, side.y > 0 ? 1.f : -1.f};
  Vec2 reach = half - Vec2{kCornerMargin, kCornerMargin}, at = target - middle;
  at = isBeside ? Vec2{edge.x * half.x, KeepInside(at.y, 0, reach.y)}
                : Vec2{KeepInside(at.x, 0, reach.x), edge.y * half.y};
  _arrow->transform.SetLocalPosition(at - edge * overlap);
  _arrow->transform.SetLocalRotation(isBeside ? 90 * edge.x : edge.y > 0 ? 180 : 0);
}

}  // namespace game::ui
