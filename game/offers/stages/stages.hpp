#pragma once
#include "engine/async/property.hpp"
#include "game/data/api/products.hpp"

namespace game::offers {

/// One reward on the way through an offer.
struct OfferStageData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"OfferStageData", "ProgressiveOfferReward"};
  /// The list that it belongs to, and its place there.
  std::string ProgressiveOfferID;
  int StageIndex = 0;
  /// To be found for it, after what the stages before asked for.
  int ItemsCount = 0;

  bool IsFree() const { return ProductId == data::kFreeProductId; }
  bool IsForRewardedVideo() const { return ProductId == data::kRvProductId; }
  bool IsPurchasable() const { return data::IsPurchasableProduct(ProductId); }

  BOOST_DESCRIBE_CLASS(OfferStageData, (IAPSheetData), (ProgressiveOfferID, StageIndex, ItemsCount), (), ())
};
using StageRows = std::vector<const OfferStageData*>;

/// The stages of some lists, one list after the other.
StageRows GetStageRows(const data::ISheetDataProvider<OfferStageData>& sheet, const std::vector<std::string>& listIds);

enum class StageState {
  /// There are things to be found for it.
  InProgress,
  ReadyToClaim,
  Claimed,
  /// All are found, but the stage before is yet to be claimed.
  ReadyToClaimButLocked,
  /// The stage before still asks for things.
  Waiting
};

struct Stage {
  const OfferStageData* Row = nullptr;
  int Progress = 0;
  StageState State = StageState::InProgress;
};

/// What has become of them after so many finds. All up to the last claimed one are claimed.
std::vector<Stage> GetStages(const StageRows& rows, int finds, std::string_view lastClaimedId);

/// Where a run of at most `count` stages begins that has the one that the player is at, and as many as possible after
/// it.
std::size_t GetFirstShown(const std::vector<Stage>& stages, std::size_t count);

}  // namespace game::offers
