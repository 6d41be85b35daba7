#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::shop {

/// Why freedom from ads isn't offered now.
enum class ShowPreventReason { None, ExternalError, ProductError, ShowAmountNotReached, LateShowOnly };
BOOST_DESCRIBE_ENUM(ShowPreventReason, None, ExternalError, ProductError, ShowAmountNotReached, LateShowOnly)

/// Offers to be rid of ads, after certain numbers of interstitial ones.
struct INoAdsOffersService {
  virtual ~INoAdsOffersService() = default;
  /// `None` if the offer is due in place of the next ad. Asking is recorded: ask only where it would be shown.
  /// `LateShowOnly` wants it after the ad.
  virtual ShowPreventReason CanShowOffer() = 0;
  /// Ends when the player has closed it, at once where there is nothing to offer. Without a delay it comes before an
  /// ad, and says so.
  virtual Task<> ShowOffer(float delay = 0) = 0;
  /// It was shown before.
  virtual bool NeedShowNoAdsAnimWithShopButton() const = 0;
  virtual bool AnyLevelCompletedSinceFirstOffer() const = 0;
  /// Offers are counted from 1. The level that is open now lies after that one.
  virtual bool AnyLevelCompletedSinceOffer(int offerIndex) const = 0;
};

}  // namespace game::shop
