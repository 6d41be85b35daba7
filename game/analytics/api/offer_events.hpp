#pragma once
#include "game/game.hpp"

namespace game::analytics {

/// Reports what becomes of offers. The id is that of the offer's row.
struct IOfferEventsTracker {
  virtual ~IOfferEventsTracker() = default;
  /// Offers in stages start with step 1, others with none.
  virtual void TrackOfferStarted(std::string_view offerId, int step) = 0;
  virtual void TrackOfferStep(std::string_view offerId, int step) = 0;
  virtual void TrackOfferCompleted(std::string_view offerId, std::string_view transactionId) = 0;
  virtual void TrackOfferAbandoned(std::string_view offerId) = 0;
};

}  // namespace game::analytics
