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

int LayOut(MapUserModel& map, const QuestItemCondition& condition, IRegionContentConfigProvider& layouts,
           Random& random) {
  struct Candidate {
    RegionUserModel& region;
    std::vector<int> free;
  };
  std::vector<Candidate> candidates;
  std::vector<int> counts;
  for (auto& region : map.RegionUserModels) {
    const auto* layout = layouts.GetRegionContentConfigByID(region.RegionID);
    const std::size_t places = layout ? layout->GetPlaces(condition.ID).size() : 0;
    if (places == 0) continue;
    candidates.push_back({region, GetFreePlaces(region, condition.ID, places)});
    counts.push_back(int(candidates.back().free.size()));
  }
  const auto planned = ShareOut(condition.Count, counts);
  for (std::size_t i = 0; i < planned.size(); ++i) {
    if (planned[i] == 0) continue;
    auto& [region, free] = candidates[i];
    random.Shuffle(free);
    auto& chain = region.QuestItemChains.emplace_back();
    for (int n = 0; n < planned[i]; ++n)
      chain._points.push_back({.IsSpawned = n < condition.ItemsPerRegion,
                               .ItemId = condition.ID,
                               .ItemIndexInGroup = free[std::size_t(n)]});
  }
  return std::accumulate(planned.begin(), planned.end(), 0);
}

}  // namespace game::journey
