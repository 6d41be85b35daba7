#include <gtest/gtest.h>

#include "game/data/products/purchase_configs.hpp"
#include "tests/game/data/data_stage.hpp"

namespace game::data {
namespace {

struct Products : testing::Test {
  Products() {
    stage.AddTable<ShopProductData>(R"({
      "1": {"ProductId": "pack", "AndroidPrice": 1.99,
            "rewards": [{"CurrencyType": 0, "Value": 100}, {"CurrencyType": 1, "Value": 5}]},
      "2": {"ProductId": "sw_product_free", "rewards": [{"JourneyKey": 2}]},
      "3": {"ProductId": "villa", "ProductType": 1, "AndroidPrice": 5},
      "4": {"ProductId": "old", "AndroidPrice": 3}
    })");
    stage.AddTable<RemovedProductsData>(R"({"1": {"ProductId": "old", "AndroidPrice": 2}})");
    stage.container.Bind<PurchaseConfigs>().Interfaces();
  }

  void Build() {
    stage.RunRemoteFetchedStage();
    for (auto* member : stage.container.GetAll<core::IInitializable<core::LoadProgressInitializeState>>())
      member->Initialization();
  }
  IIAPProductProvider& Get() { return stage.container.Get<IIAPProductProvider>(); }
  std::string List() {
    std::string list;
    for (auto& product : Get().GetAllProductsList())
      list += fmt::format("{}:{}:{} ", product.Id, product.PriceUSD, int(product.ProductType));
    return list;
  }

  DataStage stage;
};

TEST_F(Products, ComeFromAllTablesInTheirFixedOrder) {
  EXPECT_EQ(List(), "") << "asked too early";
  Build();
  EXPECT_EQ(List(), "old:2:0 pack:1.99:0 villa:5:1 ");
  EXPECT_EQ(Get().GetProduct("sw_product_free").Rewards.at(0)->ToString(), "RewardKey, KeysCount: 2");
  EXPECT_EQ(Get().GetProduct("unknown").Id, "");
}

TEST_F(Products, AreReportedWithTheirCoins) {
  Build();
  const auto coins = GetVirtualCurrencies(Get().GetProduct("pack"));
  ASSERT_EQ(coins.size(), 1u);
  EXPECT_EQ(coins[0].Amount, 100);
}

TEST_F(Products, CanHoldSomethingElseOnTheServer) {
  stage.configuration.values["sw_prod_shop_bundles_content"] = R"({"IsEnabled": true, "BundleContents": [
    {"BundleId": "moon", "Boosters": []},
    {"BundleId": "pack", "Tickets": [{"TicketType": 1, "Value": 2}], "Boosters": [{"BoosterType": 2, "Value": 5}]}]})";
  Build();
  const GameProduct pack = Get().GetProduct("pack");
  EXPECT_EQ(pack.PriceUSD, 1.99);
  ASSERT_EQ(pack.Rewards.size(), 2u);
  EXPECT_EQ(pack.Rewards[0]->ToString(), "RewardBooster, BoosterType: Magnet; Value: 5");
  EXPECT_EQ(pack.Rewards[1]->ToString(), "RewardTickets, TicketType: Valentine; Value: 2");
}

TEST(GameProduct, TakesOnlyAPriceThatReallyDiffers) {
  const std::tuple<double, double, double> cases[]{{4.9905, 4.99, 4.9905}, {3.99, 4.99, 4.99}, {3.99, 0, 3.99}};
  for (auto [price, other, expected] : cases) {
    GameProduct product{.PriceUSD = price};
    Override(product, {.PriceUSD = other});
    EXPECT_EQ(product.PriceUSD, expected);
  }
}

TEST_F(Products, CanBeBoughtAgainAndAgainByDevelopers) {
  stage.settings.AllPurchasesConsumable = true;
  Build();
  EXPECT_EQ(List(), "old:2:0 pack:1.99:0 villa:5:0 ");
}

}  // namespace
}  // namespace game::data
