#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "game/data/api/rewards.hpp"

namespace engine {
class Object;
}

// Whatever the player gets or pays goes through here, and is saved.
namespace game::currencies {

/// Grants rewards. What nobody can grant is refused with a line in the log, and the others are still granted.
struct IRewardReceiver {
  virtual ~IRewardReceiver() = default;
  virtual void Receive(std::shared_ptr<const data::IReward> reward) = 0;
  virtual void Receive(const data::Rewards& rewards) = 0;
  /// Each reward, parts of bundles too, once the player has it.
  virtual const Signal<std::shared_ptr<const data::IReward>>& OnReceive() const = 0;
};

/// What a reward is, for whoever sees the first one of its kind.
struct RewardDescription {
  /// What is remembered once it was explained: the kind, whatever the amount.
  std::string id;
  /// Keys of texts. Without a title there is nothing to explain.
  std::string_view title, text;
  /// Stands in the text; a key, too.
  std::string argument = {};
};

/// Knows what the player owns for good, so that nobody sells it again, and what was lost comes back.
struct IOwnedRewards {
  virtual ~IOwnedRewards() = default;
  /// Nothing for what is used up.
  virtual std::optional<bool> Has(const data::IReward& reward) const = 0;
};

/// Knows how to grant some kinds of rewards. The feature that they belong to binds it.
struct IRewardReceiveStrategy {
  virtual ~IRewardReceiveStrategy() = default;
  virtual bool CanReceive(const data::IReward& reward) const = 0;
  /// The progress is saved after it.
  virtual void Receive(const data::IReward& reward) = 0;
  /// Whether the player has something that lasts; nothing for what is used up.
  virtual std::optional<bool> Has(const data::IReward&) const { return std::nullopt; }
  /// What the player is shown; none where there is nothing to see.
  virtual Sprite GetSprite(const data::IReward&) const { return {}; }
  /// Puts more than a sprite into an object, for example somebody who wears it. False where the sprite is all.
  virtual bool TryDraw(const data::IReward&, Object& place) const { return false; }
  virtual RewardDescription Describe(const data::IReward&) const { return {}; }
};

/// The same for one class of rewards.
template <class Reward>
struct RewardReceiveStrategy : Implements<IRewardReceiveStrategy> {
  virtual void Grant(const Reward& reward) = 0;

  bool CanReceive(const data::IReward& reward) const final { return dynamic_cast<const Reward*>(&reward); }
  void Receive(const data::IReward& reward) final { Grant(dynamic_cast<const Reward&>(reward)); }
};

/// Takes payments: nothing, or an amount of one currency or kind of tickets.
struct IRewardSpender {
  virtual ~IRewardSpender() = default;
  virtual bool CanSpend(const data::Rewards& payments) const = 0;
  /// All or nothing.
  virtual bool Spend(const data::Rewards& payments) = 0;
  virtual const Signal<std::shared_ptr<const data::IReward>>& OnSpend() const = 0;
};

struct ExchangeResult {
  /// Empty for what was free.
  data::Rewards Spend;
  data::Rewards Receive;
  std::string PurchaseName;
};

/// Grants rewards for a payment.
struct IRewardExchanger {
  virtual ~IRewardExchanger() = default;
  virtual bool CanSpend(const data::IReward& payment) const = 0;
  /// False, and nothing paid, if the player can't pay or a reward can't be granted. The name goes to analytics.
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
