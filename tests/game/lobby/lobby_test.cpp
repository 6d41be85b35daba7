#include <gtest/gtest.h>

#include "game/core/api/lobby_payload.hpp"
#include "game/lobby/api/alerts_once.hpp"
#include "game/lobby/navigation/lobby_model.hpp"
#include "game/lobby/news/news.hpp"
#include "game/lobby/seasons/completed_seasons.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"

namespace game::lobby {
namespace {

// ---- tabs

struct Tab final : Implements<ILobbyTab> {
  explicit Tab(LobbyScreenType type) : type(type) {}
  LobbyScreenType GetType() const override { return type; }
  std::string_view GetTitle() const override { return {}; }
  std::string_view GetIcon() const override { return {}; }
  std::string_view GetScreen() const override { return {}; }
  Task<bool> Prepare(Token) override { return prepared.GetTask(); }
  LobbyScreenType type;
  Completion<bool> prepared;
};

struct List final : Implements<IHomeList> {
  explicit List(HomeScreenType type) : type(type) {}
  HomeScreenType GetType() const override { return type; }
  std::string_view GetTitle() const override { return {}; }
  std::string_view GetScreen() const override { return {}; }
  HomeScreenType type;
};

struct LobbyTabs : testing::Test {
  UILobbyModel& Open(std::string_view footer) {
    ReadJson(remote.model, footer);
    return *(model = std::make_unique<UILobbyModel>(All<ILobbyTab>({&home, &shop, &journey}),
                                                    All<IHomeList>({&daily, &premium, &classic}), remote, lists));
  }
  static auto To(LobbyScreenType screen) { return std::make_shared<core::LobbySceneStatePayload>(screen); }

  Tab home{LobbyScreenType::Home}, shop{LobbyScreenType::Shop}, journey{LobbyScreenType::Journey};
  List classic{HomeScreenType::Classic}, premium{HomeScreenType::Premium}, daily{HomeScreenType::Daily};
  Remote<data::UILobbyFooterViewRemoteModel> remote;
  Remote<data::HomeScreenNavigationRemoteModel> lists;
  std::unique_ptr<UILobbyModel> model;
};

TEST_F(LobbyTabs, StandInTheRemoteOrderWithoutThoseThatNobodyKnows) {
  const CapturedLog log;
  auto& lobby = Open(R"({"Order": ["Journey", "Balloons", "Events", 2, 77, "Home"]})");
  EXPECT_EQ(lobby.GetTabs(), (std::vector<ILobbyTab*>{&journey, &home}));
  EXPECT_EQ(log.entries.size(), 1u) << log.GetText();  // a number may be a newer version's
}

TEST_F(LobbyTabs, OfHomeStandInTheirOwnOrder) {
  ReadJson(lists.model, R"({"Data": [2, 0]})");
  EXPECT_EQ(Open("{}").GetLists(), (std::vector<IHomeList*>{&classic, &daily}));
}

TEST_F(LobbyTabs, OpenWhereThePlayerIsLed) {
  struct Case {
    std::string footer;
    LobbyScreenType to, opened;
  };
  using enum LobbyScreenType;
  for (auto& [footer, to, opened] : {Case{R"({"Default": "Shop", "Order": ["Home", "Shop"]})", None, Shop},
                                     Case{R"({"Default": "Shop", "Order": ["Home", "Shop"]})", Home, Home},
                                     Case{R"({"Default": "Shop", "Order": ["Home", "Shop"]})", Events, Shop},
                                     Case{R"({"Default": "Events", "Order": ["Home", "Shop"]})", None, Home},
                                     Case{R"({"Order": []})", Home, None}}) {
    auto& lobby = Open(footer);
    lobby.NavigateTo(To(to));
    EXPECT_EQ(lobby.GetScreen().Get(), opened) << footer;
  }
}

TEST_F(LobbyTabs, TheOnePressedLastOpens) {
  auto& lobby = Open(R"({"Order": ["Home", "Shop", "Journey"]})");
  lobby.NavigateTo(To(LobbyScreenType::Home));
  for (Tab* tab : {&shop, &journey}) lobby.Enter(*tab, [&lobby, tab] { lobby.Open(tab->type); });
  EXPECT_EQ(lobby.GetPreparing().Get(), &journey);
  shop.prepared.Set(true);
  Pump();
  EXPECT_EQ(lobby.GetScreen().Get(), LobbyScreenType::Home);
  journey.prepared.Set(false);
  Pump();
  EXPECT_EQ(lobby.GetScreen().Get(), LobbyScreenType::Home) << "it doesn't let the player in";
  EXPECT_EQ(lobby.GetPreparing().Get(), nullptr);
}

TEST_F(LobbyTabs, PrepareAlsoForWhoIsLedThere) {
  auto& lobby = Open(R"({"Order": ["Home", "Shop"]})");
  lobby.NavigateTo(To(LobbyScreenType::Home));
  lobby.NavigateTo(To(LobbyScreenType::Shop));
  EXPECT_EQ(lobby.GetScreen().Get(), LobbyScreenType::Home);
  shop.prepared.Set(true);
  Pump();
  EXPECT_EQ(lobby.GetScreen().Get(), LobbyScreenType::Shop);
}

TEST(Alerts, MayComeOnceOnADeviceOrOnceInASession) {
  struct Sessions final : Implements<core::ISessionCountProvider> {
    int GetSessionCount() const override { return count; }
    int count = 1;
  } sessions;
  UiStage stage;
  AppLifeAccess device("map", stage.preferences);
  SingleSessionAccess session("shop", stage.preferences, sessions);
  EXPECT_FALSE(device.HasRaisedWhileAppLife() || session.HasRaisedWhileSession());
  device.OnRemovedWhileSession();
  session.OnRemovedWhileSession();
  EXPECT_TRUE(device.HasRaisedWhileAppLife() && session.HasRaisedWhileSession());
  ++sessions.count;
  EXPECT_TRUE(device.HasRaisedWhileAppLife());
  EXPECT_FALSE(session.HasRaisedWhileSession());
}

// ---- completed seasons

struct Features final : Implements<tutorials::IFeatureUnlockProvider> {
  bool IsUnlocked(tutorials::FeatureType) const override { return isUnlocked; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  bool isUnlocked = false;
};

/// Nobody collects anything, unless the test names a season.
struct Collections final : Implements<collections::ICollectionsStatus> {
  bool IsSeasonWithActiveNonChargedCollection(std::string_view season) const override { return season == active; }
  bool IsAnythingMissing(std::string_view season) const override { return season == active; }
  std::string_view active;
};

/// The second season opens after episode 2 of the first.
struct CompletedSeasonsTest : testing::Test {
  CompletedSeasonsTest() { access.Initialize(); }
  void PlayEpisode(int number) {
    stage.GetProgress().SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", number});
    stage.broker.Publish(level::MessageEpisodeStarted({level::GameModeType::Classic, "countryside", number}));
  }
  void SetRule(CompletedSeasonLockerType type) { rule.model.CompletedSeasonLockerType = type; }

  level::LevelStage stage;
  Remote<CompletedSeasonAccessRemoteModel> rule;
  Features features;
  Saved<CompletedSeasonsUserModel> starts;
  Collections collections;
  ClassicSeasonCompletionProvider completion{stage.seasons, stage.classic,
                                             Lazy<collections::ICollectionsStatus>(collections)};
  CompletedSeasonsEpisodesAccessProvider access{stage.broker, completion,  rule,       features,
                                                starts,       stage.saves, collections};
};

TEST_F(CompletedSeasonsTest, AreThoseThatHaveOpenedTheNextOne) {
  PlayEpisode(2);
  EXPECT_FALSE(completion.AllEpisodesToUnlockNextSeasonPassed("countryside"));
  PlayEpisode(3);
  EXPECT_TRUE(completion.AllEpisodesToUnlockNextSeasonPassed("countryside"));
  EXPECT_FALSE(completion.AllEpisodesToUnlockNextSeasonPassed("fireside")) << "the last one";
  stage.seasons.seasons[1].ContentStatus = data::ContentStatus::Preview;
  EXPECT_FALSE(completion.AllEpisodesToUnlockNextSeasonPassed("countryside")) << "nobody can go on";
}

TEST_F(CompletedSeasonsTest, LeadToTheFirstOneWithSomethingNew) {
  EXPECT_EQ(completion.GetSeasonToPlay(), "countryside");
  stage.GetProgress().AddSeasonIfNotExists(level::GameModeType::Classic, "fireside");
  PlayEpisode(3);
  EXPECT_EQ(completion.GetSeasonToPlay(), "countryside") << "its last episode is new, though the next one is open";
  PlayEpisode(4);
  EXPECT_EQ(completion.GetSeasonToPlay(), "fireside");
  EXPECT_TRUE(completion.HasNewEpisodes());
}

TEST_F(CompletedSeasonsTest, ComeAgainInTurnOnceAllIsPlayed) {
  stage.GetProgress().AddSeasonIfNotExists(level::GameModeType::Classic, "fireside");
  std::string played;
  const auto play = [&](int levels) {
    for (; levels > 0; --levels) {
      const std::string season = completion.GetSeasonToPlay();
      played += season[0];
      stage.GetProgress().IncrementRecentEpisodeInSeason(season);
    }
    return std::exchange(played, {});
  };
  EXPECT_EQ(play(6), "cccfff");
  EXPECT_FALSE(completion.HasNewEpisodes());
  EXPECT_EQ(play(7), "cccfffc");
  collections.active = "fireside";
  EXPECT_EQ(play(5), "fffff") << "pieces of a collection lie there";
  collections.active = "";
  EXPECT_EQ(play(9), "cccccfccc") << "the one that was played through least often";
}

TEST_F(CompletedSeasonsTest, WaitForTheirFeature) {
  SetRule(CompletedSeasonLockerType::LevelProgress);
  PlayEpisode(2);
  EXPECT_EQ(access.WithLockedNextEpisodes("countryside"), std::nullopt);
  PlayEpisode(3);
  EXPECT_EQ(access.WithLockedNextEpisodes("countryside"), CompletedSeasonLockerType::LevelProgress);
  collections.active = "countryside";
  EXPECT_EQ(access.WithLockedNextEpisodes("countryside"), std::nullopt) << "its last items couldn't be found";
  collections.active = "";
  features.isUnlocked = true;
  EXPECT_EQ(access.WithLockedNextEpisodes("countryside"), std::nullopt);
}

TEST_F(CompletedSeasonsTest, CanBePlayedOnceADay) {
  SetRule(CompletedSeasonLockerType::Daily);
  PlayEpisode(2);
  stage.GetProgress().SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", 3});
  EXPECT_EQ(access.WithLockedNextEpisodes("countryside"), std::nullopt) << "it wasn't completed when it was started";
  PlayEpisode(3);
  EXPECT_EQ(access.WithLockedNextEpisodes("countryside"), CompletedSeasonLockerType::Daily);
  bool isLockedWhenTold = true;
  auto told = stage.broker.Receive<MessageCompletedSeasonsNeedCheckUpdate>().Subscribe(
      [&](auto&) { isLockedWhenTold = access.WithLockedNextEpisodes("countryside").has_value(); });
  access.OnNewDay();
  EXPECT_FALSE(isLockedWhenTold);
}

// ---- news

TEST(News, OpenOnceForEachDayOfTheirChange) {
  player_data::Profile profile;
  NotedWindows windows;
  Remote<NewsMessagesRemoteModel> remote;
  NewsController news(windows, remote, profile.preferences);
  remote.model.LastUpdate = DateTime(2024, 3, 15, 8, 0, 0);
  const auto areShown = [&] {
    windows.opened.clear();
    const Task<> task = news.TryOpenNewsWindow();
    windows.gone.Set(true);
    StepFrame();
    return !windows.opened.empty();
  };
  EXPECT_FALSE(areShown()) << "there are none";
  remote.model.Messages.emplace_back();
  windows.isBusy = true;
  EXPECT_FALSE(areShown());
  windows.isBusy = false;
  EXPECT_TRUE(areShown()) << "they weren't seen before";
  remote.model.LastUpdate = DateTime(2024, 3, 15, 20, 0, 0);
  EXPECT_FALSE(areShown());
  remote.model.LastUpdate = DateTime(2024, 3, 14);
  EXPECT_TRUE(areShown());
}

}  // namespace
}  // namespace game::lobby
