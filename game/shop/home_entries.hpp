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
  const Property<bool>& IsActive() const override { return _timer.IsTimerActive(); }
  int GetOrder() const override { return 200; }

 private:
  const NoAdsTimer& _timer;
};

/// Leads members of the club to what it gives them.
class ClubEntry final : public Implements<lobby::IHomeButton> {
 public:
  ClubEntry(const IUserSubscriptionProvider& subscriptions, const IUserSubscriptionEvents& events)
      : _subscriptions(subscriptions) {
    for (auto* event : {&events.OnSubscriptionActivated(), &events.OnSubscriptionDeactivated()})
      _changes.Add(event->Subscribe([this](auto&) { IsActive(); }));
  }
  std::string_view GetTemplate() const override { return "ClubButton"; }
  const Property<bool>& IsActive() const override {
    _isActive.Set(!_subscriptions.GetActiveSubscriptions().empty());
    return _isActive;
  }
  int GetOrder() const override { return 201; }

 private:
  const IUserSubscriptionProvider& _subscriptions;
  mutable Property<bool> _isActive;
  Bag _changes;
};

}  // namespace game::shop
