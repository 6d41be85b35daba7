#pragma once
#include "game/core/api/episode_settings.hpp"

namespace game::data {

/// An episode of a season, counted from 1.
struct SeasonEpisode {
  std::string SeasonID;
  int Episode = 0;

  bool IsValid() const { return !SeasonID.empty() && Episode > 0; }
  bool operator==(const SeasonEpisode&) const = default;

  BOOST_DESCRIBE_CLASS(SeasonEpisode, (), (SeasonID, Episode), (), ())
};

}  // namespace game::data
