#include "game/ads/interstitials/hindrance.hpp"

namespace game::ads {

Hindrance GetHindrance(const Situation& now, const InterstitialRemoteConfig& rules) {
  using enum Hindrance;
  if (now.isSkippedByDeveloper) return SkippedByDeveloper;
  if (!now.isAllowedHere) return NotHere;
  if (now.isUnderWay) return AnotherIsUnderWay;
  if (now.hasNoAds) return BoughtOff;
  if (now.isFreeForSomeTime) return FreeForSomeTime;
  if (now.isConsentAsked) return ConsentIsAsked;
  if (now.levelsWon < rules.interstitialStartLevel) return TooFewLevels;
  const bool hasGrace = now.shown == 0 && rules.interstitialStartLevel <= 0;
  if (hasGrace && now.secondsSinceFirstStart <= rules.interstitialStartTime) return TooEarlyInTheGame;
  if (now.secondsToWait > 0) return TooSoon;
  return None;
}

}  // namespace game::ads
