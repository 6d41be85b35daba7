#include "game/currencies/rewards/effects_rewards_service.hpp"

#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/currencies/rewards/reward_receiving_window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::currencies {

Task<> EffectsRewardsService::PlayReceive(data::Rewards rewards, std::function<void()> onEndAnimation) {
  UIWindowRewardReceiving::Payload payload{SumDuplicatesRewards(rewards), {}, onEndAnimation};
  for (auto& reward : payload.rewards) {
    const auto type = TryGetRewardValuableType(*reward);
    payload.heldBack.push_back(type ? _flights.HoldBack(*type, dynamic_cast<const data::AReward&>(*reward).Value)
                                    : nullptr);
  }
  const bool isShown = co_await _windows.Show<UIWindowRewardReceiving>(std::move(payload));
  if (!isShown && onEndAnimation) onEndAnimation();  // the player has the rewards all the same
}

}  // namespace game::currencies
