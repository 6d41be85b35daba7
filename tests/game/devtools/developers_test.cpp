#include "game/devtools/developers.hpp"

#include <gtest/gtest.h>

#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/composition/common_installer.hpp"
#include "game/devtools/decorators/later_features.hpp"
#include "game/devtools/developer_installer.hpp"
#include "game/devtools/start/read_build_settings.hpp"
#include "services/device/local_device.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/captured_log.hpp"

namespace game::devtools {
namespace {

using core::BuildSettings;

/// A profile that claims to be a developer's in every way.
struct DevelopersTest : testing::Test, LocalWorldFixture {
  DevelopersTest() {
    data.Write("debug_settings.json",
               R"({"WithDebugFeat":true,"IsDeveloper":true,"ShouldUnlockAllSeasons":true,"SecondsBeforeReset":15})");
    preferences.SetText(kDeveloperKey, GetDeveloperMark(testers, device));
  }
  BuildSettings GetSettings(Developers* developers) {
    Container project;
    project.BindInstance(data).Self();
    project.BindInstance(preferences).Self();
    project.BindInstance(device).Interfaces();
    project.BindInstance(application).Self();
    if (developers) project.Install<DeveloperInstaller>(*developers);
    Install(GetProjectSteps(), project);
    return project.Get<BuildSettings>();
  }

  CapturedLog log;
  Preferences preferences{data};
  LocalDevice device{world, "game", "1.0"};
  Application application;
  Developers ours;
  Developers testers{std::vector<Password>{{"anna", "", "hash"}}};
};

TEST_F(DevelopersTest, NoProfileOpensAnythingInTheReleasedGame) {
  EXPECT_EQ(WriteJson(GetSettings(nullptr)), WriteJson(BuildSettings()));
  EXPECT_FALSE(GetSettings(nullptr).IsDeveloper);
}

TEST_F(DevelopersTest, HaveWhatTheProfileSwitchesOn) {
  const BuildSettings settings = GetSettings(&ours);
  EXPECT_TRUE(settings.WithDebugFeat && settings.ShouldUnlockAllSeasons && settings.FindAllOfKind);
  EXPECT_FALSE(settings.IsDeveloper || settings.IsDebugRunningOnProduction);
  EXPECT_EQ(settings.SecondsBeforeReset, 15);

  Developers others;
  data.Write("debug_settings.json", R"({"ShouldUnlockAllSeasons":true})");
  EXPECT_EQ(WriteJson(GetSettings(&others)), WriteJson(BuildSettings()));
}

TEST_F(DevelopersTest, AreKnownByTheirDeviceWhereThereIsALogin) {
  const BuildSettings settings = GetSettings(&testers);
  EXPECT_TRUE(settings.WithDebugFeat && settings.IsDeveloper && settings.IsDebugRunningOnProduction);

  for (auto& forged : {std::string("another device"), device.GetId()}) {
    Developers others(testers.passwords);
    preferences.SetText(kDeveloperKey, forged);
    EXPECT_EQ(WriteJson(GetSettings(&others)), WriteJson(BuildSettings())) << forged;
  }
}

TEST_F(DevelopersTest, KeepTheirChoiceWhenTheGameBeginsAnew) {
  GetSettings(&ours);
  ours.settings->WithFreeBoosters = true;
  EXPECT_TRUE(GetSettings(&ours).WithFreeBoosters);
}

TEST(LaterFeatures, OpenOneAfterTheOtherIfWanted) {
  using enum tutorials::FeatureType;
  using Row = tutorials::FeatureUnlockConfigData;
  struct Features final : Implements<data::ISheetDataProvider<Row>> {
    const OrderedMap<std::string, Row>& GetSheetData() const override { return rows; }
    OrderedMap<std::string, Row> rows;
  } features;
  for (auto feature : {Journey, Collection, Task}) {
    Row row;
    row.Feature = feature, row.UnlockCondition = {"desert_city", 2};
    features.rows[std::string(EnumName(feature))] = row;
  }
  core::BuildSettings settings;
  const FeatureUnlockConfigDataDevDecoratorLaterLevels later(Inner<data::ISheetDataProvider<Row>>(features), settings);
  for (auto& [isWanted, expected] : {std::pair(false, "desert_city 2 desert_city 2 desert_city 2 "),
                                     {true, "countryside 5 desert_city 2 countryside 7 "}}) {
    settings.UnlockFeaturesOnLaterLevels = isWanted;
    std::string conditions;
    for (auto& [id, row] : later.GetSheetData())
      conditions += fmt::format("{} {} ", row.UnlockCondition.SeasonID, row.UnlockCondition.Episode);
    EXPECT_EQ(conditions, expected);
  }
}

}  // namespace
}  // namespace game::devtools
