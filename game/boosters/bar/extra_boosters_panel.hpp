#pragma once
#include "engine/motion/tween.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/game.hpp"

namespace game::boosters {

/// Folds out from the edge of the screen, with boosters that the player has only now and then.
class ExtraBoostersPanel final : public Component {
 public:
  void OnCreated() override;
  void OnUpdate() override;
  /// For a moment: the player may look for what lies behind it.
  void Reveal();

 private:
  void FoldOut(bool isOut);

  Ref<Button> _handle;
  Ref<Object> _plate, _arrow;
  bool _isOut = false;
  BOOST_DESCRIBE_CLASS(ExtraBoostersPanel, (), (), (), (_handle, _plate, _arrow, _isOut))

  /// How much of it can be seen.
  float _share = 0;
  Tween _slide;
  Subscription _rest;
};

}  // namespace game::boosters
