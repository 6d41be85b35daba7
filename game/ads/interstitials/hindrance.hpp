#pragma once
#include "game/ads/interstitials/interstitial_models.hpp"

namespace game::ads {

/// Why no ad may interrupt the player now.
enum class Hindrance {
  None,
  SkippedByDeveloper,
  NotHere,
  AnotherIsUnderWay,
  BoughtOff,
  FreeForSomeTime,
  ConsentIsAsked,
  TooFewLevels,
  TooEarlyInTheGame,
  TooSoon
};
BOOST_DESCRIBE_ENUM(Hindrance, None, SkippedByDeveloper, NotHere, AnotherIsUnderWay, BoughtOff, FreeForSomeTime,
                    ConsentIsAsked, TooFewLevels, TooEarlyInTheGame, TooSoon)

/// All that it depends on.
struct Situation {
  bool isSkippedByDeveloper = false, isAllowedHere = false, isUnderWay = false;
  bool hasNoAds = false, isFreeForSomeTime = false, isConsentAsked = false;
  int levelsWon = 0;
  /// So far, on all days.
  int shown = 0;
  double secondsSinceFirstStart = 0;
  /// Of the pause after the last interruption.
  double secondsToWait = 0;
  BOOST_DESCRIBE_CLASS(Situation, (),
                       (isSkippedByDeveloper, isAllowedHere, isUnderWay, hasNoAds, isFreeForSomeTime, isConsentAsked,
                        levelsWon, shown, secondsSinceFirstStart, secondsToWait),
                       (), ())
};

Hindrance GetHindrance(const Situation& now, const InterstitialRemoteConfig& rules);

}  // namespace game::ads
