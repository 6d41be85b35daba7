#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace game::ads {

/// Whether the player sees ads at all. Times without interstitial ads are in `AdsUserModel`.
struct INoAdsService {
  virtual ~INoAdsService() = default;
  /// There are none: they were bought off for good, or a subscription runs.
  virtual bool GetNoAds() const = 0;
  /// They were bought off for good.
  virtual bool GetNoAdsBought() const = 0;
  virtual void EnablePermanentNoAds() = 0;
  /// Whatever has changed it.
  virtual const Signal<>& Changed() const = 0;
};

}  // namespace game::ads
