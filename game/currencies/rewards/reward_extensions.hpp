#pragma once
#include "game/data/api/rewards.hpp"

namespace game::currencies {

/// Adds up rewards of the same valuable, in the order in which they first appear. Other kinds stay as they are.
data::Rewards SumDuplicatesRewards(const data::Rewards& rewards);

}  // namespace game::currencies
