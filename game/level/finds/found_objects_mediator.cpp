#include "game/level/finds/found_objects_mediator.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/particle_system.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/level/close_ups/internal_location.hpp"
#include "game/level/finds/found_marker.hpp"
#include "game/level/objects/hidden_object.hpp"

namespace game::level {

COMPONENT(FoundObjectsMediator);

namespace {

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

}  // namespace

void FoundObjectsMediator::Inject(Screen& screen, MessageBroker& broker,
                                  Optional<platform::IVibrationService> vibration) {
  _screen = &screen;
  _broker = &broker;
  _vibration = vibration;
}

void FoundObjectsMediator::Setup(const std::vector<HiddenObjectProgressDTO>& goals) {
  // What still flies belongs to the level before.
  scope.Cancel();
  GetObject().DestroyChildrenNow();
  _currentGoals = GetScene().GetRoot().Find<ICurrentGoals>(Search::All);
  if (_currentGoals) _currentGoals->Setup(goals);
}

void FoundObjectsMediator::ShowFoundObject(HiddenObject& hiddenObject, const HiddenObjectProgressDTO& data,
                                           bool withMarker, bool withFlyToGoal) {
  if (_vibration) _vibration->TryVibrate();
  if (withFlyToGoal)
    scope.Start([this, item = Ref(CreateImage(hiddenObject)), data, marker = Ref(FindMarker(hiddenObject))] {
      return FlyToGoal(item, data, marker);
    });
  else
    scope.Start([this, data] { return ChangeProgressLater(data); });
  if (!withMarker) return;
  // Over everything that flies.
  auto& marker = GetWorld().templates.Instantiate<FoundMarker>("FoundMarker", *GetObject().GetParent());
  marker.Setup(data, hiddenObject.GetPositionCenter());
}

/// A copy on the HUD that looks just as the item did on the picture.
Object& FoundObjectsMediator::CreateImage(HiddenObject& hiddenObject) {
  const Object& original = hiddenObject.GetObject();
  Object& copy = GetObject().AddChild(hiddenObject.GetID());
  copy.transform.MakeRect();
  auto& image = copy.Add<Image>();
  image.SetSprite(hiddenObject.GetSprite());
  image.SetNativeSize();
  image.SetTakesTouches(false);
  float zoom = _screen->ToPixels(original).x.Length() / _screen->ToPixels(copy).x.Length() / kPixelsPerUnit;
  copy.transform.SetLocalScale(Vec3(hiddenObject.GetSpriteLossyScale() * zoom));
  copy.transform.SetRotation(hiddenObject.GetTransform().GetRotation());
  copy.transform.SetPosition(_screen->GetPositionAt(original, copy));
  return copy;
}

/// In a close-up, whose markers stand in for the goals. Null outside.
Object* FoundObjectsMediator::FindMarker(const HiddenObject& hiddenObject) const {
  auto* location = hiddenObject.GetObject().FindAbove<InternalLocation>();
  return location ? location->FindMarkerView(hiddenObject) : nullptr;
}

/// An effect over the HUD, at the place of something else there.
Object& FoundObjectsMediator::AddEffect(const std::string& name, const Object& at) {
  Object& effect = GetWorld().templates.Instantiate(name, GetObject());
  effect.transform.SetPosition(at.transform.GetPosition());
  return effect;
}

Task<> FoundObjectsMediator::FlyToGoal(Ref<Object> item, HiddenObjectProgressDTO data, Ref<Object> marker) {
  AddEffect("FindSparkles", *item).DestroyAfter(2);
  item->SetAsLastSibling();
  Vec2 size = item->transform.GetLocalScale();
  co_await Scale(*item, size * kPopSize, kPopSeconds).Ease(Ease::OutBack);

  Ref<Object> goal = _currentGoals ? _currentGoals->ScrollToTarget(data.HiddenObjectConfig.ObjName) : nullptr;
  if (marker) goal = marker;
  if (goal) {
    Ref<Object> trail = AddEffect("StarTrail", *item);
    item->SetAsLastSibling();
    Vec2 from = item->transform.GetPosition();
    float halfWidth = _screen->GetCanvasSize().x / 2 - item->transform.GetSize().x / 2;
    Vec2 room = goal->transform.GetSize() * kGoalShare, own = item->transform.GetSize();
    Rotate(*item, 0, kFlySeconds);
    Scale(*item, std::min(room.x / own.x, room.y / own.y), kFlySeconds).Ease(Ease::InCubic);
    // The goal may still be scrolling into view.
    co_await Counter(*item, 0.0f, 1.0f, kFlySeconds, [=](float share) {
      if (goal) item->transform.SetPosition(GetPointOnArc(from, goal->transform.GetPosition(), share, halfWidth));
      trail->transform.SetPosition(item->transform.GetPosition());
    }).Ease(Ease::InOutQuad);
    for (auto* particles : trail->FindAll<ParticleSystem>()) particles->Stop();
    trail->DestroyAfter(1);
  }
  item->Destroy();
  if (!_currentGoals) co_return;
  _currentGoals->UpdateGoalProgress(data);
  _broker->Publish(platform::MessageLegacyInteractionSound{"points"});
}

Task<> FoundObjectsMediator::ChangeProgressLater(HiddenObjectProgressDTO data) {
  if (!_currentGoals) co_return;
  _currentGoals->ScrollToTarget(data.HiddenObjectConfig.ObjName);
  co_await Delay(1);
  _currentGoals->UpdateGoalProgress(data);
}

}  // namespace game::level
