#pragma once
#include "engine/input/pointer.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/objects/mark_with_hint.hpp"

namespace game::level {

class LevelAllHiddenObjects;

/// On an item, this takes it off the picture when it is found, in place of hiding it at once.
struct IHiddenObjectCustomDisappearBehaviour {
  virtual ~IHiddenObjectCustomDisappearBehaviour() = default;
  virtual void Disappear() = 0;
};

/// An item in a level. The player taps it to find it, once.
class HiddenObject final : public Extends<Component, IHiddenObject, IClickHandler> {
 public:
  void Inject(boosters::ICircleHintFactory& circles) { _circles = &circles; }
  /// Its level takes it in, at this place.
  void Initialize(LevelAllHiddenObjects& level, int indexOnMap);

  // Where the player looks for it: what is inside of something has no other place yet.
  Transform& GetTransform() const override { return _producer ? _producer->GetTransform() : GetObject().transform; }
  Vec2 GetPositionCenter() const override;
  const std::string& GetID() const override { return _imageName; }
  int GetIndexOnMap() const override { return _indexOnMap; }
  const data::HiddenObjectConfig& GetHiddenObjectConfig() const override;
  Sprite GetSprite() const override;
  Vec2 GetSpriteLossyScale() const override;

  bool IsFound() const override { return _isFound; }
  bool IsInsideProducer() const override { return bool(_producer); }
  bool IsInsideLocation() const override { return _isInsideLocation; }
  IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const override;
  bool IsFoundWithMagnet() const { return _isFoundWithMagnet; }
  /// On the picture or in a producer, not on its way, and still to be found.
  bool CanBeShownByCompassOrClassic() const;

  void HideImmediately() override { GetObject().SetActive(false); }
  void ShowImmediately() override { GetObject().SetActive(true); }
  void AnimateShow() override;
  void SetClickable(bool isClickable);
  /// It can't be found on its way, but whoever tries to catch it hasn't missed either. What lies behind it can be
  /// found.
  void SetMoving(bool isMoving);
  /// The player was shown how to get at it.
  void SetHintUsed() { _isHintUsed = true; }
  bool IsHintUsed() const { return _isHintUsed; }
  /// Its producer has released it.
  void LeaveProducer() { _producer = nullptr; }

  void OnClick(PointerEvent& event) override;
  void ForceFind() override;
  void FindWithMagnet() override;
  /// Takes it off the picture.
  void DeactivateAndSetFound();

  const Signal<IHiddenObject&>& Found() const override { return _found; }
  const Signal<>& Tapped() const override { return _tapped; }

 private:
  std::string _imageName;
  /// Of its copy that flies to the goal.
  float _extraScaleFoundImage = 1;
  BOOST_DESCRIBE_CLASS(HiddenObject, (), (), (), (_imageName, _extraScaleFoundImage))

  boosters::ICircleHintFactory* _circles = nullptr;
  Ref<LevelAllHiddenObjects> _level;
  Ref<IHiddenObjectProducer> _producer;
  int _indexOnMap = -1;
  mutable data::HiddenObjectConfig _config;
  std::unique_ptr<MarkWithHintBehaviour> _mark;
  bool _isFound = false, _isClickable = true, _isInsideLocation = false, _isFoundWithMagnet = false,
       _isHintUsed = false, _isMoving = false;
  Signal<IHiddenObject&> _found;
  Signal<> _tapped;
};

}  // namespace game::level
