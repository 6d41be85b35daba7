#include "engine/container/message_broker.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "game/ads/api/ads.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/shop/market/coin_market.hpp"
#include "game/ui/api/countdown.hpp"

namespace game::shop {
namespace {

using currencies::PurchasePayment;

/// Something was bought for coins or videos.
struct MessageExchangeProduct final : Implements<core::IMessagePlacement, lobby::IMessageAlertUpdate> {
  explicit MessageExchangeProduct(std::string id) : productId(std::move(id)) {}
  std::string GetPlacement() const override { return "msg_exchange_product " + productId; }
  std::string productId;
};

ads::RewardedAdContext GetAdContext(const data::Rewards& rewards) {
  using enum ads::RewardedAdContext;
  auto* booster = rewards.empty() ? nullptr : dynamic_cast<const data::RewardBooster*>(rewards[0].get());
  if (!booster) return shop_item;
  switch (booster->BoosterType) {
    case boosters::BoosterType::Search:
      return shop_hint;
    case boosters::BoosterType::Magnet:
      return shop_magnet;
    case boosters::BoosterType::Magic:
      return shop_pointer;
    default:
      return shop_item;
  }
}

/// A price that the player has the coins for stands out. A tap on another one leads to more coins.
class AffordablePrice final : public Component {
  void OnEnabled() override {
    const auto& canPay = GetObject().Need<currencies::IPurchaseButton>().IsPurchaseAvailable();
    activeScope.Add(canPay.Bind([this](bool isAffordable) {
      GetObject().Need<Image>().SetSprite(FindSprite(isAffordable ? "ui/button-orange" : "ui/button-sand"));
      _caption->SetStyle(isAffordable ? "button-orange" : "button-plain");
    }));
  }

  Ref<LocalizedText> _caption;
  BOOST_DESCRIBE_CLASS(AffordablePrice, (), (), (), (_caption))
};
COMPONENT(AffordablePrice);

/// One of the market's products, on its shelf.
class MarketProduct final : public Component {
 public:
  void Inject(CoinMarket& market, currencies::IEffectsRewardsService& effects, MessageBroker& broker) {
    _market = &market, _effects = &effects, _broker = &broker;
  }
  void Show(const ExchangeableProduct& product) {
    _product = &product;
    _rewards->Need<currencies::IRewardsRow>().SetRewards(product.rewards);
    if (product.rewards.size() > 1) {  // beside the number of those that are left
      _rewards->transform.SetLocalScale(0.74f);
      _rewards->transform.SetAnchoredPosition(_rewards->transform.GetAnchoredPosition() - Vec2{40, 0});
    }
    Follow();
  }
  /// The cards of a row stand on one board.
  void BringBoard(bool brings) { _board->SetActive(brings); }
  void OnUpdate() override {
    if (_product && _market->GetOffer(*_product) != _shown) Follow();
  }

 private:
  void Follow() {
    _shown = _market->GetOffer(*_product);
    _buy->Need<currencies::IPurchaseButton>().SetModel(_shown->coins ? SellForCoins() : SellForVideos());
    const bool isSoldOut = _shown->left == 0;
    if (isSoldOut) _buy->SetActive(false);
    _soldOut->SetActive(isSoldOut);
    _group->SetAlpha(isSoldOut ? 0.5f : 1);
    if (isSoldOut) _time->CountTo({.Time = _shown->next, .IsServerTimeBased = true});
    _left->SetText(_shown->left && !isSoldOut ? fmt::format("{}/{}", *_shown->left, _product->DailyLimit) : "");
  }

  /// What follows a payment outlives the button, so that nothing of it is held.
  currencies::PurchaseModel SellForCoins() {
    return {.Payment =
                PurchasePayment::CreateForCurrency(data::RewardCurrency(currencies::CurrencyType::Coin, _shown->coins)),
            .Reward = {.Rewards = _product->rewards,
                       .OnSuccessPurchase = [this] { Celebrate(); },
                       .OnPaid =
                           [market = _market, product = _product, broker = _broker] {
                             market->Count(*product);
                             broker->Publish(MessageExchangeProduct(product->ID));
                           }},
            .PurchaseName = "coinmarket_exchange",
            .NeedsNetwork = currencies::PurchaseModel::Network::Always};
  }
  currencies::PurchaseModel SellForVideos() {
    const bool takesSeveral = _shown->videos > 1;
    return {
        .Payment = PurchasePayment::CreateForAd(GetAdContext(_product->rewards), {}, takesSeveral ? "market_watch" : "",
                                                {_shown->videosWatched, _shown->videos}),
        .Reward = {.OnSuccessPurchase =
                       [this, watched = _shown->videosWatched, needed = _shown->videos] {
                         if (watched + 1 >= needed) Celebrate();
                       },
                   .OnPaid =
                       [market = _market, product = _product, broker = _broker] {
                         market->CountVideo(*product);
                         broker->Publish(MessageExchangeProduct(product->ID));
                       }},
        .NeedsNetwork = currencies::PurchaseModel::Network::Always,
        .IsDisableView = true};
  }
  void Celebrate() {
    scope.Start([this] { return _effects->PlayReceive(_product->rewards); });
  }

  Ref<Object> _rewards, _buy, _soldOut, _board;
  Ref<CanvasGroup> _group;
  Ref<Text> _left;
  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(MarketProduct, (), (), (), (_rewards, _buy, _soldOut, _board, _group, _left, _time))

  CoinMarket* _market = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  MessageBroker* _broker = nullptr;
  const ExchangeableProduct* _product = nullptr;
  std::optional<CoinMarket::Offer> _shown;
};
COMPONENT(MarketProduct);

/// All of them. What is for an event comes and goes with it, and what is for videos with these.
class MarketProducts final : public Extends<Component, ICoinMarketShelf> {
 public:
  void Inject(const CoinMarket& market, const ads::IAdsAccessModelProvider& videos,
              const core::IServerTimeProvider& clock,
              const data::IRemoteModelProvider<data::ExchangeBoostersRemoteModel>& boosters) {
    _market = &market, _videos = &videos, _clock = &clock, _boosters = &boosters;
  }
  void OnCreated() override { Arrange(); }
  void OnUpdate() override { Arrange(); }
  Object* FindCardOf(boosters::BoosterType booster) const override {
    const auto made = _made.find(_market->FindProduct(booster));
    return made == _made.end() ? nullptr : made->second.Get();
  }

 private:
  bool CanBeSold(const ExchangeableProduct& product) const {
    if (!dynamic_cast<const data::RewardRewardedAd*>(product.Price.get())) return true;
    const bool isBooster =
        !product.rewards.empty() && dynamic_cast<const data::RewardBooster*>(product.rewards[0].get());
    return _videos->GetModel(GetAdContext(product.rewards)).GetAccessMode() != ads::AdsAccessModel::Mode::DisabledAll &&
           (product.DailyLimit == 0 || _clock->IsSynced().Get()) &&
           (!isBooster || _market->IsEnabled() || _boosters->GetModel().IsEnabled);
  }
  void Arrange() {
    auto products = _market->GetProducts();
    std::erase_if(products, [this](auto* product) { return !CanBeSold(*product); });
    if (products == _shown) return;
    _shown = std::move(products);
    for (auto& [_, view] : _made) view->SetActive(false);
    bool isOnTheLeft = false;
    for (auto* product : _shown) {
      auto& view = _made[product];
      if (!view) {
        auto& made = GetWorld().templates.Instantiate<MarketProduct>("MarketProduct", GetObject());
        made.Show(*product);
        view = made.GetObject();
        view->SetName(product->ID);
      }
      view->SetActive(true);
      view->SetAsLastSibling();
      view->Need<MarketProduct>().BringBoard(isOnTheLeft = !isOnTheLeft);
    }
  }
  BOOST_DESCRIBE_CLASS(MarketProducts, (), (), (), ())

  const CoinMarket* _market = nullptr;
  const ads::IAdsAccessModelProvider* _videos = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  const data::IRemoteModelProvider<data::ExchangeBoostersRemoteModel>* _boosters = nullptr;
  std::vector<const ExchangeableProduct*> _shown;
  std::map<const ExchangeableProduct*, Ref<Object>> _made;
};
COMPONENT(MarketProducts);

/// The costume of these days, and somebody who wears it.
class MarketCostume final : public Component {
 public:
  void Inject(CoinMarket& market, currencies::IEffectsRewardsService& effects, MessageBroker& broker) {
    _market = &market, _effects = &effects, _broker = &broker;
  }
  void OnUpdate() override {
    const auto offer = _market->GetCostume();
    if (!offer || _shown == offer) return;
    _shown = offer;
    const data::Rewards rewards{offer->row->avatar};
    const std::string& costume = dynamic_cast<const data::RewardWardrobeCostume&>(*offer->row->avatar).CostumeID;
    _figure->Change(costume);
    _name->SetLocalizationKey(costume);
    _buy->Need<currencies::IPurchaseButton>().SetModel(
        {.Payment =
             PurchasePayment::CreateForCurrency(data::RewardCurrency(currencies::CurrencyType::Coin, offer->coins)),
         .Reward = {.Rewards = rewards,
                    .OnSuccessPurchase =
                        [this, rewards] { scope.Start([this, rewards] { return _effects->PlayReceive(rewards); }); },
                    .OnPaid =
                        [market = _market, id = offer->row->ID, broker = _broker] {
                          market->CountCostume();
                          broker->Publish(MessageExchangeProduct(id));
                        }},
         .PurchaseName = "coinmarket_avatar",
         .NeedsNetwork = currencies::PurchaseModel::Network::Always});
    _buy->SetActive(!offer->isSold);
    _soldOut->SetActive(offer->isSold);
  }

 private:
  Ref<characters::ICharacterView> _figure;
  Ref<LocalizedText> _name;
  Ref<Object> _buy, _soldOut;
  BOOST_DESCRIBE_CLASS(MarketCostume, (), (), (), (_figure, _name, _buy, _soldOut))

  CoinMarket* _market = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  MessageBroker* _broker = nullptr;
  std::optional<CoinMarket::Costume> _shown;
};
COMPONENT(MarketCostume);

/// When the market refreshes, and a button that has it do so at once.
class MarketRefresh final : public Component {
 public:
  void Inject(CoinMarket& market) { _market = &market; }
  void OnUpdate() override {
    if (const DateTime next = _market->GetNextRefresh(); next != _next) {
      _next = next;
      _time->CountTo({.Time = next, .IsServerTimeBased = true});
    }
    if (const auto videos = _market->GetRefreshVideos(); !_shown || *_shown != videos) {
      _shown = videos;
      _button->SetActive(videos.has_value());
      if (!videos) return;
      _button->Need<currencies::IPurchaseButton>().SetModel(
          {.Payment = PurchasePayment::CreateForAd(ads::RewardedAdContext::coin_market_refresh, {}, "market_refresh",
                                                   {videos->first, videos->second}),
           .Reward = {.OnPaid = [market = _market] { market->CountRefreshVideo(); }},
           .NeedsNetwork = currencies::PurchaseModel::Network::Always,
           .IsDisableView = true});
    }
  }

 private:
  Ref<ui::Countdown> _time;
  Ref<Object> _button;
  BOOST_DESCRIBE_CLASS(MarketRefresh, (), (), (), (_time, _button))

  CoinMarket* _market = nullptr;
  DateTime _next;
  std::optional<std::optional<std::pair<int, int>>> _shown;
};
COMPONENT(MarketRefresh);

}  // namespace
}  // namespace game::shop
