#pragma once
#include "game/game.hpp"

namespace game::ads {

/// When ads may interrupt the player. Numbers are seconds, but for the level.
struct InterstitialRemoteConfig {
  static constexpr std::string_view kKey = "interstitial_config";
  std::string Version = "0.0.1";
  /// Since the first start of the game; counts only without a level.
  int interstitialStartTime = 210;
  /// So many classic levels are won by then.
  int interstitialStartLevel = 0;
  /// After one of them, and after a video.
  int interstitialTimer = 120, rvInterstitialTimer = 120;
  BOOST_DESCRIBE_CLASS(InterstitialRemoteConfig, (),
                       (Version, interstitialStartTime, interstitialStartLevel, interstitialTimer, rvInterstitialTimer),
                       (), ())
};

}  // namespace game::ads
