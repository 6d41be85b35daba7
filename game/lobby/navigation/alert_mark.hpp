#pragma once
#include "engine/motion/tween.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "game/game.hpp"

namespace game::lobby {

/// A mark that pops up, and bounces now and then while it is shown.
class UINavigationButtonAlertView final : public Component {
 public:
  void OnCreated() override { _image->GetTransform().SetLocalScale(0.f); }
  void OnEnabled() override;

  void SetActive(bool isActive) { GetObject().SetActive(isActive); }

 private:
  void Bounce();

  Ref<Image> _image;
  BOOST_DESCRIBE_CLASS(UINavigationButtonAlertView, (), (), (), (_image))
};

}  // namespace game::lobby
