#pragma once
#include "engine/container/parameters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/events.hpp"

namespace game::currencies {

/// Amounts look like their valuable, and several tickets like a small pack of them; every other reward shows what the
/// feature that grants it has.
class RewardSpriteProvider final : public Implements<IRewardSpriteProvider> {
 public:
  RewardSpriteProvider(const IValuablesAssetsProvider& valuables, const events::IEventTicketsProvider& tickets,
                       All<IRewardReceiveStrategy> strategies)
      : _valuables(valuables), _tickets(tickets), _strategies(std::move(strategies)) {}

  Sprite GetSprite(const data::IReward& reward) const override;
  bool TryDraw(const data::IReward& reward, Object& place) const override;

 private:
  Sprite FindPack(const data::IReward& reward) const;

  const IValuablesAssetsProvider& _valuables;
  const events::IEventTicketsProvider& _tickets;
  All<IRewardReceiveStrategy> _strategies;
};

}  // namespace game::currencies
