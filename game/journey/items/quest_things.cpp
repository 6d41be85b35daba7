#include "game/journey/items/quest_things.hpp"

#include <numeric>

namespace game::journey {
namespace {

/// Every quest's things count: nothing lies on something else.
std::vector<int> GetFreePlaces(const RegionUserModel& region, const std::string& itemId, std::size_t places) {
  std::vector<int> free(places);
  std::iota(free.begin(), free.end(), 0);
  for (auto& chain : region.QuestItemChains)
    for (auto& point : chain._points)
      if (point.ItemId == itemId) std::erase(free, point.ItemIndexInGroup);
  return free;
}

/// What the player sees of the map while talking to somebody.
bool IsNear(Vec2 place, const Home& home) {
  const Vec2 way = place - home.GetPosition();
  return std::abs(way.x) < 7.5f && std::abs(way.y) < 9;
}

}  // namespace

std::vector<int> ShareOut(int count, std::vector<int> free) {
  std::vector<int> planned(free.size());
  if (free.empty()) return planned;
  const int share = (count + int(free.size()) - 1) / int(free.size());
  for (int left = std::min(count, std::accumulate(free.begin(), free.end(), 0)); left > 0;)
    for (std::size_t i = 0; i < free.size(); ++i) {
      const int taken = std::min({share, free[i], left});
      planned[i] += taken, free[i] -= taken, left -= taken;
    }
  return planned;
}

int CountLeft(const MapUserModel& map, const std::string& itemId, IRegionContentConfigProvider& layouts) {
  int left = 0;
  for (auto& region : map.RegionUserModels) {
    const auto* layout = layouts.GetRegionContentConfigByID(region.RegionID);
    if (!layout) continue;
    for (auto& chain : region.QuestItemChains)
      for (auto& point : chain._points)
        left += !point.IsFound && point.ItemId == itemId && layout->FindPlace(itemId, point.ItemIndexInGroup, false);
  }
  return left;
}

int LayOut(MapUserModel& map, const QuestItemCondition& condition, std::string_view questGiverId,
           IRegionContentConfigProvider& layouts, Random& random) {
  struct Candidate {
    RegionUserModel& region;
    const RegionContentConfig& layout;
    std::vector<int> free;
  };
  std::vector<Candidate> candidates;
  std::vector<int> counts;
  for (auto& region : map.RegionUserModels) {
    const auto* layout = layouts.GetRegionContentConfigByID(region.RegionID);
    const std::size_t places = layout ? layout->GetPlaces(condition.ID).size() : 0;
    if (places == 0) continue;
    candidates.push_back({region, *layout, GetFreePlaces(region, condition.ID, places)});
    counts.push_back(int(candidates.back().free.size()));
  }
  const auto planned = ShareOut(std::max(0, condition.Count - CountLeft(map, condition.ID, layouts)), counts);
  const Home home = layouts.FindHome(questGiverId);
  for (std::size_t i = 0; i < planned.size(); ++i) {
    if (planned[i] == 0) continue;
    auto& [region, layout, free] = candidates[i];
    random.Shuffle(free);
    std::ranges::stable_partition(free, [&, places = layout.GetPlaces(condition.ID)](int place) {
      return !home || !IsNear(layout.LocalPosition + places[std::size_t(place)]->TransformData.LocalPosition, home);
    });
    auto& chain = region.QuestItemChains.emplace_back();
    for (int n = 0; n < planned[i]; ++n)
      chain._points.push_back({.IsSpawned = n < condition.ItemsPerRegion,
                               .ItemId = condition.ID,
                               .ItemIndexInGroup = free[std::size_t(n)]});
  }
  return std::accumulate(planned.begin(), planned.end(), 0);
}

}  // namespace game::journey
