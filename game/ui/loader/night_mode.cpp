#include "engine/files/preferences.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/game.hpp"

namespace game::ui {
namespace {

constexpr std::string_view kKey = "debug.zelmor.gray_loader";
constexpr int kClicks = 21;

/// A dark loading screen, for developers who see it all day. So many clicks switch it on, or off again.
class LoaderNightMode final : public Component {
 public:
  using Needs = Types<Button>;

  void Inject(Preferences& preferences) { _preferences = &preferences; }
  void OnCreated() override {
    scope.Add(GetObject().Need<Button>().Clicked().Subscribe([this] {
      if (++_clicks < kClicks) return;
      _clicks = 0;
      _preferences->SetInt(kKey, !IsOn());
      OnEnabled();
    }));
  }
  void OnEnabled() override { _night->SetActive(IsOn()); }

 private:
  bool IsOn() const { return _preferences->GetInt(kKey) == 1; }

  Ref<Object> _night;
  BOOST_DESCRIBE_CLASS(LoaderNightMode, (), (), (), (_night))

  Preferences* _preferences = nullptr;
  int _clicks = 0;
};
COMPONENT(LoaderNightMode);

}  // namespace
}  // namespace game::ui
