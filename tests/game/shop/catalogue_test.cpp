#include <gtest/gtest.h>

#include "engine/loop/main_queue.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/data/api/products.hpp"
#include "services/local/installer.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/support/captured_log.hpp"

namespace game::shop {
namespace {

/// What the feature that offers it acts on itself.
bool IsForItsFeature(const data::IReward& reward) {
  return dynamic_cast<const data::RewardFreePresent*>(&reward) || dynamic_cast<const data::RewardKey*>(&reward);
}

TEST(Catalogue, SellsOnlyWhatSomebodyGrantsAndEachIdOnce) {
  const CapturedLog log;
  WholeGame game;
  LocalWorld outside(game.profile.data, {});
  MainQueue queue;
  game.project.BindInstance(outside).Self();
  World world(game.project, World::Hooks{});
  game.project.BindInstance(queue).Self();
  game.project.BindInstance(world).Self();
  game.project.Install<LocalServicesInstaller>(LocalGame());
  const auto strategies = game.project.GetAll<currencies::IRewardReceiveStrategy>();
  EXPECT_EQ(log.GetText(), "") << "a reward's feature can't be made";
  std::map<std::string, std::string> contents;
  for (auto* sheet : game.project.GetAll<data::IProductSheet>())
    for (auto* product : sheet->GetProducts()) {
      if (!data::IsPurchasableProduct(product->ProductId)) continue;
      std::string content;
      for (auto& reward : product->rewards) {
        content += reward->ToString() + "; ";
        EXPECT_TRUE(IsForItsFeature(*reward) ||
                    std::ranges::any_of(strategies, [&](auto* strategy) { return strategy->CanReceive(*reward); }))
            << "nobody grants " << reward->ToString() << " of " << product->ProductId;
      }
      EXPECT_FALSE(content.empty()) << product->ProductId << " brings nothing";
      const auto [known, isNew] = contents.emplace(product->ProductId, content);
      EXPECT_EQ(known->second, content) << product->ProductId << " stands in two tables";
    }
}

}  // namespace
}  // namespace game::shop
