#include "game/player_data/user_data_facade.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

int UserDataFacade::GetEpisodesCount(std::string_view seasonId) const {
  try {
    return _seasons.GetSeasonConfig(seasonId).GetEpisodesCount();
  } catch (const std::exception&) {
    LogException(std::current_exception());
    return 1;
  }
}

int UserDataFacade::SumAmounts(std::string_view seasonId, int episodesCount) const {
  std::vector<const data::ClassicAmount*> episodes;
  for (auto& [id, row] : _amounts.GetSheetData())
    if (row.SeasonID == seasonId) episodes.push_back(&row);
  std::ranges::stable_sort(episodes, {}, &data::ClassicAmount::EpisodeNumber);
  int sum = 0;
  for (int i = 0; i < std::min(episodesCount, int(episodes.size())); ++i) sum += episodes[i]->amount;
  return sum;
}

int UserDataFacade::GetTotalFoundObjectsCount() const {
  int total = 0;
  for (auto& season : _progress.GetData().SeasonsProgress.Seasons) {
    const auto& id = season.GetSeasonID();
    const int completed = season.GetRecentEpisodeNumber() - 1, count = GetEpisodesCount(id);
    if (count) total += SumAmounts(id, completed % count) + completed / count * SumAmounts(id, count);
    total += int(season.FoundIndexes.size());
  }
  return total;
}

int UserDataFacade::GetTotalObjectCount(std::string_view seasonId, int episodeNumber) const {
  const int count = GetEpisodesCount(seasonId);
  int number = count ? episodeNumber % count : episodeNumber;
  if (number == 0) number = count;
  for (auto& [id, row] : _amounts.GetSheetData())
    if (row.SeasonID == seasonId && row.EpisodeNumber == number) return row.amount;
  return 0;
}

}  // namespace game::player_data
