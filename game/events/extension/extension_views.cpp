#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/extension/event_extension.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/window.hpp"

namespace game::events {
namespace {

/// Sells more days of an event, and says what is better in them.
class EventExtensionWindow final : public ui::PayloadWindow<UIWindowEventExtension::Payload> {
 public:
  void Inject(const EventsFacade& events, const EventExtension& extension, const EventStages& stages,
              const currencies::IValuablesAssetsProvider& valuables) {
    _events = &events, _extension = &extension, _stages = &stages, _valuables = &valuables;
  }

 private:
  void OnOpening(const Payload& eventId) override {
    const auto& event = _events->GetEvents().at(eventId);
    _podium->Show(event.GetPodium());
    _ticket->SetSprite(_valuables->GetAmountSprite(_events->GetTickets(event)));
    _text->SetLocalizedArgumentToText("0", event.LocalizationKey);
    if (const auto* product = _extension->TryGetProduct(event)) {
      _days->SetArgumentsToLocalizationText({product->ExtensionDays});
      if (_stages->GetTrack(event).IsComplete(_events->ReadProgress(event).TotalFoundItemCount))
        _multiplier->SetLocalizationKey("event_extension_pass");  // nothing else is left to be won
      else
        _multiplier->SetArgumentsToLocalizationText({product->ExtensionItemMultiplier});
      _buy->SetProductID(product->GetStoreProductId());
    }
    scope.Add(_buy->Bought().Subscribe([this] { Close(); }));
  }

  Ref<LatePicture> _podium;
  Ref<Image> _ticket;
  Ref<LocalizedText> _text, _days, _multiplier;
  Ref<shop::IPurchaseItem> _buy;
  BOOST_DESCRIBE_CLASS(EventExtensionWindow, (PayloadWindow<Payload>), (), (),
                       (_podium, _ticket, _text, _days, _multiplier, _buy))

  const EventsFacade* _events = nullptr;
  const EventExtension* _extension = nullptr;
  const EventStages* _stages = nullptr;
  const currencies::IValuablesAssetsProvider* _valuables = nullptr;
};
COMPONENT(EventExtensionWindow);

class EventAutoExtendPanelView final : public ui::PayloadNotificationPanelView<EventAutoExtensionMessage> {
 private:
  void OnInitialize(const EventAutoExtensionMessage& message) override {
    _text->SetLocalizationKey("event_auto_extension");
    _text->SetLocalizedArgumentToText("0", message.EventLocalizationKey);
  }

  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(EventAutoExtendPanelView, (), (), (), (_text))
};
COMPONENT(EventAutoExtendPanelView);

}  // namespace
}  // namespace game::events
