#include <gtest/gtest.h>

#include "game/analytics/properties/user_properties.hpp"
#include "services/analytics/local_analytics.hpp"
#include "services/crash_reports/local_crash_reports.hpp"
#include "services/device/local_device.hpp"
#include "services/notifications/local_notifications.hpp"
#include "services/publisher/local_publisher.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/fixtures.hpp"

namespace game::analytics {
namespace {

struct UserPropertiesTest : testing::Test, LocalWorldFixture {
  bool Arrived(std::string_view line) {
    const std::string sent = data.Read("services/sent.log").value_or("");
    return ('\n' + sent).find(fmt::format("\n{}\n", line)) != std::string::npos;
  }

  Preferences preferences{data};
  LocalAnalytics analytics{world};
  LocalPublisher publisher{world};
  LocalCrashReports crashes{world};
  LocalDevice device{world, "game", "1.0"};
  LocalNotifications notifications{world};
  core::BuildSettings settings;
  Remote<data::AssetDownloadRemoteModel> downloads;
  Remote<data::ExperimentNameRemoteModel> experiment;
  Remote<data::ExperimentCohortRemoteModel> cohort;
  Remote<ads::InterstitialRemoteConfig> interstitials;
  Remote<data::SeasonUnlockConditionRemoteModel> seasons;
  UserProperties properties{analytics, publisher, crashes,    device, consent,       notifications, preferences,
                            settings,  downloads, experiment, cohort, interstitials, seasons};
};

TEST_F(UserPropertiesTest, SayWhatThePlayerHas) {
  Change(R"({"notifications": {"areAllowed": false}, "device": {"installer": "com.android.vending"}})");
  settings.WithDebugFeat = true;
  experiment.model.Name = "prices";
  cohort.model.Cohort = "high";
  seasons.model.SeasonEpisodes = {{"asian_adventure", 5}, {"desert_city", 3}, {"asian_adventure", 7}};
  properties.Initialization();
  properties.ManualInitialization();
  for (auto line : {
           R"(analytics property sw_u_app_version "1.0")",
           R"(analytics property sw_u_install_source "GooglePlay")",
           R"(crash reports sw_u_install_source "GooglePlay")",
           R"(analytics property sw_u_update "0")",
           R"(crash reports sw_u_asset_download_mode "ViaMRAP")",
           R"(analytics property sw_u_dev_only "1")",
           R"(analytics property sw_u_experiment "prices_high")",
           R"(analytics property sw_u_inter "210_0_120_120")",
           R"(analytics property sw_u_unlock "{\"asian_adventure\":5,\"desert_city\":3}")",
           R"(publisher property cohort {"experiment":"prices","cohort":"high"})",
       })
    EXPECT_TRUE(Arrived(line)) << line;
  EXPECT_EQ(preferences.GetText("games.zelmor.pardelanalytics_exp_name"), "prices");
}

TEST_F(UserPropertiesTest, WithoutAGroupThereIsNoExperiment) {
  experiment.model.Name = "prices";
  properties.ManualInitialization();
  EXPECT_TRUE(Arrived(R"(analytics property sw_u_experiment "empty")"));
  EXPECT_TRUE(Arrived(R"(analytics property sw_u_unlock "{}")"));
  EXPECT_EQ(data.Read("services/sent.log")->find("cohort"), std::string::npos);
}

TEST_F(UserPropertiesTest, NameTheDeviceOnlyWhileThePlayerAllowsIt) {
  const auto getName = [this]() -> std::string {
    const std::string sent = *data.Read("services/sent.log"), property = "publisher property device_id ";
    const auto last = sent.rfind(property);
    return last == sent.npos ? "none"
                             : sent.substr(last + property.size(), sent.find('\n', last) - last - property.size());
  };
  properties.ManualInitialization();
  EXPECT_EQ(getName(), "none") << "nobody was asked";
  for (auto [answer, name] :
       {std::pair(false, std::string("none")), {true, '"' + device.GetId() + '"'}, {false, "\"\""}}) {
    world.GetSettings().ads.consent.answer = answer;
    Finish(consent.Show());
    EXPECT_EQ(getName(), name);
  }
}

}  // namespace
}  // namespace game::analytics
