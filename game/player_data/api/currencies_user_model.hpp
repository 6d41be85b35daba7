#pragma once
#include "engine/records/json.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::player_data {

struct CoinModel {
  bool IsDisabled = false;
  BOOST_DESCRIBE_CLASS(CoinModel, (), (IsDisabled), (), ())
};

/// The coins of one episode.
struct EpisodeCoinsModel {
  int EpisodeNumber = 0;
  std::optional<std::vector<CoinModel>> SingleCoins, StackCoins;
  BOOST_DESCRIBE_CLASS(EpisodeCoinsModel, (), (EpisodeNumber, SingleCoins, StackCoins), (), ())
};

/// The coins that lie in the current episode of each season.
struct SpawnedCoinsDataFacade {
  /// Only in old saved games: by the season's number.
  std::optional<OrderedMap<int, EpisodeCoinsModel>> _coinsOnSeasons;
  std::int64_t LastTimeStackCoinsUsed = 0;
  int UsedStackCoinsCount = 0;
  OrderedMap<std::string, EpisodeCoinsModel> _coinsOnSeasonsNew;

  /// Begins the season's record anew.
  EpisodeCoinsModel& Add(const std::string& seasonId) {
    _coinsOnSeasonsNew.erase(seasonId);
    return _coinsOnSeasonsNew[seasonId];
  }

  BOOST_DESCRIBE_CLASS(SpawnedCoinsDataFacade, (),
                       (_coinsOnSeasons, LastTimeStackCoinsUsed, UsedStackCoinsCount, _coinsOnSeasonsNew), (), ())
};

/// Coins in levels, and the bonus after them.
struct CurrenciesUserModel {
  player_data::SpawnedCoinsDataFacade SpawnedCoinsDataFacade;
  int LastLevelEndBonusIndex = 0;
  BOOST_DESCRIBE_CLASS(CurrenciesUserModel, (), (SpawnedCoinsDataFacade, LastLevelEndBonusIndex), (), ())
};

/// Premium seasons that the player got.
struct LocationsRewardModel {
  /// Only in old saved games.
  std::optional<std::vector<int>> LocationsIDs;
  std::vector<std::string> SeasonsIDs;

  bool Contains(std::string_view seasonId) const { return std::ranges::find(SeasonsIDs, seasonId) != SeasonsIDs.end(); }
  void AddSeason(std::string seasonId);
  /// What the player has got stays, whichever progress is chosen.
  void KeepFrom(const LocationsRewardModel& before);

  BOOST_DESCRIBE_CLASS(LocationsRewardModel, (), (LocationsIDs, SeasonsIDs), (), ())
};

}  // namespace game::player_data
