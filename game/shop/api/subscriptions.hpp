#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "game/data/api/reward.hpp"

namespace game::shop {

/// The subscription that the game sells, as saved games and tables name it.
inline constexpr std::string_view kClubSubscription = "didodiv_eror";

/// The player's subscriptions. They are named by the id of their table; the store's id is another.
struct IUserSubscriptionProvider {
  virtual ~IUserSubscriptionProvider() = default;
  // By the store's id. An unknown one changes nothing.
  virtual void ActivateSubscription(std::string_view storeProductId) = 0;
  virtual void DeactivateSubscription(std::string_view storeProductId) = 0;
  virtual bool IsSubscriptionActive(std::string_view storeProductId) const = 0;

  /// Also while the feature is switched off.
  virtual bool IsAnySubscriptionActive() const = 0;
  virtual bool IsSubscriptionFeatureEnabled() const = 0;
  /// None while the feature is switched off.
  virtual std::vector<std::string> GetActiveSubscriptions() const = 0;
};

/// Tells of them, by the store's id.
struct IUserSubscriptionEvents {
  virtual ~IUserSubscriptionEvents() = default;
  /// Also at each start, for those that go on.
  virtual const Signal<std::string>& OnSubscriptionActivated() const = 0;
  virtual const Signal<std::string>& OnSubscriptionDeactivated() const = 0;
};

/// What a subscription gives: the same all day.
struct ISubscriptionBenefitsProvider {
  virtual ~ISubscriptionBenefitsProvider() = default;
  /// Today's bonus, then what it always gives. Empty for an unknown one, as is the next.
  virtual data::Rewards GetSubscriptionBenefits(std::string_view subscriptionId) const = 0;
  virtual data::Rewards GetSubscriptionBonusRewards(std::string_view subscriptionId) const = 0;

  /// The first one of a kind; null where there is none.
  template <class Reward>
  std::shared_ptr<const Reward> GetSubscriptionBenefitSingle(std::string_view subscriptionId) const {
    for (auto& reward : GetSubscriptionBenefits(subscriptionId))
      if (auto found = std::dynamic_pointer_cast<const Reward>(reward)) return found;
    return nullptr;
  }
};

/// Opens the window that tells what the subscription gives, and sells it.
struct ISubscriptionWindowProvider {
  virtual ~ISubscriptionWindowProvider() = default;
  /// Ends when it is closed. Before an ad it says so.
  virtual Task<> OpenClubSubscription(bool isBeforeAd = false) = 0;
};

/// The spins of the wheel that subscriptions bring: they lie among the player's tickets for it.
struct ISubscriptionSpinProvider {
  virtual ~ISubscriptionSpinProvider() = default;
  virtual bool IsSubscriptionSpinAvailable() const = 0;
  void OnSpinMade() { DecreaseSubscriptionSpin(1); }
  /// Where there are fewer, all of them stay.
  virtual void DecreaseSubscriptionSpin(int count) = 0;
};

/// Gives what subscriptions bring each day.
struct ISubscriptionRewardsReceiveTrigger {
  virtual ~ISubscriptionRewardsReceiveTrigger() = default;
  /// Ends when the player has seen it, at once if nothing is due.
  virtual Task<> TryReceiveSubscriptionRewardsAndOpenWindow() = 0;
};

}  // namespace game::shop
