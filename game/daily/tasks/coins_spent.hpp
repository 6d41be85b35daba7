#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/api/task_message.hpp"

namespace game::daily {

/// The player has paid with coins.
struct CoinsSpentMessage final : Implements<ITaskMessage> {
  explicit CoinsSpentMessage(int amount) : Amount(amount) {}
  std::vector<TaskActionType> GetTasksActionType() const override { return {TaskActionType::CoinsSpent}; }
  int GetTaskAmount() const override { return Amount; }

  int Amount;
};

/// Tells of it.
class CoinsSpent final : public Implements<core::IInitializable<core::PreloaderInitializeState>> {
 public:
  CoinsSpent(const currencies::IRewardSpender& spender, MessageBroker& broker) : _spender(spender), _broker(broker) {}

  void Initialization() override {
    _onSpend = _spender.OnSpend().Subscribe([this](const std::shared_ptr<const data::IReward>& payment) {
      auto* currency = dynamic_cast<const data::RewardCurrency*>(payment.get());
      if (currency && currency->CurrencyType == currencies::CurrencyType::Coin)
        _broker.Publish(CoinsSpentMessage(currency->Value));
    });
  }

 private:
  const currencies::IRewardSpender& _spender;
  MessageBroker& _broker;
  Subscription _onSpend;
};

}  // namespace game::daily
