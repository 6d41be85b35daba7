#pragma once
#include "game/boosters/api/booster_type.hpp"
#include "game/currencies/api/currency_type.hpp"
#include "game/currencies/api/meta_booster_type.hpp"
#include "game/events/api/tickets_type.hpp"
#include "game/journey/api/ability_type.hpp"

namespace game::currencies {

/// Anything that the player owns in numbers.
using Valuable =
    std::variant<CurrencyType, MetaBoosterType, events::TicketsType, boosters::BoosterType, journey::AbilityType>;

}  // namespace game::currencies
