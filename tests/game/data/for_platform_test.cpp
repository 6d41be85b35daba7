#include "game/data/api/for_platform.hpp"

#include <gtest/gtest.h>

#include "engine/records/json.hpp"
#include "game/analytics/attribution/attribution_events.hpp"
#include "game/analytics/revenue/ad_revenue_reports.hpp"
#include "game/collections/model/tables.hpp"
#include "game/currencies/energy/energy_tables.hpp"
#include "game/platform/achievements/achievements.hpp"

namespace game::data {

TEST(ForPlatform, ReadsTheColumnsOfEachPlatform) {
  const auto product = FromJson<ShopProductData>(R"({"AndroidPrice": 2.5, "IOSPrice": 7.5})");
  currencies::EnergyClassicData energy;
  ReadJson(energy, R"({"PriceAndroid": {"Value": 2}, "PriceIOS": {"Value": 7}})");
  const std::string_view episodes = R"({"CompleteToUnlockNewAndroid": {"SeasonID": "countryside", "Episode": 2},)"
                                    R"("CompleteToUnlockNewIOS": {"SeasonID": "countryside", "Episode": 7}})";
  const auto collection = FromJson<collections::CollectionConfig>(episodes);
  const auto group = FromJson<collections::CollectionExtUnlockConfig>(episodes);
  const std::string_view tokens = R"({"AndroidToken": "android", "IOSToken": "ios"})";
  const auto event = FromJson<analytics::AttributionTokensData>(tokens);
  const auto revenue = FromJson<analytics::AttributionRevenueTokenData>(tokens);
  const auto remote = FromJson<ItemProgressEvent>(R"({"androidToken": "android", "iOSToken": "ios"})");
  const auto achievement =
      FromJson<platform::AchievementsData>(R"({"AndroidAchievementID": "android", "IOSAchievementID": "ios"})");

  for (auto& [isIOS, name, number] : {std::tuple(false, "android", 2), {true, "ios", 7}}) {
    SCOPED_TRACE(name);
    EXPECT_EQ(product.GetProductPrice(isIOS), number + 0.5);
    EXPECT_EQ(energy.GetPrice(isIOS).Value, number);
    EXPECT_EQ(collection.GetCompleteToUnlockNew(isIOS).Episode, number);
    EXPECT_EQ(group.GetCompleteToUnlockNew(isIOS).Episode, number);
    EXPECT_EQ(event.GetToken(isIOS), name);
    EXPECT_EQ(revenue.GetToken(isIOS), name);
    EXPECT_EQ(remote.GetToken(isIOS), name);
    EXPECT_EQ(achievement.GetAchievementID(isIOS), name);
  }
}

}  // namespace game::data
