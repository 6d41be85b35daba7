#pragma once
#include "game/game.hpp"

namespace game::tutorials {

/// The features that open with the player's progress.
enum class FeatureType {
  Journey = 1,
  Collection,
  Events,
  DailyLevels,
  WheelOfFortune,
  DailyEpisodeReward,
  Task,
  BoosterCompass,
  BoosterMagnet,
  BoosterMagic,
  CompletedSeasons
};
BOOST_DESCRIBE_ENUM(FeatureType, Journey, Collection, Events, DailyLevels, WheelOfFortune, DailyEpisodeReward, Task,
                    BoosterCompass, BoosterMagnet, BoosterMagic, CompletedSeasons)

}  // namespace game::tutorials
