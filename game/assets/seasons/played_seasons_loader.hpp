#pragma once
#include "game/assets/api/content_loaders.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::assets {

class AdditionalDownloadingLoadedSeasons final : public Implements<IAdditionalDownloadingLoadedSeasons> {
 public:
  AdditionalDownloadingLoadedSeasons(ISeasonLoader& seasons,
                                     player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress)
      : _seasons(seasons), _progress(progress) {}

  Task<> DownloadingLoadedSeasons() override;
  const Property<bool>& IsDownloading() const override { return _isDownloading; }
  const Signal<float>& LoadProgress() const override { return _loadProgress; }

 private:
  std::vector<std::string> GetPlayedSeasons() const;

  ISeasonLoader& _seasons;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  Property<bool> _isDownloading;
  Signal<float> _loadProgress;

 public:
  Scope scope;
};

}  // namespace game::assets
