#pragma once
#include "game/game.hpp"

namespace game::offers {

// They know which offer runs.

/// Its stages in a column.
struct UIWindowProgressiveOffer {
  static constexpr std::string_view kName = "UIWindowProgressiveOffer";
};
/// In a ring.
struct UIWindowProgressiveOfferChain {
  static constexpr std::string_view kName = "UIWindowProgressiveOfferChain";
};

}  // namespace game::offers
