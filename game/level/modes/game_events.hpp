#pragma once
#include "engine/container/implements.hpp"
#include "game/level/api/game_mode.hpp"

namespace game::level {

/// Hands on what the game modes tell.
class GameEvents final : public Implements<IGameEvents> {
 public:
  const Signal<std::string>& OnSeasonUnlock() const override { return seasonUnlocked; }
  const Signal<EpisodeSettings>& OnEpisodeComplete() const override { return episodeCompleted; }

  Signal<std::string> seasonUnlocked;
  Signal<EpisodeSettings> episodeCompleted;
};

}  // namespace game::level
