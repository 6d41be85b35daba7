#include "game/tutorials/stage/tutorial_stage.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"

namespace game::tutorials {

COMPONENT(TutorialStage);

constexpr SortingLayer kLayer = SortingLayer::HUDTutor;
/// How much of the screen's height stays free above and below a bubble.
constexpr float kMargin = 0.1f;
constexpr float kVanishSeconds = 0.2f;

void TutorialStage::OnLateUpdate() {
  if (!_darkness.empty()) Lift();
  std::erase_if(_words, [](auto& words) { return !words.bubble; });
  for (auto& words : _words) Place(words);
}

Vec2 TutorialStage::GetPixel(Vec2 position) const {
  auto* camera = _screen->GetMainCamera();
  return camera ? camera->WorldToScreen(position) : _screen->GetSize() / 2;
}

// ---- darkness

TutorialStage::Shown TutorialStage::Darken(std::vector<Ref<Object>> lifted, float seconds) {
  if (_darkness.empty()) {
    PutBack();  // what the last one hasn't let go yet
    if (!_dark->GetObject().IsActive()) _dark->SetAlpha(0);
    _dark->GetObject().SetActive(true);
    KillTweens(*_dark);
    Fade(*_dark, 1, seconds);
    _isActive.emplace(*_events);
  }
  auto& darkness = _darkness.emplace_back(std::move(lifted));
  Lift();
  return Shown([stage = Ref(*this), &darkness, seconds] {
    if (stage) stage->Brighten(darkness, seconds);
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
  if (_darkness.empty()) return false;
  const Vec2 pixel = _screen->ToPixels(GetObject())(point);
  const float reach = _screen->GetFingertip();
  for (auto& [sorted, layer] : _lifted) {
    if (!sorted) continue;
    for (auto* drawable : sorted->GetObject().FindAll<Drawable>()) {
      const Rect box = drawable->GetWorldBounds();
      if (Rect{GetPixel(box.min), GetPixel(box.max)}.Grown(reach).Contains(pixel)) return false;
    }
  }
  return true;
}

// ---- words and hand

TutorialStage::Shown TutorialStage::Say(std::string textKey, Vec2 position) {
  Object& bubble = GetWorld().templates.Instantiate("TutorialBubble", *_front);
  auto& view = bubble.Need<ui::IMessageBubbleView>();
  view.SetText({std::move(textKey)});
  _words.push_back({bubble, position});
  Place(_words.back());
  scope.Start([&view] { return view.PlayAppear(); });
  return Shown([bubble = Ref(bubble)] {
    if (!bubble) return;
    Scale(*bubble, 0, kVanishSeconds).Ease(Ease::InBack);
    bubble->DestroyAfter(kVanishSeconds);
  });
}

void TutorialStage::Place(const Words& words) const {
  const Vec2 screen = _screen->GetSize();
  const auto& body = words.bubble->Need<ui::IMessageBubbleView>().GetContent().transform;
  const float half = body.GetSize().y * words.bubble->transform.GetLocalScale().y / 2;
  const auto getHeight = [&](float pixel) { return _screen->GetPositionAt({0, pixel}, *words.bubble).y; };
  const float lowest = getHeight(screen.y * kMargin) + half, highest = getHeight(screen.y * (1 - kMargin)) - half;
  const float y = std::clamp(getHeight(GetPixel(words.position).y), lowest, std::max(lowest, highest));
  words.bubble->transform.SetPosition({_screen->GetPositionAt(screen / 2, *words.bubble).x, y - half});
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
