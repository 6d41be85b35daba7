#include "game/shop/subscriptions/subscription_window.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/rows.hpp"
#include "game/shop/api/shop.hpp"
#include "game/shop/subscriptions/subscription_tables.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window.hpp"
#include "services/device/device.hpp"

namespace game::shop {
namespace {

using currencies::CurrencyType;

/// How one kind of reward is told of. The text has one number.
struct Benefit {
  std::string_view text, sprite;
  bool (*isIt)(const data::IReward& reward);
  double (*getNumber)(const data::IReward& reward) = [](auto& reward) {
    auto* amount = dynamic_cast<const data::AReward*>(&reward);
    return amount ? double(amount->Value) : 0;
  };
};

template <class Reward>
bool Is(const data::IReward& reward) {
  return dynamic_cast<const Reward*>(&reward);
}
template <CurrencyType type>
bool IsCurrency(const data::IReward& reward) {
  auto* currency = dynamic_cast<const data::RewardCurrency*>(&reward);
  return currency && currency->CurrencyType == type;
}

struct Group {
  std::string_view title;
  std::vector<Benefit> benefits;
};

const std::vector<Group>& GetGroups() {
  static const std::vector<Group> kGroups{
      {"benefits_group_ads",
       {{"didodiv_eror_noads_benefit_desc", "ui/no-ads-icon", Is<data::RewardNoAds>},
        {"didodiv_eror_vararoz_benefit_desc", "ui/gem-icon", IsCurrency<CurrencyType::Vararoz>}}},
      {"benefits_group_boosters",
       {{"didodiv_eror_boosters_benefit_desc", "ui/booster-01", Is<data::RewardBooster>},
        {"didodiv_eror_journey_benefit_desc", "ui/stopwatch-icon", Is<data::RewardMetaBooster>},
        {"didodiv_eror_wheel_benefit_desc", "ui/wheel-token-icon", IsCurrency<CurrencyType::WofToken>}}},
      {"benefits_group_premium",
       {{"didodiv_eror_extension_benefit_desc", "ui/calendar-icon", Is<data::RewardEventExtension>},
        {"didodiv_eror_gifts_benefit_desc", "ui/gift-icon", Is<data::RewardFreePresent>, [](auto& reward) {
           return dynamic_cast<const data::RewardFreePresent&>(reward).CycleCooldownSeconds / 3600.0;
         }}}}};
  return kGroups;
}

class SubscriptionWindow final : public ui::PayloadWindow<UIWindowSubscription::Payload> {
 public:
  void Inject(const IUserSubscriptionProvider& subscriptions, const IUserSubscriptionEvents& events,
              const data::ISheetDataProvider<SubscriptionIAPProductData>& products, IDevice& device) {
    _subscriptions = &subscriptions, _events = &events, _products = &products, _device = &device;
  }

 private:
  void OnOpening(const Payload& payload) override {
    FillRow(*_groups, GetGroups(), [&](Object& view, const Group& group) {
      view.FindChild("title")->Need<LocalizedText>().SetLocalizationKey(std::string(group.title));
      ShowBenefits(*view.FindChild("benefits"), group, payload.Rewards);
    });
    const auto& rows = _products->GetSheetData();
    if (auto row = rows.find(kClubSubscription); row != rows.end()) _buy->SetProductID(row->second.GetStoreProductId());
    scope.Add(_buy->Bought().Subscribe([this] { Close(); }));
    for (auto* event : {&_events->OnSubscriptionActivated(), &_events->OnSubscriptionDeactivated()})
      scope.Add(event->Subscribe([this](auto&) { ShowStatus(); }));
    ShowStatus();
    _beforeAd->SetActive(payload.IsBeforeAd);
    scope.Add(_manage->Clicked().Subscribe([this] { _device->OpenSubscriptionsPage(); }));
  }

  /// The first reward of each kind.
  static void ShowBenefits(Object& row, const Group& group, const data::Rewards& rewards) {
    ClearRow(row);
    for (auto& benefit : group.benefits) {
      const auto reward = std::ranges::find_if(rewards, [&](auto& one) { return benefit.isIt(*one); });
      if (reward == rewards.end()) continue;
      AddToRow(row, row.GetChildCount() - 1, [&](Object& view) {
        view.FindChild("icon")->Need<Image>().SetSprite(FindSprite(benefit.sprite));
        view.FindChild("text")->Need<LocalizedText>().SetLocalizationKey(std::string(benefit.text), {},
                                                                         {benefit.getNumber(**reward)});
      });
    }
  }
  void ShowStatus() {
    const bool isSubscribed = _subscriptions->IsAnySubscriptionActive();
    _subscribed->SetActive(isSubscribed);
    _notSubscribed->SetActive(!isSubscribed);
  }

  Ref<Object> _groups, _subscribed, _notSubscribed, _beforeAd;
  Ref<IPurchaseItem> _buy;
  Ref<Button> _manage;
  BOOST_DESCRIBE_CLASS(SubscriptionWindow, (PayloadWindow<Payload>), (), (),
                       (_groups, _subscribed, _notSubscribed, _beforeAd, _buy, _manage))

  const IUserSubscriptionProvider* _subscriptions = nullptr;
  const IUserSubscriptionEvents* _events = nullptr;
  const data::ISheetDataProvider<SubscriptionIAPProductData>* _products = nullptr;
  IDevice* _device = nullptr;
};
COMPONENT(SubscriptionWindow);

/// Leads to the subscription's window.
class ClubButton final : public ui::ActionButton {
 public:
  void Inject(ISubscriptionWindowProvider& window) { _window = &window; }

 private:
  void Execute() override {
    scope.Start([this] { return _window->OpenClubSubscription(); });
  }
  ISubscriptionWindowProvider* _window = nullptr;
};
COMPONENT(ClubButton);

}  // namespace
}  // namespace game::shop
