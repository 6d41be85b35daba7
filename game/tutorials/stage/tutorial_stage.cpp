#include "game/tutorials/stage/tutorial_stage.hpp"

#include <numbers>

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/ui/api/window.hpp"

namespace game::tutorials {

COMPONENT(TutorialStage);

constexpr SortingLayer kLayer = SortingLayer::HUDTutor;
/// Darkness lies below the HUD, or above it; above windows only for what lies in one, so that all others can be
/// answered. What speaks lies over both.
constexpr int kUnderInterface = -2, kOverHud = 2, kUnderWindows = 490, kOverWindows = 502;
/// How much of the screen's height stays free above and below a bubble.
constexpr float kMargin = 0.1f;
constexpr float kVanishSeconds = 0.2f, kLessonSeconds = 0.4f;

void TutorialStage::OnLateUpdate() {
  if (!_darkness.empty()) {
    Lift();
    PlaceSpot();
  }
  std::erase_if(_words, [](auto& words) { return !words.bubble; });
  for (auto& words : _words) Place(words);
}

Vec2 TutorialStage::GetPixel(Vec2 position) const {
  auto* camera = _screen->GetMainCamera();
  return camera ? camera->WorldToScreen(position) : _screen->GetSize() / 2;
}

bool TutorialStage::IsInInterface(const Ref<Object>& object) {
  const auto* canvas = object ? object->FindAbove<Canvas>() : nullptr;
  return canvas && canvas->GetMode() != CanvasMode::World;
}

std::optional<Rect> TutorialStage::FindBox(const Ref<Object>& object) const {
  if (!object || !object->IsActiveInTree()) return std::nullopt;
  if (IsInInterface(object)) return Rect{_screen->GetPoint(*object, {0, 0}), _screen->GetPoint(*object, {1, 1})};
  const auto* touchable = object->Find<Collider>();
  const Vec2 place = object->transform.GetPosition();
  const Rect box = touchable ? touchable->GetWorldBounds() : Rect{place, place};
  return Rect{GetPixel(box.min), GetPixel(box.max)};
}

// ---- lessons

TutorialStage::Shown TutorialStage::Teach(Lesson lesson) {
  const Ref<Object> target = lesson.Target;
  const bool isOver = IsInInterface(target);
  const int over = isOver && target->FindAbove<ui::BaseWindow>() ? kOverWindows : kUnderWindows;
  _dark->GetObject().Need<Canvas>().SetSorting({SortingLayer::Default, isOver ? over : kUnderInterface});
  _front->Need<Canvas>().SetSorting({SortingLayer::Default, isOver ? over + 1 : kOverHud});
  std::vector<Shown> parts;
  if (lesson.IsDark) parts.push_back(Darken({.target = target}, kLessonSeconds));
  if (!lesson.Text.empty()) {
    Object& bubble =
        AddWords(std::move(lesson.Text), [this, target](float height) { return GetHeightBeside(target, height); });
    if (lesson.Picture) AddPicture(bubble, std::move(lesson.Picture));
    parts.push_back(HideLater(bubble));
  }
  if (target && lesson.HasHand)
    parts.push_back(ShowHand([this, tapped = lesson.Tapped ? lesson.Tapped : target]() -> std::optional<Vec2> {
      const auto box = FindBox(tapped);
      return box ? std::optional(box->Center()) : std::nullopt;
    }));
  return Shown([all = std::make_shared<std::vector<Shown>>(std::move(parts))] { all->clear(); });
}

Task<> TutorialStage::TeachUntilRead(Lesson lesson) {
  constexpr double kUnreadSeconds = 1, kReadSeconds = 6;
  const Shown shown = Teach(std::move(lesson));
  co_await Delay(kUnreadSeconds);
  co_await FirstOf(Next(_input->touchBegan), Delay(kReadSeconds));
}

void TutorialStage::PlaceSpot() {
  constexpr float kSeconds = 0.3f, kSmallest = 470, kMarginAround = 1.3f;
  const Ref<Object>& target = _darkness.back().target;
  const auto box = FindBox(target);
  _openness = std::clamp(_openness + (box ? 1 : -1) * float(Now().frame) / kSeconds, 0.f, 1.f);
  if (box) {
    _spotSize = box->Size() * (kMarginAround / GetPixelsPerUnit());
    // In the picture it is a circle.
    if (!IsInInterface(target)) _spotSize = Vec2{1, 1} * std::max(kSmallest, _spotSize.Length());
    _spot->transform.SetPosition(_screen->GetPositionAt(box->Center(), *_spot));
  }
  _spot->transform.SetSize(_spotSize * std::sin(_openness * std::numbers::pi_v<float> / 2));
}

// ---- darkness

TutorialStage::Shown TutorialStage::Darken(std::vector<Ref<Object>> lifted, float seconds) {
  return Darken({.lifted = std::move(lifted)}, seconds);
}

TutorialStage::Shown TutorialStage::Darken(Darkness darkness, float seconds) {
  if (_darkness.empty()) {
    PutBack();  // what the last one hasn't let go yet
    if (!_dark->GetObject().IsActive()) _dark->SetAlpha(0);
    _dark->GetObject().SetActive(true);
    KillTweens(*_dark);
    Fade(*_dark, 1, seconds);
    _isActive.emplace(*_events);
    _openness = 0;
  }
  auto& added = _darkness.emplace_back(std::move(darkness));
  Lift();
  PlaceSpot();
  return Shown([stage = Ref(*this), &added, seconds] {
    if (stage) stage->Brighten(added, seconds);
  });
}

void TutorialStage::Brighten(const Darkness& darkness, float seconds) {
  _darkness.remove_if([&](const Darkness& other) { return &other == &darkness; });
  if (!_darkness.empty()) {
    PutBack();
    Lift();
    return;
  }
  _isActive.reset();
  KillTweens(*_dark);
  // Until it is bright again, what was lifted would be dark below it.
  Fade(*_dark, 0, seconds).OnComplete([this] {
    _dark->GetObject().SetActive(false);
    PutBack();
  });
}

void TutorialStage::Lift() {
  for (auto& darkness : _darkness)
    for (auto& object : darkness.lifted)
      if (object) Lift(*object);
}

void TutorialStage::Lift(Object& object) {
  auto* above = object.FindAbove<Canvas>();
  if (!above || above->GetMode() == CanvasMode::World) return LiftParts(object, false);
  auto& canvas = object.GetOrAdd<Canvas>();
  if (canvas.IsEnabled() && &canvas == above) return Lift(canvas);
  canvas.SetLayer(kLayer);
  canvas.SetEnabled(true);
  _canvases.emplace_back(canvas);
}

void TutorialStage::LiftParts(Object& object, bool isInGroup) {
  if (auto* canvas = object.Get<Canvas>()) return Lift(*canvas);
  if (auto* group = object.Get<SortingGroup>(); group && !isInGroup) {
    Lift(*group);
    isInGroup = true;
  }
  if (!isInGroup)
    for (auto& component : object.GetComponents())
      if (auto* drawable = dynamic_cast<Drawable*>(component.get())) Lift(*drawable);
  for (auto& child : object.GetChildren()) LiftParts(*child, isInGroup);
}

void TutorialStage::Lift(Sorted& sorted) {
  const auto layer = sorted.GetSorting().layer;
  if (layer == kLayer) return;
  if (std::ranges::none_of(_lifted, [&](auto& pair) { return pair.first.Get() == &sorted; }))
    _lifted.emplace_back(sorted, layer);
  sorted.SetLayer(kLayer);
}

void TutorialStage::PutBack() {
  for (auto& [sorted, layer] : std::exchange(_lifted, {}))
    if (sorted && sorted->GetSorting().layer == kLayer) sorted->SetLayer(layer);
  for (auto& canvas : std::exchange(_canvases, {}))
    if (canvas) canvas->SetEnabled(false);
}

bool TutorialStage::TakesTouch(Vec2 point) const {
  if (_darkness.empty() || !_takesTouches) return false;
  const Vec2 pixel = _screen->ToPixels(GetObject())(point);
  const float reach = _screen->GetFingertip();
  // Nobody is locked out who waits for something that has gone.
  if (_darkness.back().lifted.empty()) {
    const auto box = FindBox(_darkness.back().target);
    return box && !box->Grown(reach).Contains(pixel);
  }
  bool isAnythingLight = false;
  for (auto& [sorted, layer] : _lifted) {
    if (!sorted) continue;
    for (auto* drawable : sorted->GetObject().FindAll<Drawable>()) {
      isAnythingLight = true;
      const Rect box = drawable->GetWorldBounds();
      if (Rect{GetPixel(box.min), GetPixel(box.max)}.Grown(reach).Contains(pixel)) return false;
    }
  }
  return isAnythingLight;
}

// ---- words and hand

TutorialStage::Shown TutorialStage::Say(std::string textKey, Vec2 position) {
  return HideLater(AddWords(std::move(textKey), [this, position](float) { return GetPixel(position).y; }));
}

Object& TutorialStage::AddWords(std::string textKey, FindHeight findHeight) {
  Object& bubble = GetWorld().templates.Instantiate("TutorialBubble", *_front);
  bubble.Need<Canvas>().SetSorting(_front->Need<Canvas>().GetSorting());
  auto& view = bubble.Need<ui::IMessageBubbleView>();
  view.SetText({std::move(textKey)});
  _words.push_back({bubble, std::move(findHeight)});
  Place(_words.back());
  scope.Start([&view] { return view.PlayAppear(); });
  return bubble;
}

TutorialStage::Shown TutorialStage::HideLater(Object& bubble) {
  return Shown([bubble = Ref(bubble)] {
    if (!bubble) return;
    Scale(*bubble, 0, kVanishSeconds).Ease(Ease::InBack);
    bubble->DestroyAfter(kVanishSeconds);
  });
}

void TutorialStage::AddPicture(Object& bubble, Sprite picture) {
  Object& place = bubble.Need<ui::IMessageBubbleView>().GetContent().AddChild("picture");
  place.transform.MakeRect();
  place.transform.SetSize({200, 200});
  auto& image = place.Add<Image>();
  image.SetSprite(std::move(picture));
  image.SetKeepsProportions(true);
}

void TutorialStage::Place(const Words& words) const {
  const Vec2 screen = _screen->GetSize();
  const auto& body = words.bubble->Need<ui::IMessageBubbleView>().GetContent().transform;
  const float height = body.GetSize().y * words.bubble->transform.GetLocalScale().y, half = height / 2;
  const auto getHeight = [&](float pixel) { return _screen->GetPositionAt({0, pixel}, *words.bubble).y; };
  const float lowest = getHeight(screen.y * kMargin) + half, highest = getHeight(screen.y * (1 - kMargin)) - half;
  const float y =
      std::clamp(getHeight(words.findHeight(height * GetPixelsPerUnit())), lowest, std::max(lowest, highest));
  words.bubble->transform.SetPosition({_screen->GetPositionAt(screen / 2, *words.bubble).x, y - half});
}

float TutorialStage::GetHeightBeside(const Ref<Object>& target, float height) const {
  constexpr float kInPicture = 560, kDistance = 70, kHand = 230;
  const float unit = GetPixelsPerUnit(), usual = kInPicture * unit;
  const auto box = FindBox(target);
  if (!box) return usual;
  // At the lower edge the hand comes from above.
  const float above = box->max.y + (kDistance + (box->min.y < kHand * unit ? kHand / 2 : 0)) * unit + height / 2,
              below = box->min.y - (kDistance + kHand) * unit - height / 2;
  if (IsInInterface(target)) return box->Center().y < _screen->GetSize().y / 2 ? above : below;
  return below < usual ? above : usual;
}

TutorialStage::Shown TutorialStage::PointAt(Vec2 position) {
  return ShowHand([this, position] { return GetPixel(position); });
}

TutorialStage::Shown TutorialStage::PointAt(Object& target) {
  return ShowHand([this, target = Ref(target)]() -> std::optional<Vec2> {
    if (!target) return std::nullopt;
    return _screen->GetPoint(*target);
  });
}

TutorialStage::Shown TutorialStage::ShowHand(HandTutorial::FindPixel findPixel) {
  auto& hand = GetWorld().templates.Instantiate<HandTutorial>("HandTutorial", *_front);
  hand.PlayTapEndless(std::move(findPixel));
  return Shown([hand = Ref(hand)] {
    if (hand) hand->GetObject().Destroy();
  });
}

}  // namespace game::tutorials
