#include <gtest/gtest.h>
#include <random>
#include <set>

#include "engine/container/message_broker.hpp"
#include "game/core/api/time_user_model.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/cloud/account_deletion.hpp"
#include "game/player_data/cloud/progress_resolver.hpp"
#include "game/player_data/cloud/saved_game_frame.hpp"
#include "game/player_data/installers.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "services/device/local_device.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/game/player_data/watched_disk.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/noted_windows.hpp"

namespace game::player_data {
namespace {

/// What lies in the player's account.
struct Account {
  SavedGame game{"save_0", "", 0};
  std::string bytes;
  int commits = 0;
  SavedGameStatus status = SavedGameStatus::Success;
  /// It does what it's asked, but nobody hears of it.
  bool losesAnswers = false;
  double delay = 0;
  bool isDamaged = false, isSilent = false;
  /// What was saved under other names.
  std::map<std::string, std::string> others;
};

/// The account and everything else outside of the progress, as one device sees it.
struct Outside final : Extends<NotedWindows, ISavedGames, IInAppTime, platform::ISocialExtended,
                               ui::IWaitingScreenService, core::IGameStateMachine, core::ICurrentGameStateProvider> {
  explicit Outside(Account& account) : account(account) {}
  using NotedWindows::Open;

  const Property<bool>& IsSignedIn() const override { return isSignedIn; }
  Task<bool> SignIn() override { co_return isSignedIn.Get(); }
  Task<OpenedGame> Open(std::string name) override {
    co_return OpenedGame{account.status, name == "save_0" ? account.game : SavedGame{name}};
  }
  Task<ReadGame> Read(SavedGame game) override {
    co_return ReadGame{account.status, game.name == "save_0" ? account.bytes : account.others[game.name]};
  }
  Task<SavedGameStatus> Commit(SavedGame game, std::string bytes) override {
    if (account.delay > 0) co_await DelayReal(account.delay);
    if (game.name != "save_0") {
      account.others[game.name] = bytes;
      co_return account.status;
    }
    account.game = game;
    account.bytes = bytes;
    ++account.commits;
    co_return account.losesAnswers ? SavedGameStatus::TimeoutError : account.status;
  }
  Task<SavedGameStatus> Delete(SavedGame game) override {
    if (account.isDamaged) throw std::runtime_error("the platform is out of order");
    if (account.isSilent) co_await DelayReal(1e6);
    if (game.name != "save_0") {
      account.others[game.name] = "";
      co_return account.status;
    }
    if (account.status == SavedGameStatus::Success) account.game.description = account.bytes = "";
    co_return account.status;
  }

  int GetSeconds() const override { return seconds; }

  const Property<bool>& IsAuthenticated() const override { return isSignedIn; }
  Task<bool> Initialize() override { co_return isSignedIn.Get(); }
  void ShowAchievementsUI() override {}
  void ResetAllAchievements() override {}

  void ForceCloseAllOpenWindowsImmediately() override { payload.reset(); }

  bool IsOpen() const override { return false; }
  void Open(ui::WaitingScreenConfiguration screen) override { waiting = std::move(screen); }
  void Close() override {}

  void Enter(TypeKey, const std::function<void(core::IExitableState&)>&) override { hasRestarted = true; }
  TypeKey GetCurrentGameState() const override { return place; }
  TypeKey GetFutureGameState() const override { return place; }

  Account& account;
  Property<bool> isSignedIn{true};
  int seconds = 100;
  ui::WaitingScreenConfiguration waiting;
  bool hasRestarted = false;
  TypeKey place = KeyOf<core::ILoadLobbySceneState>();
  Scope scope;
};

/// A device of the player's. What it keeps outlives its runs.
struct Device {
  Device(Account& account, const std::string& id, Disk& disk = Disk::Real(), const Profile::Files& files = {})
      : profile(disk, files), outside(account) {
    world.Save("device", id);
    Start();
  }

  void Start() {
    run = nullptr;
    outside.payload.reset();
    outside.hasRestarted = false;
    run = std::make_unique<GameRun>(profile, [this](Container& container) {
      container.BindInstance(outside).Interfaces();
      container.BindInstance(std::make_unique<LocalDevice>(world, "Game", "1.0")).Interfaces();
      container.BindInstance(broker).Self();
      container.Install<CloudInstaller>();
    });
  }
  /// What happens when the lobby opens; or, without `onlyDeviceCheck`, when the very first level begins.
  void Resolve(bool onlyDeviceCheck = true) {
    auto task = run->container.Get<IProgressResolver>().RunResolutionAsync(onlyDeviceCheck);
    StepFrame();
    hasFailed = false;
    try {
      task.GetResult();
    } catch (const std::exception&) {
      hasFailed = true;
    }
  }
  void Play(int episodes) {
    for (; episodes > 0; --episodes) GetClassic().IncrementRecentEpisodeInSeason("countryside");
    run->GetSaving().RequestSave();
    run->PassFrames(2);
    StepFrame();
  }

  ClassicModeProgress& GetClassic() { return run->Get<ClassicModeProgress>(); }
  int GetEpisode() { return GetClassic().RecentEpisodeInSeason("countryside").value_or(0); }
  bool IsResolved() { return run->container.Get<IUserAuthenticationProvider>().GetModel().IsResolved.Get(); }
  /// Null unless the player is being asked.
  const CloudProgressChoice* GetChoice() const {
    auto* choice = std::any_cast<UIWindowCloudProgress::Payload>(&outside.payload);
    return choice ? choice->get() : nullptr;
  }
  void Keep(DataSource source) {
    const auto choice = std::any_cast<UIWindowCloudProgress::Payload>(outside.payload);
    choice->Keep(source);
    run->PassFrames(2);
    StepFrame();
  }

  void Buy(const std::string& transaction) { run->Get<PurchasesProgress>()._transactions[transaction] = "sw_pack_1"; }
  bool HasBought(const std::string& transaction) {
    const auto& purchases = run->Get<PurchasesProgress>();
    return purchases._transactions.contains(transaction) || purchases._owed.contains(transaction);
  }

  void DeleteAccount() {
    run->container.Get<AccountDeleteModalBehaviour>().Execute();
    std::any_cast<ui::ModalWindowPayload>(outside.payload).OnAccept();
  }

  Profile profile;
  LocalWorld world{profile.data, {}};
  Outside outside;
  MessageBroker broker;
  std::unique_ptr<GameRun> run;
  bool hasFailed = false;
};

struct CloudTest : testing::Test {
  CapturedLog log;
  Account account;
  Device phone{account, "phone"}, tablet{account, "tablet"};
};

TEST_F(CloudTest, GetsAProgressOnlyWhenItIsSettledThatThisOneCounts) {
  phone.Play(1);
  EXPECT_EQ(account.commits, 0);
  phone.Resolve();
  phone.Resolve(false);
  EXPECT_TRUE(phone.IsResolved());
  phone.Play(1);
  EXPECT_EQ(account.commits, 1) << "one for each save, however often it was settled";
  phone.Start();
  phone.Resolve();
  EXPECT_FALSE(phone.GetChoice());
}

/// The player has done something by then, and does nothing more.
TEST_F(CloudTest, GetsWhatWasSavedBeforeItHasAnswered) {
  phone.Resolve();
  phone.Play(1);
  phone.Start();
  phone.Play(2);
  phone.Resolve();
  phone.run->PassFrames(2);
  StepFrame();
  tablet.Resolve();
  ASSERT_TRUE(tablet.GetChoice());
  EXPECT_EQ(tablet.GetChoice()->Remote.EpisodesAmount, 3);
}

TEST_F(CloudTest, AsksWhichOfTwoDevicesCounts) {
  phone.Resolve();
  phone.Play(4);
  tablet.Play(1);
  tablet.Resolve();
  ASSERT_TRUE(tablet.GetChoice());
  EXPECT_EQ(tablet.GetChoice()->Local.EpisodesAmount, 1);
  EXPECT_EQ(tablet.GetChoice()->Remote.EpisodesAmount, 4);
  EXPECT_EQ(tablet.GetChoice()->Remote.GetInGameTimeFormatted(), "00:00:01:40");
  EXPECT_FALSE(tablet.IsResolved());
  tablet.Play(1);
  EXPECT_EQ(account.commits, 1) << "nothing is overwritten while the player thinks";

  tablet.Keep(DataSource::Remote);
  EXPECT_TRUE(tablet.outside.hasRestarted);
  tablet.Start();
  EXPECT_EQ(tablet.GetEpisode(), 5);
  tablet.Resolve();
  EXPECT_FALSE(tablet.GetChoice()) << "the player has answered that";
}

TEST_F(CloudTest, StaysAsItIsWhileThePlayerThinks) {
  phone.Resolve();
  phone.Play(2);
  account.status = SavedGameStatus::TimeoutError;
  phone.Play(1);
  account.status = SavedGameStatus::Success;
  const int commits = account.commits;
  phone.Resolve(false);
  ASSERT_TRUE(phone.GetChoice()) << "the player has asked for the older copy";
  phone.Play(1);
  EXPECT_EQ(account.commits, commits);
  phone.Keep(DataSource::Local);
  EXPECT_EQ(account.commits, commits + 1);
}

TEST_F(CloudTest, TakesTheDevicesOwnProgressWhenItIsChosen) {
  phone.Resolve();
  phone.Play(1);
  tablet.Play(2);
  tablet.Resolve();
  tablet.Keep(DataSource::Local);
  EXPECT_FALSE(tablet.outside.hasRestarted);
  EXPECT_EQ(account.commits, 2);

  phone.Play(1);
  EXPECT_EQ(account.commits, 2) << "the phone has not seen what the tablet wrote";
  EXPECT_FALSE(phone.IsResolved());
  phone.Resolve();
  ASSERT_TRUE(phone.GetChoice());
  EXPECT_EQ(phone.GetChoice()->Remote.EpisodesAmount, 2);
}

TEST_F(CloudTest, LeavesThePlayerWhatWasGotOnEitherDevice) {
  for (const DataSource kept : {DataSource::Local, DataSource::Remote}) {
    Account other;
    Device first{other, "first"}, second{other, "second"};
    first.Resolve();
    first.run->Get<LocationsRewardModel>().AddSeason("venice");
    first.Play(1);
    second.run->Get<LocationsRewardModel>().AddSeason("tokyo");
    second.Play(2);
    second.Resolve();
    second.Keep(kept);
    second.Start();
    for (auto season : {"tokyo", "venice"}) EXPECT_TRUE(second.run->Get<LocationsRewardModel>().Contains(season));
  }
}

/// What was paid for is the player's, also where nobody is asked.
TEST_F(CloudTest, KeepsWhatWasPaidWhenTheReinstalledGameIsJustAsFar) {
  phone.Resolve();
  phone.Buy("t1");
  phone.Play(3);
  Device reinstalled(account, "phone");
  reinstalled.outside.isSignedIn.Set(false);
  reinstalled.Start();
  reinstalled.Resolve();
  reinstalled.Play(3);
  reinstalled.outside.isSignedIn.Set(true);
  StepFrame();
  EXPECT_FALSE(reinstalled.GetChoice());
  EXPECT_TRUE(reinstalled.HasBought("t1"));
}

/// The copy may come from another version of the game.
TEST_F(CloudTest, KeepsWhatWasPaidHereWhenTheOtherRecordOfItIsUnreadable) {
  phone.Resolve();
  phone.Buy("t1");
  phone.Play(3);
  std::string text = UnwrapSavedGame(account.bytes);
  const std::string good = R"("_transactions":{)";
  ASSERT_NE(text.find(good), text.npos) << text;
  account.bytes = WrapSavedGame(text.replace(text.find(good), good.size(), R"("_transactions":7,"others":{)"));
  tablet.Buy("t2");
  tablet.Play(1);
  tablet.Resolve();
  tablet.Keep(DataSource::Remote);
  tablet.Start();
  EXPECT_TRUE(tablet.HasBought("t2"));
}

/// The player has kept this device's progress, and the game is killed at any moment after that.
TEST_F(CloudTest, KeepsWhatWasPaidOnBothDevicesWhateverWasWritten) {
  phone.Resolve();
  phone.Buy("there");
  phone.Play(3);
  WatchedDisk disk;
  std::vector<std::pair<Profile::Files, Account>> states;
  {
    Device device(account, "other", disk);
    device.Buy("here");
    device.Play(5);
    device.profile.preferences.Flush();
    device.Resolve();
    disk.crashes.clear();
    std::any_cast<UIWindowCloudProgress::Payload>(device.outside.payload)->Keep(DataSource::Local);
    for (int frame = 0; frame < 5; ++frame) {
      device.profile.preferences.Flush();
      for (auto& files : std::exchange(disk.crashes, {})) states.emplace_back(files, account);
      device.run->PassFrames(1);
      StepFrame();
    }
  }
  ASSERT_GE(states.size(), 6u);
  for (auto& [files, there] : states) {
    account = there;
    Device device(account, "other", Disk::Real(), files);
    const bool hasBoth = device.HasBought("here") && device.HasBought("there");
    device.Resolve();
    ASSERT_NE(device.GetChoice() != nullptr, hasBoth) << "the player is asked again, or has all";
    if (!hasBoth) device.Keep(DataSource::Local);
    EXPECT_TRUE(device.HasBought("here") && device.HasBought("there"));
  }
}

TEST_F(CloudTest, IsUndecidedWhileThePlayerIsSignedOut) {
  phone.Resolve();
  phone.Play(6);
  Device reinstalled(account, "phone");
  reinstalled.outside.isSignedIn.Set(false);
  reinstalled.Start();
  reinstalled.outside.seconds = 5;
  reinstalled.Resolve(false);
  reinstalled.Play(0);
  EXPECT_EQ(account.commits, 1);
  EXPECT_FALSE(reinstalled.IsResolved());

  reinstalled.outside.isSignedIn.Set(true);
  StepFrame();
  EXPECT_TRUE(reinstalled.GetChoice());
}

TEST_F(CloudTest, AsksNobodyAmidALevelWhoSignsInLate) {
  phone.Resolve();
  phone.Play(6);
  tablet.outside.isSignedIn.Set(false);
  tablet.Start();
  tablet.Resolve();
  tablet.outside.place = KeyOf<core::ILoadGameSceneState>();
  tablet.outside.isSignedIn.Set(true);
  StepFrame();
  tablet.Play(1);
  EXPECT_FALSE(tablet.GetChoice());
  EXPECT_EQ(account.commits, 1) << "nothing is overwritten until the player has chosen";
  tablet.outside.place = KeyOf<core::ILoadLobbySceneState>();
  tablet.Resolve();
  EXPECT_TRUE(tablet.GetChoice());
}

TEST_F(CloudTest, AsksAfterAReinstallThoughTheDeviceIsTheSame) {
  phone.Resolve();
  phone.Play(6);
  for (const int episodes : {0, 8}) {
    Device reinstalled(account, "phone");
    reinstalled.Play(episodes);
    reinstalled.Resolve();
    EXPECT_TRUE(reinstalled.GetChoice()) << episodes;
  }
}

TEST_F(CloudTest, NeverAsksAboutAnOlderCopyOfTheSameProgress) {
  phone.Resolve();
  phone.Play(1);
  account.losesAnswers = true;
  phone.Play(1);
  account.losesAnswers = false;
  phone.Play(1);
  EXPECT_FALSE(phone.GetChoice());
  EXPECT_EQ(account.commits, 3);
  account.status = SavedGameStatus::TimeoutError;
  phone.Play(1);
  account.status = SavedGameStatus::Success;
  phone.Start();
  phone.Resolve();
  EXPECT_FALSE(phone.GetChoice());
  EXPECT_TRUE(phone.IsResolved());
}

TEST_F(CloudTest, IsNeverOverwrittenWhenItCantBeAsked) {
  phone.Resolve();
  phone.Play(3);
  account.status = SavedGameStatus::TimeoutError;
  tablet.Resolve();
  EXPECT_TRUE(tablet.hasFailed);
  EXPECT_FALSE(tablet.IsResolved());
  account.status = SavedGameStatus::Success;
  tablet.Play(1);
  EXPECT_EQ(account.commits, 1);
}

TEST_F(CloudTest, AsksWhoseProgressItIsWhenNobodyKnowsWhoWroteIt) {
  phone.Resolve();
  phone.Play(3);
  for (auto description : {"?", ""}) {
    account.game.description = description;
    tablet.Start();
    tablet.Resolve();
    ASSERT_TRUE(tablet.GetChoice()) << description;
  }
  tablet.Keep(DataSource::Remote);
  EXPECT_EQ(tablet.GetEpisode(), 4);
}

TEST_F(CloudTest, SetsAnUnreadableCopyAsideAndGoesOn) {
  phone.Resolve();
  phone.Play(3);
  const Account intact = account;
  const std::function<void()> faults[]{[&] { account.bytes.pop_back(); }, [&] { account.bytes = WrapSavedGame("{}"); }};
  for (auto& spoil : faults) {
    account = intact;
    spoil();
    const std::string spoilt = account.bytes;
    tablet.Start();
    tablet.Resolve();
    EXPECT_TRUE(tablet.IsResolved());
    EXPECT_EQ(account.others["save_0_unreadable_1"], spoilt);
    tablet.Play(1);
    EXPECT_EQ(account.commits, 2) << "a new copy";
  }
}

TEST_F(CloudTest, LosesOnlyTheRecordThatIsUnreadable) {
  phone.Resolve();
  phone.run->Get<core::TimeUserModel>().SecondsInGame = 5000;
  phone.run->Get<tutorials::OneTimeEventsUserModel>().CompletedEvents.push_back("party");
  phone.Play(3);
  std::string text = UnwrapSavedGame(account.bytes);
  const std::string good = R"("party"])";
  ASSERT_NE(text.find(good), text.npos) << text;
  account.bytes = WrapSavedGame(text.replace(text.find(good), good.size(), R"("party"],"CompletedEvents":7)"));
  tablet.Resolve();
  tablet.Keep(DataSource::Remote);
  EXPECT_TRUE(tablet.outside.hasRestarted);
  tablet.Start();
  EXPECT_EQ(tablet.GetEpisode(), 4);
  EXPECT_FALSE(tablet.run->Get<tutorials::OneTimeEventsUserModel>().IsCompleted("party"));
}

/// What was ever done in a progress.
using History = std::set<std::string>;

History GetHistory(Device& device) {
  const auto& events = device.run->Get<tutorials::OneTimeEventsUserModel>().CompletedEvents;
  return {events.begin(), events.end()};
}

History GetHistory(const Account& account, Device& reader) {
  if (account.bytes.empty()) return {};
  auto& serialization = reader.run->container.Get<IUserDataSerializationService>();
  const auto progress = serialization.Deserialize(UnwrapSavedGame(account.bytes), ProgressSourceType::Cloud);
  const auto events =
      FromJson<tutorials::OneTimeEventsUserModel>(progress.Containers.at("OneTimeEventsUserData")).CompletedEvents;
  return {events.begin(), events.end()};
}

TEST(CloudCopy, LosesOnlyWhatThePlayerGivesUp) {
  CapturedLog log;
  for (unsigned seed = 0; seed < 15; ++seed) {
    std::mt19937 dice(seed);
    const auto happens = [&](unsigned oneIn) { return dice() % oneIn == 0; };
    Account account;
    Device phone{account, "phone"}, tablet{account, "tablet"};
    History givenUp;
    for (int minute = 0; minute < 60; ++minute) {
      Device& device = happens(2) ? phone : tablet;
      if (happens(8)) device.Start();
      device.run->clock.now = device.run->clock.now.Date().AddMinutes(minute);
      const History before = GetHistory(account, device);

      if (happens(6)) account.status = happens(3) ? SavedGameStatus::TimeoutError : SavedGameStatus::Success;
      if (happens(6)) account.losesAnswers = happens(3);
      if (happens(6)) device.outside.isSignedIn.Set(!happens(3));
      if (happens(2)) device.Resolve(happens(2));
      if (device.GetChoice() && happens(2)) {
        const DataSource kept = happens(2) ? DataSource::Local : DataSource::Remote;
        givenUp.merge(kept == DataSource::Local ? History(before) : GetHistory(device));
        device.Keep(kept);
        if (device.outside.hasRestarted) device.Start();
      }
      device.run->Get<tutorials::OneTimeEventsUserModel>().MarkCompleted(std::to_string(minute));
      device.Play(1);

      History there = GetHistory(account, device);
      there.insert(givenUp.begin(), givenUp.end());
      ASSERT_TRUE(std::ranges::includes(there, before)) << "seed " << seed << ", minute " << minute;
    }
  }
}

TEST_F(CloudTest, HoldsTheTextInAPublishedFrame) {
  using namespace std::literals;
  EXPECT_EQ(WrapSavedGame("abc"), "\0\1\0\0\0\xff\xff\xff\xff\1\0\0\0\0\0\0\0\6\1\0\0\0\3abc\x0b"sv);
  for (const std::size_t length : {0, 1, 127, 128, 200, 70000}) {
    const std::string text(length, 'x');
    EXPECT_EQ(UnwrapSavedGame(WrapSavedGame(text)), text);
  }
  EXPECT_EQ(WrapSavedGame(std::string(200, 'x')).substr(22, 2), "\xc8\x01");
  EXPECT_ANY_THROW(UnwrapSavedGame(""));
}

TEST_F(CloudTest, IsGoneWithTheAccount) {
  phone.Resolve();
  phone.Play(3);
  phone.run->Get<LocationsRewardModel>().AddSeason("venice");
  for (int i = 0; i < 2; ++i) {
    account.bytes = "nobody can read this";
    phone.Resolve();
    phone.Play(1);
  }
  EXPECT_EQ(account.others["save_0_unreadable_2"], "nobody can read this");
  account.delay = 0.25;
  phone.Play(1);
  phone.DeleteAccount();
  for (int i = 0; i < 5; ++i) phone.Play(1);
  EXPECT_TRUE(phone.outside.hasRestarted);
  EXPECT_EQ(account.bytes, "");
  for (auto& [name, bytes] : account.others) EXPECT_EQ(bytes, "") << name;
  phone.Start();
  EXPECT_EQ(phone.GetEpisode(), 1);
  EXPECT_TRUE(phone.run->Get<LocationsRewardModel>().SeasonsIDs.empty());
}

TEST_F(CloudTest, IsGoneLaterWhenTheAccountDidntAnswer) {
  for (const bool hasOtherDevicePlayed : {false, true}) {
    phone.Resolve();
    phone.Play(3);
    account.status = SavedGameStatus::InternalError;
    for (int time = 0; time < 2; ++time) {  // who doubts that it has worked
      phone.DeleteAccount();
      StepFrame();
      phone.Start();
    }
    account.status = SavedGameStatus::Success;
    if (hasOtherDevicePlayed) {
      tablet.Resolve();
      tablet.Keep(DataSource::Remote);
      tablet.Start();
      tablet.Resolve();
      tablet.Play(1);
    }
    phone.Start();
    phone.Resolve(false);
    EXPECT_EQ(phone.GetChoice() != nullptr, hasOtherDevicePlayed) << "only another device's progress is offered";
    EXPECT_EQ(account.bytes.empty(), !hasOtherDevicePlayed);
  }
}

TEST_F(CloudTest, KeepsNobodyFromDeletingWhatTheDeviceHas) {
  for (bool Account::* fault : {&Account::isDamaged, &Account::isSilent}) {
    phone.Play(3);
    account.*fault = true;
    phone.DeleteAccount();
    const double longestWait = phone.outside.waiting.AutoCloseDelay;
    double passed = 0;
    for (; !phone.outside.hasRestarted && passed < 100; ++passed) StepFrame(1);
    EXPECT_LT(passed, longestWait) << "the player could go on playing";
    phone.Start();
    EXPECT_EQ(phone.GetEpisode(), 1);
    account.*fault = false;
  }
}

}  // namespace
}  // namespace game::player_data
