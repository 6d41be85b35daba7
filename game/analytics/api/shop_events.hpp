#pragma once
#include "game/data/api/products.hpp"

namespace services {
struct StoreProduct;
}
namespace game::level {
struct EpisodeSettings;
}

namespace game::analytics {

/// The member's name is reported.
enum class ShopPlacement { shop, level_shop, journey_shop };
BOOST_DESCRIBE_ENUM(ShopPlacement, shop, level_shop, journey_shop)

/// Reports what the player buys and is offered.
struct IShopEventsTracker {
  virtual ~IShopEventsTracker() = default;
  virtual void ReportShopOpen(ShopPlacement placement) = 0;
  virtual void ReportExchange(std::string_view purchaseName, const data::Rewards& received,
                              const data::Rewards& spent) = 0;
  /// `count` says how many products were bought, this one included. The episode is null outside of levels.
  virtual void ReportIAP(const data::GameProduct& product, const StoreProduct& bought,
                         const level::EpisodeSettings* episode, int count) = 0;
  virtual void ReportOfferWindowClosed(std::string_view storeProductId, double priceUsd,
                                       const level::EpisodeSettings& episode, bool isBought) = 0;
  /// The count is that of offers on this device.
  virtual void TrackNoAdsOfferStarted(int showCount, std::string_view storeProductId) = 0;
  virtual void TrackNoAdsOfferAbandoned(int showCount, std::string_view storeProductId) = 0;
  virtual void TrackNoAdsOfferCompleted(int showCount, std::string_view storeProductId) = 0;
  virtual void TrackNoAdsTripleOfferStarted(int showCount) = 0;
  virtual void TrackNoAdsTripleOfferAbandoned(int showCount) = 0;
  virtual void TrackNoAdsTripleOfferCompleted(int showCount, std::string_view storeProductId) = 0;
};

}  // namespace game::analytics
