#include "game/player_data/user_date_time_provider.hpp"

namespace game::player_data {

std::optional<DateTime> UserDateTimeProvider::TryGet(std::string_view name) const {
  auto& dates = _data.GetData().DateTimeDictionary;
  const auto found = dates.find(name);
  return found == dates.end() ? std::nullopt : std::optional(found->second);
}

void UserDateTimeProvider::Set(std::string_view name, DateTime date) {
  _data.GetData().DateTimeDictionary[std::string(name)] = date;
  _saving.RequestSave();
}

void UserDateTimeProvider::Remove(std::string_view name) {
  _data.GetData().DateTimeDictionary.erase(name);
  _saving.RequestSave();
}

}  // namespace game::player_data
