#include "game/tutorials/hand/hand_tutorial.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace game::tutorials {

COMPONENT(HandTutorial);

constexpr float kRightSide = 0.8f, kLowerEdge = 0.1f;
constexpr double kTapSeconds = 1, kRestSeconds = 0.8;

Vec2 HandTutorial::GetPixel(const level::ITransformPoint& point) const {
  auto* camera = _screen->GetMainCamera();
  return camera ? camera->WorldToScreen(point.GetPositionCenter()) : _screen->GetPoint(GetObject());
}

void HandTutorial::PlayTapEndless(level::ITransformPoint& at) {
  PlayTapEndless([this, at = Point(at)] { return at ? std::optional(GetPixel(*at)) : std::nullopt; });
}

void HandTutorial::PlayTapEndless(FindPixel findPixel) {
  _findPixel = std::move(findPixel);
  OnLateUpdate();
  scope.Start([this] { return Tap(); });
}

Task<> HandTutorial::Tap() {
  for (;; co_await Delay(kTapSeconds)) _animator->SetTrigger("Tap");
}

void HandTutorial::OnLateUpdate() {
  if (!_findPixel) return;
  const auto pixel = _findPixel();
  if (!pixel) return GetObject().SetActive(false);
  GetTransform().SetPosition(_screen->GetPositionAt(*pixel, GetObject()));
  // It reaches in from the side that has room for it.
  const Vec2 screen = _screen->GetSize();
  GetTransform().SetLocalScale(
      {pixel->x > kRightSide * screen.x ? -1.f : 1.f, pixel->y < kLowerEdge * screen.y ? -1.f : 1.f, 1});
}

void HandTutorial::PlayDragEndless(std::vector<level::ITransformPoint*> path) {
  std::vector<Point> points;
  for (auto* point : path) points.emplace_back(*point);
  scope.Start([&] { return Drag(std::move(points)); });
}

Task<> HandTutorial::Drag(std::vector<Point> path) {
  while (std::ranges::all_of(path, [](auto& point) { return bool(point); })) {
    std::vector<Vec2> places;
    for (auto& point : path) places.push_back(_screen->GetPositionAt(GetPixel(*point), GetObject()));
    GetTransform().SetPosition(places.front());
    _animator->SetTrigger("Press");
    co_await Delay(kRestSeconds);
    for (std::size_t i = 1; i < places.size(); ++i) co_await Move(*this, places[i], 1);
    _animator->SetTrigger("Release");
    co_await Delay(kRestSeconds);
  }
}

// ---- the factory

HandTutorial& HandTutorialFactory::Create(Object& parent) {
  DestroyHand();
  auto& hand = _world.templates.Instantiate<HandTutorial>("HandTutorial", parent);
  _hand = hand.GetObject();
  return hand;
}

Ref<Object> HandTutorialFactory::CreateEndlessTapHandAndFollow(level::ITransformPoint& at, Object& parent) {
  Create(parent).PlayTapEndless(at);
  return _hand;
}

Ref<Object> HandTutorialFactory::CreateHandAtAndMoveByPath(std::vector<level::ITransformPoint*> path, Object& parent) {
  Create(parent).PlayDragEndless(std::move(path));
  return _hand;
}

void HandTutorialFactory::DestroyHand() {
  if (_hand) _hand->Destroy();
  _hand = nullptr;
}

}  // namespace game::tutorials
