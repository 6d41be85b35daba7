#pragma once
#include "game/data/api/rewards.hpp"

namespace game::analytics {

/// What rewards are for the publisher: items and currencies. Nothing without any reward.
std::optional<boost::json::object> TryMakeProduct(const data::Rewards& rewards);
/// The same with a name.
std::optional<boost::json::object> TryMakeReward(const data::Rewards& rewards, std::string_view name = {});
/// A reward that has to be there, where there is none.
boost::json::object MakeNoReward(std::string_view name, std::string_view type);
/// Real money.
boost::json::object MakePrice(std::string_view currency, double amount);

}  // namespace game::analytics
