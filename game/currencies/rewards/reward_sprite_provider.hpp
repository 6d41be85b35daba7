#pragma once
#include "engine/container/parameters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::currencies {

/// Amounts look like their valuable; every other reward shows what the feature that grants it has.
class RewardSpriteProvider final : public Implements<IRewardSpriteProvider> {
 public:
  RewardSpriteProvider(const IValuablesAssetsProvider& valuables, All<IRewardReceiveStrategy> strategies)
      : _valuables(valuables), _strategies(std::move(strategies)) {}

  Sprite GetSprite(const data::IReward& reward) const override;
  bool TryDraw(const data::IReward& reward, Object& place) const override;

 private:
  const IValuablesAssetsProvider& _valuables;
  All<IRewardReceiveStrategy> _strategies;
};

}  // namespace game::currencies
