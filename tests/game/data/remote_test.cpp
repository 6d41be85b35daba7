#include <gtest/gtest.h>
#include <regex>
#include <set>

#include "engine/async/waits.hpp"
#include "engine/files/disk.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/data/remote/remote_balance_service.hpp"
#include "game/data/remote/remote_config_fetcher.hpp"
#include "game/data/remote/version.hpp"
#include "game/devtools/login/login_installer.hpp"
#include "services/crash_reports/local_crash_reports.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/game/data/data_stage.hpp"
#include "tests/services/local_world.hpp"

namespace game::data {
namespace {

using Bundle = LevelCompleteIncentivizedRemoteConfig;
constexpr auto kRemoteKey = "sw_prod_level_complete_consumable_bundle";
constexpr auto kKeptKey = "games.zelmor.cache.level_complete_consumable_bundle";

TEST(RemoteModels, TakeTheNewestReadableValue) {
  struct Case {
    std::string remote, kept, product;
    bool isKept;
  };
  auto value = [](std::string version, std::string product) {
    return fmt::format(R"({{"Version":"{}","ProductId":"{}"}})", version, product);
  };
  const Case cases[]{
      {"", "", "sw_pack_1", false},
      {"", value("9.0", "kept"), "sw_pack_1", false},
      {"null", value("9.0", "kept"), "sw_pack_1", false},
      {"{\"IsEnabled\":", value("9.0", "kept"), "kept", false},
      {R"({"IsEnabled":"perhaps"})", "", "sw_pack_1", false},
      {value("0.0.1", "remote"), "", "remote", true},
      {value("0.0.1", "remote"), "{broken", "remote", true},
      {value("0.0.2", "remote"), value("0.0.1", "kept"), "remote", true},
      {value("0.0.1", "remote"), value("0.0.1", "kept"), "kept", false},
      {value("1.0", "remote"), value("1.0.0", "kept"), "kept", false},
      {value("0.0.10", "remote"), value("0.0.9", "kept"), "remote", true},
      {value("new", "remote"), value("0.0.1", "kept"), "kept", false},
      {value("0.0.2", "remote"), value("old", "kept"), "remote", true},
      {value("new", "remote"), value("", "kept"), "remote", true},
  };
  for (auto& [remote, kept, product, isKept] : cases) {
    DataStage stage;
    stage.configuration.values[kRemoteKey] = remote;
    stage.preferences.SetText(kKeptKey, kept);
    EXPECT_EQ(stage.GetModel<Bundle>().ProductId, "sw_pack_1") << "before its stage";
    stage.RunRemoteFetchedStage();
    EXPECT_EQ(stage.GetModel<Bundle>().ProductId, product) << remote << " against " << kept;
    EXPECT_EQ(stage.preferences.GetText(kKeptKey) != kept, isKept) << remote << " against " << kept;
  }
}

/// Those of features that nobody has built yet.
const std::set<std::string> kModelsWithoutFeature{"completed_season_access", "energy_feature_status"};

TEST(RemoteModels, AreAllKnownToTheGame) {
  WholeGame game;
  // What they are read with comes from outside.
  TestConfiguration configuration;
  core::BuildSettings settings;
  LocalWorldFixture outside;
  LocalCrashReports crashReports{outside.world};
  game.project.BindInstance(crashReports).Interfaces();
  game.project.BindInstance(configuration).Interfaces();
  game.project.BindInstance(settings).Self();
  game.project.Install<devtools::LoginInstaller>();  // only testers have one
  std::set<std::string> known = kModelsWithoutFeature;
  for (auto* model : game.project.GetAll<IRemoteModel>()) known.emplace(model->GetKey());

  const std::regex key(R"re(kKey = "(\w+)")re");
  for (auto& entry : std::filesystem::recursive_directory_iterator("game")) {
    if (entry.path().extension() != ".hpp") continue;
    const std::string text = Disk::Real().Read(entry.path()).value();
    for (std::sregex_iterator match(text.begin(), text.end(), key), end; match != end; ++match)
      EXPECT_TRUE(known.contains((*match)[1])) << (*match)[1];
  }
  const Json decided = boost::json::parse(Disk::Real().Read("content/settings.json").value());
  for (auto& setting : decided.as_object()) EXPECT_TRUE(known.contains(setting.key())) << setting.key();
}

TEST(RemoteModels, OfDevelopersHaveValuesOfTheirOwn) {
  DataStage stage;
  auto& keys = stage.container.Get<IGenericKeyFactory>();
  EXPECT_EQ(keys.Create("wof"), "sw_prod_wof");
  stage.settings.WithDebugFeat = true;
  EXPECT_EQ(keys.Create("wof"), "sw_dev_wof");
  stage.settings.IsDebugRunningOnProduction = true;
  EXPECT_EQ(keys.Create("wof"), "sw_prod_wof");
}

TEST(RemoteConfiguration, KeepsOldValuesUnlessThereAreNewerOnes) {
  struct Case {
    std::string savedText;
    float savedVersion;
    std::string remoteVersion;
    FetchStatus status;
    std::string text;
    float version;
  };
  const Case cases[]{
      {"", 0, "1", FetchStatus::Success, "new", 1},        {"old", 2, "2", FetchStatus::Success, "old", 2},
      {"old", 2, "3.5", FetchStatus::Success, "new", 3.5}, {"", 0, "", FetchStatus::Success, "location", 1},
      {"", 0, "9", FetchStatus::Failure, "location", 1},   {"old", 2, "9", FetchStatus::Failure, "old", 2},
  };
  for (auto& [savedText, savedVersion, remoteVersion, status, text, version] : cases) {
    DataStage stage;
    if (!savedText.empty()) {
      stage.preferences.SetText("sw_p_rvboost", savedText);
      stage.preferences.SetFloat("sw_remote_version", savedVersion);
    }
    stage.configuration.status = status;
    stage.configuration.values["sw_p_rvboost"] = "new";
    stage.configuration.values["sw_remote_version"] = remoteVersion;
    const Task<> fetch = stage.container.Get<IRemoteConfigFetcher>().FetchAsync();
    Pump();
    EXPECT_TRUE(fetch.IsDone());
    EXPECT_EQ(stage.preferences.GetText("sw_p_rvboost"), text) << remoteVersion;
    EXPECT_EQ(stage.preferences.GetFloat("sw_remote_version"), version) << remoteVersion;
  }
}

TEST(RemoteConfiguration, HasOldValuesWithoutAnyAnswer) {
  DataStage stage;
  const RemoteConfigFetcher fetcher(stage.configuration, stage.preferences);
  EXPECT_EQ(fetcher.GetRemoteValueRVMonetization() + " " + fetcher.GetRemoteFreeBoosters(), "location boost");
  stage.preferences.SetText("sw_p_rvboost", "wheel");
  EXPECT_EQ(fetcher.GetRemoteValueRVMonetization() + " " + fetcher.GetRemoteFreeBoosters(), "wheel boost");
}

TEST(RemoteConfiguration, IsNotWaitedForWithoutEnd) {
  DataStage stage;
  stage.configuration.answers = false;
  const Task<> fetch = stage.container.Get<IRemoteConfigFetcher>().FetchAsync();
  StepFrame(5);
  EXPECT_FALSE(fetch.IsDone());
  StepFrame(5);
  EXPECT_TRUE(fetch.IsDone());
  EXPECT_EQ(stage.preferences.GetText("sw_p_rvboost"), "location");

  EXPECT_FALSE(stage.configuration.isActivated);
  stage.configuration.late.Set();
  StepFrame(1);
  EXPECT_TRUE(stage.configuration.isActivated) << "for the next start";
}

TEST(RemoteConfiguration, HasDefaultsWhereTheServiceGivesUp) {
  DataStage stage;
  stage.configuration.answers = false;
  const Task<> fetch = stage.container.Get<IRemoteConfigFetcher>().FetchAsync();
  stage.configuration.late.Cancel();
  Pump();
  EXPECT_NO_THROW(fetch.GetResult());
  EXPECT_EQ(stage.preferences.GetText("sw_p_rvboost"), "location");
}

struct Fruit final : SheetData {
  static constexpr Sheet kSheet{"Fruit", "[Garden]Fruit"};
  int Weight = 1;
  BOOST_DESCRIBE_CLASS(Fruit, (SheetData), (Weight), (), ())
};

std::string Balance(std::string version, std::string rows) {
  return WriteJson(BalanceModel{version, fmt::format(R"({{"sheetData":{}}})", rows)});
}

TEST(RemoteBalance, ReplacesATableByTheNewestThatCanBeRead) {
  struct Case {
    std::string remote, kept;
    int weight;
    bool isKept;
  };
  auto plum = [](std::string version, int weight) {
    return Balance(version, fmt::format(R"({{"plum":{{"Weight":{}}}}})", weight));
  };
  const Case cases[]{
      {"", "", 1, false},
      {plum("1.0", 2), "", 2, true},
      {"", plum("1.0", 3), 3, false},
      {plum("1.0", 2), plum("1.0", 3), 3, false},
      {plum("1.0.1", 2), plum("1.0", 3), 2, true},
      {plum("0.0", 2), plum("bad", 3), 3, false},
      {Balance("2.0", "{"), plum("1.0", 3), 3, false},
      {Balance("2.0", R"({"plum":{"Weight":"heavy"}})"), "", 1, false},
      {plum("1.0", 2), Balance("2.0", R"({"plum":{"Weight":"heavy"}})"), 2, true},
      {R"({"Version":"2.0","SheetData":null})", plum("1.0", 3), 1, true},
      {"{broken", "{broken", 1, false},
  };
  for (auto& [remote, kept, weight, isKept] : cases) {
    DataStage stage;
    stage.container.Install<RemoteBalanceServicesInstaller>();
    stage.AddTable<Fruit>(R"({"plum": {"Weight": 1}})");
    stage.configuration.values["sw_prod_remote_balance_versions"] = R"({"SheetsVersions":{"[Garden]Fruit":"7"}})";
    stage.configuration.values["sw_prod_Garden_Fruit_7"] = remote;
    const auto keptKey = "games.zelmor.balance.cache.[Garden]Fruit_7";
    stage.preferences.SetText(keptKey, kept);
    const Fruit& before = stage.GetTable<Fruit>().at("plum");
    stage.RunRemoteFetchedStage();
    EXPECT_EQ(stage.GetTable<Fruit>().at("plum").Weight, weight) << remote << " against " << kept;
    EXPECT_EQ(stage.preferences.GetText(keptKey) != kept, isKept) << remote << " against " << kept;
    EXPECT_EQ(before.Weight, 1) << "a row that somebody still has";
  }
}

TEST(RemoteBalance, NeverTakesAllSeasonsAway) {
  for (std::string rows : {"{}", R"({"moon":{"ContentStatus":1}})"}) {
    DataStage stage;
    stage.container.Install<RemoteBalanceServicesInstaller>();
    stage.AddTable<SeasonConfig>(R"({"countryside":{}})");
    stage.configuration.values["sw_prod_Classic_Config"] = Balance("2.0", rows);
    stage.RunRemoteFetchedStage();
    EXPECT_TRUE(stage.GetTable<SeasonConfig>().contains("countryside")) << rows;
    EXPECT_EQ(stage.preferences.GetText("games.zelmor.balance.cache.[Classic]Config"), "") << rows;
  }
}

TEST(RemoteValues, AreRefusedForGoodOnlyWhenTheyCrashTwice) {
  struct Case {
    /// How the starts before this one ended.
    std::string starts;
    bool areUsed;
  };
  const Case cases[]{{"", true},
                     {"good", true},
                     {"crash", false},
                     {"crash good", true},
                     {"crash good good good", true},
                     {"crash good good crash", false},
                     {"crash good good crash good", true},
                     {"crash crash good", true},
                     {"crash good crash", false},
                     {"crash good crash good good", false}};
  constexpr auto kTrust = "games.zelmor.remote.trust";
  for (auto& [starts, areUsed] : cases) {
    int trust = 0;
    int crashes = 0;
    const auto start = [&] {
      DataStage stage(crashes);
      stage.preferences.SetInt(kTrust, trust);
      stage.configuration.values["plums"] = "3";
      const bool isUsed = stage.container.Get<IRemoteConfiguration>().GetText("plums") == "3";
      trust = stage.preferences.GetInt(kTrust);
      return isUsed;
    };
    std::istringstream ends(starts);
    for (std::string end; ends >> end; crashes = end == "crash" ? crashes + 1 : 0) start();
    EXPECT_EQ(start(), areUsed) << starts;
  }
}

/// Once killed during the start, the game still knows its tabs and events; if that is what crashes it, it forgets them.
TEST(RemoteModels, AreThoseOfBeforeAfterACrash) {
  for (auto [crashes, product] : {std::pair{1, "kept"}, std::pair{2, "sw_pack_1"}}) {
    DataStage stage(crashes);
    stage.configuration.values[kRemoteKey] = R"({"Version":"2.0","ProductId":"remote"})";
    stage.preferences.SetText(kKeptKey, R"({"Version":"1.0","ProductId":"kept"})");
    stage.RunRemoteFetchedStage();
    EXPECT_EQ(stage.GetModel<Bundle>().ProductId, product) << crashes;
  }
}

/// Or an event that a table from afar lets go on would be over, and its end paid, for who was killed once.
TEST(RemoteBalance, IsThatOfBeforeAfterACrashUntilOtherValuesCome) {
  for (auto [crashes, weight] : {std::pair{1, 3}, std::pair{2, 1}}) {
    DataStage stage(crashes);
    stage.container.Install<RemoteBalanceServicesInstaller>();
    stage.AddTable<Fruit>(R"({"plum": {"Weight": 1}})");
    stage.configuration.values["sw_prod_Garden_Fruit"] = Balance("2.0", R"({"plum":{"Weight":2}})");
    stage.preferences.SetText("games.zelmor.balance.cache.[Garden]Fruit", Balance("1.0", R"({"plum":{"Weight":3}})"));
    auto& configuration = stage.container.Get<IRemoteConfiguration>();
    stage.configuration.hasOthers = false;
    configuration.Activate().GetResult();
    stage.RunRemoteFetchedStage();
    EXPECT_EQ(stage.GetTable<Fruit>().at("plum").Weight, weight) << crashes;

    stage.configuration.hasOthers = true;
    configuration.Activate().GetResult();
    stage.RunRemoteFetchedStage();
    EXPECT_EQ(stage.GetTable<Fruit>().at("plum").Weight, 2) << crashes;
  }
}

}  // namespace
}  // namespace game::data
