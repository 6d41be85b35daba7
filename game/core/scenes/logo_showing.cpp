#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "game/game.hpp"

namespace game::core {

/// Lets the game's name appear when the game starts. Later it is simply there.
class LogoShowing final : public Component {
 public:
  void OnCreated() override {
    auto& logo = GetObject().Need<CanvasGroup>();
    logo.SetAlpha(0);
    Fade(logo, 1, 0.4f);
  }

  BOOST_DESCRIBE_CLASS(LogoShowing, (), (), (), ())
};
COMPONENT(LogoShowing);

}  // namespace game::core
