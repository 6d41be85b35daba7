#pragma once
#include "engine/container/implements.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/daily/gifts/gift_bar.hpp"

namespace game::daily {

inline constexpr int kDaysInBundle = 7, kLevelsInDay = 3;

/// What the stars of a bundle lead to, by rising stars.
struct DailyLevelBundleRewardData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"DailyLevelBundleRewardData", "[NEW]BundleReward"};
  std::string RewardID;
  int Stars = 0;
  /// Its place on the bar, from 0 to 1.
  float FillAmount = 0;
  BOOST_DESCRIBE_CLASS(DailyLevelBundleRewardData, (data::RewardableSheetData), (RewardID, Stars, FillAmount), (), ())
};

/// The daily levels and their bundles. A bundle that lacks one of its levels is left out.
class DailyLevelTables final : public Implements<IDailyLevelBundleProvider, IDailyLevelConfigProvider> {
 public:
  DailyLevelTables(data::ISheetDataProvider<DailyLevelBundleData>& levels,
                   data::ISheetDataProvider<DailyLevelConfigData>& bundles,
                   data::ISheetDataProvider<DailyLevelBundleRewardData>& gifts)
      : _levels(levels), _bundles(bundles), _gifts(gifts) {}

  const DailyLevelBundleData& GetDailyLevelDataBySheetID(std::string_view id) const override;
  OrderedMap<std::string, std::vector<std::string>> GetLevelIDsByBundleID() const override;
  const DailyLevelConfigData* TryGetDailyLevelConfig(std::string_view bundleId) const override;
  const DailyLevelConfigData* TryGetConfigForSeason(std::string_view seasonId) const override;

  const std::vector<const DailyLevelConfigData*>& GetBundles() const;
  /// The day counts from 1, the place within it from 0. Null where there is none.
  const DailyLevelBundleData* FindLevel(std::string_view bundleId, int day, int launchIndex) const;
  std::vector<GiftStep> GetSteps(std::string_view bundleId) const;

 private:
  bool IsWhole(const DailyLevelConfigData& bundle) const;

  data::ISheetDataProvider<DailyLevelBundleData>& _levels;
  data::ISheetDataProvider<DailyLevelConfigData>& _bundles;
  data::ISheetDataProvider<DailyLevelBundleRewardData>& _gifts;
  mutable std::optional<std::vector<const DailyLevelConfigData*>> _whole;
};

}  // namespace game::daily
