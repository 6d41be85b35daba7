#include "game/player_data/migrations/saved_part.hpp"

namespace game::player_data {

std::vector<std::string> SetUnknownAside(SavedProgress& progress, std::string partAside, std::vector<Json>& records,
                                         const std::function<std::string(const Json& record)>& getId,
                                         const std::function<bool(const std::string& id)>& isKnown) {
  SavedPart<std::vector<Json>> aside(progress, std::move(partAside));
  std::erase_if(aside.data, [&](const Json& record) {
    const std::string id = getId(record);
    if (!isKnown(id) || std::ranges::find(records, id, getId) != records.end()) return false;
    records.push_back(record);
    return true;
  });
  std::vector<std::string> removed;
  std::erase_if(records, [&](const Json& record) {
    const std::string id = getId(record);
    if (isKnown(id)) return false;
    removed.push_back(id);
    aside.data.push_back(record);
    return true;
  });
  if (aside.isThere || !removed.empty()) aside.Save();
  return removed;
}

}  // namespace game::player_data
