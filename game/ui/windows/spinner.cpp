#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Turns its object round and round; a negative time turns it clockwise.
class Spinner final : public Component {
 public:
  void OnEnabled() override {
    Spin(*this, std::copysign(360.f, _seconds), std::abs(_seconds)).Ease(Ease::Linear).Loops(kEndless).In(activeScope);
  }

 private:
  float _seconds = 1;
  BOOST_DESCRIBE_CLASS(Spinner, (), (), (), (_seconds))
};
COMPONENT(Spinner);

}  // namespace game::ui
