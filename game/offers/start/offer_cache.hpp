#pragma once
#include "engine/files/preferences.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/offers/rows/offer_sheet.hpp"

namespace game::offers {

inline constexpr std::string_view kOfferCacheKey = "games.zelmor.offers_cache";

/// An offer that the player has seen, and the product that claims it.
struct OfferRecord {
  std::string claimTrigger, offerId;
  BOOST_DESCRIBE_CLASS(OfferRecord, (), (claimTrigger, offerId), (), ())
};
struct AwaitingOffers {
  OrderedMap<OfferType, OfferRecord> Cache;
  BOOST_DESCRIBE_CLASS(AwaitingOffers, (), (Cache), (), ())
};
struct OfferIds {
  std::vector<std::string> Cache;
  BOOST_DESCRIBE_CLASS(OfferIds, (), (Cache), (), ())
};
struct OffersCacheModel {
  offers::AwaitingOffers AwaitingOffers;
  OfferIds ClaimedOffers;
  /// They have started, and never start again.
  OfferIds RequestedOffers;
  /// Those of them that the player is yet to see, or is looking at.
  OfferIds WaitingOffers;
  /// Limited ones that they have seen. Several can run at a time.
  OfferIds RunningOffers;
  BOOST_DESCRIBE_CLASS(OffersCacheModel, (),
                       (AwaitingOffers, ClaimedOffers, RequestedOffers, WaitingOffers, RunningOffers), (), ())
};

/// What became of the offers on this device.
class OfferCache {
 public:
  explicit OfferCache(Preferences& preferences) : _preferences(preferences) {}

  bool IsRequested(std::string_view offerId) const;
  /// Another one was bought that takes its place.
  bool IsCancelled(const Offer& offer) const;
  bool CanStart(const Offer& offer) const;
  bool IsClaimed(std::string_view offerId) const;
  /// Of these types, the one first that has waited longest.
  std::vector<const Offer*> GetWaiting(const OfferSheet& sheet, std::initializer_list<OfferType> types) const;

  /// They never start.
  void SetAside(const std::vector<std::string>& offerIds);
  void Start(const Offer& offer);
  /// The player is about to see it. False if they have begun to look at it before.
  bool Show(const Offer& offer);
  /// It was bought, be it long after its window was closed. False if that is known, or if it never started.
  bool Claim(const Offer& offer);
  /// The player has closed it, but can still buy it.
  void StopWaiting(const Offer& offer);
  /// The offer of this type that the player has seen and can still buy.
  std::optional<std::string> GetSeen(OfferType type) const;
  /// The player can't buy it any more. Its id, if they didn't take it.
  std::optional<std::string> End(OfferType type);
  /// The same for the limited ones, but for those that still run.
  std::vector<std::string> EndLimited(const std::function<bool(const std::string& offerId)>& isRunning);

 private:
  const OffersCacheModel& Get() const;
  template <class F>
  auto Change(F change);

  Preferences& _preferences;
};

}  // namespace game::offers
