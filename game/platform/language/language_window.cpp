#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/scroll_view.hpp"
#include "engine/ui/text.hpp"
#include "engine/ui/toggle.hpp"
#include "game/platform/language/message_language_changed.hpp"
#include "game/ui/api/window.hpp"

namespace game::platform {
namespace {

/// A language that the player can choose, named in itself.
class LanguageSelector final : public Component {
 public:
  void Inject(ILocalizationProvider& texts, MessageBroker& broker) {
    _texts = &texts;
    _broker = &broker;
  }

  void Setup(const Locale& locale, ToggleGroup& group) {
    _name->SetText(locale.name);
    if (!locale.font.empty()) _name->SetFont(Font::Load(locale.font));
    auto& toggle = GetObject().Need<Toggle>();
    toggle.SetGroup(&group);
    toggle.SetOnSilently(locale.code == _texts->GetSelectedLocale().code);
    scope.Add(toggle.Changed().Subscribe([this, locale](bool isOn) {
      if (!isOn) return;
      _texts->SetSelectedLocale(locale);
      _broker->Publish(MessageLanguageChanged(locale.code));
    }));
  }

 private:
  Ref<Text> _name;
  BOOST_DESCRIBE_CLASS(LanguageSelector, (), (), (), (_name))

  ILocalizationProvider* _texts = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(LanguageSelector);

/// Offers all languages that are complete, the present one in view.
class ChangeLanguageWindow final : public ui::Window {
 public:
  void Inject(ILocalizationProvider& texts) { _texts = &texts; }

 private:
  void OnOpening() override {
    Object& list = _languages->GetContent();
    auto& group = list.Need<ToggleGroup>();
    for (auto& locale : _texts->GetAvailableLocales())
      GetWorld().templates.Instantiate<LanguageSelector>("LanguageSelector", list).Setup(locale, group);
    if (auto* chosen = group.GetOn()) _languages->JumpTo(chosen->GetObject());
  }

  Ref<ScrollView> _languages;
  BOOST_DESCRIBE_CLASS(ChangeLanguageWindow, (ui::Window), (), (), (_languages))

  ILocalizationProvider* _texts = nullptr;
};
COMPONENT(ChangeLanguageWindow);

}  // namespace
}  // namespace game::platform
