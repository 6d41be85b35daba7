#include "game/journey/items/junk.hpp"

namespace game::journey {

ChainUserModel StrewJunk(const RegionContentConfig& layout, int count, Random& random) {
  ChainUserModel junk;
  for (auto& place : layout.GarbageItems)
    junk._points.push_back({.ItemId = place.Id, .ItemIndexInGroup = int(junk._points.size())});
  random.Shuffle(junk._points);
  BringBack(junk, count, random);
  return junk;
}

int CountShown(const ChainUserModel& junk) {
  return int(std::ranges::count_if(junk._points, &ItemPointModel::IsShown));
}

void BringBack(ChainUserModel& junk, int count, Random& random) {
  for (bool hasReset = false; count > 0;) {
    for (auto& point : junk._points)
      if (count > 0 && point.IsWaiting()) point.IsSpawned = true, --count;
    if (count == 0 || std::exchange(hasReset, true)) return;
    for (auto& point : junk._points)
      if (point.IsFound) point.IsSpawned = point.IsFound = false;
    random.Shuffle(junk._points);
  }
}

int CountReturned(const ChainUserModel& junk, std::int64_t seconds, int interval, int most) {
  most = std::min(most, int(junk._points.size()));
  // A clock that was set back brings nothing, and takes nothing away.
  const std::int64_t passed = interval > 0 ? std::max<std::int64_t>(0, seconds / interval) : 0;
  return int(std::clamp<std::int64_t>(most - CountShown(junk), 0, passed));
}

}  // namespace game::journey
