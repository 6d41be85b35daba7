#pragma once
#include "engine/async/timers.hpp"
#include "engine/scene/component.hpp"
#include "engine/ui/button.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Holds its button back for a while, with a sign of waiting in place of the label.
class DelayedUIButton final : public Component {
 public:
  using Needs = Types<Button>;

  /// In place of an earlier call.
  void ShowAfter(float seconds);

 private:
  void SetUsable(bool isUsable);

  Ref<Object> _label, _waiting;
  BOOST_DESCRIBE_CLASS(DelayedUIButton, (), (), (), (_label, _waiting))

  Subscription _delay;
};

}  // namespace game::ui
