#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/offers/stages/stage_offers.hpp"
#include "game/offers/start/offer_presenter.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/shop.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Somebody who is made offers.
class Customer {
 public:
  explicit Customer(Tour& tour) : _tour(tour), _player(tour) {
    auto& preferences = tour.GetHost().preferences;
    preferences.SetText(offers::kOfferCacheKey, "{}");
    preferences.SetText("games.zelmor.persistant_booster_usage", R"({"_usedBoosters": {"Search": 12}})");
  }

  template <class T>
  T& Get() const {
    return _tour.GetGame().GetProject().Get<T>();
  }
  int Count(boosters::BoosterType type) const { return Get<boosters::IPlayerResourcesStorage>().GetBoosterValue(type); }
  void Start(std::string_view offer) { Get<offers::OfferPresenter>().Start(*Get<offers::OfferSheet>().Find(offer)); }
  Task<> Play(std::string level) {
    co_await _player.SeeLobby();
    co_await _tour.Tap("card/play/button");
    co_await _player.SeeLevel(std::move(level));
  }
  int Count(currencies::CurrencyType type) const {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  int CountClaimed() const {
    return int(
        std::ranges::count(Get<offers::StageOffers>().GetStages(), offers::StageState::Claimed, &offers::Stage::State));
  }
  Task<> OpenStages() {
    co_await _tour.See("StageOfferButton");
    co_await Delay(0.5);
    co_await _tour.Tap("StageOfferButton");
  }
  Task<> Pay(std::string button) {
    co_await _tour.Tap(std::move(button));
    co_await _tour.See("Device/sheet");
    co_await Delay(0.4);
    co_await _tour.Tap("answers/device_payment_buy");
  }
  Task<> Buy(std::string button) {
    co_await Pay(std::move(button));
    co_await Celebrate();
  }
  Task<> Celebrate() {
    co_await _tour.See("UIWindowRewardReceiving");
    co_await _tour.SeeNoMore("UIWindowRewardReceiving");
  }
  Task<> See(std::string window, std::string picture) {
    co_await _tour.See(std::move(window));
    co_await Delay(0.8);
    co_await _tour.Picture(std::move(picture));
  }

 private:
  Tour& _tour;
  Player _player;

 public:
  Scope scope;
};

}  // namespace

/// Clothes that the player has aren't offered again.
TOUR_FROM(same_clothes, "offers") {
  Player player(tour);
  Customer customer(tour);
  co_await player.SeeLobby();
  customer.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardWardrobeCostume>("camper"));
  customer.Start("camping_trip");
  customer.Start("lenses_used");
  co_await player.SeeSale("UIWindowOneTimeOffer");
  co_await customer.See("UIWindowOneTimeOffer", "something else comes");
  const auto* product = tour.Find("UIWindowOneTimeOffer")->Find<shop::IPurchaseItem>(Search::All);
  tour.Expect(product && product->GetID() != "sw_offer_camping", "which the player doesn't have");
}

/// Where the store can't be reached, nothing is offered that can't be bought, and nothing is used up.
TOUR_FROM(no_store, "offers") {
  Player player(tour);
  Customer customer(tour);
  player.AllowAds(R"({"fails": true})");
  co_await tour.Restart();
  co_await player.SeeLobby();
  customer.Start("camping_trip");
  customer.Start("helpers_used_today");
  const auto seeNoOffer = [&](double seconds) -> Task<> {
    for (double end = Now().game + seconds; Now().game < end; co_await NextFrame())
      tour.Expect(!tour.Find("UIWindowOneTimeOffer") && !tour.Find("OfferChestView"), "nothing is offered");
  };
  co_await seeNoOffer(10);

  // ---- coins are worth what they were
  co_await tour.Tap("buttons/Shop");
  co_await Delay(0.8);
  co_await tour.Picture("the shop");
  co_await tour.Tap("tabs/coins");
  co_await Delay(0.8);
  co_await tour.Picture("for coins");
  co_await tour.Tap("lens/buy");
  co_await customer.Celebrate();
  co_await tour.Tap("buttons/Home");
  co_await tour.Tap("Lobby/top/safeArea/settings");
  co_await tour.Tap("UIWindowSettings/tabs/account");
  co_await Delay(0.6);
  co_await tour.Tap("account/restore/button");
  co_await customer.See("UIWindowModal/accept", "nobody knows what was bought");
  co_await tour.Tap("UIWindowModal/accept");
  co_await tour.SeeNoMore("UIWindowModal");
  tour.PressBack();
  co_await tour.SeeNoMore("UIWindowSettings");

  // ---- freedom from ads is due, but the ad is announced
  customer.Get<player_data::IUserDataProvider<ads::AdsUserModel>>().GetData().InterstitialAdsShownTimes = 3;
  co_await customer.Play("countryside_4");
  co_await player.Win();
  co_await player.GoOn("countryside_5");
  co_await seeNoOffer(10);
  co_await player.FindItems(1);
  co_await player.SeeSale("UIWindowInterstitialInterrupt");
  co_await customer.See("UIWindowInterstitialInterrupt", "an ad, as ever");
  co_await tour.Tap("main/continue");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await seeNoOffer(65);

  // ---- the store is back
  player.AllowAds();
  co_await player.Win();
  co_await player.GoOn("countryside_6");
  co_await player.FindItems(1);
  co_await player.SeeSale("UIWindowOneTimeOffer");
  co_await customer.See("UIWindowOneTimeOffer", "it was kept");
  const std::string price = tour.Find("UIWindowOneTimeOffer/card/buy")->Find<Text>()->GetText();
  tour.Expect(price.find_first_of("0123456789") != price.npos, "it costs " + price);
  co_await tour.Tap("UIWindowOneTimeOffer/close");
  co_await tour.SeeNoMore("UIWindowOneTimeOffer");
  co_await player.Win();
  co_await player.GoOn("countryside_7");
  tour.Expect(tour.Find("OfferChestView"), "so was the chest");
}

/// What the player has just run out of is offered once.
TOUR_FROM(offers, "offers") {
  Player player(tour);
  Customer customer(tour);

  // ---- a no
  co_await customer.Play("countryside_4");
  for (int use = 1; use <= 5; ++use) {
    co_await tour.Tap("field/search");
    co_await tour.Wait("a lens less", [&] { return customer.Count(boosters::BoosterType::Search) == 5 - use; });
    co_await Delay(1);
  }
  co_await player.FindItems(1);
  co_await player.SeeSale("UIWindowOneTimeOffer");
  co_await customer.See("UIWindowOneTimeOffer", "offered when the lenses have done their work");
  co_await player.SeeNoNotice();
  co_await tour.Tap("UIWindowOneTimeOffer/close");
  co_await tour.SeeNoMore("UIWindowOneTimeOffer");

  // ---- the next level hides a chest
  customer.Start("camping_trip");
  customer.Start("helpers_used_today");
  co_await player.Win();
  co_await player.GoOn("countryside_5");
  co_await Delay(2);
  co_await player.Reach("the chest", [&] { return tour.GetPoint(*tour.Find("OfferChest/OfferChestView")); });
  co_await tour.Picture("a chest");
  co_await tour.Tap("OfferChest/OfferChestView");
  co_await Delay(0.9);
  co_await tour.Picture("it opens");
  co_await customer.See("UIWindowChest/close", "what is in it");
  co_await customer.Buy("UIWindowChest/card/buy");
  co_await tour.SeeNoMore("UIWindowChest");
  tour.Expect(!tour.Find("OfferChestView"), "the chest has gone");

  // ---- what had no chance waits, even if the game is killed
  co_await Delay(0.5);  // it is on the disk
  co_await tour.Crash();
  co_await player.SeeLobby();
  co_await customer.See("UIWindowOneTimeOffer", "clothes");
  co_await customer.Buy("UIWindowOneTimeOffer/card/buy");
  co_await tour.SeeNoMore("UIWindowOneTimeOffer");

  // ---- thanks for the first purchase, for a day
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await customer.See("UIWindowOneTimeOffer", "for a day");
  co_await tour.Tap("UIWindowOneTimeOffer/close");
  co_await tour.SeeNoMore("UIWindowOneTimeOffer");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await customer.See("LimitedOfferButton", "it is still there");
  co_await tour.Tap("buttons/Shop");
  co_await customer.See("cards/TimedProductCard", "in the shop too");
  co_await tour.Tap("buttons/Home");
  co_await Delay(0.8);
  co_await tour.Tap("LimitedOfferButton");
  co_await tour.See("UIWindowOneTimeOffer");
  co_await customer.Buy("UIWindowOneTimeOffer/card/buy");
  co_await tour.SeeNoMore("LimitedOfferButton");

  // ---- none comes again
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await Delay(8);
  tour.Expect(!tour.Find("UIWindowOneTimeOffer") && !tour.Find("LimitedOfferButton"), "no offer comes twice");
}

/// What is found in levels leads from one stage of an offer to the next.
TOUR_FROM(stages, "offers") {
  Player player(tour);
  Customer customer(tour);
  const auto find = [&](int things) {
    auto& broker = customer.Get<MessageBroker>();
    for (; things > 0; --things) broker.Publish(level::MessageItemFound(1, level::GameModeType::Classic));
  };

  customer.Get<offers::OfferCache>().SetAside({"first_thanks"});

  // ---- in a column
  co_await player.SeeLobby();
  customer.Start("picnic");
  co_await customer.See("StageOfferButton", "something to be had");
  co_await customer.OpenStages();
  co_await customer.See("UIWindowProgressiveOffer", "the first is free");
  co_await tour.Tap("UIWindowProgressiveOffer/cards/OfferStageView/pay");
  co_await customer.Celebrate();
  co_await customer.See("UIWindowProgressiveOffer", "the next one asks for things");
  co_await tour.Tap("UIWindowProgressiveOffer/close");
  co_await tour.SeeNoMore("UIWindowProgressiveOffer");

  // ---- for nothing, and for a video that goes on without its window
  find(25);
  co_await tour.See("StageOfferButton/mark");
  co_await customer.OpenStages();
  co_await customer.See("UIWindowProgressiveOffer", "two more are reached");
  co_await tour.Tap("OfferStageView/lock");
  co_await Delay(0.7);
  co_await tour.Picture("one after the other");
  co_await tour.TapAt(tour.GetScreen() / 2);
  co_await tour.Tap("OfferStageView/pay");
  co_await customer.Celebrate();
  co_await Delay(1);
  co_await tour.Tap("OfferStageView/pay");
  customer.Get<ui::IWindowsService>().ForceCloseAllOpenWindowsImmediately();
  co_await tour.Wait("the video's stage is claimed", [&] { return customer.CountClaimed() == 3; });
  co_await customer.See("UIWindowRewardReceiving", "what it has paid");
  co_await tour.SeeNoMore("UIWindowRewardReceiving");

  // ---- killed between payment and claim
  find(35);
  co_await customer.OpenStages();
  co_await tour.See("UIWindowProgressiveOffer");
  co_await Delay(1);
  co_await tour.Tap("OfferStageView/pay");
  co_await customer.Celebrate();
  co_await customer.See("UIWindowProgressiveOffer", "the last one costs money");
  std::ofstream(tour.GetProfile() / "services.json") << R"({"store": {"paymentDelay": 5}})";
  const int coins = customer.Count(currencies::CurrencyType::Coin);
  co_await customer.Pay("OfferStageView/buy");
  co_await Delay(1);
  tour.Expect(customer.CountClaimed() == 4, "the game hasn't heard of the payment yet");
  co_await tour.Crash();
  co_await player.SeeLobby();
  co_await customer.Celebrate();
  co_await tour.SeeNoMore("StageOfferButton");
  tour.Expect(customer.Count(currencies::CurrencyType::Coin) == coins + 300, "the last reward is there once");

  // ---- in a ring
  std::ofstream(tour.GetProfile() / "services.json") << "{}";
  customer.Start("lantern_walk");
  co_await customer.OpenStages();
  co_await customer.See("UIWindowProgressiveOfferChain", "a ring");
  find(65);
  for (int stage = 1; stage <= 7; ++stage) {
    co_await Delay(1);
    if (stage == 4 || stage == 7)
      co_await customer.Buy("OfferStageViewChain/buy");
    else
      co_await tour.Tap("OfferStageViewChain/pay"), co_await customer.Celebrate();
    if (stage == 2) co_await customer.See("UIWindowProgressiveOfferChain", "it turns");
  }
  co_await customer.See("UIWindowProgressiveOfferChain", "the last list begins anew");
  tour.Expect(customer.CountClaimed() == 4, "the last list begins anew");
  const auto isGrown = [](const std::unique_ptr<Object>& part) {
    return part->Find<Image>()->GetSprite().GetName() == "clover";
  };
  tour.Expect(std::ranges::count_if(tour.Find("UIWindowProgressiveOfferChain/way")->GetChildren(), isGrown) == 3,
              "clover leads up to the next gift");
}

}  // namespace tour
