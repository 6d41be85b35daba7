#include "engine/container/message_broker.hpp"
#include "engine/ui/text.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/field/valuable_on_field.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::currencies;
using boosters::BoosterType;

namespace {

/// A page with one button that sells whatever it is told to.
class Market {
 public:
  explicit Market(Tour& tour) : _tour(tour) {
    auto& world = tour.GetGame().GetWorld();
    world.templates.AddFolder("tests/tour/templates");
    auto& page = world.templates.Instantiate("RewardsTour", world.GetActiveScene()->GetRoot());
    _button = page.Find<IPurchaseButton>();
    _what = *page.FindPath("page/what")->Get<Text>();
    _listening =
        _button->OnPurchaseRequestResult().Subscribe([this](PurchaseRequestResult result) { _result = result; });
  }

  Task<> Offer(std::string what, PurchasePayment payment, data::Rewards rewards) {
    _what->SetText(what);
    _button->SetModel({.Payment = std::move(payment), .Reward = {std::move(rewards), {}}, .PurchaseName = what});
    co_await Delay(0.3);
    co_await _tour.Picture(what);
  }
  /// Until the button is done with it.
  Task<> Buy(PurchaseRequestResult expected) {
    _result.reset();
    co_await _tour.Tap("page/buy");
    co_await _tour.Wait("the purchase", [this] { return _result.has_value(); });
    _tour.Expect(_result == expected, fmt::format("it is paid with {}, not {}", int(expected), int(*_result)));
  }

 private:
  Tour& _tour;
  IPurchaseButton* _button = nullptr;
  Ref<Text> _what;
  std::optional<PurchaseRequestResult> _result;
  Subscription _listening;

 public:
  Scope scope;
};

/// Knows only what it was asked for.
struct Shop final : Implements<shop::IShopBundleFocus> {
  void OpenShopWindowAndFocusBundle(shop::ShopBundle bundle) override { asked = bundle; }
  shop::ShopBundle asked = shop::ShopBundle::None;
};

template <class R, class T>
data::Rewards One(T type, int value) {
  return {std::make_shared<R>(type, value)};
}

}  // namespace

/// What a new player has, how they pay and what they get.
TOUR(rewards) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await Delay(1);
  co_await tour.Picture("coins in a level");
  const auto findValuables = [&] { return tour.GetGame().GetWorld().FindAll<ValuableOnField>(); };
  const Vec2 screen = tour.GetScreen();
  for (auto* coin : findValuables()) {
    const Vec2 point = tour.GetPoint(coin->GetObject());
    if (!Rect{screen * 0.1f, screen * Vec2{0.9f, 0.8f}}.Contains(point)) continue;
    co_await tour.TapAt(point);
    break;
  }
  co_await Delay(0.3);
  co_await tour.Picture("a coin flies");
  co_await Delay(1);
  co_await tour.Picture("it has arrived");
  tour.Expect(findValuables().size() == 3, "one of four coins is gone, and no stars without collections");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_1");
  tour.Expect(findValuables().size() == 3, "the coin is still gone");
  co_await Delay(1);
  co_await tour.Picture("the next day");
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  co_await Delay(0.5);
  co_await tour.Picture("coins in the lobby");

  auto& project = tour.GetGame().GetProject();
  const auto setOutside = [&](std::string_view settings) {
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  };
  Shop shop;
  project.BindInstance(shop).Interfaces();
  {
    Market market(tour);
    co_await tour.Tap("page/coins/plus");
    tour.Expect(shop.asked == shop::ShopBundle::ExchangeGroup, "the shop opens where coins are sold");
    co_await tour.Tap("page/tokens/information");
    co_await Delay(0.6);
    co_await tour.Picture("what wheel tickets are good for");
    const auto compasses = One<data::RewardBooster>(BoosterType::Compass, 3);
    const auto video = PurchasePayment::CreateForAd(ads::RewardedAdContext::journey_ability);
    co_await market.Offer("3 compasses",
                          PurchasePayment::CreateForCurrency(data::RewardCurrency(CurrencyType::Coin, 30)), compasses);
    co_await market.Buy(PurchaseRequestResult::Currency);
    co_await Delay(0.4);
    co_await tour.Picture("30 coins less");
    co_await Delay(0.8);

    co_await market.Offer("a gem in place of a video", video, compasses);
    for (int i = 0; i < 2; ++i) co_await market.Buy(PurchaseRequestResult::Currency);
    co_await Delay(1.2);
    co_await tour.Picture("without gems a video");
    co_await market.Buy(PurchaseRequestResult::Ad);
    co_await Delay(1);  // the next one is there, and the last for now
    setOutside(R"({"ads": {"rewarded": {"answer": "CloseEarly", "exists": false, "delay": 2}}})");
    co_await market.Buy(PurchaseRequestResult::None);
    co_await Delay(0.3);  // the waiting screen goes
    co_await tour.Tap("page/buy");
    co_await Delay(0.3);
    co_await tour.Picture("waiting for a video");
    co_await tour.See("UIWindowWarning");
    co_await Delay(0.7);
    co_await tour.Picture("no video");
    co_await tour.Tap("UIWindowWarning/close");
    co_await tour.SeeNoMore("UIWindowWarning");

    co_await market.Offer("too expensive",
                          PurchasePayment::CreateForCurrency(data::RewardCurrency(CurrencyType::Coin, 999)), compasses);
    co_await tour.Tap("page/buy");
    co_await Delay(0.6);
    co_await tour.Picture("not enough");
    co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.05f});
    co_await market.Offer("a level", PurchasePayment::CreateForCurrency(data::RewardCurrency(CurrencyType::Energy, 5)),
                          {});
    co_await market.Buy(PurchaseRequestResult::Currency);
    tour.GetGame().GetProject().Get<MessageBroker>().Publish(core::MessagePlacement(core::placements::kEpisodeStarted));

    tour.GetGame()
        .GetWorld()
        .FindByName("RewardsTour")
        ->Find<IRewardsRow>()
        ->SetRewards({std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 250),
                      std::make_shared<data::RewardBooster>(BoosterType::Lantern, 2),
                      std::make_shared<data::RewardKey>(), std::make_shared<data::RewardNoAds>(true)});
    co_await Delay(0.3);
    co_await tour.Tap("rewards/RewardView");
    co_await tour.See("UITooltip");
    co_await Delay(0.6);
    co_await tour.Picture("what coins are good for");
    co_await market.Offer("a gift", PurchasePayment::CreateForFree(), compasses);
    co_await market.Buy(PurchaseRequestResult::Free);
  }
  tour.GetGame().GetWorld().FindByName("RewardsTour")->Destroy();

  const data::Rewards all{std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 50),
                          std::make_shared<data::RewardNoAds>(true),
                          std::make_shared<data::RewardAbility>(journey::AbilityType::Fairy, 2),
                          std::make_shared<data::RewardTickets>(events::TicketsType::Candy, 4),
                          std::make_shared<data::RewardMetaBooster>(MetaBoosterType::Stopwatch, 1),
                          std::make_shared<data::RewardBooster>(BoosterType::Lantern, 1),
                          std::make_shared<data::RewardCurrency>(CurrencyType::Star, 10),
                          std::make_shared<data::RewardCurrency>(CurrencyType::Vararoz, 3)};
  for (int count : {1, 3, 8}) {
    const data::Rewards rewards(all.begin(), all.begin() + count);
    project.Get<IRewardReceiver>().Receive(rewards);
    const double start = Now().game;
    Task<> shown = project.Get<IEffectsRewardsService>().PlayReceive(rewards);
    co_await Delay(1.6);
    co_await tour.Picture(fmt::format("{} rewards", count));
    if (count == 3) co_await tour.TapAt(tour.GetScreen() / 2);
    co_await Delay(count == 8 ? 1.3 : 0.5);
    co_await tour.Picture(fmt::format("{} rewards fly", count));
    co_await Delay(count == 8 ? 1 : 0.6);
    co_await tour.Picture(fmt::format("{} rewards have arrived", count));
    co_await shown;
    const double seconds = Now().game - start;
    tour.Expect(seconds < 5, fmt::format("{} rewards take {:.1f} seconds", count, seconds));
  }

  setOutside(
      R"({"configuration": {"values": {"sw_prod_energy_feature_status": {"Version": "1.0.0", "IsEnabled": true}}}})");
  co_await tour.Restart();
  tour.GetGame().GetProject().BindInstance(shop).Interfaces();
  co_await player.SeeLobby();
  co_await Delay(3);
  co_await tour.See("energy/countdown");
  co_await tour.Picture("energy refills");
}

/// A level that was paid for with energy can't be opened.
TOUR_FROM(damaged_level, "sixth_level") {
  tour.AllowErrors();
  Player player(tour);
  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"configuration": {"values": {"sw_prod_energy_feature_status": {"Version": "9", "IsEnabled": true}}}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  const auto levels = tour.GetProfile() / "levels";
  std::filesystem::create_directories(levels);
  std::ofstream(levels / "Classic_1_6.xml") << R"(<object name="Classic_1_6"><LevelAllHiddenObjects/></object>)";
  tour.GetGame().GetWorld().templates.AddFolder(levels);
  co_await tour.Tap("card/play/button");
  co_await tour.See("LoaderView");
  co_await player.SeeLobby();
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.5);
  co_await tour.Picture("the energy is back");
  const auto& energy =
      tour.GetGame().GetProject().Get<IUserDataValuableStorageAdapter>().GetReactiveProperty(CurrencyType::Energy);
  tour.Expect(energy.Get() == 30, "nothing was played, and nothing is paid");
}

}  // namespace tour
