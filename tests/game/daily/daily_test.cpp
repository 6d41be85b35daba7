#include <fstream>
#include <gtest/gtest.h>

#include "tests/game/daily/daily_stage.hpp"
#include "tests/game/journey/tables.hpp"
#include "tests/support/time_zone.hpp"

namespace game::daily {
namespace {

using currencies::CurrencyType;

int CountTokens(DailyStage& stage) {
  return stage.Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(CurrencyType::WofToken).Get();
}

void WinLevel(DailyStage& stage) {
  auto& bundles = stage.Get<DailyBundles>();
  if (auto* level = bundles.GetPlayableLevel()) bundles.Complete(*level);
}

/// What the player does, a word each.
void Play(DailyStage& stage, const std::string& steps) {
  std::istringstream words(steps);
  for (std::string step; words >> step;) {
    auto& calendar = stage.Get<WeeklyRewards>();
    if (step == "episode")
      stage.broker.Publish(level::MessageEpisodeCompleted({level::GameModeType::Classic, "countryside", 2}));
    else if (step.starts_with("gift"))
      calendar.Claim(calendar.GetWeek(), step.back() - '1');
    else if (step == "level")
      WinLevel(stage);
    else if (step == "spin")
      stage.Get<WheelOfFortune>().CountSpin();
    else if (step == "day")
      stage.PassTime(24);
    else if (step == "away")
      stage.Quit(), stage.clock.now = stage.clock.now.AddDays(1), stage.Start();
    else if (step == "phone")
      stage.TakeOtherDevice();
    else if (step[0] == '+' || step[0] == '-')
      stage.PassTime(std::stod(step));  // hours
    else if (step == "distrust")
      stage.clock.isSynced.Set(false);
    else
      FAIL() << step;
  }
}

/// "CAE.... 2.1 tasks 1 price 2": the days of the calendar, the next daily level, how many tasks have begun, a spin.
std::string Describe(DailyStage& stage) {
  std::string text;
  for (int day = 0; day < kDaysInWeek; ++day) text += "0RACE.M"[int(stage.Get<WeeklyRewards>().GetStatus(day))];
  const auto* level = stage.Get<DailyBundles>().GetPlayableLevel();
  text += level ? fmt::format(" {}.{}", level->Position, level->LaunchIndex + 1) : " -";
  const auto tasks = stage.Get<TaskBook>().GetTasks(TaskType::Daily);
  text +=
      fmt::format(" tasks {}", std::ranges::count_if(tasks, [](auto* task) { return task->GetProgress().Get() > 0; }));
  const auto price = stage.Get<WheelOfFortune>().GetPrice();
  return text + fmt::format(" price {}", dynamic_cast<const data::AReward&>(*price).Value);
}

TEST(Daily, KnowsWhatEachDayBrings) {
  struct Case {
    std::string_view zone;
    std::string steps, expected;
  };
  const Case cases[]{
      {"UTC0", "", "E...... 1.1 tasks 0 price 1"},
      {"UTC0", "episode", "R...... 1.1 tasks 1 price 1"},
      {"UTC0", "episode gift1 level level", "C...... 1.3 tasks 3 price 1"},
      {"UTC0", "level level level spin spin", "E...... - tasks 1 price 2"},
      {"UTC0", "episode gift1 level level level spin spin day", "CE..... 2.1 tasks 0 price 1"},
      {"UTC0", "episode gift1 level level level away", "CE..... 2.1 tasks 0 price 1"},
      {"UTC0", "episode gift1 away away away", "CAME... 1.1 tasks 0 price 1"},
      {"UTC0", "episode gift1 away away away gift2", "CCAE... 1.1 tasks 1 price 1"},
      // a week that is over takes along what nobody fetched
      {"UTC0", "episode gift1 away away away away away away away", "E...... 1.1 tasks 0 price 1"},
      // the other phone's reset is yet to come, the progress has had its own already; and the other way round
      {"UTC0", "level level level spin day phone", "AE..... 2.1 tasks 0 price 1"},
      {"UTC0", "level level level day level phone", "AE..... 2.2 tasks 1 price 1"},
      // without a trusted clock no day begins and no gift opens
      {"UTC0", "level level level distrust episode day", "E...... - tasks 2 price 1"},
      {TimeZone::kSantiago, "episode gift1 level level level day", "CE..... 2.1 tasks 0 price 1"},
      {TimeZone::kBerlin, "episode gift1 level level level away", "CE..... 2.1 tasks 0 price 1"},
  };
  for (auto& [zone, steps, expected] : cases) {
    const TimeZone here(zone.data());
    DailyStage stage;
    Play(stage, steps);
    EXPECT_EQ(Describe(stage), expected) << steps << " in " << zone;
    for (auto& entry : stage.log.entries) EXPECT_LT(entry.level, LogLevel::Error) << steps << ": " << entry.text;
  }
}

TEST(Daily, LosesNoDayToAnotherTimeZone) {
  struct Case {
    const char *from, *to;
    std::string steps;
    double hoursOnTheWay, hoursThere;
    std::string expected;
  };
  const Case cases[]{
      // a week that began at one midnight, seen from where it was still the day before
      {"<+01>-1", "<-05>5", "episode gift1 level level level day episode gift2 level level level", 24, 0,
       "CCE.... 3.1 tasks 0 price 1"},
      // midnight comes earlier than it would have at home
      {"<-05>5", "<+01>-1", "episode gift1 level level level", 8, 4, "CE..... 2.1 tasks 0 price 1"},
  };
  for (auto& [from, to, steps, hoursOnTheWay, hoursThere, expected] : cases) {
    std::optional<TimeZone> here(from);
    DailyStage stage;
    Play(stage, steps);
    stage.Quit();
    here.emplace(to);
    stage.clock.now = stage.clock.now.AddHours(hoursOnTheWay);
    stage.Start();
    stage.PassTime(hoursThere);
    EXPECT_EQ(Describe(stage), expected) << from << " to " << to;
  }
}

/// Whoever plays everything each day finds everything new on the next.
TEST(Daily, BeginsAnewEachDayWhateverTheClocksDo) {
  const std::pair<const char*, DateTime> nights[]{
      {"UTC0", {2027, 3, 27, 20, 0, 0}},
      {TimeZone::kBerlin, {2027, 3, 27, 20, 0, 0}},
      {TimeZone::kBerlin, {2027, 10, 30, 20, 0, 0}},
      {TimeZone::kSantiago, {2027, 4, 3, 20, 0, 0}},
      {TimeZone::kSantiago, {2027, 9, 4, 20, 0, 0}},
  };
  const std::string everything = "episode level level level spin spin ";
  const std::string clocks[]{"", "+1 -1", "+24 -24", "+720 -720", "+720 " + everything + "-720"};
  for (auto& [zone, evening] : nights)
    for (auto& clock : clocks)
      for (const bool startsAfterMidnight : {false, true}) {
        SCOPED_TRACE(fmt::format("{} from {}, {} {}", zone, evening.ToIso(), clock,
                                 startsAfterMidnight ? "started after midnight" : ""));
        const TimeZone here(zone);
        DailyStage stage(evening.WithKind(DateTimeKind::Local));
        Play(stage, everything + clock + " +0.1");
        for (int day = 1; day <= 3; ++day) {
          if (startsAfterMidnight) stage.Quit();
          for (const DateTime today = GetToday(stage.clock); GetToday(stage.clock) == today;)
            startsAfterMidnight ? void(stage.clock.now = stage.clock.now.AddMinutes(30)) : stage.PassTime(0.5);
          if (startsAfterMidnight) stage.Start();
          for (int hour = 0; hour < 12; ++hour) stage.PassTime(1);

          const std::string text = Describe(stage);
          EXPECT_NE(text.find(".1 tasks 0 price 1"), text.npos) << text << " on day " << day;
          EXPECT_LE(stage.Get<TaskBook>().GetDaysLeftInWeek(), 7);
          Play(stage, everything);
          const auto& statuses = stage.Get<WeeklyRewards>().GetModel().Statuses;
          EXPECT_EQ(std::ranges::count(statuses, DailyRewardStatus::ReadyToClaim), 1) << "on day " << day;
        }
      }
}

TEST(WeeklyRewards, GiveNothingForTurningTheZone) {
  std::optional<TimeZone> here("<+13>-13");
  DailyStage stage;
  Play(stage, "episode gift1 day episode gift2");
  const std::string before = Describe(stage);
  for (auto zone : {"<-10>10", "<+13>-13", "<-12>12", "<+13>-13"}) {
    here.emplace(zone);
    stage.Quit();
    stage.Start();
    EXPECT_EQ(Describe(stage), before) << zone;
  }
}

TEST(Daily, ResetOfAnotherPhoneIsCaughtUpWith) {
  DailyStage stage;
  Play(stage, "level level level spin");
  stage.Quit();
  stage.clock.now = stage.clock.now.AddDays(1);  // the new phone never saw yesterday
  stage.run.reset();
  stage.Start();
  stage.TakeOtherDevice();
  EXPECT_EQ(Describe(stage), "AE..... 2.1 tasks 0 price 1");
}

TEST(FreePresent, ComesEachDayToWhicheverPhone) {
  DailyStage stage;
  for (int day = 0; day < 3; ++day) {
    EXPECT_TRUE(stage.Get<shop::FreePresent>().Claim("1")) << "day " << day;
    EXPECT_FALSE(stage.Get<shop::FreePresent>().Claim("1"));
    stage.TakeOtherDevice(1);
  }
}

TEST(WeeklyRewards, GiveNothingTwice) {
  DailyStage stage;
  auto& calendar = stage.Get<WeeklyRewards>();
  Play(stage, "episode");
  const DateTime week = calendar.GetWeek();
  Play(stage, "day day day day day day day");
  calendar.Claim(week, 0);  // paid for before the week ended
  EXPECT_EQ(calendar.GetStatus(0), DailyRewardStatus::WaitingEpisode);

  for (int day = 0; day < kDaysInWeek; ++day) {
    EXPECT_EQ(calendar.GetStatus(kDaysInWeek), DailyRewardStatus::WaitingTime);
    Play(stage, fmt::format("episode gift{} day", day + 1));
    if (day == kDaysInWeek - 2) Play(stage, "episode gift7");
    if (calendar.GetStatus(kDaysInWeek) == DailyRewardStatus::ReadyToClaim) break;
  }
  EXPECT_EQ(calendar.GetStatus(kDaysInWeek), DailyRewardStatus::ReadyToClaim);
  calendar.Claim(calendar.GetWeek(), kDaysInWeek);
  EXPECT_EQ(calendar.GetStatus(kDaysInWeek), DailyRewardStatus::Claimed);
}

TEST(TaskBook, LeadsToGifts) {
  DailyStage stage;
  auto& tasks = stage.Get<TaskBook>();
  const auto getTask = [&](std::string_view id) -> TaskUserModel& {
    for (auto type : {TaskType::Daily, TaskType::Weekly})
      for (auto* task : tasks.GetTasks(type))
        if (task->ID == id) return *task;
    throw std::out_of_range(std::string(id));
  };
  std::string told;
  std::vector<std::function<bool()>> areNews;
  auto listening = stage.broker.Receive<ui::INotificationMessage>().Subscribe([&](auto& message) {
    areNews.push_back(message.GetIsNews());
    auto* task = std::any_cast<const TaskUserModel*>(message.GetPayload());
    told += fmt::format("{} {}, ", task->ID, task->GetProgress().Get());
  });
  for (int i = 0; i < 30; ++i) stage.broker.Publish(level::MessageItemFound(i, level::GameModeType::Classic));
  Play(stage, "level level");
  stage.Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(boosters::BoosterType::Search, 3);
  stage.Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(boosters::BoosterType::Search, -1);
  EXPECT_EQ(getTask("daily_helper").GetProgress().Get(), 1);
  EXPECT_EQ(told, "daily_items 8, daily_items 15, daily_star 2, ");
  EXPECT_FALSE(areNews[0]()) << "it is complete, which comes next";
  EXPECT_TRUE(areNews[1]());
  EXPECT_EQ(getTask("weekly_tasks").GetProgress().Get(), 2);
  EXPECT_EQ(tasks.GetTasks(TaskType::Daily).front()->ID, "daily_items");
  EXPECT_TRUE(tasks.HasReward(TaskType::Daily).Get());

  EXPECT_TRUE(tasks.Claim(getTask("daily_items")).empty());  // 10 of 20 points
  EXPECT_EQ(tasks.Claim(getTask("daily_star")).size(), 1U);
  EXPECT_TRUE(tasks.Claim(getTask("daily_star")).empty());
  EXPECT_EQ(tasks.GetPoints(TaskType::Daily), 30);
  EXPECT_FALSE(tasks.HasAnyReward().Get());

  Play(stage, "day");
  EXPECT_EQ(tasks.GetPoints(TaskType::Daily), 0);
  EXPECT_FALSE(areNews[0]()) << "yesterday's";
  EXPECT_EQ(getTask("weekly_tasks").GetProgress().Get(), 2);
  EXPECT_EQ(tasks.GetDaysLeftInWeek(), 6);
  Play(stage, "away away away away away away");
  EXPECT_EQ(stage.Get<TaskBook>().GetTasks(TaskType::Weekly).front()->GetProgress().Get(), 0);
}

TEST(TaskBook, CountsOnlyTheGiftOfTheDayBeforeItIsOpen) {
  DailyStage stage;
  stage.areFeaturesOpen = false;
  int told = 0;
  auto listening = stage.broker.Receive<ui::INotificationMessage>().Subscribe([&](auto&) { ++told; });
  Play(stage, "episode level");
  EXPECT_NE(Describe(stage).find("tasks 0"), std::string::npos) << Describe(stage);
  Play(stage, "gift1");
  EXPECT_NE(Describe(stage).find("tasks 1"), std::string::npos) << Describe(stage);
  EXPECT_EQ(told, 0);
  Play(stage, "day");
  EXPECT_NE(Describe(stage).find("tasks 0"), std::string::npos) << Describe(stage);
}

/// Tasks open with a level whose things don't count yet, and their first week has six more days.
TEST(TaskBook, AsksForNoMoreThingsThanALevelADayHas) {
  const auto levels = journey::ReadTable<data::ClassicAmount>();
  const auto features = journey::ReadTable<tutorials::FeatureUnlockConfigData>();
  const auto tasks =
      std::ranges::find(features, tutorials::FeatureType::Task, &tutorials::FeatureUnlockConfigData::Feature);
  const auto& [season, episode] = tasks->UnlockCondition;
  auto level = std::ranges::find(levels, fmt::format("{}_{}", season, episode), &data::ClassicAmount::ID);
  int things = 0;
  for (int day = 0; day < 6; ++day) things += (++level)->amount;
  for (auto& task : journey::ReadTable<TaskData>())
    if (task.TaskType == TaskType::Weekly && task.ActionType == TaskActionType::ClassicItemFound)
      EXPECT_LE(task.Amount, things);
}

TEST(DailyBundles, FollowEachOtherAndBeginAgain) {
  DailyStage stage;
  std::string played;
  for (int day = 0; day < 5 * kDaysInBundle; ++day) {
    auto* level = stage.Get<DailyBundles>().GetPlayableLevel();
    ASSERT_TRUE(level) << day;
    if (level->Position == 1) played += level->LevelBundleID + " ";
    if (day == 9 || day == 16)  // the next season opens
      stage.run->Get<player_data::ClassicModeProgress>().AddSeasonIfNotExists(
          level::GameModeType::Classic, day == 9 ? "asian_adventure" : "desert_city");
    Play(stage, "level level level day");
  }
  EXPECT_EQ(played, "daily_countryside daily_countryside daily_asian_adventure daily_desert_city daily_countryside ");
}

TEST(DailyBundles, TellOfAStarOnce) {
  DailyStage stage;
  auto& bundles = stage.Get<DailyBundles>();
  Play(stage, "level level");
  EXPECT_FALSE(bundles.TakeNews()->gifts);
  EXPECT_FALSE(bundles.TakeNews());
  Play(stage, "level");  // the first gift comes with three stars
  const auto news = bundles.TakeNews();
  EXPECT_EQ(news->bundle.GetTotalStarCount(), 3);
  EXPECT_EQ(news->gifts->rewards.size(), 1U);
}

TEST(WheelOfFortune, AlwaysStopsAtWhatTheRowSays) {
  DailyStage stage;
  auto& wheel = stage.Get<WheelOfFortune>();
  for (int i = 0; i < 50; ++i) {
    wheel.Deal();
    ASSERT_EQ(wheel.GetSectors().rewards.size(), WheelOfFortune::kSectors);
    EXPECT_EQ(wheel.GetSectors().GetPrize()->ToString(), "RewardCurrency, CurrencyType: Coin; Value: 50");
  }
  wheel.CountSpin();
  std::set<std::string> prizes;
  for (int i = 0; i < 500; ++i) {
    wheel.Deal();
    prizes.insert(wheel.GetSectors().GetPrize()->ToString());
  }
  EXPECT_EQ(prizes.size(), 4U);  // all of the group with a chance
}

TEST(WheelOfFortune, ForgetsYesterdaysPrize) {
  DailyStage stage;
  auto& wheel = stage.Get<WheelOfFortune>();
  const auto prize = wheel.GetSectors().GetPrize();
  EXPECT_EQ(wheel.GetSectors().GetPrize(), prize) << "whoever looks again sees the same wheel";
  Play(stage, "day");
  EXPECT_NE(wheel.GetSectors().GetPrize(), prize);
}

TEST(WheelOfFortune, MarksItsButtonByTheNextPrice) {
  DailyStage stage;
  auto& wheel = stage.Get<WheelOfFortune>();
  EXPECT_FALSE(wheel.CanSpin().Get());
  stage.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardCurrency>(CurrencyType::WofToken, 1));
  EXPECT_EQ(CountTokens(stage), 1);
  EXPECT_TRUE(wheel.CanSpin().Get());
  Play(stage, "spin spin");  // the third one costs two
  EXPECT_FALSE(wheel.CanSpin().Get());
  Play(stage, "day");
  EXPECT_TRUE(wheel.CanSpin().Get());
}

TEST(DailyBundles, HaveSevenDaysWhateverWasSaved) {
  auto saved = FromJson<DailyBundleUserModel>(
      R"({"BundleProgress":[{"BundleID":"daily_countryside","IsActive":true,"DayProgress":{)"
      R"("1":{"DayNumber":1,"StarCount":7,"State":1},"9":{"DayNumber":9,"StarCount":1,"State":1}}}]})");
  const CapturedLog log;
  saved.Repair();
  const auto& days = saved.BundleProgress[0].DayProgress;
  EXPECT_EQ(days.size(), 7U);
  EXPECT_EQ(days.at(1).State, DayState::Complete);
  EXPECT_NE(log.GetText().find("was saved with 2 days"), std::string::npos);
}

TEST(DailyLevels, HaveMoreToFindThanTheyAskFor) {
  DailyStage stage;
  for (auto& [id, level] : stage.Get<data::ISheetDataProvider<DailyLevelBundleData>>().GetSheetData()) {
    const auto file = Disk::Real().Read(fmt::format("content/levels/{}.json", level.LevelID));
    ASSERT_TRUE(file) << id;
    EXPECT_GT(int(FromJson<std::map<std::string, Json>>(*file).at("goals").as_array().size()), level.ItemsCount) << id;
  }
}

/// One feature with a wrong table is missing, the others work.
TEST(Daily, GoesOnWithoutSomeTables) {
  const TemporaryFolder folder;
  std::filesystem::copy(GetContentFolder() / "tables", folder.GetPath() / "tables",
                        std::filesystem::copy_options::recursive);
  std::filesystem::copy(GetContentFolder() / "profiles", folder.GetPath() / "profiles",
                        std::filesystem::copy_options::recursive);
  for (auto table : {"WofRewardsData", "DailyRewardWeeklyData", "DailyLevelBundleData"})
    std::ofstream(folder.GetPath() / "tables" / fmt::format("{}.json", table)) << R"({"sheetData": {}})";
  DailyStage stage(folder.GetPath());
  Play(stage, "episode day level");
  EXPECT_FALSE(stage.Get<WheelOfFortune>().IsThere());
  EXPECT_FALSE(stage.Get<WeeklyRewards>().IsAnyReadyToClaim());
  EXPECT_FALSE(stage.Get<DailyBundles>().GetPlayableLevel());
  EXPECT_EQ(stage.Get<TaskBook>().GetTasks(TaskType::Daily).size(), 7U);
}

TEST(TasksUserModel, KeepsATaskThatNobodyKnows) {
  const std::string saved =
      R"({"Tasks":{"old":{"ID":"old","_progress":{"Value":3,"HasValue":true},"_isCompleted":{"Value":false,"HasValue":true},)"
      R"("_receivedReward":{"Value":false,"HasValue":true},"LastProgressShown":{"Value":1,"HasValue":true}}},)"
      R"("WeeklyTasksEndDate":"0001-01-01T00:00:00"})";
  const auto tasks = FromJson<TasksUserModel>(saved);
  EXPECT_EQ(tasks.Tasks.at("old").GetProgress().Get(), 3);
  EXPECT_EQ(WriteJson(tasks), saved);
}

}  // namespace
}  // namespace game::daily
