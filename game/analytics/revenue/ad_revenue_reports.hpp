#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/data/api/for_platform.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/sheets.hpp"
#include "services/ads/ads.hpp"
#include "services/analytics/analytics.hpp"
#include "services/attribution/attribution.hpp"

namespace game::analytics {

/// Whether the analytics service hears of each ad of a format.
struct AdImpressionConfiguration {
  bool IsEnabled = true;
  BOOST_DESCRIBE_CLASS(AdImpressionConfiguration, (), (IsEnabled), (), ())
};
struct AdImpressionConfigurationRemoteModel {
  static constexpr std::string_view kKey = "ad_impression_conf";
  AdImpressionConfiguration Banner{false}, Interstitial, Rewarded;
  BOOST_DESCRIBE_CLASS(AdImpressionConfigurationRemoteModel, (), (Banner, Interstitial, Rewarded), (), ())
};

/// The name by which the attribution service knows that ads have brought in so many dollars.
struct AttributionRevenueTokenData final : data::SheetData {
  static constexpr data::Sheet kSheet{"AttributionRevenueTokenData", "AttributionRevenueTokens"};
  double Value = 0;
  std::string AndroidToken, IOSToken;

  const std::string& GetToken(bool isIOS = data::kIsIOS) const {
    return data::ForPlatform(AndroidToken, IOSToken, isIOS);
  }

  BOOST_DESCRIBE_CLASS(AttributionRevenueTokenData, (data::SheetData), (Value, AndroidToken, IOSToken), (), ())
};

/// Dollars since each threshold was last reached, by the threshold.
using AdRevenueSums = OrderedMap<std::string, double>;
/// One more ad. Those that it reaches.
std::vector<int> AddUp(AdRevenueSums& sums, double dollars);

/// Tells the services what each ad has brought in, and the attribution service also whenever that adds up to something.
class AdRevenueReports final : public Implements<IInitializable> {
 public:
  AdRevenueReports(const IAds& ads, IAnalytics& analytics, IAttribution& attribution, Preferences& preferences,
                   const data::ISheetDataProvider<AttributionRevenueTokenData>& tokens,
                   const data::IRemoteModelProvider<AdImpressionConfigurationRemoteModel>& rules)
      : _ads(ads),
        _analytics(analytics),
        _attribution(attribution),
        _preferences(preferences),
        _tokens(tokens),
        _rules(rules) {}

  void Initialize() override;
  /// Reports what these dollars add up to, and nothing else.
  void Count(double dollars);
  AdRevenueSums GetSums() const;

 private:
  void Report(const AdEvent& ad);
  void ReportThreshold(int dollars);
  bool IsAnalysed(AdFormat format) const;

  const IAds& _ads;
  IAnalytics& _analytics;
  IAttribution& _attribution;
  Preferences& _preferences;
  const data::ISheetDataProvider<AttributionRevenueTokenData>& _tokens;
  const data::IRemoteModelProvider<AdImpressionConfigurationRemoteModel>& _rules;
  Subscription _onAd;
};

}  // namespace game::analytics
