#include "game/journey/info/info_windows.hpp"

#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/events/api/auto_extension.hpp"
#include "game/events/api/events.hpp"
#include "game/journey/tab/gate_picture.hpp"
#include "game/shop/api/shop.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/window.hpp"

namespace game::journey {
namespace {

/// Shows what its template has a place for.
class JourneyInfoWindow final : public ui::PayloadWindow<RegionInfo> {
 private:
  void OnOpening(const RegionInfo& info) override {
    _region->SetLocalizationKey(info.RegionID + "_name");
    if (_view) _view->Show("gates/to_" + info.RegionID);
    if (_podium) _podium->Show(GetPodium(info.RegionID));
    if (_days) _days->SetArgumentsToLocalizationText({info.RestDays});
    if (_gates) _gates->SetText(std::to_string(info.GatesAmount));
    if (_keys) _keys->SetText(std::to_string(info.KeysAmount));
    if (_rewards) _rewards->SetText(std::to_string(info.RewardAmount));
  }

  Ref<LatePicture> _view;
  Ref<LatePicture> _podium;
  Ref<LocalizedText> _region, _days;
  Ref<Text> _gates, _keys, _rewards;
  BOOST_DESCRIBE_CLASS(JourneyInfoWindow, (PayloadWindow<Payload>), (), (),
                       (_view, _podium, _region, _days, _gates, _keys, _rewards))
};
COMPONENT(JourneyInfoWindow);

/// Who subscribes has the days at once, and needn't buy them.
class JourneyExtensionWindow final : public ui::PayloadWindow<UIWindowJourneyExtension::Payload> {
 public:
  void Inject(const shop::IUserSubscriptionProvider& subscriptions, currencies::IRewardReceiver& receiver,
              MessageBroker& broker) {
    _subscriptions = &subscriptions, _receiver = &receiver, _broker = &broker;
  }

 private:
  void OnOpening(const Payload& payload) override {
    const auto& [product, name] = payload;
    if (_subscriptions->IsAnySubscriptionActive()) {
      _receiver->Receive(std::make_shared<data::RewardEventExtension>(product.EventID));
      _broker->Publish(events::EventAutoExtensionMessage(name));
      OnBackClick();
    }
    _podium->Show(events::GetPodium(product.EventID));
    _text->SetLocalizedArgumentToText("0", name);
    _days->SetArgumentsToLocalizationText({product.ExtensionDays});
    _multiplier->SetArgumentsToLocalizationText({product.ExtensionItemMultiplier});
    _buy->SetProductID(product.GetStoreProductId());
    scope.Add(_buy->Bought().Subscribe([this] { Close(); }));
  }

  Ref<LatePicture> _podium;
  Ref<LocalizedText> _text, _days, _multiplier;
  Ref<shop::IPurchaseItem> _buy;
  BOOST_DESCRIBE_CLASS(JourneyExtensionWindow, (PayloadWindow<Payload>), (), (),
                       (_podium, _text, _days, _multiplier, _buy))

  const shop::IUserSubscriptionProvider* _subscriptions = nullptr;
  currencies::IRewardReceiver* _receiver = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(JourneyExtensionWindow);

}  // namespace
}  // namespace game::journey
