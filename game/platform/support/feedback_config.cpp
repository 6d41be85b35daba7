#include "game/platform/support/feedback_config.hpp"

#include "engine/records/json.hpp"

namespace game::platform {
namespace {

boost::json::object MakeField(std::string_view type, std::string_view value) {
  return {{"type", type}, {"value", value}};
}

std::string_view ToText(bool value) { return value ? "True" : "False"; }

std::string_view GetLast(const std::vector<std::string>& list) {
  return list.empty() ? std::string_view() : list.back();
}

}  // namespace

boost::json::object GetFeedbackConfig(const PlayerFacts& facts) {
  const PlayerHistory& history = facts.history;
  boost::json::object metadata;
  for (auto& [library, version] : history.versions) metadata[library] = version;
  metadata["PlayerTenure"] = std::to_string(int((facts.utcNow - history.installed).TotalSeconds() / 86400));
  metadata["PlayTime"] = std::to_string(int(facts.totalSeconds));
  metadata["AdRevenue"] = fmt::format("{}", history.adRevenue);
  metadata["IapRevenue"] = fmt::format("{}", history.purchaseRevenue);
  metadata["LastPurchasedPackage"] = history.lastPurchase;
  metadata["experimentName"] = facts.experiment.empty() ? "not in experiment" : facts.experiment;
  metadata["experimentCohort"] = facts.cohort.empty() ? "have no cohort" : facts.cohort;
  metadata["progress"] = facts.progressLink;
  metadata["remote_config"] = facts.configurationLink;
  metadata["remove_ads_purchased"] = ToText(facts.hasNoAds);
  metadata["LastRewardedList"] = fmt::format("{}", fmt::join(history.rewardedAds, ","));
  metadata["LastInterList"] = fmt::format("{}", fmt::join(history.interstitials, ","));
  metadata["LastBannerList"] = fmt::format("{}", fmt::join(history.banners, ","));
  metadata["LastSeenRewarded"] = GetLast(history.rewardedAds);
  metadata["LastSeenInterstitial"] = GetLast(history.interstitials);
  metadata["LastSeenBanner"] = GetLast(history.banners);
  metadata["Valuables"] = WriteJson(facts.valuables);
  metadata["PaidUserType"] = EnumName(facts.paidUserType);

  const boost::json::object fields{
      {"register_date", MakeField("singleline", history.installed.ToString("MM/dd/yyyy HH:mm:ss"))},
      {"player_id", MakeField("singleline", facts.deviceId)},
      {"vendor_id", MakeField("singleline", facts.advertisingId)},
      {"player_ltv", MakeField("number", fmt::format("{}", history.adRevenue + history.purchaseRevenue))},
      {"player_30d", MakeField("number", fmt::format("{}", history.lastMonthRevenue))},
      {"version", MakeField("singleline", facts.version)},
      {"is_payer", MakeField("checkbox", ToText(!history.lastPurchase.empty()))}};
  return {{"cifs", fields}, {"customMetadata", metadata}};
}

}  // namespace game::platform
