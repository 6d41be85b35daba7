#pragma once
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/shop/api/paid_user_type.hpp"
#include "game/shop/api/purchases.hpp"

namespace game::shop {

/// One segment of players, by what they have paid in dollars.
struct SolvencySegmentation {
  shop::PaidUserType PaidUserType = shop::PaidUserType::non_paid;
  float MinPrice = 0;
  /// Excluded.
  float MaxPrice = 0;
  BOOST_DESCRIBE_CLASS(SolvencySegmentation, (), (PaidUserType, MinPrice, MaxPrice), (), ())
};

/// Other bounds of the segments.
struct SolvencySegmentationRemoteModel {
  static constexpr std::string_view kKey = "solvency_segmentation";
  std::string Version = "0.0.1";
  std::optional<std::vector<SolvencySegmentation>> Segmentations;
  BOOST_DESCRIBE_CLASS(SolvencySegmentationRemoteModel, (), (Version, Segmentations), (), ())
};

/// Sorts the player by the purchases of the last two weeks.
class PaidUserStatusProvider final
    : public Implements<IPaidUserStatusProvider, core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  PaidUserStatusProvider(const IPlayerPurchasesStorage& purchases, const data::IIAPProductProvider& catalogue,
                         const data::IRemoteModelProvider<data::NonPaidPurchasesRemoteModel>& nonPaid,
                         const data::IRemoteModelProvider<SolvencySegmentationRemoteModel>& bounds,
                         const core::ILocalTimeProvider& localTime)
      : _purchases(purchases), _catalogue(catalogue), _nonPaid(nonPaid), _bounds(bounds), _localTime(localTime) {}

  void Initialization() override;
  const Property<PaidUserType>& GetPaidUserType() const override { return _type; }

 private:
  PaidUserType Calculate() const;
  PaidUserType GetSegment(double price) const;

  const IPlayerPurchasesStorage& _purchases;
  const data::IIAPProductProvider& _catalogue;
  const data::IRemoteModelProvider<data::NonPaidPurchasesRemoteModel>& _nonPaid;
  const data::IRemoteModelProvider<SolvencySegmentationRemoteModel>& _bounds;
  const core::ILocalTimeProvider& _localTime;
  Property<PaidUserType> _type;
  Subscription _onPurchase;
};

}  // namespace game::shop
