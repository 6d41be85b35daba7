#pragma once
#include "engine/container/implements.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::shop {

/// What a subscription gives, and a button that buys it.
struct UIWindowSubscription {
  static constexpr std::string_view kName = "UIWindowSubscription";
  struct Payload {
    data::Rewards Rewards;
    /// One follows if it isn't bought.
    bool IsBeforeAd = false;
  };
};

class SubscriptionWindowProvider final : public Implements<ISubscriptionWindowProvider> {
 public:
  SubscriptionWindowProvider(const ISubscriptionBenefitsProvider& benefits, ui::IWindowsService& windows)
      : _benefits(benefits), _windows(windows) {}

  Task<> OpenClubSubscription(bool isBeforeAd) override {
    co_await _windows.Show<UIWindowSubscription>({_benefits.GetSubscriptionBenefits(kClubSubscription), isBeforeAd});
  }

 private:
  const ISubscriptionBenefitsProvider& _benefits;
  ui::IWindowsService& _windows;

 public:
  Scope scope;
};

}  // namespace game::shop
