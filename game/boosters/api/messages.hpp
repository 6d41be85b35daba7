#pragma once
#include "game/daily/api/task_message.hpp"
#include "game/data/api/rewards.hpp"

namespace game::boosters {

/// A booster has done its work, or begun it if it takes its time.
struct MessageBoosterUsage {
  data::RewardBooster Booster;
};

/// The player has got the coins of a stack.
struct MessageCoinStack final : Implements<daily::ITaskMessage> {
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::CoinsStackItemFound};
  }
};

}  // namespace game::boosters
