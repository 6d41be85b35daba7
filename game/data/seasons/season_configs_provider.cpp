#include "game/data/seasons/season_configs_provider.hpp"

namespace game::data {

std::vector<const ISeasonConfig*> SeasonConfigsProvider::GetSeasonConfigs(level::GameModeType mode) const {
  std::vector<const ISeasonConfig*> seasons;
  for (auto* sheet : _sheets)
    for (auto* season : sheet->GetSeasonConfigs())
      if (season->GetGameMode() == mode) seasons.push_back(season);
  return seasons;
}

const ISeasonConfig& SeasonConfigsProvider::GetSeasonConfig(std::string_view id) const {
  using enum level::GameModeType;
  for (auto mode : {Classic, Premium, Event, Daily})
    for (auto* season : GetSeasonConfigs(mode))
      if (season->GetID() == id) return *season;
  throw std::out_of_range(fmt::format("id: there is no season {}", id));
}

int SeasonConfigsProvider::GetSeasonIndex(level::GameModeType mode, std::string_view seasonId) const {
  const auto seasons = GetSeasonConfigs(mode);
  const auto found = std::ranges::find(seasons, seasonId, &ISeasonConfig::GetID);
  return found == seasons.end() ? -1 : int(found - seasons.begin());
}

std::optional<std::string> SeasonConfigsProvider::TryGetNeighbour(level::GameModeType mode, std::string_view seasonId,
                                                                  int step) const {
  const auto seasons = GetSeasonConfigs(mode);
  const int index = GetSeasonIndex(mode, seasonId), neighbour = index + step;
  if (index < 0 || neighbour < 0 || neighbour >= int(seasons.size())) return std::nullopt;
  if (!seasons[std::size_t(index)]->IsContentInGame()) return std::nullopt;
  return seasons[std::size_t(neighbour)]->GetID();
}

const OrderedMap<std::string, SeasonConfig>& SeasonConfigProviderDecorator::GetSheetData() const {
  const auto& episodes = _conditions.GetModel().SeasonEpisodes;
  if (episodes.empty()) return _inner->GetSheetData();
  if (!_changed) {
    _changed = _inner->GetSheetData();
    for (auto& [season, episode] : episodes)
      if (auto row = _changed->find(season); row != _changed->end()) row->second.CompleteEpisodeToUnlock = episode;
  }
  return *_changed;
}

}  // namespace game::data
