#pragma once
#include "engine/container/parameters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::currencies {

/// Grants and takes everything that the player gets and pays: first the progress changes, then it is saved, then others
/// are told.
class RewardService final
    : public Implements<IRewardReceiver, IOwnedRewards, IRewardSpender, IRewardExchanger, IRewardEvents> {
 public:
  RewardService(All<IRewardReceiveStrategy> strategies, IUserDataValuableStorageAdapter& valuables,
                player_data::ISaveTriggerProvider& saving)
      : _strategies(std::move(strategies)), _valuables(valuables), _saving(saving) {}

  void Receive(std::shared_ptr<const data::IReward> reward) override;
  void Receive(const data::Rewards& rewards) override;
  const Signal<std::shared_ptr<const data::IReward>>& OnReceive() const override { return _received; }

  std::optional<bool> Has(const data::IReward& reward) const override;

  bool CanSpend(const data::Rewards& payments) const override;
  bool Spend(const data::Rewards& payments) override;
  const Signal<std::shared_ptr<const data::IReward>>& OnSpend() const override { return _spent; }

  bool CanSpend(const data::IReward& payment) const override;
  bool Exchange(const data::Rewards& payments, const data::Rewards& rewards, std::string purchaseName) override;
  const Signal<ExchangeResult>& OnExchange() const override { return _exchanged; }

  const Signal<>& OnAnyChange() const override { return _changed; }

 private:
  using Told = Signal<std::shared_ptr<const data::IReward>>;

  /// Logs why not.
  bool CanReceive(const data::IReward* reward) const;
  IRewardReceiveStrategy* FindStrategy(const data::IReward& reward) const;
  void SaveAndTell(std::string_view what, Told& told, const std::shared_ptr<const data::IReward>& reward);

  All<IRewardReceiveStrategy> _strategies;
  IUserDataValuableStorageAdapter& _valuables;
  player_data::ISaveTriggerProvider& _saving;
  Told _received, _spent;
  Signal<ExchangeResult> _exchanged;
  Signal<> _changed;
};

}  // namespace game::currencies
