#pragma once
#include "game/core/api/ability_type.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/core/api/currency_type.hpp"
#include "game/core/api/meta_booster_type.hpp"
#include "game/core/api/tickets_type.hpp"

namespace game::currencies {

/// Anything that the player owns in numbers.
using Valuable =
    std::variant<CurrencyType, MetaBoosterType, events::TicketsType, boosters::BoosterType, journey::AbilityType>;

}  // namespace game::currencies
