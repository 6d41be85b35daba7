#include "game/data/items/static_data_provider.hpp"

#include <set>

namespace game::data {

const std::vector<HiddenObjectConfig>& StaticDataProvider::GetAllItems() const {
  if (!_items.empty()) return _items;
  auto add = [&](const auto& sheet, auto season) {
    // An item that several levels of a mode hide belongs to the first of them.
    std::set<std::pair<std::string_view, std::string_view>> seen;
    for (auto& [key, row] : sheet) {
      if (!seen.emplace(row.ImageName, row.ObjName).second) continue;
      auto& item = _items.emplace_back(row.ImageName);
      item.ObjName = row.ObjName;
      item.Season = row.*season;
      item.Episode = row.Episode;
    }
  };
  add(_premium.GetSheetData(), &PremiumHiddenObjectConfig::Season);
  add(_events.GetSheetData(), &EventHiddenObjectConfig::Event);
  add(_classic.GetSheetData(), &ClassicHiddenObjectConfig::Season);
  add(_daily.GetSheetData(), &DailyHiddenObjectConfig::Season);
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

}  // namespace game::data
