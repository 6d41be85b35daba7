#pragma once
#include "game/data/api/rewards.hpp"

namespace game::analytics {

enum class CollectionActivationStatus { unknown, free, iap };
BOOST_DESCRIBE_ENUM(CollectionActivationStatus, unknown, free, iap)

/// Reports how collections grow.
struct ICollectionEventsTracker {
  virtual ~ICollectionEventsTracker() = default;
  /// The player has so many of them now.
  virtual void TrackCollectionItemFound(std::string_view collectionId, int foundCount) = 0;
  virtual void TrackCollectionCharge(std::string_view collectionId) = 0;
  virtual void TrackCollectionCompleted(std::string_view collectionId, CollectionActivationStatus status,
                                        const data::Rewards& rewards) = 0;
};

}  // namespace game::analytics
