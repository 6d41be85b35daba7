#include "engine/async/time.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/rewards.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using boosters::BoosterType;
using currencies::CurrencyType;

namespace {

class Customer {
 public:
  explicit Customer(Tour& tour) : _tour(tour) {}

  void SetDay(int days) const {
    std::ofstream(_tour.GetProfile() / "services.json")
        << fmt::format(R"({{"time": {{"offset": {0}}}, "device": {{"clockOffset": {0}}}}})", days * 86400);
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
  Task<> Open(std::string page) {
    co_await _tour.Tap("buttons/Shop");
    co_await Delay(0.8);
    co_await _tour.Tap("tabs/" + page);
    co_await Delay(0.8);
  }

 private:
  Tour& _tour;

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
  customer.Give(CurrencyType::Coin, 1000);
  customer.Give(CurrencyType::Vararoz, 10);

  // ---- a present
  co_await customer.Open("premium");
  co_await tour.Picture("the shop");
  co_await tour.Tap("FreePresent");
  co_await tour.See("UIWindowFreePresent");
  co_await Delay(2.5);
  co_await tour.Picture("a present");
  co_await customer.Buy("closing/close", coins, 30, "the present is taken");
  co_await tour.Picture("the next one comes tomorrow");

  // ---- all lenses
  co_await tour.Tap("tabs/coins");
  co_await Delay(0.6);
  co_await tour.Picture("the market");
  for (int i = 1; i <= 5; ++i) co_await customer.Buy("lens/buy", lens, 1, fmt::format("lens {}", i));
  co_await tour.See("lens/soldOut");
  co_await tour.Picture("sold out");
  co_await tour.Tap("MarketRefreshBundle/refresh");
  co_await Delay(1);
  co_await tour.Tap("MarketRefreshBundle/refresh");
  co_await tour.See("lens/buy");
  co_await Delay(1);
  co_await tour.Picture("new prices");
  co_await customer.Buy("lens/buy", lens, 1, "there are lenses again");

  // ---- the next day
  customer.SetDay(1);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await customer.Open("coins");
  co_await tour.Picture("other prices overnight");
  co_await tour.Tap("tabs/premium");
  co_await tour.Tap("FreePresent");
  co_await tour.See("UIWindowFreePresent");
  co_await Delay(2.5);
  co_await customer.Buy("claim/button", lens, 2, "the present is doubled");
  co_await tour.SeeNoMore("UIWindowFreePresent");

  // ---- for money
  co_await tour.Tap("Legacy/shelf/cards/1/card/buy");
  co_await tour.See("Device/sheet");
  co_await Delay(0.4);
  co_await customer.Buy("answers/device_payment_buy", coins, 100, "coins are bought");

  // ---- in a level without lenses
  auto& boosters = customer.Get<boosters::IPlayerResourcesStorage>();
  co_await tour.Tap("buttons/Home");
  co_await Delay(0.8);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  boosters.Change(BoosterType::Search, -customer.Count(lens));
  co_await Delay(1);
  co_await tour.Tap("valuables/coins/plus");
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

}  // namespace tour
