#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/factory/gameplay_assets_provider.hpp"

namespace game::level {

/// A goal of the level on a card: what to find, and how many of them are found.
class GoalView final : public Component {
 public:
  void Inject(IGameplayAssetsProvider& assets) { _assets = &assets; }
  void Setup(const HiddenObjectProgressDTO& goal);
  void ChangeProgress(const HiddenObjectProgressDTO& goal);
  void Bounce();

  // ---- to a place on the strip
  void PlaceAt(float x);
  /// For the first time.
  void AppearAfter(float seconds);
  /// It goes where it is, and comes again there.
  void ReappearAt(float x);
  /// Into the gap that such a one leaves.
  void SlideTo(float x);

  const std::string& GetObjectName() const { return _goal.HiddenObjectConfig.ObjName; }
  const std::string& GetNameKey() const { return _goal.HiddenObjectConfig.ImageName; }
  bool IsCompleted() const { return _goal.Progress.IsCompleted(); }
  const Signal<>& Clicked() const { return _button->Clicked(); }

 private:
  Task<> LoadPicture();

  Ref<Button> _button;
  Ref<Image> _card, _image;
  Ref<Text> _textCount;
  Ref<Object> _allFoundMarker;
  BOOST_DESCRIBE_CLASS(GoalView, (), (), (), (_button, _card, _image, _textCount, _allFoundMarker))

  IGameplayAssetsProvider* _assets = nullptr;
  HiddenObjectProgressDTO _goal;
  Tween _move, _bounce;
};

}  // namespace game::level
