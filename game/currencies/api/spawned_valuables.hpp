#pragma once
#include "engine/records/ordered_map.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/core/api/valuable.hpp"

namespace game::currencies {

/// A place in a level where a valuable lies, or lay.
struct ValuableOnFieldModel {
  bool IsDisabled = false;
  BOOST_DESCRIBE_CLASS(ValuableOnFieldModel, (), (IsDisabled), (), ())
};

/// The valuables of one kind in an episode.
struct EpisodeSpawnedValuables {
  int EpisodeNumber = 0;
  std::vector<ValuableOnFieldModel> ValuableModels;
  BOOST_DESCRIBE_CLASS(EpisodeSpawnedValuables, (), (EpisodeNumber, ValuableModels), (), ())
};

/// The valuables of one kind in the current episode of each season.
struct SpawnedValuablesOnAllSeasons {
  /// Only in old saved games: by the season's number.
  std::optional<OrderedMap<int, EpisodeSpawnedValuables>> _valuablesOnSeason;
  OrderedMap<std::string, EpisodeSpawnedValuables> _valuablesOnSeasonNew;
  BOOST_DESCRIBE_CLASS(SpawnedValuablesOnAllSeasons, (), (_valuablesOnSeason, _valuablesOnSeasonNew), (), ())
};

/// Remembers which valuables lie in the levels that the player has begun.
struct SpawnedValuablesContainer {
  /// By the name of the kind.
  OrderedMap<std::string, SpawnedValuablesOnAllSeasons> allValuables;

  /// Null unless the season is at this very episode.
  EpisodeSpawnedValuables* TryGet(const Valuable& type, const level::EpisodeSettings& episode);
  void Set(const Valuable& type, const std::string& seasonId, EpisodeSpawnedValuables valuables);

  BOOST_DESCRIBE_CLASS(SpawnedValuablesContainer, (), (allValuables), (), ())
};

}  // namespace game::currencies
