#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "game/ads/api/rewarded_ad_context.hpp"
#include "game/data/api/rewards.hpp"

namespace game::ads {

/// Why a rewarded ad is shown, for analytics.
struct RewardedAdReason {
  RewardedAdContext Context = RewardedAdContext::no_booster;
  data::Rewards Rewards;
};

/// Ads that the player watches for something.
struct IRewardedAdService {
  virtual ~IRewardedAdService() = default;
  virtual bool IsReady() const = 0;
  /// Waits for an ad if none is there. True if it was watched to its end.
  virtual Task<bool> Show(RewardedAdReason reason) = 0;
  virtual const Signal<>& RewardedAdWatchedCompletely() const = 0;
};

/// Ads that come by themselves.
struct IInterstitialAdService {
  virtual ~IInterstitialAdService() = default;
  virtual bool IsReady() const = 0;
  /// Ends when it is closed, at once if there was none.
  virtual Task<> Show() = 0;
};

/// Whether one of these may interrupt a level now.
struct IIntersInGameLoopAllowService {
  virtual ~IIntersInGameLoopAllowService() = default;
  virtual void SetAllowed(bool isAllowed) = 0;
};

/// The ad at the bottom of the screen.
struct IBannerService {
  virtual ~IBannerService() = default;
  virtual void Show() = 0;
  virtual void Hide() = 0;
  virtual bool IsLoaded() const = 0;
  /// In pixels; the default one before any is loaded.
  virtual float GetCurrentBannerPixelsHeight() const = 0;
  virtual float GetBannerDefaultPixelsHeight() const = 0;
  virtual const Signal<>& BannerLoaded() const = 0;
};

/// Starts the ads.
struct IApplovinMaxAdsInitializer {
  virtual ~IApplovinMaxAdsInitializer() = default;
  virtual Task<> Initialize() = 0;
  virtual Task<> LoadAdsAsync() = 0;
};

/// How rewarded ads are offered somewhere: with one Vararoz the player can skip them.
struct AdsAccessModel {
  enum class Mode { None, RewardedOnly, VararozOnly, DisabledAll, EnabledAll };

  bool RV = false, Vararoz = false;
  std::string Placement;

  Mode GetAccessMode() const {
    return RV ? Vararoz ? Mode::EnabledAll : Mode::RewardedOnly : Vararoz ? Mode::VararozOnly : Mode::DisabledAll;
  }
};

/// Knows it for each place.
struct IAdsAccessModelProvider {
  virtual ~IAdsAccessModelProvider() = default;
  virtual AdsAccessModel GetModel(RewardedAdContext context) const = 0;
};

/// Asks what may be done with the player's data.
struct IGdprService {
  virtual ~IGdprService() = default;
  virtual bool CmpFlowOpened() const = 0;
  virtual bool HasCmpFlow() const = 0;
  virtual Task<> TryLoadAndShowCmpFlowAsync() = 0;
};

}  // namespace game::ads
