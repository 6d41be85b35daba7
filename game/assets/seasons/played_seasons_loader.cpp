#include "game/assets/seasons/played_seasons_loader.hpp"

namespace game::assets {

std::vector<std::string> AdditionalDownloadingLoadedSeasons::GetPlayedSeasons() const {
  std::vector<std::string> played;
  for (auto& season : _progress.GetData().SeasonsProgress.Seasons)
    if (season.GetRecentEpisodeNumber() >= 2 || !season.FoundIndexes.empty())
      if (std::ranges::count(played, season.GetSeasonID()) == 0) played.push_back(season.GetSeasonID());
  return played;
}

Task<> AdditionalDownloadingLoadedSeasons::DownloadingLoadedSeasons() {
  const auto played = GetPlayedSeasons();
  if (played.empty()) co_return;
  struct Guard {
    ~Guard() { isDownloading.Set(false); }
    Property<bool>& isDownloading;
  } guard{_isDownloading};
  _isDownloading.Set(true);
  auto progress = _seasons.LoadingProcess().Subscribe([this, &played](auto&) {
    float sum = 0;
    for (auto& season : played) sum += _seasons.GetSeasonLoadStatus(season).Progress.Get();
    _loadProgress.Emit(sum / float(played.size()));
  });
  co_await _seasons.LoadSeasons(played, false);
}

}  // namespace game::assets
