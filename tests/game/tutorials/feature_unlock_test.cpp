#include <fstream>
#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"
#include "game/tutorials/lessons/tutorial_puzzles_is_finished_provider.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "game/tutorials/unlocking/feature_unlock_provider.hpp"
#include "game/tutorials/unlocking/feature_unlock_tutorial.hpp"
#include "game/tutorials/unlocking/unlock_condition_texts.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/noted_windows.hpp"

namespace game::tutorials {
namespace {

struct Features final : Implements<data::ISheetDataProvider<FeatureUnlockConfigData>> {
  Features() {
    ReadJson(rows, R"({
      "1": {"Feature": "Journey", "LocalizationKey": "journey", "UnlockCondition": {"SeasonID": "countryside", "Episode": 3}, "IsEnabled": true},
      "2": {"Feature": "Task", "LocalizationKey": "task", "UnlockCondition": {"SeasonID": "countryside", "Episode": 3}, "IsEnabled": true},
      "3": {"Feature": "Events", "UnlockCondition": {"SeasonID": "countryside", "Episode": 1}, "IsEnabled": false},
      "4": {"Feature": "Collection", "UnlockCondition": {"SeasonID": "desert_city", "Episode": 1}, "IsEnabled": true}
    })");
  }
  const OrderedMap<std::string, FeatureUnlockConfigData>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, FeatureUnlockConfigData> rows;
};

/// Off, as the game's own settings have it.
struct Lessons final : Remote<FeatureUnlockTutorialRemoteModel> {
  Lessons() { model.IsForceTutorialEnabled = false; }
};

struct FeatureUnlockTest : testing::Test {
  FeatureUnlockTest() {
    run.Get<player_data::ClassicModeProgress>().SetRecentEpisodeInSeason(Episode(3));
    heard = run.container.Get<MessageBroker>().Receive<FeatureUnlockEvent>().Subscribe(
        [this](const FeatureUnlockEvent& event) {
          EXPECT_TRUE(features.IsUnlocked(event.Type));
          announced += event.Message + " " + std::string(event.GetNotificationPanel()) + "\n";
        });
  }
  static level::EpisodeSettings Episode(int number) { return {level::GameModeType::Classic, "countryside", number}; }
  static void Bind(Container& container) {
    container.Bind<MessageBroker>().Self();
    container.Bind<Features>().Interfaces();
    container.Bind<OneTimeEventsProvider>().Interfaces();
    container.Bind<Lessons>().Self().Interfaces();
    container.Bind<FeatureUnlockProvider>().Self().Interfaces();
  }

  player_data::Profile profile;
  player_data::GameRun run{profile, Bind};
  IFeatureUnlockProvider& features = run.container.Get<IFeatureUnlockProvider>();
  std::string announced;
  Subscription heard;
};

TEST_F(FeatureUnlockTest, OpensOnceItsLevelIsCompletedAndSaysSoOnce) {
  features.TryUnlockAllFeatures();
  EXPECT_FALSE(features.IsUnlocked(FeatureType::Journey)) << "level 3 is yet to be completed";
  EXPECT_EQ(announced, "");

  run.Get<player_data::ClassicModeProgress>().SetRecentEpisodeInSeason(Episode(4));
  EXPECT_TRUE(features.IsUnlocked(FeatureType::Journey));
  features.TryUnlockAllFeatures();
  features.TryUnlockAllFeaturesFromLobby();
  EXPECT_EQ(announced,
            "journey UnlockFeatureNotificationPanelView\n"
            "task UnlockFeatureNotificationPanelWithoutBackgroundView\n");

  run.Get<player_data::ClassicModeProgress>() = {};
  EXPECT_TRUE(features.IsUnlocked(FeatureType::Journey)) << "what was announced stays open";
  EXPECT_FALSE(features.IsUnlocked(FeatureType::Events)) << "switched off";
  EXPECT_FALSE(features.IsUnlocked(FeatureType::Collection)) << "of a season that the player doesn't have";
  EXPECT_FALSE(features.IsUnlocked(FeatureType::WheelOfFortune)) << "in no table";
}

TEST_F(FeatureUnlockTest, CanBeAskedForSeveral) {
  using enum FeatureType;
  run.Get<player_data::ClassicModeProgress>().SetRecentEpisodeInSeason(Episode(4));
  EXPECT_TRUE(features.IsUnlocked({Journey, Task}));
  EXPECT_FALSE(features.IsUnlocked({Journey, Events}));
  EXPECT_FALSE(features.IsUnlocked({}));
  EXPECT_TRUE(features.IsUnlockedAny({Journey, Events}));
  EXPECT_FALSE(features.IsUnlockedAny({Events}));
  EXPECT_FALSE(features.IsUnlockedAny({}));
  const auto& provider = run.container.Get<FeatureUnlockProvider>();
  EXPECT_EQ(provider.GetUnlockedFeatures(true), (std::vector{Journey, Task, Events})) << "also what is switched off";
  features.TryUnlockAllFeatures();
  EXPECT_EQ(provider.GetUnlockedFeatures(true), std::vector{Events});
  EXPECT_EQ(provider.GetUnlockedFeatures(false), (std::vector{Journey, Task, Events}));
}

TEST_F(FeatureUnlockTest, AlwaysHasAReasonWhyAFeatureIsLocked) {
  UiStage stage;
  Table<data::SeasonConfig> seasons;
  const UnlockConditionTexts texts(features, seasons, stage.texts);
  for (auto feature : {FeatureType::Journey, FeatureType::WheelOfFortune}) EXPECT_NE(texts.GetText(feature), "");
}

TEST_F(FeatureUnlockTest, LeavesTheWordsToTheLessonWhereThereIsOne) {
  run.container.Get<Lessons>().model.IsForceTutorialEnabled = true;
  features.TryUnlockAllFeatures();
  run.Get<player_data::ClassicModeProgress>().SetRecentEpisodeInSeason(Episode(4));
  features.TryUnlockAllFeatures();
  EXPECT_EQ(announced, " \n \n");
}

TEST_F(FeatureUnlockTest, SaysSoAlsoToWhoeverLeftRightAfterTheLevel) {
  for (int episode : {4, 5}) {
    run.Get<player_data::ClassicModeProgress>().SetRecentEpisodeInSeason(Episode(episode));
    run.GetSaving().RequestSaveLocal();
    run.PassFrames(2);
    player_data::GameRun next(profile, Bind);
    int count = 0;
    const auto heard =
        next.container.Get<MessageBroker>().Receive<FeatureUnlockEvent>().Subscribe([&](auto&) { ++count; });
    next.container.Get<IFeatureUnlockProvider>().TryUnlockAllFeatures();
    EXPECT_EQ(count, episode == 4 ? 2 : 0) << "it has opened long ago for whoever has played on";
  }
}

TEST_F(FeatureUnlockTest, TellsNobodyOfWhatTheyPlayAlready) {
  auto& messages = run.container.Get<MessageBroker>();
  std::map<FeatureType, std::function<bool()>> areNews;
  const auto kept = messages.Receive<FeatureUnlockEvent>().Subscribe(
      [&](const FeatureUnlockEvent& event) { areNews[event.Type] = event.GetIsNews(); });
  dynamic_cast<Features&>(run.container.Get<data::ISheetDataProvider<FeatureUnlockConfigData>>())
      .rows.at("3")
      .IsEnabled = true;
  run.Get<player_data::ClassicModeProgress>().SetRecentEpisodeInSeason(Episode(4));
  features.TryUnlockAllFeatures();
  messages.Publish(level::MessageEpisodeStarted(Episode(4)));
  EXPECT_TRUE(areNews.at(FeatureType::Events)());
  messages.Publish(level::MessageEpisodeStarted({level::GameModeType::Event, "WinterFair", 1}));
  EXPECT_FALSE(areNews.at(FeatureType::Events)());
  EXPECT_TRUE(areNews.at(FeatureType::Journey)());
}

TEST(OneTimeEvents, AreSavedWhenTheyHappen) {
  Saved<OneTimeEventsUserModel> events;
  Saves saves;
  OneTimeEventsProvider provider(events, saves);
  for (auto* id : {"JourneyUnlock", "JourneyUnlock", "TaskUnlock"}) provider.Complete(id);
  EXPECT_EQ(events.data.CompletedEvents, (std::vector<std::string>{"JourneyUnlock", "TaskUnlock"}));
  EXPECT_EQ(saves.count, 2);
}

/// What is open can be closed from afar, or by another progress.
struct OpenFeatures final : Implements<IFeatureUnlockProvider> {
  bool IsUnlocked(FeatureType) const override { return isOpen; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  bool isOpen = true;
};

struct EventDays final : Implements<events::ICurrentEventLaunchAvailability> {
  std::optional<std::string> CanLaunch() const override {
    return isOn ? std::optional<std::string>("WinterFair") : std::nullopt;
  }
  bool isOn = false;
};

TEST(FeatureUnlock, OneLessonWaitsAtHomeWhileItCanBeGiven) {
  using enum FeatureType;
  struct Case {
    std::string_view name;
    std::vector<FeatureType> opened;
    bool isOn, isSynced, hasEvent;
    std::optional<FeatureType> waits;
    bool isOpen = true;
  };
  for (const auto& [name, opened, isOn, isSynced, hasEvent, waits, isOpen] : {
           Case{"nothing new", {}, true, true, true, {}},
           Case{"the map", {Journey}, true, false, false, Journey},
           Case{"a notice is enough for the wheel", {Journey, WheelOfFortune}, true, true, true, Journey},
           Case{"the last one of several", {Journey, Collection}, true, true, true, Collection},
           Case{"tasks", {Task}, true, true, false, Task},
           Case{"tasks without a clock to trust", {Task}, true, false, false, {}},
           Case{"events", {Events}, true, true, true, Events},
           Case{"events on a day without any", {Events}, true, true, false, {}},
           Case{"switched off", {Journey}, false, true, true, {}},
           Case{"locked again", {Journey}, true, true, true, {}, false},
       }) {
    SCOPED_TRACE(name);
    UiStage stage;
    MessageBroker messages;
    core::ManualClock clock;
    EventDays events;
    OpenFeatures features;
    features.isOpen = isOpen;
    Remote<FeatureUnlockTutorialRemoteModel> config;
    ui::AlwaysQuiet quiet;
    NotedWindows windows;
    Bystanders bystanders;
    const auto start = [&] {
      auto lessons = std::make_unique<FeatureUnlockTutorial>(
          messages, stage.preferences, stage.world, config, features, clock, events,
          bystanders.Get<ui::INotificationPanelService>(), quiet, windows);
      lessons->Initialize();
      return lessons;
    };
    config.model.IsForceTutorialEnabled = isOn;
    clock.isSynced.Set(isSynced);
    events.isOn = hasEvent;
    {
      const auto lessons = start();
      for (auto feature : opened) messages.Publish(FeatureUnlockEvent(feature, ""));
    }
    EXPECT_EQ(start()->CheckAvailabilityAndClearOnDisabled(), waits) << "also after a restart";
  }
}

Json ReadContent(std::string_view name) {
  std::ifstream file(fmt::format("content/{}.json", name));
  return boost::json::parse(std::string(std::istreambuf_iterator(file), {}));
}

TEST(FeatureUnlock, LevelsLeadToOneNewThingAtHome) {
  OrderedMap<std::string, FeatureUnlockConfigData> rows;
  ReadJson(rows, boost::json::serialize(ReadContent("tables/FeatureUnlockConfigData").at("sheetData")));
  EXPECT_FALSE(rows.empty());
  std::set<std::pair<std::string, int>> levels;
  for (auto& [id, row] : rows)
    if (row.IsEnabled && FeatureUnlockTutorial::FindButton(row.Feature))
      EXPECT_TRUE(levels.emplace(row.UnlockCondition.SeasonID, row.UnlockCondition.Episode).second) << id;
}

TEST(FeatureUnlock, LevelsBringOneNewHelperAfterTheFirstLessons) {
  boosters::BoosterUnlockRemoteConfig config;
  ReadJson(config, boost::json::serialize(ReadContent("settings").at("booster_unlock_rules")));
  EXPECT_FALSE(config.ProgressionUnlockRules.empty());
  std::set<std::string> levels{"countryside_1", "countryside_2", "countryside_3", "countryside_4"};
  for (auto& rule : config.ProgressionUnlockRules)
    for (auto& level : rule.EpisodeSettings) EXPECT_TRUE(levels.insert(level.ToString()).second) << level.ToString();
}

TEST(LessonTexts, HaveTenWordsInASentence) {
  constexpr std::size_t kMost = 10;
  const auto isLesson = [](std::string_view key) {
    return key.starts_with("tut") || key.starts_with("info_") || key.starts_with("coin_market_tutorial") ||
           key.starts_with("collection_tip") || key.ends_with("notification_key");
  };
  int count = 0;
  for (std::string language : {"en", "de"})
    for (auto file : {"tutorials", "events", "collections", "notifications", "boosters"}) {
      const Json texts = ReadContent(fmt::format("texts/{}/{}", language, file));
      for (auto& [key, value] : texts.as_object()) {
        if (!isLesson(key)) continue;
        ++count;
        std::size_t words = 1;
        for (char letter : value.as_string()) {
          words = std::string_view(".!?:").find(letter) != std::string_view::npos ? 0 : words + (letter == ' ');
          EXPECT_LE(words, kMost) << language << " " << key;
        }
      }
    }
  EXPECT_GT(count, 100);
}

TEST_F(FeatureUnlockTest, CloseUpsAreTaughtOnceInTheFirstLevelThatHasOne) {
  const TutorialPuzzlesIsFinishedProvider closeUps(
      run.container.Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>(),
      run.container.Get<IOneTimeEventsProvider>());
  struct Case {
    int reached;
    bool hasFoundInside;
    int level;
    bool isTaught;
  };
  for (auto [reached, hasFoundInside, level, isTaught] :
       {Case{2, false, 2, false}, Case{3, false, 3, true}, Case{4, false, 3, false}, Case{3, true, 3, false}}) {
    auto& progress = run.Get<player_data::ClassicModeProgress>();
    progress = {};
    progress.SetRecentEpisodeInSeason(Episode(reached));
    progress.AddFoundIndex("countryside", 0);  // which may lie anywhere
    if (hasFoundInside) run.container.Get<IOneTimeEventsProvider>().Complete(kFirstFindInCloseUp);
    EXPECT_EQ(closeUps.NeedBeShownOnEpisode(Episode(level)), isTaught) << reached << " " << hasFoundInside;
  }
}

}  // namespace
}  // namespace game::tutorials
