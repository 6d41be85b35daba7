#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/api/subscriptions.hpp"

namespace game::shop {

class SubscriptionSpinProvider final : public Implements<ISubscriptionSpinProvider> {
 public:
  explicit SubscriptionSpinProvider(currencies::IUserDataValuableStorageAdapter& wallet) : _wallet(wallet) {}

  bool IsSubscriptionSpinAvailable() const override { return _wallet.GetReactiveProperty(kTickets).Get() > 0; }
  void DecreaseSubscriptionSpin(int count) override { _wallet.TryChangeAmount(kTickets, -count); }

 private:
  static constexpr auto kTickets = currencies::CurrencyType::WofToken;

  currencies::IUserDataValuableStorageAdapter& _wallet;
};

}  // namespace game::shop
