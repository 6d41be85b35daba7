#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/counters/valuable_counter.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/ui/api/action_button.hpp"

// What a counter may have beside its amount.
namespace game::currencies {
namespace {

/// Leads to where the shop sells more. There is no button without a shop, or without a group to open.
class CounterPlusButton final : public ui::ActionButton {
 public:
  void Inject(Optional<shop::IShopBundleFocus> shop, MessageBroker& broker) { _shop = shop, _broker = &broker; }
  void OnCreated() override { GetObject().SetActive(_shop && _bundle != shop::ShopBundle::None); }

 private:
  void Execute() override {
    _broker->Publish(core::MessagePlacement(core::placements::kValuableAmountInteracted));
    _shop->OpenShopWindowAndFocusBundle(_bundle);
  }

  shop::ShopBundle _bundle = shop::ShopBundle::None;
  BOOST_DESCRIBE_CLASS(CounterPlusButton, (), (), (), (_bundle))

  Optional<shop::IShopBundleFocus> _shop;
  MessageBroker* _broker = nullptr;
};
COMPONENT(CounterPlusButton);

/// Lets a window's counter count gems, if one can take the place of a video there and the screen below doesn't count
/// them already.
class CountsGems final : public Component {
 public:
  void Inject(const ads::IAdsAccessModelProvider& access) { _access = &access; }
  void OnCreated() override {
    if (_access->GetModel(_place).Vararoz && !FindCounter(GetWorld(), CurrencyType::Vararoz))
      GetObject().Need<ValuableCounter>().SetState(CurrencyType::Vararoz);
  }

 private:
  ads::RewardedAdContext _place = ads::RewardedAdContext::win;
  BOOST_DESCRIBE_CLASS(CountsGems, (), (), (), (_place))

  const ads::IAdsAccessModelProvider* _access = nullptr;
};
COMPONENT(CountsGems);

/// Counts down to the next energy, and is gone while nothing refills.
class ChargeCountdown final : public Component {
 public:
  void Inject(const IFreeChargeTimer& timer) { _timer = &timer; }
  void OnEnabled() override {
    activeScope.Add(_timer->GetFreeChargeTimerText().Changed().Subscribe([this](auto&) { Show(); }));
    Show();
  }

 private:
  void Show() {
    const auto& text = _timer->GetFreeChargeTimerText().Get();
    _plate->SetActive(!text.Key.empty());
    _text->SetLocalizationKey(text.Key, {}, text.Args);
  }

  Ref<Object> _plate;
  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(ChargeCountdown, (), (), (), (_plate, _text))

  const IFreeChargeTimer* _timer = nullptr;
};
COMPONENT(ChargeCountdown);

/// Shows its object only while levels cost energy.
class OnlyWithEnergy final : public Component {
 public:
  void Inject(const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& status) { _status = &status; }
  void OnCreated() override { GetObject().SetActive(_status->GetModel().IsEnabled); }

 private:
  BOOST_DESCRIBE_CLASS(OnlyWithEnergy, (), (), (), ())

  const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>* _status = nullptr;
};
COMPONENT(OnlyWithEnergy);

}  // namespace
}  // namespace game::currencies
