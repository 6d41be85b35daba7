#include <gtest/gtest.h>

#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "tests/game/player_data/profile.hpp"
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
  for (int i = 0; i < 60; ++i) {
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

}  // namespace
}  // namespace game::player_data
