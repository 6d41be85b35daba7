#include "game/data/items/static_data_provider.hpp"

namespace game::data {

const std::vector<HiddenObjectConfig>& StaticDataProvider::GetAllItems() const {
  if (!_items.empty()) return _items;
  auto add = [&](const auto& sheet) {
    for (auto& [key, row] : sheet) _items.push_back(row);
  };
  add(_premium.GetSheetData());
  for (auto& [key, row] : _events.GetSheetData()) {
    auto& item = _items.emplace_back(row.ImageName);
    item.ObjName = row.ObjName;
    item.Season = row.Event;
    item.Episode = row.Episode;
  }
  add(_classic.GetSheetData());
  add(_daily.GetSheetData());
  return _items;
}

const std::string& StaticDataProvider::GetObjectNameByImageKey(std::string_view imageName) const {
  const auto& items = GetAllItems();
  const auto item = std::ranges::find(items, imageName, &HiddenObjectConfig::ImageName);
  if (item == items.end()) throw std::out_of_range(fmt::format("no level has an item {}", imageName));
  return item->ObjName;
}

std::vector<std::string> StaticDataProvider::GetImageNames(const level::EpisodeSettings& episode) const {
  std::vector<std::string> names;
  for (auto& item : GetAllItems())
    if (item.Season == episode.SeasonID && item.Episode == episode.EpisodeNumber) names.push_back(item.ImageName);
  return names;
}

int StaticDataProvider::GetHiddenBoostersDailyLimit(boosters::BoosterType type) const {
  return type == boosters::BoosterType::Compass || type == boosters::BoosterType::Magnet ? 2 : 0;
}

}  // namespace game::data
