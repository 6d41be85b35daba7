#include "engine/input/pointer.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/level/close_ups/internal_location.hpp"
#include "game/level/objects/mark_with_hint.hpp"

namespace game::level {
namespace {

/// Opens a close-up when it is tapped, as long as there is something left to find.
class InternalLocationOpener final : public Extends<Component, IInternalLocationOpener, IClickHandler, ILevelPart,
                                                    ILevelStartListener, ICorrectItemFoundListener> {
 public:
  void Inject(boosters::ICircleHintFactory& circles) { _circles = &circles; }
  void OnCreated() override { _mark = std::make_unique<MarkWithHintBehaviour>(*this, GetObject(), *_circles); }

  Transform& GetTransform() const override { return Component::GetTransform(); }
  Vec2 GetPositionCenter() const override {
    auto* collider = GetObject().Find<Collider>();
    return collider ? collider->GetWorldBounds().Center() : Vec2(GetTransform().GetPosition());
  }
  const std::string& GetLocationName() const override { return _locationName; }
  IInternalLocation* GetInternalLocation() const override { return _location.Get(); }
  bool AllFound() const override { return !_location || _location->AllItemsFoundInThisLocation(); }
  IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const override { return *_mark; }
  void SetLocation(IInternalLocation& location) override {
    _location = dynamic_cast<InternalLocation&>(location);
    _location->SetLocationName(_locationName);
  }
  void SetInteractable(bool isInteractable) override { _isInteractable = isInteractable; }

  void SetLevelMediator(ILevelMediator& mediator) override { _mediator = mediator; }
  void OnLevelStarted() override { ShowIfOpen(); }
  void OnCorrectFound(IHiddenObject&) override { ShowIfOpen(); }

  void OnClick(PointerEvent&) override {
    if (!_isInteractable || AllFound() || _mediator->IsInternalLocationOpened()) return;
    _mark->HideMark();
    _location->Open();
  }

 private:
  void ShowIfOpen() {
    _tapMeEffect->SetActive(_isInteractable && !AllFound());
    if (AllFound()) _mark->HideMark();
  }

  std::string _locationName;
  Ref<Object> _tapMeEffect;
  BOOST_DESCRIBE_CLASS(InternalLocationOpener, (), (), (), (_locationName, _tapMeEffect))

  boosters::ICircleHintFactory* _circles = nullptr;
  std::unique_ptr<MarkWithHintBehaviour> _mark;
  Ref<InternalLocation> _location;
  Ref<ILevelMediator> _mediator;
  bool _isInteractable = true;
};
COMPONENT(InternalLocationOpener);

}  // namespace
}  // namespace game::level
