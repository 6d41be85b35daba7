#pragma once
#include "game/lobby/api/tabs.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/no_ads/no_ads_timer.hpp"

namespace game::shop {

/// Shows at home how long there are no ads yet.
class NoAdsStatus final : public Implements<lobby::IHomeButton> {
 public:
  explicit NoAdsStatus(const NoAdsTimer& timer) : _timer(timer) {}
  std::string_view GetTemplate() const override { return "NoAdsStatusButton"; }
  bool IsActive() const override { return _timer.IsTimerActive().Get(); }
  int GetOrder() const override { return 200; }

 private:
  const NoAdsTimer& _timer;
};

/// Leads members of the club to what it gives them.
class ClubEntry final : public Implements<lobby::IHomeButton> {
 public:
  explicit ClubEntry(const IUserSubscriptionProvider& subscriptions) : _subscriptions(subscriptions) {}
  std::string_view GetTemplate() const override { return "ClubButton"; }
  bool IsActive() const override { return !_subscriptions.GetActiveSubscriptions().empty(); }
  int GetOrder() const override { return 201; }

 private:
  const IUserSubscriptionProvider& _subscriptions;
};

}  // namespace game::shop
