/*
 * Passes on what each ad has earned to the attribution service and, for the formats that the
 * remote rules let through, to analytics. Initialize subscribes to ad events; a revenue event goes
 * to Report, which first has Count add the dollars to the running sums and report the thresholds
 * reached. The sums live in the preferences, so each ad builds on what earlier ones left there.
 */
#include "game/analytics/revenue/ad_revenue_reports.hpp"

#include "engine/async/errors.hpp"
#include "engine/log/logger.hpp"

namespace game::analytics {

constexpr int kThresholds[]{2, 3, 4, 5};
constexpr std::string_view kSumsKey = "games.zelmor.revenue_value_cache";
/// Who brings the ads of all networks.
constexpr std::string_view kPlatform = "ad_mediation";

// A missing sum starts at zero, and one ad reaches a threshold at most once, however much it
// brings. With 1.5 stored under "2", an ad of 0.75 makes 2.25, so 2 is reached, its sum drops to 0
// and ends at 0.75.
std::vector<int> AddUp(AdRevenueSums& sums, double dollars) {
  std::vector<int> reached;
  for (const int threshold : kThresholds) {
    double& sum = sums[std::to_string(threshold)];
    if (sum + dollars < threshold) continue;
    reached.push_back(threshold);
    sum = 0;
  }
  // Also to those just reached: they begin anew with the whole of this ad.
  for (auto& [_, sum] : sums) sum += dollars;
  return reached;
}

void AdRevenueReports::Initialize() {
  _onAd = _ads.Happened().Subscribe([this](const AdEvent& event) {
    if (event.kind == AdEventKind::Revenue) Report(event);
  });
}

AdRevenueSums AdRevenueReports::GetSums() const { return _preferences.GetRecord<AdRevenueSums>(kSumsKey); }

void AdRevenueReports::Count(double dollars) {
  auto sums = GetSums();
  const auto reached = AddUp(sums, dollars);
  // Saved before the reports go out, so a report that throws can't leave this ad uncounted.
  _preferences.SetRecord(kSumsKey, sums);
  for (const int threshold : reached) ReportThreshold(threshold);
}

void AdRevenueReports::Report(const AdEvent& ad) {
  Count(ad.revenue);
  CallGuarded([&] {
    _attribution.TrackAdRevenue({.source = std::string(kPlatform),
                                 .revenue = ad.revenue,
                                 .network = ad.network,
                                 .unit = ad.unit,
                                 .placement = ad.placement});
  });
  if (!IsAnalysed(ad.format)) return;
  CallGuarded([&] {
    _analytics.Track("ad_impression", {{"ad_platform", kPlatform},
                                       {"ad_source", ad.network},
                                       {"ad_unit_name", ad.unit},
                                       {"ad_format", EnumName(ad.format)},
                                       {"value", ad.revenue},
                                       {"currency", "USD"}});
  });
}

void AdRevenueReports::ReportThreshold(int dollars) {
  // The tolerance lets a sheet value held as a double match a whole number; the first such row
  // ends the search.
  for (auto& [_, row] : _tokens.GetSheetData())
    if (std::abs(row.Value - dollars) < 0.001) return CallGuarded([&] { _attribution.Track({row.GetToken()}); });
  Logger("AdRevenueReports").Error("No token for {0} dollars", dollars);
}

bool AdRevenueReports::IsAnalysed(AdFormat format) const {
  const auto& rules = _rules.GetModel();
  switch (format) {
    case AdFormat::Banner:
      return rules.Banner.IsEnabled;
    case AdFormat::Interstitial:
      return rules.Interstitial.IsEnabled;
    case AdFormat::Rewarded:
      return rules.Rewarded.IsEnabled;
    // The remote rules have no switch for this format, so it always passes.
    case AdFormat::AppOpen:
      return true;
  }
  return true;
}

}  // namespace game::analytics
