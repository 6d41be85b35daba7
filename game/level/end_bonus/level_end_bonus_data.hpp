#pragma once
#include "game/data/api/rewards.hpp"
#include "game/data/api/season_episode.hpp"
#include "game/data/api/sheets.hpp"

namespace game::level {

/// What the player can win after a level. Those that belong to no episode take turns.
struct LevelEndBonusData {
  static constexpr data::Sheet kSheet{"LevelEndBonusData", "LevelEndBonus"};
  data::SeasonEpisode Condition;
  std::shared_ptr<const data::IReward> Reward;
  BOOST_DESCRIBE_CLASS(LevelEndBonusData, (), (Condition, Reward), (), ())
};

}  // namespace game::level
