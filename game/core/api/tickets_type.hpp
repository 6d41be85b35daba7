#pragma once
#include "game/game.hpp"

namespace game::events {

/// The tickets of live events. `CurrentActive` stands for those of the event that runs now.
enum class TicketsType {
  Snowball,
  Valentine,
  Horseshoe,
  EasterEgg,
  ChefsHat,
  FirstPrize,
  ConstructionHat,
  Candy,
  Bat,
  Ticket9,
  Ticket10,
  CurrentActive = 100
};
BOOST_DESCRIBE_ENUM(TicketsType, Snowball, Valentine, Horseshoe, EasterEgg, ChefsHat, FirstPrize, ConstructionHat,
                    Candy, Bat, Ticket9, Ticket10, CurrentActive)

}  // namespace game::events
