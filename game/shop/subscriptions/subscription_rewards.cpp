#include "game/shop/subscriptions/subscription_rewards.hpp"

#include "engine/async/waits.hpp"

namespace game::shop {

void SubscriptionRewards::Initialize() {
  _events.Add(_purchases.ProductBought().Subscribe([this](const data::GameProduct& product) {
    if (product.ProductType != data::ProductType::Subscription) return;
    _windows.ForceCloseAllOpenWindowsImmediately();
    scope.Start([this] { return TryReceiveSubscriptionRewardsAndOpenWindow(); });
  }));
}

void SubscriptionRewards::OnNewDay() {
  for (auto& id : _subscriptions.GetActiveSubscriptions())
    _saved.GetData().SetSubscriptionRewardReceiveStatus(id, false);
}

Task<> SubscriptionRewards::TryReceiveSubscriptionRewardsAndOpenWindow() {
  if (!_clock.IsSynced().Get()) co_return;
  data::Rewards all;
  for (auto& id : _subscriptions.GetActiveSubscriptions()) {
    if (_saved.GetData().TryGetSubscriptionRewardReceiveStatus(id) != false) continue;
    const auto bonus = _benefits.GetSubscriptionBonusRewards(id);
    _receiver.Receive(bonus);
    _saved.GetData().SetSubscriptionRewardReceiveStatus(id, true);
    _saving.RequestSave();
    all.insert(all.end(), bonus.begin(), bonus.end());
  }
  if (all.empty()) co_return;
  // After a purchase, what was bought is celebrated first.
  co_await Until([this] { return _windows.AllClosedAndNotOpening(); });
  co_await _effects.PlayReceive(all, "subscription_bonus");
}

}  // namespace game::shop
