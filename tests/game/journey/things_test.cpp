#include <gtest/gtest.h>

#include "game/journey/items/junk.hpp"
#include "game/journey/items/quest_things.hpp"

namespace game::journey {
namespace {

using Counts = std::vector<int>;

TEST(QuestThings, AreSharedOutAsEvenlyAsPlacesAllow) {
  struct Case {
    int count;
    Counts free, expected;
  };
  for (auto& [count, free, expected] : std::vector<Case>{
           {7, {10, 10, 10}, {3, 3, 1}},
           {7, {1, 10, 10}, {1, 3, 3}},
           {7, {1, 2, 10}, {1, 2, 4}},
           {2, {8, 8, 8}, {1, 1, 0}},
           {5, {0, 8}, {0, 5}},
           {9, {2, 3}, {2, 3}},  // what doesn't fit is left out
           {4, {0, 0}, {0, 0}},
           {4, {}, {}},
           {0, {3}, {0}},
       })
    EXPECT_EQ(ShareOut(count, free), expected) << count << " on " << testing::PrintToString(free);
}

/// Regions with so many places for pots each, none for anything else.
struct Land final : Implements<IRegionContentConfigProvider> {
  explicit Land(const Counts& places) {
    for (int count : places) {
      auto& layout = layouts[fmt::format("region_{}", layouts.size())];
      layout.Items.assign(std::size_t(count), {.Id = "pot"});
      map.RegionUserModels.push_back({.RegionID = fmt::format("region_{}", map.RegionUserModels.size())});
    }
  }
  const RegionContentConfig* GetRegionContentConfigByID(std::string_view id) override {
    const auto found = layouts.find(id);
    return found == layouts.end() ? nullptr : &found->second;
  }
  Home FindHome(std::string_view id) override { return id.empty() ? Home() : Home{&layouts.at("region_0"), &granny}; }
  std::map<std::string, RegionContentConfig, std::less<>> layouts;
  QuestGiverData granny;
  MapUserModel map;
};

TEST(QuestThings, NeverLieOnEachOther) {
  Land land({4, 0, 3});
  Random random(3);
  const QuestItemCondition pots{.ID = "pot", .Count = 3, .ItemsPerRegion = 1};
  const QuestItemCondition six{.ID = "pot", .Count = 6, .ItemsPerRegion = 1};
  const QuestItemCondition nine{.ID = "pot", .Count = 9, .ItemsPerRegion = 1};
  EXPECT_EQ(LayOut(land.map, pots, "", land, random), 3);
  EXPECT_EQ(LayOut(land.map, pots, "", land, random), 0) << "another quest shares them";
  EXPECT_EQ(LayOut(land.map, six, "", land, random), 3) << "one that wants more adds the rest";
  EXPECT_EQ(LayOut(land.map, nine, "", land, random), 1) << "there is room for one more";
  EXPECT_EQ(LayOut(land.map, {.ID = "kite", .Count = 2}, "", land, random), 0);
  for (auto& region : land.map.RegionUserModels) {
    std::set<int> used;
    for (auto& chain : region.QuestItemChains) {
      for (auto& point : chain._points) EXPECT_TRUE(used.insert(point.ItemIndexInGroup).second);
      EXPECT_EQ(std::ranges::count_if(chain._points, &ItemPointModel::IsShown), 1) << "the others wait";
    }
    EXPECT_EQ(used.size(), land.layouts[region.RegionID].Items.size());
  }
}

TEST(QuestThings, AppearWhereNobodyTalks) {
  Land land({8});
  auto& layout = land.layouts["region_0"];
  for (int i = 0; i < 8; ++i) layout.Items[std::size_t(i)].TransformData.LocalPosition = {0, 3.f * float(i)};
  land.granny.TransformData.LocalPosition = {1, 6};  // of eight places, the first five are near her
  Random random(1);
  for (int times = 0; times < 20; ++times) {
    auto& chains = land.map.RegionUserModels.front().QuestItemChains;
    chains.clear();
    EXPECT_EQ(LayOut(land.map, {.ID = "pot", .Count = 4, .ItemsPerRegion = 4}, "granny", land, random), 4);
    EXPECT_EQ(std::ranges::count_if(chains.front()._points, [](auto& point) { return point.ItemIndexInGroup < 5; }), 1);
  }
}

/// A letter for each place: waiting, shown, or found.
std::string Read(const ChainUserModel& junk) {
  std::string text;
  for (auto& point : junk._points) text += point.IsFound ? 'f' : point.IsSpawned ? 's' : 'w';
  return text;
}
ChainUserModel Write(std::string_view text) {
  ChainUserModel junk;
  for (char letter : text) junk._points.push_back({.IsSpawned = letter != 'w', .IsFound = letter == 'f'});
  return junk;
}

TEST(Junk, ComesBackWithTime) {
  struct Case {
    std::string before;
    int seconds, most;
    std::string after;
  };
  constexpr int kInterval = 60;
  for (auto& [before, seconds, most, after] : std::vector<Case>{
           {"sffwwwwwww", 50, 3, "sffwwwwwww"},
           {"sffwwwwwww", 60, 3, "sffswwwwww"},
           {"sffwwwwwww", 150, 3, "sffsswwwww"},
           {"sffwwwwwww", 86400, 3, "sffsswwwww"},  // never more than there may be
           {"sssffww", 86400, 3, "sssffww"},
           {"sssffww", 86400, 2, "sssffww"},  // a table that now says less takes nothing away
           {"sffwww", -3600, 3, "sffwww"},    // the clock was set back
           {"ww", 600, 5, "ss"},              // fewer places than there may be
       }) {
    auto junk = Write(before);
    BringBack(junk, CountReturned(junk, seconds, kInterval, most));
    EXPECT_EQ(Read(junk), after) << before << " after " << seconds << " s, at most " << most;
  }
  EXPECT_EQ(CountReturned(Write("fff"), 600, 0, 3), 0) << "without an interval nothing comes back";
}

TEST(Junk, UsesItsPlacesAgainWhenAllWereUsed) {
  auto junk = Write("sfff");
  BringBack(junk, 2);
  EXPECT_EQ(CountShown(junk), 3);
  const auto text = Read(junk);
  EXPECT_EQ(std::ranges::count(text, 'w'), 1) << text;
}

TEST(Junk, LiesAtSomePlacesOfANewRegion) {
  RegionContentConfig layout;
  for (int i = 0; i < 12; ++i) layout.GarbageItems.push_back({.Id = std::to_string(i)});
  const auto junk = StrewJunk(layout, 5);
  EXPECT_EQ(junk._points.size(), 12u);
  EXPECT_EQ(CountShown(junk), 5);
  for (auto& point : junk._points) EXPECT_EQ(point.ItemId, std::to_string(point.ItemIndexInGroup));
}

}  // namespace
}  // namespace game::journey
