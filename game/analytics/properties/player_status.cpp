#include "game/analytics/properties/player_status.hpp"

#include "engine/async/errors.hpp"

namespace game::analytics {

void PlayerStatus::Initialization() {
  if (!_purchases.AnyProductBought())
    _onPurchase = _purchases.NewProductAdded().Subscribe([this] {
      _onPurchase = {};
      TellPurchaser();
    });
  TellPurchaser();
  const auto& coins = _valuables.GetReactiveProperty(currencies::CurrencyType::Coin);
  _onCoins = coins.Changed().Subscribe([this](int amount) { TellCoins(amount); });
  TellCoins(coins.Get());
}

void PlayerStatus::TellPurchaser() {
  CallGuarded([this] { _analytics.SetUserProperty("sw_p_iap", _purchases.AnyProductBought() ? "paid" : "non_paid"); });
}

void PlayerStatus::TellCoins(int amount) {
  CallGuarded([&] { _publisher.SetSoftCurrencyBalance(amount); });
}

}  // namespace game::analytics
