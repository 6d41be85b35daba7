#include <gtest/gtest.h>

#include "services/store/local_store.hpp"
#include "tests/services/local_world.hpp"

using namespace services;

namespace {

/// Writes down what the store says.
struct Buyer : IStoreListener {
  void OnStoreReady() override { heard += "ready "; }
  void OnStoreFailed(StartFailure reason) override { heard += "failed "; }
  PurchaseAnswer OnPurchased(const StoreProduct& product) override {
    heard += "bought " + product.id + " ";
    transactions.push_back(product.transactionId);
    if (throws) throw std::runtime_error("no room for the coins");
    return answer;
  }
  void OnPurchaseFailed(const std::string& productId, PurchaseFailure reason) override {
    heard += fmt::format("refused {} {} ", productId, int(reason));
  }

  std::string heard;
  std::vector<std::string> transactions;
  PurchaseAnswer answer = PurchaseAnswer::Complete;
  bool throws = false;
};

/// Can't show its questions.
struct BrokenPrompt : IPrompt {
  engine::Task<int> Ask(Question) override {
    throw std::runtime_error("there is no such window");
    co_return 0;
  }
  void Say(const std::string&) override {}
  std::string GetLanguage() const override { return "de"; }
  engine::Scope scope;
};

/// One run of the game.
struct Launch {
  explicit Launch(LocalWorldFixture& test) : test(test), store(test.world, [](const std::string&) { return 499; }) {
    store.Start(
        {{"coins", ProductKind::Consumable}, {"no_ads", ProductKind::Lasting}, {"club", ProductKind::Subscription}},
        buyer);
    test.Step(5);
  }
  std::string Buy(const std::string& id) {
    buyer.heard.clear();
    store.Buy(id);
    EXPECT_EQ(buyer.heard, "") << "answered inside the call";
    test.Step(5);
    return buyer.heard;
  }

  LocalWorldFixture& test;
  Buyer buyer;
  LocalStore store;
};

}  // namespace

TEST(LocalStore, AnswersEachPurchaseOnce) {
  LocalWorldFixture test;
  Launch launch(test);
  EXPECT_EQ(launch.buyer.heard, "ready ");
  ASSERT_EQ(launch.store.GetProducts().size(), 3u);
  EXPECT_EQ(launch.store.GetProducts()[0].priceInCents, 499);
  EXPECT_EQ(launch.Buy("coins"), "bought coins ");
  EXPECT_EQ(launch.Buy("coins"), "bought coins ");
  EXPECT_EQ(launch.Buy("no_ads"), "bought no_ads ");
  EXPECT_EQ(launch.Buy("no_ads"), "refused no_ads 6 ") << "owned already";
  EXPECT_EQ(launch.Buy("unknown"), "refused unknown 2 ");
  test.Change(R"({"store": {"answer": "Cancel"}})");
  EXPECT_EQ(launch.Buy("coins"), "refused coins 4 ");
  test.Change(R"({"store": {"answer": "Decline"}})");
  EXPECT_EQ(launch.Buy("coins"), "refused coins 5 ");
  EXPECT_FALSE(launch.store.GetSubscriptionState("club"));

  BrokenPrompt prompt;
  test.world.prompt = &prompt;
  EXPECT_EQ(launch.Buy("coins"), "refused coins 5 ") << "what the settings answer isn't asked";
  test.Change("{}");
  EXPECT_EQ(launch.Buy("coins"), "refused coins 4 ") << "nobody has agreed to pay";
  test.world.prompt = nullptr;
}

TEST(LocalStore, UnfinishedPurchasesComeAgain) {
  LocalWorldFixture test(R"({"store": {"answer": "LeavePending"}})");
  {
    Launch launch(test);
    EXPECT_EQ(launch.Buy("club"), "refused club 1 ");
    test.Change("{}");
    launch.buyer.throws = true;
    EXPECT_EQ(launch.Buy("no_ads"), "bought no_ads ");
    launch.buyer.throws = false;
    launch.buyer.answer = PurchaseAnswer::Pending;
    EXPECT_EQ(launch.Buy("coins"), "bought coins ");
  }
  std::vector<std::string> transactions;
  {
    Launch launch(test);
    EXPECT_EQ(launch.buyer.heard, "ready bought club bought no_ads bought coins ");
    transactions = launch.buyer.transactions;
    launch.buyer.answer = PurchaseAnswer::Pending;
    EXPECT_EQ(launch.Buy("coins"), "bought coins ") << "the one before was completed";
    transactions.push_back(launch.buyer.transactions.back());
  }
  Launch launch(test);
  EXPECT_EQ(launch.buyer.heard, "ready bought coins ");
  EXPECT_EQ(launch.buyer.transactions, std::vector{transactions.back()}) << "the same purchase, not a second one";
  EXPECT_TRUE(launch.store.GetProducts()[1].HasReceipt());
  EXPECT_EQ(launch.store.GetSubscriptionState("club"), SubscriptionState::Active);
  test.Change(R"({"store": {"hasSubscriptionsEnded": true}})");
  EXPECT_EQ(launch.store.GetSubscriptionState("club"), SubscriptionState::Inactive);
}
