#include <gtest/gtest.h>

#include "game/analytics/revenue/ad_revenue_reports.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/temporary_folder.hpp"
#include "tests/support/unheard_services.hpp"

namespace game::analytics {
namespace {

using Reached = std::vector<std::vector<int>>;

/// From no revenue at all.
struct Case {
  std::vector<double> ads;
  Reached reached;
  AdRevenueSums sums;
};

TEST(AdRevenue, AddsUpToThresholds) {
  const Case cases[]{
      {{3.5}, {{2, 3}}, {{"2", 3.5}, {"3", 3.5}, {"4", 3.5}, {"5", 3.5}}},
      {{1, 1, 1, 1, 1, 1}, {{}, {2}, {2, 3}, {2, 4}, {2, 3, 5}, {2}}, {{"2", 1}, {"3", 2}, {"4", 3}, {"5", 2}}},
      {{1.5, 0.5}, {{}, {2}}, {{"2", 0.5}, {"3", 2}, {"4", 2}, {"5", 2}}},
      {{1.9}, {{}}, {{"2", 1.9}, {"3", 1.9}, {"4", 1.9}, {"5", 1.9}}},
  };
  for (auto& [ads, expected, expectedSums] : cases) {
    AdRevenueSums sums;
    Reached reached;
    for (const double dollars : ads) reached.push_back(AddUp(sums, dollars));
    EXPECT_EQ(reached, expected) << WriteJson(ads);
    EXPECT_EQ(WriteJson(sums), WriteJson(expectedSums)) << WriteJson(ads);
  }
}

/// Ads, and who hears of them.
struct Market final : Extends<UnheardServices, IAds> {
  Task<void> Start(const std::vector<AdUnit>&) override { co_return; }
  void Load(const std::string&) override {}
  bool IsReady(const std::string&) const override { return true; }
  void Show(const std::string&, const std::string&) override {}
  void CreateBanner(const std::string&) override {}
  void ShowBanner() override {}
  void HideBanner() override {}
  float GetBannerHeight() const override { return 0; }
  const Signal<AdEvent>& Happened() const override { return happened; }

  bool IsStarted() const override { return true; }
  void Track(std::string_view event, const boost::json::object& details) override {
    told += fmt::format("{} {}\n", event, WriteJson(Json(details)));
  }
  void Track(const AttributionEvent& event) override { told += event.token + '\n'; }
  void TrackAdRevenue(const AdRevenue& revenue) override {
    told += fmt::format("{} {} {} {}\n", revenue.revenue, revenue.network, revenue.unit, revenue.placement);
  }

  Signal<AdEvent> happened;
  std::string told;
};

TEST(AdRevenue, IsToldToBothServices) {
  CapturedLog log;
  TemporaryFolder folder;
  DataFolder data(folder.GetPath());
  Preferences preferences(data);
  Market market;
  Table<AttributionRevenueTokenData> tokens;
  tokens.rows["2"] = {{"2"}, 2, "two_dollars", ""};
  Remote<AdImpressionConfigurationRemoteModel> rules;
  AdRevenueReports reports(market, market, market, preferences, tokens, rules);
  reports.Initialize();

  const auto show = [&](AdFormat format, double dollars) {
    market.told.clear();
    market.happened.Emit({AdEventKind::Displayed, "unit", format, "wof", "bakery"});
    market.happened.Emit({AdEventKind::Revenue, "unit", format, "wof", "bakery", dollars});
    return market.told;
  };
  EXPECT_EQ(show(AdFormat::Banner, 0.5), "0.5 bakery unit wof\n");
  EXPECT_EQ(show(AdFormat::Rewarded, 1.5),
            "two_dollars\n1.5 bakery unit wof\n"
            "ad_impression {\"ad_platform\":\"ad_mediation\",\"ad_source\":\"bakery\",\"ad_unit_name\":\"unit\","
            "\"ad_format\":\"Rewarded\",\"value\":1.5,\"currency\":\"USD\"}\n");
  rules.model.Interstitial.IsEnabled = false;
  EXPECT_EQ(show(AdFormat::Interstitial, 1), "two_dollars\n1 bakery unit wof\n");
  // Nobody knows a name for the three dollars.
  EXPECT_EQ(log.entries.size(), 1u);
}

}  // namespace
}  // namespace game::analytics
