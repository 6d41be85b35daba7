#include "game/currencies/installers.hpp"
#include "game/currencies/rewards/effects_rewards_service.hpp"
#include "game/currencies/rewards/reward_receiving_window.hpp"
#include "game/devtools/api/window_samples.hpp"

namespace game::currencies {

void EffectsRewardsInstaller::Install(Container& container) {
  container.Bind<EffectsRewardsService>().Interfaces();
  devtools::BindWindowSample<UIWindowRewardReceiving>(container, [] {
    return UIWindowRewardReceiving::Payload{
        .rewards = {std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 50),
                    std::make_shared<data::RewardBooster>(boosters::BoosterType::Compass, 2)},
        .heldBack = {nullptr, nullptr},
        .title = "purchase_successful"};
  });
}

}  // namespace game::currencies
