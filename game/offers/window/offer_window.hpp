#pragma once
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::offers {

/// One product, for once at this price.
struct OneTimeOfferPayload {
  std::string ProductId;
  float Discount = 0;
  /// By the trusted clock; not set if it can only be had now.
  DateTime End = {};
};

struct UIWindowOneTimeOffer {
  static constexpr std::string_view kName = "UIWindowOneTimeOffer";
  using Payload = OneTimeOfferPayload;
};
/// What is in a chest.
struct UIWindowChest {
  static constexpr std::string_view kName = "UIWindowChest";
  using Payload = OneTimeOfferPayload;
};

}  // namespace game::offers
