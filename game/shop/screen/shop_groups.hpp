#pragma once
#include "game/ads/api/no_ads.hpp"
#include "game/shop/api/shop_group.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/market/coin_market.hpp"
#include "game/shop/present/free_present.hpp"

namespace game::shop {

/// A group that is always there. Its template names the products.
class PackGroup final : public Implements<IShopGroup> {
 public:
  PackGroup(ShopBundle bundle, std::string_view view) : _bundle(bundle), _template(view) {}
  ShopBundle GetBundle() const override { return _bundle; }
  std::string_view GetTemplate() const override { return _template; }

 private:
  ShopBundle _bundle;
  std::string_view _template;
};

class NoAdsGroup final : public Implements<IShopGroup> {
 public:
  explicit NoAdsGroup(const ads::INoAdsService& noAds) : _noAds(noAds) {}
  ShopBundle GetBundle() const override { return ShopBundle::NoAds; }
  std::string_view GetTemplate() const override { return "ShopNoAds"; }
  bool IsAvailable() const override { return !_noAds.GetNoAdsBought(); }

 private:
  const ads::INoAdsService& _noAds;
};

class SubscriptionGroup final : public Implements<IShopGroup> {
 public:
  explicit SubscriptionGroup(const IUserSubscriptionProvider& subscriptions) : _subscriptions(subscriptions) {}
  ShopBundle GetBundle() const override { return ShopBundle::SubscriptionBundle; }
  std::string_view GetTemplate() const override { return "ShopSubscription"; }
  bool IsAvailable() const override {
    return !_subscriptions.IsAnySubscriptionActive() && _subscriptions.IsSubscriptionFeatureEnabled();
  }

 private:
  const IUserSubscriptionProvider& _subscriptions;
};

class FreePresentGroup final : public Implements<IShopGroup> {
 public:
  explicit FreePresentGroup(const core::IServerTimeProvider& clock) : _clock(clock) {}
  ShopBundle GetBundle() const override { return ShopBundle::FreePresent; }
  std::string_view GetTemplate() const override { return "ShopFreePresent"; }
  bool IsAvailable() const override { return _clock.IsSynced().Get(); }

 private:
  const core::IServerTimeProvider& _clock;
};

/// A part of the market for coins.
class MarketGroup : public Implements<IShopGroup> {
 public:
  MarketGroup(CoinMarket& market, ShopBundle bundle, std::string_view view)
      : _market(market), _bundle(bundle), _template(view) {}
  ShopBundle GetBundle() const override { return _bundle; }
  std::string_view GetTemplate() const override { return _template; }
  bool IsAvailable() const override { return _market.IsEnabled(); }

 protected:
  CoinMarket& _market;

 private:
  ShopBundle _bundle;
  std::string_view _template;
};

/// Spends coins where there is no market.
class ExchangeGroup final : public Implements<IShopGroup> {
 public:
  explicit ExchangeGroup(const CoinMarket& market) : _market(market) {}
  ShopBundle GetBundle() const override { return ShopBundle::ExchangeGroup; }
  std::string_view GetTemplate() const override { return "ShopExchange"; }
  bool IsAvailable() const override { return !_market.IsEnabled() && !_market.GetProducts().empty(); }

 private:
  const CoinMarket& _market;
};

/// There as long as one is left to sell.
class CostumeGroup final : public MarketGroup {
 public:
  explicit CostumeGroup(CoinMarket& market) : MarketGroup(market, ShopBundle::MarketAvatarBundle, "MarketCostume") {}
  bool IsAvailable() const override { return MarketGroup::IsAvailable() && _market.GetCostume(); }
};

}  // namespace game::shop
