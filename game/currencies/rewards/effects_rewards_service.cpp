#include "game/currencies/rewards/effects_rewards_service.hpp"

#include "engine/async/waits.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/currencies/rewards/reward_receiving_window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::currencies {

// A window that is just opening refuses others for no longer than its animation.
constexpr double kRetrySeconds = 0.1;
constexpr int kMaxAttempts = 20;

Task<> EffectsRewardsService::PlayReceive(data::Rewards rewards, std::function<void()> onEndAnimation) {
  auto closed = std::make_shared<Completion<>>();
  Task<> isClosed = closed->GetTask();
  UIWindowRewardReceiving::Payload payload{SumDuplicatesRewards(rewards), {}, onEndAnimation, std::move(closed)};
  for (auto& reward : payload.rewards) {
    const auto type = TryGetRewardValuableType(*reward);
    payload.heldBack.push_back(type ? _flights.HoldBack(*type, dynamic_cast<const data::AReward&>(*reward).Value)
                                    : nullptr);
  }
  for (int attempt = 1; !_windows.OpenInHigherLayer<UIWindowRewardReceiving>(payload); ++attempt) {
    if (attempt == kMaxAttempts) {  // the player has the rewards all the same
      if (onEndAnimation) onEndAnimation();
      co_return;
    }
    co_await Delay(kRetrySeconds);
  }
  payload = {};  // from now on it is the window's
  co_await isClosed;
}

}  // namespace game::currencies
