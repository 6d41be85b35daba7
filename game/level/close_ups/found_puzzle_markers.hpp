#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::level {

struct IGameplayAssetsProvider;

/// One thing to find in a close-up, and whether it is found.
class FoundMarkerInternalView final : public Component {
 public:
  void Inject(IGameplayAssetsProvider& assets) { _assets = &assets; }
  void Setup(const IHiddenObject& item);
  void ShowFoundStateImmediately(bool isFound);
  /// When it has flown here.
  void ShowFoundWithAnim();

 private:
  Task<> LoadPicture(std::string name);

  Ref<Image> _image;
  Ref<Object> _found;
  BOOST_DESCRIBE_CLASS(FoundMarkerInternalView, (), (), (), (_image, _found))

  IGameplayAssetsProvider* _assets = nullptr;
};

/// The row of what there is to find in a close-up.
class FoundPuzzleMarkersController final : public Component {
 public:
  void Initialize(std::vector<const IHiddenObject*> items);
  void OnEnter();
  void OnCorrectFound(const IHiddenObject& item);
  Object* FindMarkerView(const IHiddenObject& item) const;

 private:
  std::vector<std::pair<const IHiddenObject*, Ref<FoundMarkerInternalView>>> _views;
};

}  // namespace game::level
