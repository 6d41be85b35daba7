#include <gtest/gtest.h>

#include "engine/ui/text.hpp"
#include "game/ads/no_ads/ads_access_model_provider.hpp"
#include "game/currencies/purchases/till.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/ui/api/tooltip.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::currencies {
namespace {

using ads::RewardedAdContext;
using boosters::BoosterType;
using enum PurchaseRequestResult;

/// Who pays how much, and what may be paid with videos then.
struct PayingPlayer : Implements<shop::IPaidUserStatusProvider, data::IRemoteModelProvider<ads::AdsAccessRemoteModel>> {
  const Property<shop::PaidUserType>& GetPaidUserType() const override { return type; }
  const ads::AdsAccessRemoteModel& GetModel() const override { return access; }
  Property<shop::PaidUserType> type;
  ads::AdsAccessRemoteModel access;
};

/// A player before a button that sells a compass, videos that end when the test says so, warnings and other groups.
struct Shop : UiStage,
              Implements<ads::IRewardedAdService, ui::IErrorWindowOpenerService, ui::IUITooltip, shop::IShopBundleFocus,
                         IEffectsRewardsService> {
  Shop() {
    BindBystanders(project);
    project.BindInstance<Shop>(*this).Interfaces();
    project.BindInstance(profile.data).Self();
    project.BindInstance(profile.preferences).Self();
    project.BindInstance(application).Self();
    project.BindInstance(clock).Interfaces();
    project.BindInstance(broker).Self();
    project.BindInstance(texts).Interfaces();
    player_data::InstallProgress(project);
    project.Bind<UserDataValuableStorageAdapter>().Interfaces();
    project.Bind<ValuablesAssetsProvider>().Interfaces();
    project.Bind<RewardService>().Interfaces();
    project.BindInstance(player).Interfaces();
    project.Bind<ads::AdsAccessModelProvider>().Interfaces();
    project.Bind<Till>().Self();
    world.templates.AddFolder("content/templates");
    button = world.templates.Instantiate("PurchaseButton", canvas).Find<IPurchaseButton>();
    listening.Add(button->OnPurchaseRequestResult().Subscribe([this](auto result) { results.push_back(result); }));
    listening.Add(broker.Receive<MessageRewardedPurchase>().Subscribe([this](auto&) { told += "video "; }));
  }

  ~Shop() { project.End(); }  // its services use what goes first

  bool IsReady() const override { return true; }
  Task<bool> Show(ads::RewardedAdReason) override {
    ++videos;
    video = Completion<bool>();
    return video.GetTask();
  }
  const Signal<>& RewardedAdWatchedCompletely() const override { return watched; }
  bool TryOpenNoInternetWindow(bool) override {
    told += "offline ";
    return true;
  }
  void OpenGeneralErrorWindow(std::function<void()>) override {}
  void OpenServersConnectionErrorWindow(std::function<void()>) override {}
  void OpenShopWindowAndFocusBundle(shop::ShopBundle bundle) override { told += fmt::format("{} ", EnumName(bundle)); }
  Task<> PlayReceive(data::Rewards rewards, std::function<void()>) override {
    told += fmt::format("celebration of {} ", rewards.size());
    return {};
  }
  Task<> PlayReceive(data::Rewards, std::string, bool) override { return {}; }
  void Show(ui::TooltipModel) override {}
  Task<> ShowForSeconds(ui::TooltipModel, float, Token) override { return {}; }
  void Hide() override {}
  const Property<bool>& IsVisible() const override { return isTooltipVisible; }

  void Give(const Valuable& type, int amount) {
    project.Get<IUserDataValuableStorageAdapter>().TryChangeAmount(type, amount);
  }
  int Count(const Valuable& type) {
    return project.Get<IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  void Offer(PurchasePayment payment) {
    payment.OnNotWatchedAd = [this] { told += "not watched "; };
    button->SetModel({.Payment = std::move(payment),
                      .Reward = {{std::make_shared<data::RewardBooster>(BoosterType::Compass, 1)},
                                 [this] { told += fmt::format("{} compass ", Count(BoosterType::Compass)); },
                                 [this] { ++booked; }}});
  }

  player_data::Profile profile;
  Application application;
  core::ManualClock clock;
  PayingPlayer player;
  MessageBroker broker;
  CapturedLog log;
  Property<bool> isTooltipVisible;
  Signal<> watched;
  Completion<bool> video;
  int videos = 0, booked = 0;
  std::string told;
  std::vector<PurchaseRequestResult> results;
  IPurchaseButton* button = nullptr;
  Bag listening;
};

TEST(Purchase, IsPaidWithWhatThePlayerHas) {
  const data::RewardCurrency price(CurrencyType::Coin, 30), wheelTicket(CurrencyType::WofToken, 1),
      energy(CurrencyType::Energy, 5);
  const data::RewardTickets tickets(events::TicketsType::Candy, 2);
  using P = PurchasePayment;
  struct Case {
    PurchasePayment payment;
    int coins, gems, tickets;
    bool isOnline, watches;
    /// Without a result nothing was asked for.
    std::optional<PurchaseRequestResult> result;
    std::string_view told;
    int coinsAfter, gemsAfter, ticketsAfter;
  };
  const Case cases[]{
      {P::CreateForFree(), 0, 0, 0, false, false, Free, "1 compass ", 0, 0, 0},
      {P::CreateForCurrency(price), 30, 0, 0, false, false, Currency, "1 compass ", 0, 0, 0},
      {P::CreateForCurrency(price), 29, 5, 0, true, false, {}, "Legacy ", 29, 5, 0},
      {P::CreateForCurrency(wheelTicket), 99, 5, 0, true, false, {}, "ExchangeGroup ", 99, 5, 0},
      {P::CreateForCurrency(energy), 99, 5, 0, true, false, {}, "EnergyGroup ", 99, 5, 0},
      {P::CreateForAd(RewardedAdContext::win), 0, 2, 0, true, false, Currency, "1 compass ", 0, 1, 0},
      {P::CreateForAd(RewardedAdContext::win), 0, 0, 0, true, true, Ad, "video 1 compass ", 0, 0, 0},
      {P::CreateForAd(RewardedAdContext::win), 0, 0, 0, true, false, None, "not watched ", 0, 0, 0},
      {P::CreateForAd(RewardedAdContext::win), 0, 0, 0, false, true, None, "offline ", 0, 0, 0},
      {P::CreateForAdIfCurrencyNotEnough(price, RewardedAdContext::win), 40, 1, 0, true, false, Currency, "1 compass ",
       10, 1, 0},
      {P::CreateForAdIfCurrencyNotEnough(price, RewardedAdContext::win), 10, 0, 0, true, true, Ad, "video 1 compass ",
       10, 0, 0},
      {P::CreateForAdIfTicketsNotEnough(tickets, RewardedAdContext::win), 0, 1, 3, true, false, Tickets, "1 compass ",
       0, 1, 1},
      {P::CreateForAdIfTicketsNotEnough(tickets, RewardedAdContext::win), 0, 1, 1, true, false, Currency, "1 compass ",
       0, 0, 1},
      {{}, 50, 5, 5, true, true, {}, "", 50, 5, 5},
  };
  for (auto& one : cases) {
    SCOPED_TRACE(fmt::format("case {}", &one - cases));
    Shop shop;
    shop.clock.isSynced.Set(one.isOnline);
    shop.Give(CurrencyType::Coin, one.coins);
    shop.Give(CurrencyType::Vararoz, one.gems);
    shop.Give(events::TicketsType::Candy, one.tickets);
    shop.Offer(one.payment);
    shop.button->PurchaseRequest();
    if (shop.videos) shop.video.Set(one.watches);
    shop.Frame();
    EXPECT_EQ(shop.results, one.result ? std::vector{*one.result} : std::vector<PurchaseRequestResult>());
    EXPECT_EQ(shop.told, one.told);
    EXPECT_EQ(shop.Count(CurrencyType::Coin), one.coinsAfter);
    EXPECT_EQ(shop.Count(CurrencyType::Vararoz), one.gemsAfter);
    EXPECT_EQ(shop.Count(events::TicketsType::Candy), one.ticketsAfter);
  }
}

TEST(Purchase, TakesOneRequestAtATimeAndKeepsItsPromise) {
  Shop shop;
  shop.Offer(PurchasePayment::CreateForAd(RewardedAdContext::win));
  for (int i = 0; i < 2; ++i) shop.button->PurchaseRequest();
  EXPECT_EQ(shop.videos, 1);
  shop.Offer(PurchasePayment::CreateForFree());
  shop.world.FindByName("PurchaseButton")->DestroyNow();
  shop.video.Set(true);
  shop.Frame();
  EXPECT_EQ(shop.Count(BoosterType::Compass), 1) << "the video was watched, though the button has gone";
  EXPECT_EQ(shop.booked, 1);
  EXPECT_EQ(shop.told, "video celebration of 1 ");
}

TEST(Purchase, ButtonFollowsThePlayersStock) {
  Shop shop;
  const auto read = [&] { return shop.world.FindByName("label")->Get<Text>()->GetText(); };
  auto& rewards = shop.project.Get<IRewardReceiver>();
  const auto gem = std::make_shared<data::RewardCurrency>(CurrencyType::Vararoz, 1);
  shop.Offer(PurchasePayment::CreateForAd(RewardedAdContext::win));
  EXPECT_NE(read().find("Watch"), std::string::npos);
  rewards.Receive(gem);
  EXPECT_NE(read().find("gem-icon"), std::string::npos);
  shop.project.Get<IRewardSpender>().Spend({gem});
  EXPECT_NE(read().find("Watch"), std::string::npos) << "the last gem was spent elsewhere";

  const auto isFaded = [&] { return shop.world.FindByName("label")->Get<Text>()->GetAlpha() < 1; };
  EXPECT_FALSE(isFaded());
  shop.Offer(PurchasePayment::CreateForCurrency(data::RewardCurrency(CurrencyType::Vararoz, 1)));
  EXPECT_TRUE(isFaded()) << "the player can't pay it";
  rewards.Receive(gem);
  EXPECT_FALSE(isFaded());
}

TEST(Purchase, PriceRisesAsItsButtonWants) {
  using enum MergeConflictResolveStrategy;
  const ItemSpendAnimationSettings base{.FontSize = 60, .StayDuration = 0.5f},
      wanted{.FontSize = 80, .Distance = 40, .SortingOrder = 50};
  const struct {
    MergeConflictResolveStrategy strategy;
    float size, stay, distance;
    int order;
  } cases[]{{UseBase, 60, 0.5f, 0, 10000}, {UseIncome, 80, 0, 40, 50}, {UseIncomeIfDefault, 60, 0.5f, 40, 50}};
  for (auto& [strategy, size, stay, distance, order] : cases) {
    const auto merged = Merge(base, wanted, strategy);
    EXPECT_EQ(std::tuple(merged.FontSize, merged.StayDuration, merged.Distance, merged.SortingOrder),
              std::tuple(size, stay, distance, order));
  }

  Shop shop;
  shop.Give(CurrencyType::Coin, 30);
  shop.Offer(PurchasePayment::CreateForCurrency(data::RewardCurrency(CurrencyType::Coin, 30)));
  shop.button->SetSpendAnimationSettings({.FontSize = 50, .StayDuration = 2, .SortingOrder = 505}, UseIncome);
  shop.button->PurchaseRequest();
  shop.Frame();
  const auto* spent = shop.world.FindByName("SpentAmount");
  ASSERT_TRUE(spent);
  EXPECT_EQ(spent->Find<Text>()->GetFontSize(), 50);
  for (int i = 0; i < 90; ++i) shop.Frame();
  EXPECT_TRUE(shop.world.FindByName("SpentAmount")) << "for two seconds";
}

TEST(Counters, TellThatTheyLeadToTheShop) {
  Shop shop;
  Object& plus =
      shop.Build(R"(<object size="200 200"><Image/><Button/><CounterPlusButton bundle="Vararoz"/></object>)");
  const Subscription listening = shop.broker.Receive<core::IMessagePlacement>().Subscribe(
      [&](const core::IMessagePlacement& message) { shop.told += message.GetPlacement() + " "; });
  shop.Frame();
  shop.Tap(plus);
  EXPECT_EQ(shop.told, "CounterPlusButton msg_valuable_amount_interacted Vararoz ");
}

TEST(Purchase, ButtonFollowsWhatPayersMayDo) {
  Shop shop;
  Object& button = *shop.world.FindByName("PurchaseButton");
  const auto read = [&] { return button.FindByName("label")->Get<Text>()->GetText(); };
  ads::AdsAccessModels onlyVideos, nothing;
  onlyVideos.WinWindowCoins.Vararoz = false;
  nothing.WinWindowCoins.Vararoz = nothing.WinWindowCoins.RV = false;
  shop.player.access.PaidTypeModels = {{{shop::PaidUserType::group1}, onlyVideos},
                                       {{shop::PaidUserType::group2}, nothing}};
  shop.Give(CurrencyType::Vararoz, 1);
  shop.button->SetModel({.Payment = PurchasePayment::CreateForAd(RewardedAdContext::win), .IsDisableView = true});
  EXPECT_NE(read().find("gem-icon"), std::string::npos);
  shop.player.type.Set(shop::PaidUserType::group1);
  EXPECT_NE(read().find("Watch"), std::string::npos) << "a gem no longer takes the place of a video";
  shop.player.type.Set(shop::PaidUserType::group2);
  EXPECT_FALSE(button.IsActive()) << "there are no videos any more";
}

}  // namespace
}  // namespace game::currencies
