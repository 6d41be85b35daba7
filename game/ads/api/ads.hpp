#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "game/ads/api/rewarded_ad_context.hpp"
#include "game/data/api/rewards.hpp"

namespace game::ads {

/// Why a rewarded ad is shown.
struct RewardedAdReason {
  RewardedAdContext Context = RewardedAdContext::no_booster;
  data::Rewards Rewards;
  /// How reports call that, where it doesn't follow from the rewards.
  std::optional<std::string> Payment = {};

  /// For a video that pays nothing.
  static RewardedAdReason Create(RewardedAdContext context) { return {context, {}, ""}; }
  /// For one reward: a booster is named, a currency isn't even mentioned. Throws for anything else.
  static RewardedAdReason Create(RewardedAdContext context, const std::shared_ptr<const data::IReward>& reward);
  /// For reports, such as "wof_complex_reward".
  std::string GetId() const;
};

/// Ads that the player watches for something.
struct IRewardedAdService {
  virtual ~IRewardedAdService() = default;
  virtual bool IsReady() const = 0;
  /// Waits for an ad if none is there. True if it was watched to its end; false at once while another one is shown.
  virtual Task<bool> Show(RewardedAdReason reason) = 0;
  virtual const Signal<>& RewardedAdWatchedCompletely() const = 0;
};

/// Whether ads may interrupt the player here: levels and the map allow it.
struct IIntersInGameLoopAllowService {
  virtual ~IIntersInGameLoopAllowService() = default;
  virtual void SetAllowed(bool isAllowed) = 0;
};

/// Starts the ads. Nobody has to wait for it.
struct IAdsInitializer {
  virtual ~IAdsInitializer() = default;
  virtual Task<> Initialize() = 0;
};

/// An ad on the loading screen, before the game opens.
struct IAdAtStart {
  virtual ~IAdAtStart() = default;
  /// Ends at once for whoever sees none.
  virtual Task<> ShowAtStart() = 0;
};

/// How rewarded ads are offered somewhere: with one Vararoz the player can skip them.
struct AdsAccessModel {
  enum class Mode { None, RewardedOnly, VararozOnly, DisabledAll, EnabledAll };

  bool RV = true, Vararoz = true;
  /// For reports.
  std::string Placement;

  Mode GetAccessMode() const {
    return RV ? Vararoz ? Mode::EnabledAll : Mode::RewardedOnly : Vararoz ? Mode::VararozOnly : Mode::DisabledAll;
  }
  BOOST_DESCRIBE_CLASS(AdsAccessModel, (), (RV, Vararoz, Placement), (), ())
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
