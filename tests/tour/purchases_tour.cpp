#include "game/ads/api/ads_user_model.hpp"
#include "game/collections/model/all_collections_model.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/no_ads/no_ads_offer_windows.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using currencies::CurrencyType;

namespace {

/// Somebody with a card.
class Buyer {
 public:
  explicit Buyer(Tour& tour) : _tour(tour), _player(tour) {}

  /// What the store does from now on, and how many days have passed.
  void Set(std::string_view store, int days = 0, std::string_view configuration = "{}") const {
    std::ofstream(_tour.GetProfile() / "services.json") << fmt::format(
        R"({{"store": {}, "time": {{"offset": {}}}, "device": {{"clockOffset": {}}}, "configuration": {{"values": {}}}}})",
        store, days * 86400, days * 86400, configuration);
  }
  template <class T>
  T& Get() const {
    return _tour.GetGame().GetProject().Get<T>();
  }
  int Count(CurrencyType type) const {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  bool Has(std::string_view piece) const {
    auto& avatar = Get<player_data::IUserDataProvider<player_data::AvatarData>>().GetData().Avatar;
    return std::ranges::count(avatar.AvailableParts, piece) == 1;
  }

  /// A tap on a price, and an answer to what the device asks then.
  Task<> Pay(std::string button, std::string answer) {
    co_await _tour.Tap(button);
    co_await _tour.See("Device/sheet");
    co_await Delay(0.4);
    co_await _tour.Tap("answers/device_" + answer);
  }
  Task<> SeeThatItFailed(std::string picture) {
    co_await _tour.See("UIWindowModal");
    co_await Delay(0.5);
    co_await _tour.Picture(std::move(picture));
    co_await _tour.Tap("UIWindowModal/accept");
    co_await _tour.SeeNoMore("UIWindowModal");
  }
  Task<> Celebrate(std::string picture) {
    co_await _tour.See("UIWindowRewardReceiving");
    co_await Delay(0.8);
    co_await _tour.Picture(std::move(picture));
    co_await _tour.SeeNoMore("UIWindowRewardReceiving");
  }
  Task<> TryOn(std::string costume) {
    co_await _player.OpenWardrobe();
    co_await Delay(0.8);
    co_await _tour.Tap("UIWindowWardrobe/tabs/None");
    co_await Delay(0.4);
    co_await _tour.Tap("UIWindowWardrobe/list/content/" + costume);
    co_await Delay(0.4);
  }
  Task<> Restore() {
    co_await _tour.Tap("Lobby/top/safeArea/settings");
    co_await _tour.Tap("UIWindowSettings/tabs/account");
    co_await Delay(0.6);
    co_await _tour.Picture("settings");
    co_await _tour.Tap("account/restore/button");
  }

 private:
  Tour& _tour;
  Player _player;

 public:
  Scope scope;
};

}  // namespace

/// Whoever pays has it, once: after a crash, on a new device, next year.
TOUR_FROM(purchases, "third_level") {
  Player player(tour);
  Buyer buyer(tour);
  co_await player.SeeLobby();

  // ---- a costume
  co_await buyer.TryOn("detective");
  co_await tour.Tap("side/buy");
  co_await tour.See("Device/sheet");
  co_await Delay(0.5);
  co_await tour.Picture("the payment sheet");
  tour.PressBack();
  co_await buyer.SeeThatItFailed("cancelled");
  co_await buyer.Pay("side/buy", "payment_decline");
  co_await buyer.SeeThatItFailed("declined");
  co_await buyer.Pay("side/buy", "payment_buy");
  co_await buyer.Celebrate("a costume");
  co_await tour.Tap("side/button");
  co_await Delay(0.6);
  co_await tour.Picture("worn");
  tour.Expect(buyer.Has("costume_detective"), "the costume is the player's");

  // ---- the game is killed between payment and reward
  buyer.Set(R"({"paymentDelay": 5})");
  co_await tour.Tap("UIWindowWardrobe/list/content/skier");
  co_await buyer.Pay("side/buy", "payment_buy");
  co_await Delay(1);
  tour.Expect(!buyer.Has("costume_skier"), "the game hasn't heard of the payment yet");
  co_await tour.Crash();
  co_await player.SeeLobby();
  co_await buyer.Celebrate("paid before the crash");
  tour.Expect(buyer.Has("costume_skier"), "the costume came after the crash");

  // ---- after a level, and the store never hears that it is finished
  const auto bundle = R"({"sw_prod_level_complete_consumable_bundle": {"Version": "1", "IsEnabled": true}})";
  buyer.Set(R"({"losesConfirmations": true})", 0, bundle);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await tour.See("HUD/safeArea/top/back");
  co_await tour.SeeNoMore("LoaderView");
  co_await Delay(1.5);
  player.HearOfNothing();
  buyer.Get<level::IGameFactory>().FindMediator()->CompleteLevel();
  co_await tour.See("UIWindowLevelCompleteIncentivized");
  co_await Delay(2.5);
  co_await tour.Tap("UIWindowLevelCompleteIncentivized/episode");  // the bonus is explained the first time
  co_await Delay(0.5);
  co_await tour.Picture("the bundle after a level");
  const int before = buyer.Count(CurrencyType::Coin);
  co_await buyer.Pay("bundle/card/buy", "payment_buy");
  co_await buyer.Celebrate("a pack");
  const int after = buyer.Count(CurrencyType::Coin);
  tour.Expect(after > before, "the pack was granted");
  co_await tour.Crash();
  co_await player.SeeLobby();
  co_await Delay(3);
  tour.Expect(buyer.Count(CurrencyType::Coin) == after, "it wasn't granted twice");

  // ---- a week without ads, paid later
  buyer.Set("{}");
  // Whoever has seen three ads is offered that.
  buyer.Get<player_data::IUserDataProvider<ads::AdsUserModel>>().GetData().InterstitialAdsShownTimes = 3;
  buyer.Get<ui::IWindowsService>().OpenInHigherLayer<shop::UIWindowNoAdsOffer>(shop::NoAdsOfferPayload());
  co_await tour.See("UIWindowNoAdsOffer/close");
  co_await tour.Picture("a week without ads");
  co_await buyer.Pay("NoAdsOfferCard/buy", "payment_later");
  co_await buyer.SeeThatItFailed("on its way");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await buyer.Celebrate("paid later");
  co_await tour.See("NoAdsStatusButton");
  co_await Delay(0.5);
  co_await tour.Picture("it counts down");

  // ---- the club
  const auto openClub = [&] {
    buyer.scope.Start([&] { return buyer.Get<shop::ISubscriptionWindowProvider>().OpenClubSubscription(); });
  };
  openClub();
  co_await tour.See("UIWindowSubscription");
  co_await Delay(0.8);
  co_await tour.Picture("the club");
  co_await buyer.Pay("notSubscribed/buy", "payment_buy");
  co_await buyer.Celebrate("a membership, and today's bonus");
  co_await tour.See("ClubButton");
  buyer.Set("{}", 1);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await buyer.Celebrate("tomorrow's bonus");
  openClub();
  co_await tour.See("UIWindowSubscription/close");
  co_await tour.Picture("a member");
  co_await tour.Tap("UIWindowSubscription/close");
  co_await tour.SeeNoMore("UIWindowSubscription");

  // ---- a season
  co_await tour.Tap("toggles/Premium");
  co_await Delay(1);
  co_await tour.Picture("a season for sale");
  co_await tour.Tap("quiet_hours/content/card/buy");
  co_await tour.See("UIWindowSeasonPurchaseRequest");
  co_await Delay(0.7);
  co_await tour.Picture("what it is");
  co_await buyer.Pay("UIWindowSeasonPurchaseRequest/card/buy", "payment_buy");
  co_await buyer.Celebrate("a season");
  co_await tour.Tap("quiet_hours/content/card/download");
  co_await tour.Tap("quiet_hours/content/card/play/button");
  co_await player.SeeLevel("quiet_hours_1");
  co_await Delay(1);
  co_await tour.Picture("it is played");

  // ---- everything is lost but what the store knows
  co_await tour.RestartFrom("third_level");
  co_await player.SeeLobby();
  tour.Expect(!buyer.Has("costume_detective"), "a new player");
  co_await buyer.Restore();
  co_await buyer.Celebrate("restored");
  tour.Expect(buyer.Has("costume_detective") && buyer.Has("costume_skier"), "what lasts is back");
  co_await tour.Tap("account/restore/button");
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.5);
  co_await tour.Picture("nothing more to restore");

  // ---- the club has ended, and is renewed in the store
  const auto isMember = [&] { return buyer.Get<shop::IUserSubscriptionProvider>().IsAnySubscriptionActive(); };
  buyer.Set(R"({"hasSubscriptionsEnded": true})");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Wait("it has ended", [&] { return !isMember(); });
  buyer.Set("{}");
  co_await Delay(6);  // the last bonus is celebrated
  co_await buyer.Restore();
  co_await buyer.Celebrate("the club is back");
  tour.Expect(isMember(), "who pays is a member");

  // ---- a collection's premium reward
  co_await tour.RestartFrom("collector");
  co_await player.SeeLobby();
  auto& collections = buyer.Get<collections::AllCollectionsModel>();
  auto* saved = collections.TryGet("countryside")->GetSaved();
  saved->IsCharged.Set(true);
  buyer.Get<ui::IWindowsService>().OpenInHigherLayer<collections::UIWindowCollectionReward>("countryside");
  co_await tour.See("UIWindowCollectionReward");
  co_await Delay(1);
  co_await tour.Picture("a premium reward");
  const int gems = buyer.Count(CurrencyType::Vararoz);
  co_await buyer.Pay("premium/buy", "payment_buy");
  co_await tour.See("UIWindowRewardReceiving/title");
  co_await buyer.Celebrate("both rewards");
  tour.Expect(buyer.Count(CurrencyType::Vararoz) == gems + 8 && saved->IsClaimed.Get(), "both rewards were granted");
  co_await tour.SeeNoMore("UIWindowCollectionReward");
}

/// The bank takes its time. What the player does meanwhile isn't disturbed when the payment arrives.
TOUR_FROM(late_payment, "third_level") {
  Player player(tour);
  Buyer buyer(tour);
  co_await player.SeeLobby();
  buyer.Set(R"({"paymentDelay": 60})");
  buyer.scope.Start([&] { return buyer.Get<shop::ISubscriptionWindowProvider>().OpenClubSubscription(); });
  co_await buyer.Pay("notSubscribed/buy", "payment_buy");
  co_await tour.Wait("nobody has to wait for ever", [&] { return tour.Find("WaitingScreen/close"); }, 35);
  co_await tour.Tap("WaitingScreen/close");
  co_await tour.Tap("UIWindowSubscription/close");
  co_await tour.SeeNoMore("UIWindowSubscription");

  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  player.HearOfNothing();
  co_await player.Win();
  co_await tour.Wait(
      "the payment arrives", [&] { return buyer.Get<shop::IUserSubscriptionProvider>().IsAnySubscriptionActive(); },
      60);
  co_await Delay(3);
  co_await tour.Picture("the won level is still there");
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await tour.See("UIWindowRewardReceiving");
  co_await Delay(5);
  co_await tour.Picture("the bonus follows");
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  co_await player.SeeLevel("countryside_4");
}

}  // namespace tour
