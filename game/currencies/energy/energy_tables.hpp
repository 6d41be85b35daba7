#pragma once
#include "game/data/api/for_platform.hpp"
#include "game/data/api/rewards.hpp"
#include "game/data/api/season_episode.hpp"
#include "game/data/api/sheets.hpp"

namespace game::currencies {

/// How energy refills, and what levels usually cost. The table has one row.
struct EnergyConfigData {
  static constexpr data::Sheet kSheet{"EnergyConfigData", "EnergyConfig"};
  /// A new player's.
  data::RewardCurrency StartEnergy;
  /// So many seconds pass between two refills.
  int EnergyRefreshTime = 0;
  data::RewardCurrency EnergyRefreshAmount;
  /// Refills end there.
  int EnergyMaxAmount = 0;
  data::RewardCurrency DailyEnergySpend, ClassicEpisodeDefaultPrice;
  BOOST_DESCRIBE_CLASS(EnergyConfigData, (),
                       (StartEnergy, EnergyRefreshTime, EnergyRefreshAmount, EnergyMaxAmount, DailyEnergySpend,
                        ClassicEpisodeDefaultPrice),
                       (), ())
};

/// What a level costs that has a price of its own.
struct EnergyClassicData {
  static constexpr data::Sheet kSheet{"EnergyClassicData", "EnergyClassic"};
  data::SeasonEpisode LevelID;
  data::RewardCurrency PriceAndroid, PriceIOS;

  const data::RewardCurrency& GetPrice(bool isIOS = data::kIsIOS) const {
    return data::ForPlatform(PriceAndroid, PriceIOS, isIOS);
  }

  BOOST_DESCRIBE_CLASS(EnergyClassicData, (), (LevelID, PriceAndroid, PriceIOS), (), ())
};

}  // namespace game::currencies
