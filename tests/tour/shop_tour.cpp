#include "engine/async/time.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/core/api/clocks.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/rewards.hpp"
#include "game/journey/api/quests.hpp"
#include "game/journey/cooldown/cooldown_window.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using boosters::BoosterType;
using currencies::CurrencyType;

namespace {

class Customer {
 public:
  explicit Customer(Tour& tour) : _tour(tour) {}

  /// Of the days from today on.
  Task<> ComeAt(int day, int hour) {
    const DateTime now = _tour.GetGame().GetProject().Get<core::ILocalTimeProvider>().GetLocalTime();
    _offset += (now.Date().AddDays(day - _day).AddHours(hour) - now).TotalSeconds();
    _day = day;
    std::ofstream(_tour.GetProfile() / "services.json")
        << fmt::format(R"({{"time": {{"offset": {0}}}, "device": {{"clockOffset": {0}}}}})", _offset);
    co_await _tour.Restart();
    co_await Player(_tour).SeeLobby();
  }
  template <class T>
  T& Get() const {
    return _tour.GetGame().GetProject().Get<T>();
  }
  int Count(currencies::Valuable what) const {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(what).Get();
  }
  void Give(CurrencyType what, int amount) const {
    Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardCurrency>(what, amount));
  }
  /// A press on a price, and what it changes.
  Task<> Buy(std::string button, currencies::Valuable what, int amount, std::string name) {
    const int before = Count(what);
    co_await _tour.Tap(std::move(button));
    co_await _tour.Wait(name, [this, what, expected = before + amount] { return Count(what) == expected; });
    co_await _tour.See("UIWindowRewardReceiving");
    co_await _tour.SeeNoMore("UIWindowRewardReceiving");
    co_await Delay(0.5);
  }
  Task<> OpenPresent() {
    co_await _tour.Tap("FreePresent");
    co_await _tour.See("UIWindowFreePresent");
    co_await Delay(2.5);
  }
  Task<> Open(std::string page) {
    co_await _tour.Tap("buttons/Shop");
    co_await Delay(0.8);
    co_await _tour.Tap("tabs/" + page);
    co_await Delay(0.8);
  }

 private:
  Tour& _tour;
  double _offset = 0;
  int _day = 0;

 public:
  Scope scope;
};

}  // namespace

/// Somebody who comes by each day.
TOUR_FROM(shop, "third_level") {
  Player player(tour);
  Customer customer(tour);
  const currencies::Valuable lens = BoosterType::Search, coins = CurrencyType::Coin;
  co_await player.SeeLobby();
  customer.Give(CurrencyType::Coin, 3000);
  const currencies::Valuable gems = CurrencyType::Vararoz;  // without them, it takes videos
  customer.Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(gems, -customer.Count(gems));

  // ---- a present
  co_await customer.Open("premium");
  co_await tour.Picture("the shop");
  co_await customer.OpenPresent();
  co_await tour.Picture("a present");
  co_await customer.Buy("closing/close", coins, 30, "the present is taken");
  co_await tour.Picture("the next one comes tomorrow");

  co_await player.PushTo("Legacy/sw_pack_2");
  co_await tour.Picture("packs");

  // ---- all lenses
  co_await tour.Tap("tabs/coins");
  co_await Delay(0.6);
  co_await tour.Picture("the market");
  co_await player.PushTo("MarketExchangeGroup/bag");
  co_await tour.Picture("its last shelves");
  co_await player.PushTo("MarketRefreshBundle");
  for (int i = 1; i <= 5; ++i) co_await customer.Buy("lens/buy", lens, 1, fmt::format("lens {}", i));
  co_await tour.See("lens/soldOut");
  co_await tour.Picture("sold out");
  for (int video = 1; video <= 2; ++video) {
    co_await tour.Tap("MarketRefreshBundle/refresh");
    co_await tour.See("AdPoster");
    co_await tour.SeeNoMore("AdPoster");
    co_await Delay(0.5);
  }
  co_await tour.See("lens/buy");
  co_await Delay(1);
  co_await tour.Picture("new prices");
  co_await customer.Buy("lens/buy", lens, 1, "there are lenses again");

  // ---- a costume
  co_await customer.Buy("MarketAvatarBundle/buy", coins, -1725, "the captain's coat is paid");
  co_await tour.Picture("the costume is sold");
  co_await player.OpenWardrobe();
  co_await Delay(0.8);
  co_await tour.Tap("UIWindowWardrobe/tabs/None");
  co_await Delay(0.4);
  co_await player.PushTo("UIWindowWardrobe/list/content/captain");
  co_await tour.Tap("UIWindowWardrobe/list/content/captain");
  co_await tour.Tap("UIWindowWardrobe/side/button");
  co_await Delay(0.8);
  co_await tour.Picture("and worn");
  co_await tour.Tap("UIWindowWardrobe/list/content/woodcutter");
  co_await Delay(0.6);
  co_await tour.Picture("another one from the market");
  const auto worn = customer.Get<player_data::IUserDataProvider<player_data::AvatarData>>().GetData().Avatar.Parts;
  tour.Expect(std::ranges::count(worn, "costume_captain", &player_data::WardrobeItem::Id) == 1, "it is worn");

  // ---- the next day
  co_await customer.ComeAt(1, 8);
  co_await customer.Open("coins");
  co_await tour.Picture("other prices overnight");
  co_await tour.Tap("tabs/premium");
  co_await customer.OpenPresent();
  co_await customer.Buy("claim/button", lens, 2, "the present is doubled");
  co_await tour.SeeNoMore("UIWindowFreePresent");

  // ---- a member of the club gets another one on the same day
  customer.Get<shop::IUserSubscriptionProvider>().ActivateSubscription("sw_subscription_club");
  co_await customer.ComeAt(1, 20);
  co_await tour.See("UIWindowRewardReceiving");  // the club's bonus
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  co_await customer.Open("premium");
  co_await customer.OpenPresent();
  co_await Delay(0.5);
  co_await tour.Picture("a second present on the same day");
  co_await customer.Buy("closing/close", coins, 20, "it is taken");

  // ---- for money
  co_await tour.Tap("Legacy/shelf/cards/1/card/buy");
  co_await tour.See("Device/sheet");
  co_await Delay(0.4);
  co_await customer.Buy("answers/device_payment_buy", coins, 250, "coins are bought");
}

/// Out of lenses in a level, and back with one.
TOUR_FROM(level_shop, "sixth_level") {
  Player player(tour);
  Customer customer(tour);
  const currencies::Valuable lens = BoosterType::Search;
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_6");
  customer.Get<boosters::IPlayerResourcesStorage>().Change(BoosterType::Search, -customer.Count(lens));
  co_await Delay(1);
  const Object& panel = *co_await tour.See("FoldingLevelShopButton/panel");
  while (panel.transform.GetAnchoredPosition().x > 0) {  // what lies behind it is picked up first
    co_await tour.Tap("FoldingLevelShopButton/panel/handle");
    co_await Delay(0.6);
  }
  co_await tour.Picture("the way there");
  co_await tour.Wait("it says that coins are worth something", [&] {
    const auto* icon = tour.Find("LevelShopButton/icons/ExchangeGroup");
    return icon && icon->transform.GetAnchoredPosition().x == 0;
  });
  co_await tour.Picture("it advertises the market");
  co_await tour.Tap("LevelShopButton");
  co_await tour.See("UIWindowShop");
  co_await Delay(1.5);
  co_await tour.Picture("the shop in a level");
  co_await customer.Buy("UIWindowShop/room/shop/ShopScreen/pages/coins/content/MarketExchangeGroup/lens/buy", lens, 1,
                        "a lens for coins");
  co_await tour.Tap("UIWindowShop/room/close");
  co_await tour.SeeNoMore("UIWindowShop");
  co_await Delay(0.5);
  const int missing = player.CountMissing();
  co_await tour.Tap("field/search");
  co_await Delay(1);
  co_await tour.Picture("it is used");
  tour.Expect(customer.Count(lens) == 0 && player.CountMissing() == missing, "the lens shows a thing");
}

/// Where remote values close the market, a few things can be had for coins.
TOUR_FROM(no_market, "third_level") {
  Player player(tour);
  Customer customer(tour);
  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"configuration": {"values": {"sw_prod_coin_market_config": {"Version": "9", "IsEnabled": false}}}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Shop");
  co_await Delay(0.8);
  co_await player.PushTo("ExchangeGroup/products/exchange_lens");
  co_await tour.Picture("a few things for coins");
  co_await customer.Buy("exchange_lens/buy", BoosterType::Search, 1, "a lens for coins");
  tour.Expect(!tour.Find("tabs/coins"), "there is no page for coins");
}

/// Where levels cost energy, its counter leads to more.
TOUR_FROM(energy, "third_level") {
  Player player(tour);
  Customer customer(tour);
  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"configuration": {"values": {"sw_prod_energy_feature_status": {"Version": "9", "IsEnabled": true}}}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("energy/plus");
  co_await Delay(1.2);
  co_await tour.Picture("energy is sold");
  co_await tour.Tap("EnergyGroup/shelf/cards/1/card/buy");
  co_await tour.See("Device/sheet");
  co_await Delay(0.4);
  co_await customer.Buy("answers/device_payment_buy", CurrencyType::Energy, 30, "energy is bought");

  // Above a window the shop is one, too, though its tab lies behind.
  customer.Get<ui::IWindowsService>().OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::general_error);
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.6);
  customer.Get<shop::IShopBundleFocus>().OpenShopWindowAndFocusBundle(shop::ShopBundle::CollectionsGroup);
  co_await tour.See("UIWindowShop");
  co_await Delay(1.2);
  co_await tour.Picture("it opens at what was asked for");
  tour.Expect(tour.Find("UIWindowShop/room/shop/ShopScreen/pages/premium/content/CollectionsGroup/sign"),
              "stars are in view");
}

/// Whoever lets the player wait, on the map, is still there after a look into its shop.
TOUR_FROM(map_shop, "pass") {
  Player player(tour);
  Customer customer(tour);
  const currencies::Valuable stopwatch = currencies::MetaBoosterType::Stopwatch;
  co_await player.SeeLobby();
  co_await customer.Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await Delay(0.7);
  co_await tour.Tap("Journey/HUD/safeArea/shop");
  co_await tour.See("UIWindowShop");
  co_await Delay(1);
  co_await tour.Picture("what the map's shop sells");
  co_await tour.Tap("UIWindowShop/room/close");
  co_await tour.SeeNoMore("UIWindowShop");

  auto& quests = tour.GetGame().GetWorld().GetActiveScene()->GetContainer().Get<journey::IQuestsFacade>();
  quests.ReduceQuestCooldownTimer("granny_bears", 1);  // what is saved lies in a far future
  customer.Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(stopwatch, -customer.Count(stopwatch));
  customer.Get<ui::IWindowsService>().OpenInHigherLayer<journey::UIWindowCooldown>({"granny_bears", "grannyLegacy"});
  co_await Delay(0.8);
  co_await tour.Tap("offers/msg_stopwatch_reset_request");
  co_await tour.See("UIWindowShop");
  co_await Delay(1.5);
  co_await tour.Picture("stopwatches");
  co_await tour.Tap("StopwatchBundles/shelf/cards/1/card/buy");
  co_await tour.See("Device/sheet");
  co_await Delay(0.4);
  co_await tour.Tap("answers/device_payment_buy");
  co_await tour.Wait("stopwatches are bought", [&] { return customer.Count(stopwatch) > 0; });
  co_await tour.See("UIWindowRewardReceiving");
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  co_await Delay(0.5);
  tour.PressBack();
  co_await tour.SeeNoMore("UIWindowShop");
  co_await Delay(0.5);
  co_await tour.Picture("back to who is waiting");
  co_await tour.Tap("offers/msg_stopwatch_reset_request");
  co_await tour.SeeNoMore("UIWindowCooldown");
  tour.Expect(quests.FindQuest("granny_bears")->GetState() != journey::QuestState::Cooldown, "the wait is over");
}

}  // namespace tour
