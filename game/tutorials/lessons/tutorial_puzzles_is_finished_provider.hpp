#pragma once
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/close_up_lesson.hpp"
#include "game/tutorials/api/one_time_events.hpp"

namespace game::tutorials {

/// Something was found in the level, or the player has come further.
bool HasBegun(const player_data::ClassicModeProgress& progress, const level::EpisodeSettings& episode);

/// Close-ups are taught in the first level that has one; who begins with the second season learns it there.
class TutorialPuzzlesIsFinishedProvider final : public Implements<ITutorialPuzzlesIsFinishedProvider> {
 public:
  TutorialPuzzlesIsFinishedProvider(player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
                                    const IOneTimeEventsProvider& once)
      : _progress(progress), _once(once) {}

  static const std::vector<level::EpisodeSettings>& GetPossibleEpisodes();

  bool WasShown() const override;
  bool NeedBeShownOnEpisode(const level::EpisodeSettings& episode) const override;

 private:
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  const IOneTimeEventsProvider& _once;
};

}  // namespace game::tutorials
