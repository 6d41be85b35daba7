#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/text.hpp"
#include "game/game.hpp"

namespace game::core {

/// Shows ".", ".." and "..." in turn, while something is waited for.
class EllipsisAnim final : public Component {
 public:
  void OnEnabled() override {
    SetDots();
    activeScope.Add(Every(kPeriod, kPeriod, [this] { SetDots(); }));
  }

 private:
  static constexpr double kPeriod = 0.15;

  void SetDots() {
    _dotsText->SetText(std::string(_dotCount, '.'));
    _dotCount = _dotCount % 3 + 1;
  }

  Ref<Text> _dotsText;
  BOOST_DESCRIBE_CLASS(EllipsisAnim, (), (), (), (_dotsText))

  std::size_t _dotCount = 1;
};
COMPONENT(EllipsisAnim);

}  // namespace game::core
