#pragma once
#include "game/currencies/api/valuables.hpp"

namespace game::currencies {

/// What a reward is an amount of; none for those without one.
std::optional<Valuable> TryGetRewardValuableType(const data::IReward& reward);

/// Adds up rewards of the same valuable, in the order in which they first appear. Other kinds stay as they are.
data::Rewards SumDuplicatesRewards(const data::Rewards& rewards);

}  // namespace game::currencies
