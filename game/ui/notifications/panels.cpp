#include "engine/container/parameters.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/tickets_received.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"

namespace game::ui {

class ReceivingTicketsNotificationPanelView final
    : public PayloadNotificationPanelView<events::DailyFreeTicketsReceivedMessage> {
 public:
  void Inject(currencies::IValuablesAssetsProvider& valuables) { _valuables = &valuables; }

 private:
  void OnInitialize(const events::DailyFreeTicketsReceivedMessage& message) override {
    _icon->SetSprite(_valuables->GetAmountSprite(message.Type));
    _text->SetLocalizationKey(
        message.Count == 1 ? "receiving_1_ticket_notification_key" : "receiving_more_tickets_notification_key", {},
        {message.Count});
  }

  Ref<Image> _icon;
  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(ReceivingTicketsNotificationPanelView, (), (), (), (_icon, _text))

  currencies::IValuablesAssetsProvider* _valuables = nullptr;
};
COMPONENT(ReceivingTicketsNotificationPanelView);

class UnlockFeatureNotificationPanelView final : public PayloadNotificationPanelView<tutorials::FeatureUnlockEvent> {
 private:
  void OnInitialize(const tutorials::FeatureUnlockEvent& message) override {
    _icon->SetSprite(FindSprite(fmt::format("features/{}-icon", EnumName(message.Type))));
    _text->SetLocalizationKey(message.Message);
  }

  Ref<Image> _icon;
  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(UnlockFeatureNotificationPanelView, (), (), (), (_icon, _text))
};
COMPONENT(UnlockFeatureNotificationPanelView);

}  // namespace game::ui
