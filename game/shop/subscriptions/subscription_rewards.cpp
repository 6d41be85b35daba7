#include "game/shop/subscriptions/subscription_rewards.hpp"

#include "engine/async/waits.hpp"

namespace game::shop {

void SubscriptionRewards::Initialize() {
  _events.Add(_purchases.ProductBought().Subscribe([this](const data::GameProduct& product) {
    if (product.ProductType == data::ProductType::Subscription)
      scope.Start([this, bonus = Receive()] { return ShowLater(bonus); });
  }));
}

void SubscriptionRewards::OnNewDay() {
  // Also of those that have ended: the player may come back.
  for (auto& [id, isReceived] : _saved.GetData()._subscriptionRewardReceiveStatus) isReceived = false;
}

data::Rewards SubscriptionRewards::Receive() {
  data::Rewards all;
  if (!_clock.IsSynced().Get()) return all;
  for (auto& id : _subscriptions.GetActiveSubscriptions()) {
    if (_saved.GetData().TryGetSubscriptionRewardReceiveStatus(id) != false) continue;
    const auto bonus = _benefits.GetSubscriptionBonusRewards(id);
    _receiver.Receive(bonus);
    _saved.GetData().SetSubscriptionRewardReceiveStatus(id, true);
    _saving.RequestSave();
    all.insert(all.end(), bonus.begin(), bonus.end());
  }
  return all;
}

Task<> SubscriptionRewards::Show(data::Rewards bonus, bool isCounted) {
  if (!bonus.empty()) co_await _effects.PlayReceive(bonus, "subscription_bonus", isCounted);
}

Task<> SubscriptionRewards::ShowLater(data::Rewards bonus) {
  co_await NextFrame();  // what was bought is celebrated first
  const auto moment = co_await _quiet.Wait();
  co_await Show(bonus, true);
}

Task<> SubscriptionRewards::TryReceiveSubscriptionRewardsAndOpenWindow() { co_await Show(Receive()); }

}  // namespace game::shop
