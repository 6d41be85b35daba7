#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/ads/api/ads.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/boosters/coins/coins_stack_window.hpp"
#include "game/boosters/videos/booster_secret_window.hpp"
#include "game/collections/model/collection_items_controller.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/api/windows.hpp"
#include "game/daily/calendar/weekly_rewards.hpp"
#include "game/events/api/auto_extension.hpp"
#include "game/events/progress/event_user_model.hpp"
#include "game/journey/api/quests.hpp"
#include "game/journey/cooldown/cooldown_window.hpp"
#include "game/journey/info/info_windows.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/shop/api/product_card.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/purchases/purchase_ledger.hpp"
#include "game/shop/subscriptions/subscription_rewards.hpp"
#include "game/shop/subscriptions/subscription_tables.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/ads/ads.hpp"
#include "services/store/store.hpp"
#include "tests/game/composition/game_on_stage.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"

namespace game {
namespace {

using currencies::CurrencyType;
using currencies::IPurchaseButton;

/// A video that ends when the test says so.
struct Video final : Implements<services::IAds> {
  Task<void> Start(const std::vector<services::AdUnit>&) override { co_return; }
  bool IsStarted() const override { return true; }
  void Load(const std::string&) override {}
  bool IsReady(const std::string&) const override { return true; }
  void Show(const std::string& unit, const std::string&) override { running = unit, ++shows; }
  void CreateBanner(const std::string&) override {}
  void ShowBanner() override {}
  void HideBanner() override {}
  float GetBannerHeight() const override { return 0; }
  const Signal<services::AdEvent>& Happened() const override { return happened; }

  void End(bool isWatched) {
    if (isWatched) happened.Emit({services::AdEventKind::Rewarded, running});
    happened.Emit({services::AdEventKind::Hidden, running});
  }

  std::string running;
  int shows = 0;
  Signal<services::AdEvent> happened;
  Scope scope;
};

/// Somebody on the map who isn't ready for an hour.
struct Wait final : Implements<journey::IQuestsFacade> {
  Wait() { quest._currentState.Set(journey::QuestState::Cooldown); }
  bool StartQuest(std::string_view, std::string_view) override { return false; }
  bool CompleteQuest(std::string_view) override { return false; }
  void ReduceQuestCooldownTimer(std::string_view, std::int64_t seconds) override { left -= int(seconds), ++shortened; }
  const journey::QuestModel* GetCurrentQuest(std::string_view) const override { return &quest; }
  const journey::QuestModel* FindQuest(std::string_view) const override { return &quest; }
  int GetSecondsLeft(const journey::QuestModel&) const override { return left; }
  const Signal<const journey::QuestModel&>& QuestStarted() const override { return never; }
  const Signal<const journey::QuestModel&>& QuestCompleted() const override { return never; }
  const Signal<const journey::QuestModel&>& QuestChanged() const override { return never; }

  journey::QuestModel quest;
  int left = 3600, shortened = 0;
  Signal<const journey::QuestModel&> never;
};

struct Shop : GameOnStage {
  explicit Shop(player_data::Profile& device) : GameOnStage(device) {
    project.BindInstance(clock).Interfaces();
    project.BindInstance(video).Interfaces();
    project.BindInstance(wait).Interfaces();
    stacks = project.Get<MessageBroker>().Receive<boosters::MessageCoinStack>().Subscribe([this](auto&) { ++taken; });
  }
  ~Shop() { project.End(); }

  int Count(const currencies::Valuable& type) {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }

  core::ManualClock clock;
  Video video;
  Wait wait;
  Subscription stacks;
  int taken = 0;
};

/// What a video pays for.
struct Purchase {
  std::string_view what;
  /// Shows the button, the last one below the object.
  std::function<Object*(Shop&)> offer;
  /// What the player has of it, and what else the game remembers.
  std::function<int(Shop&)> count, record;
};

enum class Meanwhile { Nothing, ItsWindowCloses, AnotherWindowComes, SecondTap, BrokenOff, GameEnds };
BOOST_DESCRIBE_ENUM(Meanwhile, Nothing, ItsWindowCloses, AnotherWindowComes, SecondTap, BrokenOff, GameEnds)

template <class W, class... P>
Object* Open(Shop& shop, P... payload) {
  auto& windows = shop.Get<ui::IWindowsService>();
  windows.OpenInHigherLayer<W>(std::move(payload)...);
  return &windows.GetTopmostWindow()->GetObject();
}

TEST(Payments, AreMadeOnceWhateverHappensMeanwhile) {
  constexpr std::string_view kItem = "item01-01";
  const Purchase purchases[]{
      {"a missed day",
       [](Shop& shop) {
         auto& calendar = shop.Get<daily::WeeklyRewards>();
         calendar.Initialization();
         calendar.GetModel().Statuses[2] = daily::DailyRewardStatus::ReadyToClaimForAd;
         return Open<daily::UIWindowDailyReward>(shop);
       },
       [](Shop& shop) { return shop.Count(CurrencyType::Coin); },
       [](Shop& shop) {
         return int(shop.Get<daily::WeeklyRewards>().GetStatus(2) == daily::DailyRewardStatus::Claimed);
       }},
      {"half an hour less to wait",
       [](Shop& shop) {
         return Open<journey::UIWindowCooldown>(shop, journey::UIWindowCooldown::Payload{"quest", "grannyLegacy"});
       },
       [](Shop& shop) { return 3600 - shop.wait.left; }, [](Shop& shop) { return shop.wait.shortened; }},
      {"a stack of coins", [](Shop& shop) { return Open<boosters::UIWindowCoinsStack>(shop); },
       [](Shop& shop) { return shop.Count(CurrencyType::Coin); }, [](Shop& shop) { return shop.taken; }},
      {"a secret booster",
       [](Shop& shop) {
         return Open<boosters::UIWindowBoosterSecret>(
             shop, boosters::UIWindowBoosterSecret::Payload{boosters::BoosterType::Compass});
       },
       [](Shop& shop) { return shop.Count(boosters::BoosterType::Compass); },
       [](Shop& shop) { return shop.Count(boosters::BoosterType::Compass); }},
      {"an item of a collection",
       [&](Shop& shop) {
         auto& classic = shop.Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>().GetData();
         classic.AddSeasonIfNotExists(level::GameModeType::Classic, "asian_adventure");
         classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, "asian_adventure", 2});
         classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", 8});
         shop.Get<collections::CollectionsUnlockService>().TryUnlockEveryLockedCollection();
         shop.clock.now = shop.clock.now.AddDays(2);
         return Open<collections::UIWindowCollectionBuy>(
             shop, collections::UIWindowCollectionBuy::Payload{"countryside", std::string(kItem)});
       },
       [](Shop& shop) {
         return int(shop.Get<collections::AllCollectionsModel>()
                        .TryGet("countryside")
                        ->GetSaved()
                        ->ItemsUserModel.FoundItems.size());
       },
       [&](Shop& shop) { return int(!shop.Get<collections::CollectionItemsController>().CanCollectWithRv(kItem)); }},
      {"a wand", [](Shop& shop) { return &shop.world.templates.Instantiate("BoostersBar", shop.canvas); },
       [](Shop& shop) { return shop.Count(boosters::BoosterType::Magic); },
       [](Shop& shop) {
         return int(
             shop.Get<boosters::IRewardedAdLimitationHandler>().HasReachedLimitation(boosters::BoosterType::Magic, 1));
       }},
  };
  for (auto& purchase : purchases) {
    int amount = 0;
    for (auto& entry : EnumEntries<Meanwhile>()) {
      SCOPED_TRACE(fmt::format("{}, {}", purchase.what, entry.name));
      const auto meanwhile = Meanwhile(entry.value);
      CapturedLog log;
      player_data::Profile device;
      Shop shop(device);
      Ref<Object> place(*purchase.offer(shop));
      shop.Pass(1);
      const int before = purchase.count(shop);
      const auto buttons = place->FindAll<IPurchaseButton>();
      ASSERT_FALSE(buttons.empty()) << log.GetText();
      buttons.back()->PurchaseRequest();
      shop.Pass(0.5);
      EXPECT_EQ(shop.video.shows, 1);
      auto& windows = shop.Get<ui::IWindowsService>();
      if (meanwhile == Meanwhile::ItsWindowCloses) {
        windows.ForceCloseAllOpenWindowsImmediately();
        if (place) place->Destroy();
      } else if (meanwhile == Meanwhile::AnotherWindowComes) {
        windows.OpenInCurrentLayer<ui::UIWindowWarning>(ui::WarningType::general_error);
      } else if (meanwhile == Meanwhile::SecondTap) {
        buttons.back()->PurchaseRequest();
        EXPECT_FALSE(shop.Get<ads::IRewardedAdService>().Show({}).GetResult()) << "one video pays for one thing";
      }
      shop.Pass(0.5);
      if (meanwhile != Meanwhile::GameEnds) shop.video.End(meanwhile != Meanwhile::BrokenOff);
      shop.Pass(3);
      const bool isPaid = meanwhile != Meanwhile::BrokenOff && meanwhile != Meanwhile::GameEnds;
      const int change = purchase.count(shop) - before;
      if (meanwhile == Meanwhile::Nothing) amount = change;
      EXPECT_GT(amount, 0);
      EXPECT_EQ(change, isPaid ? amount : 0) << log.GetText();
      EXPECT_EQ(purchase.record(shop), isPaid) << log.GetText();
      EXPECT_EQ(shop.video.shows, 1);
    }
  }
}

/// Knows at once whether it can sell anything.
struct HastyStore final : Implements<services::IStore> {
  using Products = std::vector<std::pair<std::string, services::ProductKind>>;
  void Start(const Products&, services::IStoreListener& listener) override {
    customer = &listener;
    isOpen ? listener.OnStoreReady() : listener.OnStoreFailed(services::StartFailure::PurchasingUnavailable);
  }
  const std::vector<services::StoreProduct>& GetProducts() const override { return products; }
  void Buy(const std::string& id) override {
    ++asked;
    if (!isBusy) customer->OnPurchaseFailed(id, services::PurchaseFailure::UserCancelled);
  }
  void Confirm(const std::string&) override {}
  Task<bool> Restore() override { co_return true; }
  std::optional<services::SubscriptionState> GetSubscriptionState(const std::string&) const override { return {}; }

  bool isOpen = false, isBusy = false;
  int asked = 0;
  services::IStoreListener* customer = nullptr;
  std::vector<services::StoreProduct> products;
  Scope scope;
};

TEST(Payments, WorkWithAStoreThatAnswersAtOnce) {
  const CapturedLog log;
  player_data::Profile device;
  HastyStore store;
  GameOnStage player(device);
  player.project.BindInstance(store).Interfaces();
  for (const bool isOpen : {false, true}) {
    store.isOpen = isOpen;
    const auto payment = player.Get<shop::IPurchaseService>().InitiatePurchase("sw_pack_1");
    player.Pass(0.5);
    EXPECT_FALSE(payment.GetResult()) << log.GetText();
    EXPECT_EQ(store.asked, isOpen);
  }
}

TEST(Payments, AreCelebratedThoughTheNextOfferHasTakenTheirPlace) {
  const CapturedLog log;
  player_data::Profile device;
  Shop shop(device);
  HastyStore store;
  store.isOpen = store.isBusy = true;
  shop.project.BindInstance(store).Interfaces();
  core::RunStage<core::LoadProgressInitializeState>(shop.project);
  auto& card = shop.world.templates.Instantiate<shop::IProductCard>("ProductCard", shop.canvas);
  card.SetProduct({.ProductId = "sw_coins_1"});
  shop.Pass(0.1);
  shop.canvas.FindByName("buy")->Need<Button>().Click();
  card.SetProduct({.ProductId = "sw_gems_1"});
  store.customer->OnPurchased({.id = "sw_coins_1", .transactionId = "coins"});
  shop.Pass(0.5);
  auto* reward = shop.Get<ui::IWindowsService>().GetTopmostWindow()->GetObject().Find<currencies::IRewardView>();
  ASSERT_TRUE(reward) << log.GetText();
  EXPECT_EQ(reward->GetReward()->ToString(), "RewardCurrency, CurrencyType: Coin; Value: 250");
}

struct QuietSoon final : ui::AlwaysQuiet {
  Task<std::shared_ptr<void>> Wait() override {
    co_await Delay(2);
    co_return nullptr;
  }
};

TEST(Payments, ThatArriveLateAreNeverTakenOffTheCountersAgain) {
  const CapturedLog log;
  player_data::Profile device;
  Shop player(device);
  HastyStore store;
  store.isOpen = true;
  QuietSoon quiet;
  player.project.BindInstance(store).Interfaces();
  player.project.BindInstance(quiet).As<ui::IQuietMoment>();
  core::RunStage<core::LoadProgressInitializeState>(player.project);
  player.Get<shop::IPurchaseService>().Initialize();
  const auto& counter =
      *player.Build(R"(<object><use template="ValuableCounter" currency="Coin"/></object>)").FindByName("amount");
  player.Pass(1);
  store.customer->OnPurchased({.id = "sw_coins_1", .transactionId = "coins"});
  auto& windows = player.Get<ui::IWindowsService>();
  int seen = 0;
  bool isCelebrated = false;
  for (int frame = 0; frame < 100; ++frame) {
    player.Pass(0.1);
    isCelebrated |= !windows.AllClosedAndNotOpening();
    const int count = std::stoi(counter.Get<Text>()->GetText());
    ASSERT_GE(count, std::exchange(seen, count)) << log.GetText();
  }
  EXPECT_EQ(seen, 250);
  EXPECT_TRUE(isCelebrated);
}

TEST(Payments, ForTheClubBringABonusOncePerDayAlsoAfterAPause) {
  const CapturedLog log;
  player_data::Profile device;
  Shop player(device);
  Remote<shop::UserSubscriptionRemoteModel> club;
  club.model.IsEnabled = true;
  player.project.BindInstance(club).Interfaces();
  auto& subscriptions = player.Get<shop::IUserSubscriptionProvider>();
  auto& bonus = player.Get<shop::ISubscriptionRewardsReceiveTrigger>();
  int received = 0;
  const auto listening = player.Get<currencies::IRewardReceiver>().OnReceive().Subscribe([&](auto&) { ++received; });
  for (const bool isNewDay : {true, false, true}) {
    if (isNewDay) dynamic_cast<daily::IDailyRenewal&>(bonus).OnNewDay();
    subscriptions.ActivateSubscription("sw_subscription_club");
    received = 0;
    const auto shown = bonus.TryReceiveSubscriptionRewardsAndOpenWindow();
    EXPECT_EQ(received > 0, isNewDay) << log.GetText();
    subscriptions.DeactivateSubscription("sw_subscription_club");
  }
}

TEST(Payments, AreNotAskedOfSubscribersForMoreDays) {
  for (bool isSubscribed : {true, false}) {
    SCOPED_TRACE(isSubscribed);
    const CapturedLog log;
    player_data::Profile device;
    Shop player(device);
    if (isSubscribed) player.Get<shop::IUserSubscriptionProvider>().ActivateSubscription("sw_subscription_club");
    auto& extended = player.Get<player_data::IUserDataProvider<events::EventUserModel>>().GetData().Extension;
    std::string told;
    const auto heard =
        player.Get<MessageBroker>().Receive<events::EventAutoExtensionMessage>().Subscribe([&](const auto& message) {
          EXPECT_EQ(extended.ExtensionUserData.size(), 1) << "granted first, then told";
          told += message.EventLocalizationKey;
        });

    journey::JourneyExtensionSheetData product;
    product.EventID = "region_1";
    auto& windows = player.Get<ui::IWindowsService>();
    windows.OpenInHigherLayer<journey::UIWindowJourneyExtension>({product, "region_1_name"});
    player.Pass(2);
    EXPECT_EQ(told, isSubscribed ? "region_1_name" : "");
    EXPECT_EQ(extended.ExtensionUserData.size(), isSubscribed);
    ASSERT_EQ(windows.AllClosedAndNotOpening(), isSubscribed) << log.GetText();
    if (isSubscribed) continue;
    const Object& close = *windows.GetTopmostWindow()->GetObject().FindChild("close");
    EXPECT_FALSE(close.IsActive()) << "nobody closes it unread";
    player.Pass(1);
    EXPECT_TRUE(close.IsActive());
  }
}

/// One progress goes on. The second pass is worth the next list's, and waits for it where there is none yet.
TEST(Payments, ForTheMapsPassOnTwoDevicesBothCount) {
  struct Run : Shop {
    Run(player_data::Profile& device, bool hasNextList) : Shop(device) {
      lists.rows = Get<data::ISheetDataProvider<journey::JourneyPassData>>().GetSheetData();
      if (!hasNextList) lists.rows.erase("pass_2");
      project.BindInstance(lists).Interfaces();
      core::RunStage<core::LoadProgressInitializeState>(project);
      Get<shop::PurchaseLedger>().GrantOwed();
      Get<journey::JourneyPass>().Update();
    }
    void Buy(std::string transaction) {
      Get<shop::PurchaseLedger>().Book({.id = "sw_journey_pass_1", .transactionId = std::move(transaction)});
      Pass(1);
    }
    std::string GetBought() {
      std::string bought;
      for (auto& list : Get<journey::JourneyPass>().GetLists())
        if (Get<journey::JourneyPass>().GetProgress(list.ID).IsBought) bought += list.ID + " ";
      return bought;
    }
    Table<journey::JourneyPassData> lists;
  };
  const CapturedLog log;
  for (const bool isBoughtTwice : {false, true}) {
    player_data::Profile phone, tablet;
    {
      Run there(tablet, false), here(phone, false);
      there.Buy("there");
      if (isBoughtTwice) here.Buy("here");
      EXPECT_EQ(here.GetBought(), isBoughtTwice ? "pass_1 " : "");
      auto& progress = here.Get<player_data::IDataContainersProvider>();
      here.Get<player_data::IUserDataContainerBinder>().OverrideProviders(
          there.Get<player_data::IDataContainersProvider>().GetProgress());
      progress.OnDataChange();
      progress.Close();
    }
    EXPECT_EQ(Run(phone, false).GetBought(), "pass_1 ");
    EXPECT_EQ(Run(phone, true).GetBought(), isBoughtTwice ? "pass_1 pass_2 " : "pass_1 ");
  }
}

}  // namespace
}  // namespace game
