#pragma once
#include "engine/async/signal.hpp"
#include "game/data/api/rewards.hpp"

// Whatever the player gets or pays goes through here, and is saved.
namespace game::currencies {

/// Grants rewards.
struct IRewardReceiver {
  virtual ~IRewardReceiver() = default;
  virtual void Receive(std::shared_ptr<const data::IReward> reward) = 0;
  virtual void Receive(const data::Rewards& rewards) = 0;
  /// Each reward, parts of bundles too, once the player has it.
  virtual const Signal<std::shared_ptr<const data::IReward>>& OnReceive() const = 0;
};

/// Knows how to grant one kind of reward. The feature that the kind belongs to binds it.
struct IRewardReceiveStrategy {
  virtual ~IRewardReceiveStrategy() = default;
  /// False for other kinds.
  virtual bool TryReceive(const data::IReward& reward) = 0;
};

/// Takes payments. Only currencies can be paid with.
struct IRewardSpender {
  virtual ~IRewardSpender() = default;
  virtual bool CanSpend(const data::Rewards& payments) const = 0;
  /// All or nothing.
  virtual bool Spend(const data::Rewards& payments) = 0;
  virtual const Signal<std::shared_ptr<const data::IReward>>& OnSpend() const = 0;
};

struct ExchangeResult {
  data::Rewards Spend, Receive;
  std::string PurchaseName;
};

/// Grants rewards for a payment.
struct IRewardExchanger {
  virtual ~IRewardExchanger() = default;
  virtual bool CanSpend(const data::IReward& payment) const = 0;
  /// False, and no reward, if the player can't pay. The name goes to analytics.
  virtual bool Exchange(const data::Rewards& payments, const data::Rewards& rewards, std::string purchaseName) = 0;
  virtual const Signal<ExchangeResult>& OnExchange() const = 0;
};

/// Tells of all of it.
struct IRewardEvents {
  virtual ~IRewardEvents() = default;
  /// After each reward granted or paid.
  virtual const Signal<>& OnAnyChange() const = 0;
};

}  // namespace game::currencies
