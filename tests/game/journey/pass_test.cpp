#include <gtest/gtest.h>

#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "tests/game/journey/purse.hpp"
#include "tests/game/journey/tables.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::journey {
namespace {

using enum PassButtonState;

const DateTime kNow(2026, 5, 20, 12, 0, 0, DateTimeKind::Utc);
const core::ManualClock kClock(kNow);

data::Rewards Coins(int count) {
  return {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, count)};
}

/// "spring" runs for ten days, "summer" for five; both rest for one. A stage pays its number in silver, and ten times
/// that in platinum.
std::vector<PassList> MakeLists() {
  std::vector<PassList> lists{{.ID = "spring", .Time = {10, 0, 0, 0}, .Cooldown = {1, 0, 0, 0}},
                              {.ID = "summer", .Time = {5, 0, 0, 0}, .Cooldown = {1, 0, 0, 0}, .LosesPurchase = true}};
  for (int points : {2, 5, 9}) {
    const int number = int(lists[0].Track.GetStages().size()) + 1;
    for (auto& list : lists) EXPECT_TRUE(list.Track.TryAdd(points, Coins(number), Coins(number * 10)));
  }
  return lists;
}

int Count(const currencies::RevealedStages& paid) {
  int coins = 0;
  for (auto& stage : paid.Stages)
    for (auto* side : {&stage.Silver, &stage.Platinum})
      for (auto& reward : *side) coins += dynamic_cast<const data::AReward&>(*reward).Value;
  return coins;
}

struct Saved {
  std::string list;
  enum { Idle, Runs, Rests } state = Idle;
  double days = 0;  ///< since that began
  int finds = 0, paid = 0, platinum = 0;
  bool isBought = false;

  JourneyPassListProgress Make() const {
    const DateTime began = kNow.AddSeconds(-days * 86400);
    return {.ID = list,
            .StartDate = state == Runs ? began : began.AddDays(-5),
            .FinishDate = state == Rests ? began : DateTime(),
            .TotalItemCount = finds,
            .LastStageRewardReceived = paid,
            .LastPlatinumStageReceived = platinum,
            .IsBought = isBought,
            .IsFinished = state == Rests,
            .IsActive = state == Runs,
            .isCoolDown = state == Rests};
  }
};

TEST(Pass, FollowsFromTheSaveAndTheClock) {
  const auto lists = MakeLists();
  struct Case {
    std::string what;
    std::vector<Saved> saved;
    std::string list;
    PassButtonState button = OpenWindow;
    double daysLeft = 0;
    int leftOver = 0, canClaim = 0;
    bool isLocked = false;
  };
  using S = Saved;
  for (auto& c : std::vector<Case>{
           {"nobody has been in the second region", {}, "", OpenWindow, 0, 0, 0, true},
           {"it opens", {}, "spring", OpenWindow, 10},
           {"a bought list was never begun", {{"spring", S::Idle, 0, 0, 0, 0, true}}, "spring", OpenWindow, 10},
           {"too little was found", {{"spring", S::Runs, 4, 1}}, "spring", OpenWindow, 6},
           {"a stage is reached", {{"spring", S::Runs, 4, 2}}, "spring", ReceiveReward, 6, 0, 1},
           {"a bought one", {{"spring", S::Runs, 4, 5, 1, 1, true}}, "spring", ReceiveReward, 6, 0, 22},
           {"it was claimed", {{"spring", S::Runs, 4, 4, 1}}, "spring", OpenWindow, 6},
           {"everything is reached", {{"spring", S::Runs, 4, 9, 2}}, "spring", ReceiveReward, 6, 0, 3},
           {"and bought", {{"spring", S::Runs, 4, 9, 2, 2, true}}, "spring", Cooldown, 1, 33},
           {"its time was up long ago", {{"spring", S::Runs, 40, 5, 1}}, "spring", Cooldown, 1, 2},
           {"it rests", {{"spring", S::Rests, 0.25, 5, 2}}, "spring", Cooldown, 0.75},
           {"the next one begins", {{"spring", S::Rests, 30, 5, 2}}, "summer", OpenWindow, 5},
           {"the next one was bought before",
            {{"spring", S::Rests, 1, 5, 2}, {"summer", S::Idle, 0, 0, 0, 0, true}},
            "summer",
            OpenWindow,
            5},
           {"the last one runs",
            {{"spring", S::Idle, 20, 9, 3}, {"summer", S::Runs, 1, 3}},
            "summer",
            ReceiveReward,
            4,
            0,
            1},
           {"the last one begins anew", {{"summer", S::Rests, 1, 9, 3, 3, true}}, "summer", OpenWindow, 5},
           {"it began by a wrong clock", {{"spring", S::Runs, -400, 1}}, "spring", OpenWindow, 10},
           {"it rests since then", {{"spring", S::Rests, -400, 5, 2}}, "spring", Cooldown, 1},
           {"a list that is gone", {{"winter", S::Runs, 1, 9}}, "spring", OpenWindow, 10},
       }) {
    SCOPED_TRACE(c.what);
    JourneyPassUserModel pass{.IsUnlocked = !c.isLocked};
    for (auto& saved : c.saved) pass.PassProgress.push_back(saved.Make());
    PassMoment moment = GetPassMoment(pass, lists, kClock);
    EXPECT_EQ(moment.List ? moment.List->ID : "", c.list);
    EXPECT_EQ(moment.Button, c.button);
    EXPECT_EQ(Count(moment.LeftOver), c.leftOver);
    if (!moment.List) continue;
    EXPECT_NEAR((moment.End - kNow).TotalDays(), c.daysLeft, 1e-6);
    EXPECT_FALSE(GetPassMoment(moment.Pass, lists, kClock).IsNew) << "nothing happens twice";
    EXPECT_EQ(Count(Claim(FindOrAdd(moment.Pass, c.list), *moment.List)), c.canClaim);
    EXPECT_EQ(Count(Claim(FindOrAdd(moment.Pass, c.list), *moment.List)), 0) << "nothing is paid twice";
  }
  const auto again = GetPassMoment({{Saved{"summer", S::Rests, 1, 9, 3, 3, true}.Make()}, true}, lists, kClock);
  EXPECT_FALSE(again.Pass.PassProgress[0].IsBought) << "a list that comes again has to be bought anew";
  EXPECT_EQ(again.Pass.PassProgress[0].TotalItemCount, 0);
}

TEST(Pass, PaysPlatinumOnceWheneverItIsBought) {
  const auto lists = MakeLists();
  const auto progressOf = [](int finds, int paid, int platinum, bool isBought) {
    return Saved{"spring", Saved::Runs, 1, finds, paid, platinum, isBought}.Make();
  };
  auto progress = progressOf(5, 1, 0, false);
  EXPECT_EQ(Count(Buy(progress, lists[0])), 30) << "for both stages reached";
  EXPECT_EQ(Count(Claim(progress, lists[0])), 2) << "silver is still to be claimed";
  EXPECT_EQ(Count(Buy(progress, lists[0])), 0) << "a restored purchase";
  progress.TotalItemCount = 9;
  EXPECT_EQ(Count(Claim(progress, lists[0])), 33);

  auto old = progressOf(9, 2, -1, true);
  EXPECT_EQ(Count(Claim(old, lists[0])), 33) << "an older save of a bought list has been paid as far as it was claimed";
  old = progressOf(9, 2, -1, false);
  EXPECT_EQ(Count(Buy(old, lists[0])), 60) << "one that wasn't bought has not";
}

struct OnMap final : Implements<core::ICurrentGameStateProvider> {
  TypeKey GetCurrentGameState() const override { return KeyOf<core::ILoadJourneySceneState>(); }
  TypeKey GetFutureGameState() const override { return GetCurrentGameState(); }
};

TEST(Pass, OfTheLastListIsWorthAnotherRunWhenItWasBoughtTwice) {
  game::Saved<JourneyModeProgress> progress;
  Saves saves;
  game::Table<JourneyPassData> lists;
  game::Table<JourneyPassRewardListData> stages;
  game::Table<JourneyPassRewardData> rewards;
  core::ManualClock clock(kNow);
  Purse purse;
  auto& list = lists.rows["winter"];
  list.JourneyPassRewardListID = "winter";
  list.JourneyPassTime = 86400;
  list.canRepeat = true;
  auto& stage = stages.rows["1"];
  stage.ListID = "winter";
  stage.ItemsToFind = 10;
  stage.SilverRewardID = stage.PlatinumRewardID = rewards.rows["gift"].ID = "gift";
  progress.data.JourneyPassModel.IsUnlocked = true;
  Bystanders bystanders;
  const OnMap onMap;
  JourneyPass pass(progress, saves, lists, stages, rewards, clock, Lazy<currencies::IRewardReceiver>(purse),
                   Lazy(bystanders.Get<currencies::IValuableFlights>()), onMap);
  pass.GetProgress("winter").TotalItemCount = 10;
  for (int device = 0; device < 2; ++device) pass.Grant(data::RewardJourneyPass("winter"));
  EXPECT_TRUE(pass.TakeUnseen().Stages.at(0).Unseen) << "counters wait until it is unwrapped";
  for (const bool isBought : {true, true, false}) {
    pass.Update();
    EXPECT_EQ(pass.GetProgress("winter").IsBought, isBought);
    clock.now = clock.now.AddDays(1);
  }
}

/// Amounts, pieces of the wardrobe and costumes.
bool CanPay(const data::IReward& reward) {
  const auto pieces = ReadTable<characters::WardrobeItemData>();
  const auto costumes = ReadTable<characters::WardrobeCostumeData>();
  if (auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward))
    return std::ranges::count(pieces, item->ItemID, &characters::WardrobeItemData::id) == 1;
  if (auto* costume = dynamic_cast<const data::RewardWardrobeCostume*>(&reward))
    return std::ranges::count(costumes, costume->CostumeID, &characters::WardrobeCostumeData::ID) == 1;
  return dynamic_cast<const data::AReward*>(&reward);
}

TEST(PassTables, HaveRisingStagesThatPay) {
  std::map<std::string, data::Rewards> rewards;
  for (auto& row : ReadTable<JourneyPassRewardData>()) rewards[row.ID] = row.rewards;
  std::map<std::string, std::vector<int>> lists;
  for (auto& stage : ReadTable<JourneyPassRewardListData>()) {
    auto& points = lists[stage.ListID];
    EXPECT_GT(stage.ItemsToFind, points.empty() ? 0 : points.back()) << stage.ID;
    points.push_back(stage.ItemsToFind);
    EXPECT_EQ(stage.Stage, int(points.size())) << stage.ID;
    for (auto& id : {stage.SilverRewardID, stage.PlatinumRewardID}) {
      EXPECT_FALSE(rewards[id].empty()) << id;
      EXPECT_LE(rewards[id].size(), 2u) << id << " has no room";
      for (auto& reward : rewards[id]) EXPECT_TRUE(CanPay(*reward)) << id << ": " << reward->ToString();
    }
  }
  for (auto& row : ReadTable<JourneyPassData>()) {
    EXPECT_FALSE(lists[row.JourneyPassRewardListID].empty()) << row.ID;
    EXPECT_GT(row.JourneyPassTime, 0) << row.ID;
    const auto* pass = dynamic_cast<const data::RewardJourneyPass*>(row.rewards.at(0).get());
    EXPECT_TRUE(pass && pass->ListId == row.JourneyPassRewardListID) << row.ID << " sells another list";
  }
}

}  // namespace
}  // namespace game::journey
