#include "game/player_data/api/purchases.hpp"

#include <gtest/gtest.h>
#include <set>

#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/shop/purchases/paid_user_status_provider.hpp"
#include "game/shop/purchases/player_purchases_storage.hpp"
#include "game/shop/purchases/purchase_ledger.hpp"
#include "game/shop/subscriptions/subscription_spins.hpp"
#include "services/store/prices.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::shop {
namespace {

using data::ProductType;
using player_data::PurchasesProgress;
using services::StoreProduct;

/// A store that is told what is finished, and what it sells.
struct Store final : Implements<services::IStore, data::IIAPProductProvider> {
  void Start(const std::vector<std::pair<std::string, services::ProductKind>>&, services::IStoreListener&) override {}
  const std::vector<StoreProduct>& GetProducts() const override { return products; }
  void Buy(const std::string&) override {}
  void Confirm(const std::string& transactionId) override { confirmed += transactionId + " "; }
  Task<bool> Restore() override { return {}; }
  std::optional<services::SubscriptionState> GetSubscriptionState(const std::string&) const override { return {}; }

  const std::vector<data::GameProduct>& GetAllProductsList() const override { return catalogue; }
  data::GameProduct GetProduct(std::string_view id) const override {
    const auto found = std::ranges::find(catalogue, id, &data::GameProduct::Id);
    return found == catalogue.end() ? data::GameProduct() : *found;
  }

  static data::GameProduct Make(std::string id, double price, ProductType type = ProductType::Consumable) {
    return {std::move(id), type, price, {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 100)}};
  }
  std::vector<data::GameProduct> catalogue{Make("coins", 4.99), Make("costume", 2.99, ProductType::NonConsumable),
                                           Make("no_ads", 2.99), Make("treasure", 490),
                                           Make("club", 6.99, ProductType::Subscription)};
  std::vector<StoreProduct> products;
  std::string confirmed;
};

/// Everything that the player has to wear.
struct Wardrobe final : Implements<currencies::IRewardReceiveStrategy> {
  bool CanReceive(const data::IReward& reward) const override {
    return dynamic_cast<const data::RewardWardrobeItem*>(&reward);
  }
  void Receive(const data::IReward& reward) override { clothes.insert(reward.ToString()); }
  std::optional<bool> Has(const data::IReward& reward) const override { return clothes.contains(reward.ToString()); }
  std::set<std::string> clothes;
};

/// What has to do with purchases, in one run of the game.
struct Launch {
  explicit Launch(player_data::Profile& profile)
      : game(profile, [this](Container& container) {
          noAds.rows["1"].ProductId = "no_ads";
          container.BindInstance(store).Interfaces();
          container.BindInstance(wardrobe).Interfaces();
          container.BindInstance(noAds).Interfaces();
          container.BindInstance(nonPaid).Interfaces();
          container.BindInstance(clock).As<core::IServerTimeProvider>();
          container.Bind<MessageBroker>().Self();
          container.BindInstance(incentivised).Interfaces();
          container.BindInstance(consumable).Interfaces();
          container.BindInstance(triple).Interfaces();
          container.Bind<Remote<SolvencySegmentationRemoteModel>>().Interfaces();
          container.Bind<currencies::UserDataValuableStorageAdapter>().Interfaces();
          container.Bind<currencies::RewardService>().Interfaces();
          container.Bind<NoAdsProductProvider>().Self();
          container.Bind<PlayerPurchasesStorage>().Interfaces();
          container.Bind<PaidUserStatusProvider>().Interfaces();
          container.Bind<PurchaseLedger>().Interfaces().Self();
        }) {}

  PurchaseLedger& GetLedger() { return game.container.Get<PurchaseLedger>(); }
  std::string Buy(const std::string& product, const std::string& transaction) {
    const auto entry = GetLedger().Book({.id = product, .transactionId = transaction});
    EXPECT_EQ(store.confirmed.find(transaction), std::string::npos) << "confirmed before it is saved";
    game.PassFrames(3);
    return entry == PurchaseLedger::Entry::New ? "new" : entry == PurchaseLedger::Entry::Known ? "known" : "left";
  }
  int CountCoins() {
    return game.container.Get<currencies::IUserDataValuableStorageAdapter>()
        .GetReactiveProperty(currencies::CurrencyType::Coin)
        .Get();
  }
  std::string ListBought() {
    return fmt::format("{}", fmt::join(game.container.Get<IPlayerPurchasesStorage>().GetAllBoughtProducts(), " "));
  }

  CapturedLog log;
  Store store;
  Wardrobe wardrobe;
  Table<data::OfferNoAdsData> noAds;
  Table<IncentivisedNoAdsData> incentivised;
  Remote<NoAdsConsumableRemoteConfig> consumable;
  Remote<NoAdsConfigRemoteModel> triple;
  Remote<data::NonPaidPurchasesRemoteModel> nonPaid;
  core::ManualClock clock{DateTime(2024, 3, 15, 14, 5, 9, DateTimeKind::Utc)};
  player_data::GameRun game;
};

TEST(Purchases, AreGrantedRecordedAndConfirmedOnce) {
  struct Case {
    std::string_view what;
    std::vector<std::pair<std::string, std::string>> savedBefore;
    std::string product, transaction;
    std::string_view answer;
    int coins;
    std::string_view bought, confirmed;
  };
  const Case cases[]{
      {"the first purchase", {}, "coins", "t1", "new", 100, "coins", "t1 "},
      {"its confirmation was lost", {{"coins", "t1"}}, "coins", "t1", "known", 100, "coins", "t1 "},
      {"the same again", {{"coins", "t1"}}, "coins", "t2", "new", 200, "coins coins", "t2 "},
      {"something lasting", {{"coins", "t1"}}, "costume", "t2", "new", 200, "coins costume", "t2 "},
      {"the store gave it another name", {{"costume", "t1"}}, "costume", "t2", "known", 100, "costume", "t2 "},
      {"a product that nobody knows", {{"coins", "t1"}}, "villa", "t2", "left", 100, "coins", ""},
  };
  for (auto& one : cases) {
    SCOPED_TRACE(one.what);
    player_data::Profile profile;
    {
      Launch before(profile);
      for (auto& [product, transaction] : one.savedBefore) before.Buy(product, transaction);
    }
    Launch run(profile);
    EXPECT_EQ(run.Buy(one.product, one.transaction), one.answer);
    EXPECT_EQ(run.CountCoins(), one.coins);
    EXPECT_EQ(run.ListBought(), one.bought);
    EXPECT_EQ(run.store.confirmed, one.confirmed);
  }
}

TEST(Purchases, AreGrantedToWhicheverProgressThePlayerChooses) {
  player_data::Profile profile;
  {
    Launch run(profile);
    auto& whole = run.game.container.Get<player_data::IDataContainersProvider>();
    run.Buy("coins", "both");
    const auto tablet = whole.GetProgress();
    run.Buy("coins", "here");
    run.Buy("club", "which may have ended");
    run.game.container.Get<player_data::IUserDataContainerBinder>().OverrideProviders(tablet);
    EXPECT_EQ(run.Buy("coins", "late"), "left") << "it waits for the next start";
    whole.OnDataChange();
    EXPECT_EQ(run.CountCoins(), 100);
  }
  Launch run(profile);
  for (int i = 0; i < 2; ++i) run.GetLedger().GrantOwed();
  EXPECT_EQ(run.CountCoins(), 200);
  EXPECT_EQ(run.ListBought(), "coins coins");
}

/// A damaged part of the saved game comes from an older copy, while the purchase is still known.
TEST(Purchases, BringBackWhatLastsAndGotLost) {
  player_data::Profile profile;
  Launch run(profile);
  run.store.catalogue = {{"box",
                          ProductType::NonConsumable,
                          2.99,
                          {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 100),
                           std::make_shared<data::RewardWardrobeItem>("hat")}}};
  run.Buy("box", "t1");
  EXPECT_EQ(run.wardrobe.clothes.size(), 1u);
  for (const std::size_t lost : {0, 1, 0}) {
    if (lost) run.wardrobe.clothes.clear();
    EXPECT_EQ(run.GetLedger().Restore({.id = "box", .transactionId = "t1"}).size(), lost);
    EXPECT_EQ(run.wardrobe.clothes.size(), 1u);
    EXPECT_EQ(run.CountCoins(), 100) << "what was used up doesn't come back";
  }
}

TEST(Purchases, MakeThePlayerOneOfASegment) {
  struct Purchase {
    std::string product;
    int daysAgo;
  };
  struct Case {
    std::vector<Purchase> purchases;
    PaidUserType type;
  };
  using enum PaidUserType;
  const Case cases[]{{{}, non_paid},
                     {{{"no_ads", 0}}, noads},
                     {{{"no_ads", 40}}, noads},
                     {{{"coins", 0}}, group1},
                     {{{"coins", 14}}, group1},
                     {{{"coins", 15}}, expayer},
                     {{{"no_ads", 1}, {"coins", 1}}, group1},
                     {{{"coins", 1}, {"coins", 2}, {"coins", 3}, {"coins", 15}}, group1},
                     {{{"coins", 1}, {"coins", 2}, {"coins", 3}, {"coins", 4}}, group2},
                     {{{"treasure", 1}}, group4},
                     {{{"treasure", 1}, {"coins", 2}, {"coins", 2}, {"coins", 3}}, group5},
                     {{{"costume", 0}}, expayer}};
  for (auto& one : cases) {
    SCOPED_TRACE(fmt::format("case {}", &one - cases));
    player_data::Profile profile;
    Launch run(profile);
    run.nonPaid.model.ProductIds = {"costume"};
    const DateTime now = run.game.clock.GetLocalTime();
    for (auto& [product, daysAgo] : one.purchases)
      run.game.Get<PurchasesProgress>().AddWithLocalDate(product, now.AddDays(-daysAgo));
    for (auto* member : run.game.container.GetAll<core::IInitializable<core::PostLoadProgressInitializeState>>())
      member->Initialization();
    EXPECT_EQ(run.game.container.Get<IPaidUserStatusProvider>().GetPaidUserType().Get(), one.type);
  }
}

TEST(SubscriptionSpins, AreTheTicketsForTheWheel) {
  player_data::Profile profile;
  Launch run(profile);
  auto& wallet = run.game.container.Get<currencies::IUserDataValuableStorageAdapter>();
  const auto& tickets = wallet.GetReactiveProperty(currencies::CurrencyType::WofToken);
  wallet.TryChangeAmount(currencies::CurrencyType::WofToken, 2 - tickets.Get());
  SubscriptionSpinProvider spins(wallet);
  for (auto [spent, left] : {std::pair{3, 2}, {1, 1}, {1, 0}}) {
    EXPECT_TRUE(spins.IsSubscriptionSpinAvailable());
    spins.DecreaseSubscriptionSpin(spent);
    EXPECT_EQ(tickets.Get(), left);
  }
  EXPECT_FALSE(spins.IsSubscriptionSpinAvailable());
}

TEST(NoAds, AreSoldByTheNumberOfAdsThatThePlayerHasSeen) {
  player_data::Profile profile;
  Launch run(profile);
  run.noAds.rows.clear();
  const auto add = [&](std::string id, int shown, bool isEnabled, std::shared_ptr<data::IReward> reward) {
    auto& row = run.noAds.rows[id];
    row.ID = row.ProductId = id, row.interShownAmount = shown, row.enabled = isEnabled, row.rewards = {reward};
  };
  add("ever", 5, true, std::make_shared<data::RewardNoAds>(true));
  add("hour", 0, false, std::make_shared<data::RewardTemporaryNoAds>(3600));
  add("week", 3, true, std::make_shared<data::RewardTemporaryNoAds>(604800));
  add("month", 10, true, std::make_shared<data::RewardTemporaryNoAds>(2592000));
  run.incentivised.rows["gems"].ProductId = "gems";
  struct Case {
    bool isForSomeTime, hasMore;
    int shown;
    std::string_view cards;
  };
  const Case cases[]{{true, false, 2, ""},       {true, false, 3, "week"},     {true, false, 9, "week"},
                     {true, false, 10, "month"}, {false, false, 4, ""},        {false, false, 5, "ever"},
                     {true, true, 2, "gems"},    {true, true, 3, "week gems"}, {false, true, 99, "ever gems"}};
  const auto& products = run.game.container.Get<NoAdsProductProvider>();
  for (auto& one : cases) {
    SCOPED_TRACE(fmt::format("case {}", &one - cases));
    run.consumable.model.IsEnabled = one.isForSomeTime;
    run.triple.model.TripleEnabled = one.hasMore;
    run.game.Get<ads::AdsUserModel>().InterstitialAdsShownTimes = one.shown;
    std::vector<std::string> cards;
    for (auto& card : products.GetCards()) cards.push_back(card.ProductId);
    EXPECT_EQ(fmt::format("{}", fmt::join(cards, " ")), one.cards);
    EXPECT_EQ(products.HasCards(), !one.cards.empty());
  }
  for (auto* id : {"week", "month"}) run.noAds.rows[id].enabled = false;
  run.consumable.model.IsEnabled = true;
  EXPECT_EQ(products.GetProduct(0)->ProductId, "hour") << "the first one where none is switched on";
  for (auto* id : {"small", "large", "largest"}) run.incentivised.rows[id].ProductId = id;
  run.triple.model.TripleEnabled = true;
  EXPECT_EQ(products.GetCards().size(), 3u) << "there is no room for more";
}

TEST(Prices, AreWrittenAsTheLanguageWritesNumbers) {
  EXPECT_EQ(services::WritePrice("USD", 99, "en"), "USD 0.99");
  EXPECT_EQ(services::WritePrice("USD", 199, "de"), "USD 1,99");
  EXPECT_EQ(services::WritePrice("IDR", 7900000, "en"), "IDR 79000.00");
  struct Case {
    std::int64_t cents;
    double discount;
    std::int64_t before;
  };
  for (auto [cents, discount, before] : {Case{499, 50, 999},
                                         {199, 80, 999},
                                         {499, 0, 499},
                                         {500, 0, 499},
                                         {400, 20, 499},
                                         {499, 100, 499},
                                         {499, 150, 499},
                                         {499, -10, 499}})
    EXPECT_EQ(services::GetPriceWithoutDiscount(cents, discount), before) << cents << " at " << discount;
}

}  // namespace
}  // namespace game::shop
