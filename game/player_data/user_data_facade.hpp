#pragma once
#include "engine/container/implements.hpp"
#include "game/data/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::player_data {

/// Counts by the table of the classic episodes. A season that is played again counts again.
class UserDataFacade final : public Implements<IUserProgressProvider> {
 public:
  UserDataFacade(IUserDataProvider<ClassicModeProgress>& progress,
                 data::ISheetDataProvider<data::ClassicAmount>& amounts, data::ISeasonConfigsProvider& seasons)
      : _progress(progress), _amounts(amounts), _seasons(seasons) {}

  int GetTotalFoundObjectsCount() const override;
  int GetTotalObjectCount(std::string_view seasonId, int episodeNumber) const override;

 private:
  /// 1 for an unknown season.
  int GetEpisodesCount(std::string_view seasonId) const;
  /// Of the first episodes.
  int SumAmounts(std::string_view seasonId, int episodesCount) const;

  IUserDataProvider<ClassicModeProgress>& _progress;
  data::ISheetDataProvider<data::ClassicAmount>& _amounts;
  data::ISeasonConfigsProvider& _seasons;
};

}  // namespace game::player_data
