#pragma once
#include "engine/async/task.hpp"
#include "game/data/api/rewards.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// Shows rewards one after the other, and closes itself.
struct UIWindowRewardReceiving {
  static constexpr std::string_view kName = "UIWindowRewardReceiving";
  struct Payload {
    data::Rewards rewards;
    /// What their counters leave out until they arrive, in the same order.
    std::vector<std::shared_ptr<void>> heldBack;
    std::function<void()> onEndAnimation;
    /// A key; there may be none.
    std::string title;
  };
};

}  // namespace game::currencies
