#include "game/currencies/rewards/reward_sprite_provider.hpp"

#include "game/currencies/rewards/reward_extensions.hpp"

namespace game::currencies {

Sprite RewardSpriteProvider::FindPack(const data::IReward& reward) const {
  const auto* tickets = dynamic_cast<const data::RewardTickets*>(&reward);
  const auto* row = tickets && tickets->Value > 1 ? _tickets.TryGetTicketByType(tickets->TicketType) : nullptr;
  return row ? events::GetTicketProductSprite(row->EventID, events::ProductStage::Small) : Sprite();
}

Sprite RewardSpriteProvider::GetSprite(const data::IReward& reward) const {
  if (const Sprite pack = FindPack(reward)) return pack;
  if (auto type = TryGetRewardValuableType(reward)) return _valuables.GetFlyEffectSprite(*type);
  for (auto* strategy : _strategies)
    if (strategy->CanReceive(reward)) return strategy->GetSprite(reward);
  return {};
}

bool RewardSpriteProvider::TryDraw(const data::IReward& reward, Object& place) const {
  return std::ranges::any_of(_strategies, [&](auto* strategy) { return strategy->TryDraw(reward, place); });
}

}  // namespace game::currencies
