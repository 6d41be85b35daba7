#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "engine/files/preferences.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/platform/notifications/notification_plan.hpp"
#include "game/platform/notifications/season_releases.hpp"
#include "tests/support/temporary_folder.hpp"
#include "tests/support/unheard_services.hpp"

namespace game::platform {
namespace {

TEST(Notifications, CountFromTheMomentThePlayerLeaves) {
  TemporaryFolder folder;
  DataFolder data(folder.GetPath());
  Preferences preferences(data);
  const LocalizationProvider texts(preferences, "content/texts", "en");

  struct Case {
    DateTime now;
    std::optional<TimeSpan> untilTomorrow;
    std::string lastDay, gift;
  };
  const Case cases[]{
      {DateTime(2026, 12, 24, 9, 30, 0), TimeSpan::FromHours(14.5), "2027-01-03 09:30", "2026-12-25 11:00"},
      {DateTime(2026, 12, 24, 23, 59, 0), TimeSpan::FromMinutes(1), "2027-01-03 23:59", "2026-12-25 11:00"},
      // the device's clock is an hour ahead of the trusted one
      {DateTime(2026, 12, 24, 10, 0, 0), TimeSpan::FromHours(15), "2027-01-03 10:00", "2026-12-25 12:00"},
      {DateTime(2026, 12, 24, 9, 30, 0), std::nullopt, "2027-01-03 09:30", ""},
  };
  for (auto& [now, untilTomorrow, lastDay, gift] : cases)
    for (std::uint32_t seed = 0; seed < 20; ++seed) {
      const auto plan = PlanNotifications(texts, now, untilTomorrow, Random(seed));
      std::set<int> ids;
      std::vector<double> hours;
      std::string giftTime;
      for (auto& notification : plan) {
        EXPECT_TRUE(ids.insert(notification.id).second) << "one would replace the other";
        EXPECT_FALSE(notification.body.empty() || notification.body.starts_with("push_")) << notification.body;
        for (auto& icon : {notification.smallIcon, notification.largeIcon})
          EXPECT_TRUE(std::filesystem::exists(FindContent(icon + ".png"))) << icon;
        if (notification.id <= 8)
          hours.push_back((notification.time - now).TotalSeconds() / 3600);
        else
          giftTime = notification.time.ToString("yyyy-MM-dd HH:mm");
      }
      EXPECT_EQ(hours, (std::vector<double>{4, 22, 72, 96, 240}));
      EXPECT_EQ(plan[4].time.ToString("yyyy-MM-dd HH:mm"), lastDay);
      EXPECT_EQ(giftTime, gift);
    }
}

TEST(SeasonReleases, AreNamedByTheirNumbersUpToTheFourteenth) {
  const auto model = FromJson<SeasonsReleaseRemoteModel>(R"({"Records": [
    {"SeasonID": "season_4", "ReleaseDateUtc": "2027-02-01T12:00:00Z"},
    {"SeasonID": "season_moon_base", "ReleaseDateUtc": "2027-03-01T12:00:00Z"},
    {"SeasonID": "season_5", "ReleaseDateUtc": "soon"}]})");
  const auto getMonth = [&](std::string_view id) {
    const auto date = model.GetReleaseDate(id);
    return date ? date->Month() : 0;
  };
  EXPECT_EQ(getMonth("polar_station"), 2);
  EXPECT_EQ(getMonth("moon_base"), 3);
  EXPECT_EQ(getMonth("jungle_cruise"), 0) << "not a date";
  EXPECT_EQ(getMonth("wild_west"), 0);
}

struct RefusingAnalytics final : UnheardServices {
  void SetUserProperty(std::string_view, std::string_view) override { throw std::runtime_error("refused"); }
};

TEST(SeasonReleases, ThePlayersWishesStayOnTheDevice) {
  TemporaryFolder folder;
  DataFolder data(folder.GetPath());
  Preferences preferences(data);
  RefusingAnalytics analytics;
  constexpr auto kKey = "SeasonReleaseNotificationPreferencesModel";
  preferences.SetText(kKey, R"({"Records":[{"SeasonID":5,"SeasonIDNew":null}]})");
  {
    SeasonReleaseHooks hooks(preferences, analytics);
    EXPECT_TRUE(hooks.HasNotificationHook("5"));
    hooks.AddNotificationHook("desert_city");
    hooks.AddNotificationHook("desert_city");
    hooks.RemoveNotificationHook("5");
  }
  EXPECT_EQ(preferences.GetText(kKey), R"({"Records":[{"SeasonID":-1,"SeasonIDNew":"desert_city"}]})");
  EXPECT_TRUE(SeasonReleaseHooks(preferences, analytics).HasNotificationHook("desert_city"));
}

}  // namespace
}  // namespace game::platform
