#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/ui/api/window.hpp"

namespace game::ui {
namespace {

/// A close button that comes some time after its window, so that nobody closes that unread, nor with the Back key:
/// `<AppearsLater seconds="2"/>`.
class AppearsLater final : public Component {
 public:
  void OnCreated() override {
    Appear(false);
    scope.Add(After(_seconds, [this] { Appear(true); }));
  }

 private:
  void Appear(bool isThere) {
    GetObject().SetActive(isThere);
    if (auto* window = GetObject().FindAbove<BaseWindow>()) window->SetClosableFromUser(isThere);
  }

  float _seconds = 1.5f;
  BOOST_DESCRIBE_CLASS(AppearsLater, (), (), (), (_seconds))
};
COMPONENT(AppearsLater);

}  // namespace
}  // namespace game::ui
