#pragma once
#include "game/game.hpp"

namespace game::shop {

/// They know what is on sale.
struct NoAdsOfferPayload {
  /// One follows if nothing is bought.
  bool IsBeforeAd = false;
};

/// What frees from ads now.
struct UIWindowNoAdsOffer {
  static constexpr std::string_view kName = "UIWindowNoAdsOffer";
  using Payload = NoAdsOfferPayload;
};
/// The same, and what brings more besides.
struct UIWindowNoAdsOfferTriple {
  static constexpr std::string_view kName = "UIWindowNoAdsOfferTriple";
  using Payload = NoAdsOfferPayload;
};

}  // namespace game::shop
