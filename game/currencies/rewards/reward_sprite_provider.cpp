#include "game/currencies/rewards/reward_sprite_provider.hpp"

#include "game/currencies/rewards/reward_extensions.hpp"

namespace game::currencies {

Sprite RewardSpriteProvider::GetSprite(const data::IReward& reward) const {
  if (auto type = TryGetRewardValuableType(reward)) return _valuables.GetFlyEffectSprite(*type);
  for (auto* strategy : _strategies)
    if (strategy->CanReceive(reward)) return strategy->GetSprite(reward);
  return {};
}

}  // namespace game::currencies
