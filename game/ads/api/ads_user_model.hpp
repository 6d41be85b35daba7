#pragma once
#include "engine/async/signal.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::ads {

struct RewardedVideosProgress {
  int TotalWatched = 0;
  BOOST_DESCRIBE_CLASS(RewardedVideosProgress, (), (TotalWatched), (), ())
};

/// Which ads the player has seen, and whether there are any more.
struct AdsUserModel {
  bool NoAds = false;
  int NoAdsOfferIsShownTimes = 0, InterstitialAdsShownTimes = 0;
  /// In UTC: whoever travels loses nothing.
  std::string _interstitialDisableEndDate;
  /// Without interstitial ads, from when the time is certain.
  std::int64_t PendingNoAdsSeconds = 0;
  ads::RewardedVideosProgress RewardedVideosProgress;

  std::optional<DateTime> TryGetInterstitialDisableEndDate() const;
  /// Also when there are no ads at all.
  bool HasInterstitialDisabledTemporary(DateTime now) const;
  /// On top of the time that is left.
  void DisableInterstitialTemporary(DateTime now, TimeSpan duration);
  const Signal<DateTime>& OnInterstitialDisableEndDateChanged() const { return _endDateChanged; }

  BOOST_DESCRIBE_CLASS(AdsUserModel, (),
                       (NoAds, NoAdsOfferIsShownTimes, InterstitialAdsShownTimes, _interstitialDisableEndDate,
                        PendingNoAdsSeconds, RewardedVideosProgress),
                       (), ())

 private:
  Signal<DateTime> _endDateChanged;
};

}  // namespace game::ads
