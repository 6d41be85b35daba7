#include "game/assets/seasons/season_loader.hpp"

namespace game::assets {

Task<> ClassicSeasonLoader::LoadSeason(std::string seasonId, bool handleErrors) {
  return LoadSeasons({std::move(seasonId)}, handleErrors);
}

Task<> ClassicSeasonLoader::LoadSeasons(std::vector<std::string> seasonIds, bool handleErrors) {
  std::vector<ContentEntity> wanted;
  for (auto& content : _content.AllSeasonContent())
    if (std::ranges::count(seasonIds, content.ContentID) > 0) wanted.push_back(content);
  return _group.Load(std::move(wanted), handleErrors);
}

const AssetLoadStatus& ClassicSeasonLoader::GetSeasonLoadStatus(std::string_view seasonId) {
  return _content.HasContent(seasonId) ? _downloader.GetLoadStatus(seasonId) : _notThere;
}

Task<> ClassicSeasonLoader::UpdateLoadStatuses() {
  _content.CreateSeasonContent();
  return _downloader.UpdateLoadStatuses(_content.AllSeasonContent());
}

}  // namespace game::assets
