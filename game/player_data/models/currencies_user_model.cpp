#include "game/player_data/api/currencies_user_model.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

void LocationsRewardModel::AddSeason(std::string seasonId) {
  if (Contains(seasonId)) return Log(LogLevel::Warning, "List contains " + seasonId + "!");
  SeasonsIDs.push_back(std::move(seasonId));
}

void LocationsRewardModel::KeepFrom(const LocationsRewardModel& before) {
  std::vector<std::string> ids = before.SeasonsIDs;
  for (auto& id : SeasonsIDs)
    if (!before.Contains(id)) ids.push_back(id);
  SeasonsIDs = std::move(ids);
}

}  // namespace game::player_data
