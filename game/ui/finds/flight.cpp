#include "engine/motion/particle_system.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/ui/api/finds.hpp"

namespace game::ui {

COMPONENT(FoundMarker);

namespace {

constexpr float kEdge = 16;  // between a name and the edge of the screen
constexpr float kPopSeconds = 0.24f, kFlySeconds = 0.55f, kPopSize = 1.35f;
/// How far the arc swings out, as a share of its length.
constexpr float kSwing = 0.25f;
/// The item's size in the goal, as a share of the goal's.
constexpr float kGoalShare = 0.8f;

/// The arc doesn't leave the screen, which is so wide to each side of the middle.
Vec2 GetPointOnArc(Vec2 from, Vec2 to, float share, float halfWidth) {
  Vec2 way = to - from;
  Vec2 outwards = way.x < 0 ? Vec2{way.y, -way.x} : Vec2{-way.y, way.x};
  Vec2 middle = (from + to) * 0.5f + outwards * kSwing;
  middle.x = std::clamp(middle.x, -halfWidth, halfWidth);
  float rest = 1 - share;
  return from * (rest * rest) + middle * (2 * rest * share) + to * (share * share);
}

/// An effect beside the copy, at its place.
Object& AddEffect(const std::string& name, const Object& copy) {
  Object& effect = copy.GetWorld().templates.Instantiate(name, *copy.GetParent());
  effect.transform.SetPosition(copy.transform.GetPosition());
  return effect;
}

}  // namespace

void FoundMarker::Setup(std::string nameKey, std::string count, Vec2 origin, float seconds) {
  _origin = origin;
  _nameItem->SetLocalizationKey(std::move(nameKey));
  _count->GetObject().SetActive(!count.empty());
  _count->SetText(std::move(count));
  LayOut(*_plate);
  Sequence(*this).Append(PopUp(*this, 0.15f)).Interval(seconds).Append(Scale(*this, 0, 0.1f));
  GetObject().DestroyAfter(seconds + 0.25f);
  OnLateUpdate();
  const auto all = GetObject().GetParent()->FindAll<FoundMarker>();
  const Vec2 step{0, _plate->transform.GetSize().y};
  while (std::ranges::any_of(all, [this](auto* other) { return other != this && Covers(*other); })) {
    _lift += step.y;
    GetTransform().SetPosition(Vec2(GetTransform().GetPosition()) + step);
  }
}

bool FoundMarker::Covers(const FoundMarker& other) const {
  const Vec2 way = Vec2(GetTransform().GetPosition()) - other.GetTransform().GetPosition();
  const Vec2 room = (_plate->transform.GetSize() + other._plate->transform.GetSize()) / 2;
  return std::abs(way.x) < room.x && std::abs(way.y) < room.y - 1;
}

void FoundMarker::OnLateUpdate() {
  auto* camera = _screen->FindCamera(_origin);
  if (!camera) return;
  Vec2 position = _screen->GetPositionAt(camera->WorldToScreen(_origin), GetObject());
  // All of it can be read until its place leaves the screen, and takes it along.
  float edge = _screen->GetCanvasSize().x / 2, room = edge - kEdge - _plate->transform.GetSize().x / 2;
  float beyond = position.x - std::clamp(position.x, -edge, edge);
  GetTransform().SetPosition({std::clamp(position.x, -room, room) + beyond, position.y + _lift});
}

Object& CopyToCanvas(const Object& original, Sprite picture, Vec2 size, std::string name, Object& parent,
                     const Screen& screen) {
  Object& copy = parent.AddChild(std::move(name));
  copy.transform.MakeRect();
  const Vec2 middle = original.transform.ToWorld(picture ? picture.GetBounds().Center() : Vec2{});
  auto& image = copy.Add<Image>();
  image.SetSprite(std::move(picture));
  image.SetNativeSize();
  image.SetTakesTouches(false);
  float zoom = screen.ToPixels(original).x.Length() / screen.ToPixels(copy).x.Length() / kPixelsPerUnit;
  copy.transform.SetLocalScale(Vec3(size * zoom));
  copy.transform.SetRotation(original.transform.GetRotation());
  copy.transform.SetPosition(screen.GetPositionAt(screen.ToPixels(original)(middle), copy));
  return copy;
}

Task<> FlyToGoal(Ref<Object> copy, std::function<Object*()> findGoal, const Screen& screen) {
  AddEffect("FindSparkles", *copy).DestroyAfter(2);
  copy->SetAsLastSibling();
  Vec2 size = copy->transform.GetLocalScale();
  co_await Scale(*copy, size * kPopSize, kPopSeconds).Ease(Ease::OutBack);

  if (Ref<Object> goal = findGoal()) {
    Ref<Object> trail = AddEffect("StarTrail", *copy);
    copy->SetAsLastSibling();
    Vec2 from = copy->transform.GetPosition();
    float halfWidth = screen.GetCanvasSize().x / 2 - copy->transform.GetSize().x / 2;
    Vec2 room = goal->transform.GetSize() * kGoalShare, own = copy->transform.GetSize();
    Rotate(*copy, 0, kFlySeconds);
    Scale(*copy, std::min(room.x / own.x, room.y / own.y), kFlySeconds).Ease(Ease::InCubic);
    // The goal may still be scrolling into view.
    co_await Counter(*copy, 0.0f, 1.0f, kFlySeconds, [=](float share) {
      if (goal) copy->transform.SetPosition(GetPointOnArc(from, goal->transform.GetPosition(), share, halfWidth));
      trail->transform.SetPosition(copy->transform.GetPosition());
    }).Ease(Ease::InOutQuad);
    for (auto* particles : trail->FindAll<ParticleSystem>()) particles->Stop();
    trail->DestroyAfter(1);
  }
  copy->Destroy();
}

}  // namespace game::ui
