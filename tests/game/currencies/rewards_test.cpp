#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "game/currencies/rewards/effects_rewards_service.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/ui/windows/windows_service.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::currencies {
namespace {

using boosters::BoosterType;

data::Rewards MakeRewards() {
  return {std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 100),
          std::make_shared<data::RewardBooster>(BoosterType::Search, 2), std::make_shared<data::RewardNoAds>(true),
          std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 50), std::make_shared<data::RewardNoAds>(true)};
}

TEST(Rewards, OfTheSameValuableAreAddedUp) {
  auto sums = SumDuplicatesRewards(MakeRewards());
  ASSERT_EQ(sums.size(), 4u);
  EXPECT_EQ(dynamic_cast<const data::AReward&>(*sums[0]).Value, 150);
  EXPECT_EQ(dynamic_cast<const data::AReward&>(*sums[1]).Value, 2) << "a booster is no coin, though both are 0";
}

TEST(Rewards, AreShownOneAfterTheOther) {
  UiStage stage;
  MessageBroker broker;
  ValuablesAssetsProvider pictures;
  ui::WindowsService windows(stage.world, stage.lock, broker, {});
  EffectsRewardsService service(windows);
  stage.project.BindInstance(broker).Self();
  stage.project.BindInstance(pictures).Interfaces();
  stage.project.BindInstance(windows).Interfaces();
  stage.world.templates.AddFolder("content/templates");
  std::string heard;
  auto subscription = broker.Receive<MessageRewardReceiveAnimation>().Subscribe(
      [&](const MessageRewardReceiveAnimation& message) { heard += message.Reward->ToString() + "; "; });
  std::string expected;
  for (auto& reward : SumDuplicatesRewards(MakeRewards()))
    if (dynamic_cast<const data::AReward*>(reward.get())) expected += reward->ToString() + "; ";

  auto first = service.PlayReceive(MakeRewards(), [&] { heard += "end"; });
  for (int i = 0; i < 600 && !first.IsDone(); ++i) stage.Frame();
  EXPECT_TRUE(first.IsDone());
  EXPECT_EQ(heard, expected + "end");
  EXPECT_TRUE(windows.AllClosedAndNotOpening());

  auto forced = service.PlayReceive(MakeRewards());
  stage.Frame();
  auto refused = service.PlayReceive(MakeRewards());
  windows.ForceCloseAllOpenWindowsImmediately();
  stage.Frame();
  EXPECT_TRUE(forced.IsDone());
  for (int i = 0; i < 600 && !refused.IsDone(); ++i) stage.Frame();
  EXPECT_TRUE(refused.IsDone()) << "it waited until it could open";
}

}  // namespace
}  // namespace game::currencies
