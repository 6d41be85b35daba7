#include "game/currencies/rewards/effects_rewards_service.hpp"

#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/currencies/rewards/reward_receiving_window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::currencies {

UIWindowRewardReceiving::Payload EffectsRewardsService::MakePayload(const data::Rewards& rewards, bool isCounted) {
  UIWindowRewardReceiving::Payload payload{SumDuplicatesRewards(rewards)};
  for (auto& reward : payload.rewards) {
    const auto type = isCounted ? std::nullopt : TryGetRewardValuableType(*reward);
    payload.heldBack.push_back(type ? _flights.HoldBack(*type, dynamic_cast<const data::AReward&>(*reward).Value)
                                    : nullptr);
  }
  return payload;
}

Task<> EffectsRewardsService::PlayReceive(data::Rewards rewards, std::function<void()> onEndAnimation) {
  auto payload = MakePayload(rewards);
  payload.onEndAnimation = onEndAnimation;
  const bool isShown = co_await _windows.Show<UIWindowRewardReceiving>(std::move(payload));
  if (!isShown && onEndAnimation) onEndAnimation();  // the player has the rewards all the same
}

Task<> EffectsRewardsService::PlayReceive(data::Rewards rewards, std::string title, bool isCounted) {
  auto payload = MakePayload(rewards, isCounted);
  payload.title = std::move(title);
  co_await _windows.Show<UIWindowRewardReceiving>(std::move(payload));
}

}  // namespace game::currencies
