#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>

#include "engine/async/time.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/game/player_data/watched_disk.hpp"
#include "tests/support/captured_log.hpp"

namespace game::player_data {
namespace {

using currencies::CurrencyType;
using Currencies = ValuableStorage<CurrencyType>;

TEST(Progress, IsThereAgainAfterARestart) {
  CapturedLog log;
  Profile profile;
  {
    GameRun run(profile);
    EXPECT_EQ(run.Get<ClassicModeProgress>().GetMostRecentSeasonID(), "countryside");
    run.Get<ClassicModeProgress>().AddFoundIndex("countryside", 7);
    run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, 250);
    run.GetSaving().RequestSave();
    run.PassFrames(2);
  }
  GameRun run(profile);
  EXPECT_EQ(run.Get<ClassicModeProgress>().SeasonsProgress.FindSeason("countryside")->FoundIndexes, std::vector{7});
  EXPECT_EQ(run.Get<Currencies>().GetAmount(CurrencyType::Coin), 250);
}

TEST(Progress, HasEveryFinishedActionWhereverTheGameIsKilled) {
  CapturedLog log;
  WatchedDisk disk;
  std::vector<std::size_t> finished;  // the number of disk steps after each action
  {
    Profile profile(disk);
    GameRun run(profile);
    for (int action = 1; action <= 4; ++action) {
      run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, 1);
      run.Get<ClassicModeProgress>().AddFoundIndex("countryside", action);
      run.GetSaving().RequestSaveLocal();
      run.PassFrames(2);
      profile.preferences.Flush();
      finished.push_back(disk.crashes.size());
    }
  }
  for (std::size_t step = 0; step < disk.crashes.size(); ++step) {
    Profile profile(Disk::Real(), disk.crashes[step]);
    GameRun run(profile);
    const int coins = run.Get<Currencies>().GetAmount(CurrencyType::Coin);
    const auto isBefore = [&](std::size_t steps) { return steps <= step + 1; };
    EXPECT_GE(coins, std::ranges::count_if(finished, isBefore)) << "after step " << step;
    EXPECT_EQ(run.Get<ClassicModeProgress>().SeasonsProgress.Seasons.at(0).FoundIndexes.size(), coins);
  }
}

/// Plays until somebody kills it, and tells of each finished action.
[[noreturn]] void PlayOn(const std::filesystem::path& folder, int told) {
  Profile profile(folder);
  GameRun run(profile);
  for (;;) {
    auto& found = run.Get<ClassicModeProgress>();
    run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, 1);
    found.AddFoundIndex("countryside", run.Get<Currencies>().GetAmount(CurrencyType::Coin));
    run.GetSaving().RequestSaveLocal();
    run.PassFrames(2);
    if (!profile.preferences.Flush() || write(told, "x", 1) != 1) abort();
  }
}

TEST(Progress, SurvivesThatTheProcessIsKilledAgainAndAgain) {
  CapturedLog log;
  const TemporaryFolder folder;
  int finished = 0;
  for (int start = 0; start < 20; ++start) {
    int told[2];
    ASSERT_EQ(pipe(told), 0);
    const pid_t game = fork();
    if (game == 0) PlayOn(folder.GetPath(), told[1]);
    close(told[1]);
    char mark;
    if (read(told[0], &mark, 1) == 1) ++finished;
    usleep(1000 * start);
    kill(game, SIGKILL);
    while (read(told[0], &mark, 1) == 1) ++finished;
    close(told[0]);
    int status = 0;
    waitpid(game, &status, 0);
    ASSERT_TRUE(WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL);

    Profile profile(folder.GetPath());
    GameRun run(profile);
    const int coins = run.Get<Currencies>().GetAmount(CurrencyType::Coin);
    EXPECT_GE(coins, finished);
    EXPECT_LE(coins, finished + 1) << "only the last action may be there without having been told of";
    EXPECT_EQ(run.Get<ClassicModeProgress>().SeasonsProgress.Seasons.at(0).FoundIndexes.size(), coins);
    finished = coins;
  }
}

TEST(Progress, IsWrittenOnceForRequestsThatFollowCloselyAndSoonEvenIfTheyNeverEnd) {
  CapturedLog log;
  Profile profile;
  GameRun run(profile);
  auto& observer = run.container.Get<ISaveTriggerObserver>();
  std::string told;
  auto onSave = observer.OnSaveRequested().Subscribe([&] { told += "local "; });
  auto onCloud = observer.OnSaveCloudRequested().Subscribe([&] { told += "cloud "; });

  for (int i = 0; i < 10; ++i) run.GetSaving().RequestSaveLocal();
  run.PassFrames(1);
  run.GetSaving().RequestSaveLocal();
  run.PassFrames(1);
  EXPECT_EQ(told, "") << "a frame with a request is no end";
  run.PassFrames(1);
  EXPECT_EQ(told, "local ");

  run.GetSaving().RequestSaveLocal();
  run.GetSaving().RequestSave();
  run.PassFrames(5);
  EXPECT_EQ(told, "local local cloud ");

  told.clear();
  for (int i = 0; i < 10; ++i) {
    AdvanceTime(0.1);
    run.GetSaving().RequestSaveLocal();
    run.PassFrames(1);
  }
  EXPECT_FALSE(told.empty());
}

TEST(Progress, IsOnDiskWhenThePlayerLeavesInTheFrameOfTheRequest) {
  CapturedLog log;
  for (const bool isClosed : {false, true}) {
    Profile profile;
    {
      GameRun run(profile);
      run.Get<ClassicModeProgress>().AddFoundIndex("countryside", 3);
      run.GetSaving().RequestSaveLocal();
      if (!isClosed) run.application.SetVisible(false);
      if (!isClosed) EXPECT_NE(profile.preferences.GetText("UserData").find("[3]"), std::string::npos);
    }
    EXPECT_NE(profile.preferences.GetText("UserData").find("[3]"), std::string::npos);
  }
}

TEST(Progress, KeepsWhatNoFeatureReads) {
  CapturedLog log;
  Profile profile;
  const std::string strange = R"({"UniqKey":"GardenUserData","Data":{"Roses":[1,2.5,3.0],"Name":"é\"","Last":null}})";
  profile.preferences.SetText("UserData", R"({"Containers":[)" + strange + "]}");
  for (int start = 0; start < 2; ++start) {
    GameRun run(profile);
    run.GetSaving().RequestSaveLocal();
  }
  EXPECT_NE(profile.preferences.GetText("UserData").find(strange), std::string::npos)
      << profile.preferences.GetText("UserData");
}

TEST(Progress, KeepsWhatANewerVersionOfTheGameHasWritten) {
  CapturedLog log;
  Profile profile;
  const auto write = [](std::string_view coin, std::string_view seasons, std::string_view found) {
    return fmt::format(R"({{"Containers":[{{"UniqKey":"CurrenciesStorageUserData","Data":{{"amounts":{{"Coin":)"
                       R"({{"Value":{},"HasValue":true}},"Moonstone":{{"Value":7,"HasValue":true}}}},)"
                       R"("SpawnedValuablesOnAllSeasons":{{"allValuables":{{}}}}}}}},)"
                       R"({{"UniqKey":"ClassicModeUserData","Data":{{"SeasonsProgress":{{"Seasons":[{{)"
                       R"("RecentEpisodeSettings":{{"GameModeType":0,"SeasonNumber":-1,"EpisodeNumber":4,"SeasonID":)"
                       R"("countryside"}},"FoundIndexes":[{}],"ExcludedHiddenBoostersIndexes":[],"Mood":"happy"}}],)"
                       R"("_lastEpisodePlayedSeasonID":"{}","Diary":["sunny"]}}}}}}]}})",
                       coin, found, seasons);
  };
  profile.preferences.SetText("UserData", write("5", "countryside", ""));
  GameRun run(profile);
  run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, 1);
  run.Get<ClassicModeProgress>().AddFoundIndex("countryside", 2);
  run.GetSaving().RequestSaveLocal();
  run.PassFrames(2);
  const std::string saved = profile.preferences.GetText("UserData"), expected = write("6", "countryside", "2");
  EXPECT_TRUE(saved.starts_with(expected.substr(0, expected.size() - 2))) << saved;
}

TEST(Progress, SurvivesAnUnreadableText) {
  CapturedLog log;
  Profile profile;
  {
    GameRun run(profile);
    run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, 9);
    run.GetSaving().RequestSaveLocal();
  }
  GameRun(profile).Get<Currencies>();
  for (const std::string damaged : {"{", "[]", "{}", R"({"Containers":[{"UniqKey":["?"]}]})"}) {
    profile.preferences.SetText("UserData", damaged);
    GameRun run(profile);
    EXPECT_EQ(run.Get<Currencies>().GetAmount(CurrencyType::Coin), 9) << damaged;
    EXPECT_EQ(profile.preferences.GetText("UserData.Unreadable"), damaged);
  }
}

TEST(Progress, LosesNoPartThatIsUnreadable) {
  CapturedLog log;
  Profile profile;
  profile.preferences.SetText("UserData", R"({"Containers":[{"UniqKey":"ClassicModeUserData","Data":[5]},)"
                                          R"({"UniqKey":"TimeUserData","Data":{"SecondsInGame":12.5}}]})");
  GameRun run(profile);
  run.GetSaving().RequestSaveLocal();
  run.PassFrames(2);
  EXPECT_EQ(run.Get<ClassicModeProgress>().GetMostRecentSeasonID(), "countryside");
  const std::string saved = profile.preferences.GetText("UserData");
  EXPECT_NE(saved.find(R"("Data":[5])"), std::string::npos);
  EXPECT_NE(saved.find("12.5"), std::string::npos);
}

/// Replaces a part of the saved text.
void Spoil(Profile& profile, std::string_view from, std::string_view to) {
  std::string text = profile.preferences.GetText("UserData");
  const size_t at = text.find(from);
  ASSERT_NE(at, text.npos) << text;
  profile.preferences.SetText("UserData", text.replace(at, from.size(), to));
}

TEST(Progress, TakesAnUnreadablePartFromTheKeptCopy) {
  CapturedLog log;
  Profile profile;
  for (int coins : {8, 1}) {
    GameRun run(profile);
    run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, coins);
    run.GetSaving().RequestSaveLocal();
  }
  // Each save after such a start must leave the kept copy alone.
  for (int start = 0; start < 3; ++start) {
    Spoil(profile, R"("Coin":{"Value":)", R"("Coin":{"Value":[])");
    GameRun run(profile);
    EXPECT_EQ(run.Get<Currencies>().GetAmount(CurrencyType::Coin), 8);
    run.GetSaving().RequestSaveLocal();
  }
}

TEST(Progress, MendsValuesThatCantBe) {
  CapturedLog log;
  Profile profile;
  {
    GameRun run(profile);
    run.Get<Currencies>().TryChangeAmount(CurrencyType::Coin, 5);
    run.Get<ClassicModeProgress>();
    run.GetSaving().RequestSaveLocal();
  }
  Spoil(profile, R"("Coin":{"Value":5)", R"("Coin":{"Value":-50)");
  Spoil(profile, R"("EpisodeNumber":1)", R"("EpisodeNumber":-3)");
  GameRun run(profile);
  EXPECT_EQ(run.Get<Currencies>().GetAmount(CurrencyType::Coin), 0);
  EXPECT_EQ(run.Get<ClassicModeProgress>().RecentEpisodeInSeason("countryside"), 1);
}

TEST(Progress, TellsOnceThatAnotherOneHasTakenItsPlace) {
  CapturedLog log;
  Profile profile;
  GameRun run(profile);
  int told = 0;
  auto onOverride = run.container.Get<IUserDataProvider<Currencies>>().OnDataOverride().Subscribe([&] { ++told; });
  run.Get<Currencies>();
  EXPECT_EQ(told, 0) << "it was only read";
  run.container.Get<IUserDataContainerBinder>().OverrideProviders({});
  EXPECT_EQ(told, 1);
}

struct SceneModel {
  int Visits = 0;
  BOOST_DESCRIBE_CLASS(SceneModel, (), (Visits), (), ())
};

TEST(Progress, OutlivesThePartsOfAScene) {
  CapturedLog log;
  Profile profile;
  GameRun run(profile);
  for (int visit = 1; visit <= 2; ++visit) {
    Container scene(&run.container);
    BindUserData<SceneModel>(scene, "SceneUserData");
    EXPECT_EQ(++scene.Get<IUserDataProvider<SceneModel>>().GetData().Visits, visit);
  }
  run.GetSaving().RequestSaveLocal();
  run.PassFrames(2);
  EXPECT_NE(profile.preferences.GetText("UserData").find(R"({"Visits":2})"), std::string::npos);
}

}  // namespace
}  // namespace game::player_data
