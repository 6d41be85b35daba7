#pragma once
#include "game/game.hpp"

namespace game::shop {

/// The groups of products in the shop.
enum class ShopBundle {
  None,
  NoAds,
  Welcome,
  Limited,
  Legacy,
  MagicGroup,
  HintGroup,
  ExchangeGroup,
  FreePresent,
  Vararoz,
  EventBundles,
  CollectionsGroup,
  EventLimitedBundles,
  StopwatchBundles,
  StaffBundles,
  WindhornBundles,
  JourneyUltimateBundles,
  SubscriptionBundle,
  MarketAvatarBundle,
  MarketExchangeGroup,
  MarketRefreshBundle,
  EnergyGroup,
  Dev = 100
};
BOOST_DESCRIBE_ENUM(ShopBundle, None, NoAds, Welcome, Limited, Legacy, MagicGroup, HintGroup, ExchangeGroup,
                    FreePresent, Vararoz, EventBundles, CollectionsGroup, EventLimitedBundles, StopwatchBundles,
                    StaffBundles, WindhornBundles, JourneyUltimateBundles, SubscriptionBundle, MarketAvatarBundle,
                    MarketExchangeGroup, MarketRefreshBundle, EnergyGroup, Dev)

/// Opens the shop at one of its groups.
struct IShopBundleFocus {
  virtual ~IShopBundleFocus() = default;
  virtual void OpenShopWindowAndFocusBundle(ShopBundle bundle) = 0;
};

}  // namespace game::shop
