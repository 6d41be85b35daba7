#include "engine/async/waits.hpp"
#include "engine/input/pointer.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/level/objects/jump_out.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"
#include "game/level/producers/producing.hpp"

namespace game::level {
namespace {

/// Holds the items below its object, and lets one out with each tap. It jumps to its place, where it can then be found.
/// An `Animator` on or below the picture gets the trigger "Tap", or "Use", and shows the state of that name once all is
/// out.
class HiddenObjectProducer final
    : public Extends<Component, IHiddenObjectProducer, IHiddenObjectsHolder, IClickHandler, ILevelPart> {
 public:
  void Inject(MessageBroker& broker, boosters::ICircleHintFactory& circles,
              analytics::IAnalyticsEventsLevelObjects& tracker) {
    _broker = &broker;
    _circles = &circles;
    _tracker = &tracker;
  }
  void OnCreated() override { _mark = std::make_unique<MarkWithHintBehaviour>(*this, GetObject(), *_circles); }
  /// What was on its way out when it was switched off.
  void OnEnabled() override {
    while (_releasedCount < _producedCount) Release();
    if (_producedCount > 0 && IsEmpty()) ShowAsLeft();
  }

  Transform& GetTransform() const override { return _picture->transform; }
  Vec2 GetPositionCenter() const override {
    auto* collider = _picture->Get<Collider>();
    return collider ? collider->GetWorldBounds().Center() : Vec2(_picture->transform.GetPosition());
  }
  const std::string& GetHiddenObjectConfigName() const override { return _configName; }
  int GetObjectsCount() const override { return int(_objects.size()); }
  int GetProducedCount() const override { return _producedCount; }
  int GetFoundCount() const override {
    return int(std::ranges::count_if(_objects, [](auto* object) { return object->IsFound(); }));
  }
  IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const override { return *_mark; }
  const Signal<>& OnAllObjectsProduced() const override { return _allProduced; }

  void SetLevelMediator(ILevelMediator& mediator) override { _mediator = dynamic_cast<LevelMediator&>(mediator); }
  void OnHiddenObjectsInitialized(LevelAllHiddenObjects&) override {
    for (auto* object : GetObject().FindAll<HiddenObject>(Search::All))
      if (object->IsFound() || object->GetObject().IsActive()) _objects.push_back(object);
    // What was found before has come out already.
    const auto inside = std::ranges::stable_partition(_objects, [](auto* object) { return object->IsFound(); });
    _producedCount = _releasedCount = GetObjectsCount() - int(inside.size());
    for (auto* object : inside) object->HideImmediately();
    if (!_objects.empty()) _configName = _objects.front()->GetID();
    ShowIfEmpty();
    if (IsEmpty()) ShowAsLeft();
  }

  void OnClick(PointerEvent&) override {
    const bool isInside = GetObject().FindAbove<IInternalLocation>();
    if (IsEmpty() || (_mediator->IsInternalLocationOpened() && !isInside)) return;
    ++_producedCount;
    _broker->Publish(core::MessagePlacement(core::placements::kProducerInteracted));
    if (auto* animator = FindAnimator())
      animator->SetTrigger(GetTrigger(*animator));
    else
      Punch(*_picture, {0.12f, -0.12f}, 0.4f, 8);
    activeScope.Start([this]() -> Task<> {
      co_await Delay(_delayProducingAfterClick);
      if (_releasedCount < _producedCount) Release();
    });
  }

 private:
  Animator* FindAnimator() const { return _picture->Find<Animator>(); }
  static std::string_view GetTrigger(const Animator& animator) { return animator.HasParameter("Tap") ? "Tap" : "Use"; }
  /// Everything has come out before, or it never held anything.
  void ShowAsLeft() {
    auto* animator = FindAnimator();
    if (!animator) return;
    if (GetObject().Find<HiddenObject>(Search::All)) animator->Play(GetTrigger(*animator), 1);
    animator->SetEnabled(false);
  }

  bool IsEmpty() const { return _producedCount >= GetObjectsCount(); }

  void Release() {
    auto& object = *_objects[std::size_t(_releasedCount++)];
    auto* decorator = object.GetObject().Get<IProducingDecorator>();
    auto* movement = object.GetObject().Get<HiddenObjectProducerMovement>();
    object.LeaveProducer();
    object.SetMoving(true);
    movement ? object.AnimateShow() : object.ShowImmediately();
    (movement ? movement->Move() : JumpOut(object.GetObject(), GetPositionCenter())).OnComplete([&object, decorator] {
      object.SetMoving(false);
      if (decorator) decorator->OnMovedToFinalPoint();
    });
    _mediator->OnObjectProducedByProducer(object);
    if (_releasedCount == GetObjectsCount()) Finish();
    if (decorator) decorator->OnProduce();
  }

  void Finish() {
    ShowIfEmpty();
    _mark->HideMark();
    _allProduced.Emit();
    _tracker->TrackObjectProducedEmpty(GetObject().GetName(), GetTransform().GetPosition());
  }

  void ShowIfEmpty() {
    if (auto* collider = _picture->Get<Collider>()) collider->SetEnabled(!IsEmpty());
    if (_gameObjectToHideIfEmpty) _gameObjectToHideIfEmpty->SetActive(!IsEmpty());
  }

  Ref<Object> _picture, _gameObjectToHideIfEmpty;
  float _delayProducingAfterClick = 0.15f;
  BOOST_DESCRIBE_CLASS(HiddenObjectProducer, (), (), (),
                       (_picture, _gameObjectToHideIfEmpty, _delayProducingAfterClick))

  MessageBroker* _broker = nullptr;
  boosters::ICircleHintFactory* _circles = nullptr;
  analytics::IAnalyticsEventsLevelObjects* _tracker = nullptr;
  Ref<LevelMediator> _mediator;
  std::unique_ptr<MarkWithHintBehaviour> _mark;
  std::string _configName;
  std::vector<HiddenObject*> _objects;
  int _producedCount = 0, _releasedCount = 0;
  Signal<> _allProduced;
};
COMPONENT(HiddenObjectProducer);

}  // namespace
}  // namespace game::level
