#pragma once
#include "game/level/api/game_mode.hpp"
#include "game/level/windows/level_complete_windows.hpp"

namespace game::data {
struct ISeasonConfig;
struct ISeasonConfigsProvider;
}  // namespace game::data

namespace game::level {

/// What a completed episode means for the next season.
struct CompletedEpisodeModel {
  CompletedEpisodeModel(const LevelCompletePayload& completed, const GameMode& mode,
                        const data::ISeasonConfigsProvider& seasons);

  const data::ISeasonConfig& SeasonConfig;
  /// After this one it begins again.
  bool IsSeasonOver = false;
  /// Null after the last one.
  const data::ISeasonConfig* NextSeasonConfig = nullptr;
  /// There is one, with its levels.
  bool CanUnlockNextSeason = false;
  bool NextSeasonIsUnlocked = false, JustUnlockedNextSeason = false, NextSeasonIsUnlockedBefore = false;
  /// How far the player is on the way there, or in this season if none follows, and was before this episode.
  float Progress = 1, PreviousEpisodeProgress = 1;
};

}  // namespace game::level
