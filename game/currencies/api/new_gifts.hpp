#pragma once
#include "game/currencies/api/valuable_display.hpp"
#include "game/data/api/rewards.hpp"

namespace game::currencies {

/// Gifts that the player has already, but hasn't seen yet. Counters leave them out until then.
struct NewGifts {
  NewGifts() = default;
  NewGifts(data::Rewards rewards, IValuableFlights& flights);

  data::Rewards rewards;
  std::vector<std::shared_ptr<void>> heldBack;
};

/// A chest that opens and shows them.
struct UIWindowDailyLevelReward {
  static constexpr std::string_view kName = "UIWindowDailyLevelReward";
  struct Payload {
    std::shared_ptr<NewGifts> gifts;
  };
};

}  // namespace game::currencies
