#pragma once
#include "game/game.hpp"

namespace game::core {

struct TimeUserModel {
  double SecondsInGame = 0;
  BOOST_DESCRIBE_CLASS(TimeUserModel, (), (SecondsInGame), (), ())
};

}  // namespace game::core
