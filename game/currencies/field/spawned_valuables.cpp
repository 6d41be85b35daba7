#include "game/currencies/api/spawned_valuables.hpp"

#include "engine/records/enums.hpp"

namespace game::currencies {
namespace {

std::string GetKind(const Valuable& type) {
  return std::visit([](auto value) { return std::string(EnumName(value)); }, type);
}

}  // namespace

EpisodeSpawnedValuables* SpawnedValuablesContainer::TryGet(const Valuable& type,
                                                           const level::EpisodeSettings& episode) {
  const auto kind = allValuables.find(GetKind(type));
  if (kind == allValuables.end()) return nullptr;
  auto& seasons = kind->second._valuablesOnSeasonNew;
  const auto season = seasons.find(episode.SeasonID);
  const bool isThere = season != seasons.end() && season->second.EpisodeNumber == episode.EpisodeNumber;
  return isThere ? &season->second : nullptr;
}

void SpawnedValuablesContainer::Set(const Valuable& type, const std::string& seasonId,
                                    EpisodeSpawnedValuables valuables) {
  allValuables[GetKind(type)]._valuablesOnSeasonNew[seasonId] = std::move(valuables);
}

}  // namespace game::currencies
