#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/scroll_view.hpp"
#include "game/core/api/clocks.hpp"
#include "game/lobby/news/news.hpp"
#include "game/ui/api/window.hpp"

namespace game::lobby {
namespace {

/// Behind the titles, in turn.
constexpr std::string_view kGradients[]{"blue", "dark-pink", "light-pink", "green", "mint", "pink", "red"};

class LocalizedMessageView final : public Component {
 public:
  void Inject(ILocalizationProvider& texts, core::ILocalTimeProvider& clock) { _texts = &texts, _clock = &clock; }

  void Show(const NewsMessage& message, std::size_t index) {
    const std::string& locale = _texts->GetSelectedLocale().code;
    _title->SetText(message.Title.Get(locale));
    _context->SetText(message.Context.Get(locale));
    const DateTime date = message.Date.DateTime.IsSet() ? message.Date.DateTime : _clock->GetLocalTime();
    _date->SetLocalizationKey(fmt::format("x_{:02}_month_day_arg", date.Month()), {}, {date.Day()});
    _back->SetSprite(FindSprite(fmt::format("ui/{}-gradient", kGradients[index % std::size(kGradients)])));
  }

 private:
  Ref<Text> _title, _context;
  Ref<LocalizedText> _date;
  Ref<Image> _back;
  BOOST_DESCRIBE_CLASS(LocalizedMessageView, (), (), (), (_title, _context, _date, _back))

  ILocalizationProvider* _texts = nullptr;
  core::ILocalTimeProvider* _clock = nullptr;
};
COMPONENT(LocalizedMessageView);

class NewsWindow final : public ui::PayloadWindow<UIWindowNews::Payload> {
 private:
  void OnOpening(const Payload& messages) override {
    for (std::size_t i = messages.size(); i-- > 0;)
      GetWorld().templates.Instantiate<LocalizedMessageView>("LocalizedMessageView", *_list).Show(messages[i], i);
    LayOut(*_list);
    // No higher than what there is to read.
    const float spare = _scroll->GetObject().transform.GetSize().y - _list->transform.GetSize().y;
    if (spare > 0) GetObject().transform.SetHeight(GetObject().transform.GetSize().y - spare);
    _scroll->SetVerticalPosition(1);
  }

  Ref<Object> _list;
  Ref<ScrollView> _scroll;
  BOOST_DESCRIBE_CLASS(NewsWindow, (PayloadWindow), (), (), (_list, _scroll))
};
COMPONENT(NewsWindow);

}  // namespace
}  // namespace game::lobby
