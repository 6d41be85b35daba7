#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::ui {
namespace {

/// Comes some time after its window, so that nobody closes that unread: `<AppearsLater seconds="2"/>`.
class AppearsLater final : public Component {
 public:
  void OnCreated() override {
    GetObject().SetActive(false);
    scope.Add(After(_seconds, [this] { GetObject().SetActive(true); }));
  }

 private:
  float _seconds = 1.5f;
  BOOST_DESCRIBE_CLASS(AppearsLater, (), (), (), (_seconds))
};
COMPONENT(AppearsLater);

}  // namespace
}  // namespace game::ui
