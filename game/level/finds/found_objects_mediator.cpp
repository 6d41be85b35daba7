#include "game/level/finds/found_objects_mediator.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/close_ups/internal_location.hpp"
#include "game/level/objects/hidden_object.hpp"
#include "game/ui/api/finds.hpp"

namespace game::level {

COMPONENT(FoundObjectsMediator);

void FoundObjectsMediator::Inject(Screen& screen, MessageBroker& broker, platform::IVibrationService& vibration) {
  _screen = &screen;
  _broker = &broker;
  _vibration = &vibration;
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
  _vibration->TryVibrate();
  if (withFlyToGoal)
    scope.Start([this, item = Ref(CreateImage(hiddenObject)), data, marker = Ref(FindMarker(hiddenObject))] {
      return FlyToGoal(item, data, marker);
    });
  else
    scope.Start([this, data] { return ChangeProgressLater(data); });
  if (!withMarker) return;
  // Over everything that flies.
  auto& marker = GetWorld().templates.Instantiate<ui::FoundMarker>("FoundMarker", *GetObject().GetParent());
  marker.Setup(data.HiddenObjectConfig.ImageName, data.Progress.Target > 1 ? data.Progress.GetTextProgress() : "",
               hiddenObject.GetPositionCenter());
}

Object& FoundObjectsMediator::CreateImage(HiddenObject& hiddenObject) {
  return ui::CopyToCanvas(hiddenObject.GetObject(), hiddenObject.GetSprite(), hiddenObject.GetSpriteLossyScale(),
                          hiddenObject.GetID(), GetObject(), *_screen);
}

/// In a close-up, whose markers stand in for the goals. Null outside.
Object* FoundObjectsMediator::FindMarker(const HiddenObject& hiddenObject) const {
  auto* location = hiddenObject.GetObject().FindAbove<InternalLocation>();
  return location ? location->FindMarkerView(hiddenObject) : nullptr;
}

Task<> FoundObjectsMediator::FlyToGoal(Ref<Object> item, HiddenObjectProgressDTO data, Ref<Object> marker) {
  co_await ui::FlyToGoal(
      item,
      [&]() -> Object* {
        Object* goal = _currentGoals ? _currentGoals->ScrollToTarget(data.HiddenObjectConfig.ObjName) : nullptr;
        return marker ? marker.Get() : goal;
      },
      *_screen);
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
