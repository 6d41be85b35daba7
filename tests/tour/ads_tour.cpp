#include "engine/container/message_broker.hpp"
#include "engine/render/screen.hpp"
#include "engine/render/wrappers.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/ads/interstitials/interstitial_models.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/journey/api/journey.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Somebody whom ads interrupt as soon as they may, and who decides about each.
class Viewer {
 public:
  explicit Viewer(Tour& tour) : _tour(tour) {}

  /// `ads` is how they answer. The rules hold from the next start on.
  void SetOutside(const std::string& ads, ads::BehaviourType inPlace = ads::BehaviourType::Rewarded,
                  bool hasAdAtStart = false) const {
    std::ofstream(_tour.GetProfile() / "services.json") << fmt::format(
        R"({{"ads": {{{}}}, "configuration": {{"values": {{
            "sw_prod_interstitial_interrupt_configuration": {{"BehaviourType": {}}},
            "sw_prod_offline_interstitial_configuration": {{"Version": "1.0", "DelaySeconds": 5000}},
            "sw_prod_interstitial_config": {{"Version": "1.0", "interstitialTimer": 15, "rvInterstitialTimer": 15}},
            "sw_prod_app_open_ad": {{"Version": "1.0", "FocusStartPreferences": {{"IsEnabled": true, "Timeout": 0, "MinLaunches": 1}},
                                                      "ColdStartPreferences": {{"IsEnabled": {}, "MinLaunches": 1}}}}
        }}}}}})",
        ads, int(inPlace), hasAdAtStart);
  }
  int Count(const currencies::Valuable& type) const {
    return _tour.GetGame()
        .GetProject()
        .Get<currencies::IUserDataValuableStorageAdapter>()
        .GetReactiveProperty(type)
        .Get();
  }
  /// Until it is over. The game hasn't moved by then.
  Task<> Watch(std::string picture) {
    co_await _tour.See("AdPoster");
    co_await _tour.Picture(picture);
    const double before = Now().game;
    co_await _tour.Wait("its end", [this] { return !_tour.Find("AdPoster") || _tour.Find("AdPoster/close"); });
    _tour.Expect(Now().game - before < 0.2, "the game stands still below an ad");
  }
  Task<> Close() {
    co_await _tour.Tap("AdPoster/close");
    co_await _tour.SeeNoMore("AdPoster");
  }
  /// Though the next one is due.
  Task<> SeeNone() {
    for (double end = Now().game + 80; Now().game < end; co_await NextFrame())
      for (auto* what : {"UIWindowOfflineAds", "UIWindowInterstitialInterrupt", "AdPoster"})
        _tour.Expect(!_tour.Find(what), "there is no ad");
  }
  Task<> LookAway() {
    _tour.GetHost().application.SetVisible(false);
    co_await DelayReal(1);
    _tour.GetHost().application.SetVisible(true);
  }
  /// On all days.
  void HaveSeen(int ads) const {
    using Progress = player_data::IUserDataProvider<ads::AdsUserModel>;
    _tour.GetGame().GetProject().Get<Progress>().GetData().InterstitialAdsShownTimes = ads;
  }

 private:
  Tour& _tour;

 public:
  Scope scope;
};

constexpr auto kByHand =
    R"("rewarded": {"answer": null, "seconds": 3}, "interstitial": {"answer": null, "seconds": 2})";
constexpr auto kNoVideo = R"("rewarded": {"exists": false}, "interstitial": {"answer": null, "seconds": 2})";
constexpr auto kWithBanner = R"("banner": {"exists": true, "seconds": 5}, "bannerHeight": 110)";

}  // namespace

/// Videos for something, and what comes by itself: with a word before it, and never for long.
TOUR_FROM(ads, "helpers") {
  using boosters::BoosterType;
  Player player(tour);
  Viewer viewer(tour);
  viewer.SetOutside(kNoVideo);
  co_await tour.Restart();
  co_await player.SeeLobby();
  viewer.HaveSeen(3);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  co_await Delay(1);
  co_await tour.TapAt(tour.GetScreen() / 2);

  co_await tour.Tap("field/search");
  co_await tour.Wait("the lens is used up", [&] { return viewer.Count(BoosterType::Search) == 0; });
  co_await Delay(3);
  co_await tour.Tap("field/search");
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.5);
  co_await tour.Picture("there is no video");
  viewer.SetOutside(kByHand);
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  co_await tour.Tap("field/search");
  co_await tour.See("AdPoster");
  co_await tour.Picture("a video");
  co_await viewer.Close();
  co_await Delay(1);
  tour.Expect(viewer.Count(BoosterType::Search) == 0, "a video closed early pays nothing");
  co_await tour.Tap("field/search");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await tour.Wait("a lens for the video", [&] { return viewer.Count(BoosterType::Search) == 1; });

  co_await player.FindItems(1);
  const int missing = player.CountMissing();
  co_await player.SeeSale("UIWindowNoAdsOfferTriple/close");
  co_await tour.Picture("first the way to be rid of them");
  co_await tour.Tap("UIWindowNoAdsOfferTriple/close");
  co_await viewer.Watch("or an ad");
  co_await viewer.Close();
  co_await player.SeeSale("UIWindowInterstitialInterrupt");
  co_await Delay(0.7);
  co_await tour.Picture("an ad is announced");
  co_await tour.Tap("main/continue");
  co_await viewer.Watch("the ad");
  co_await viewer.Close();
  co_await Delay(0.5);
  co_await tour.Picture("the same place again");
  tour.Expect(player.CountMissing() == missing && !tour.Find("UIWindowInterstitialInterrupt"), "the level goes on");

  viewer.HaveSeen(12);
  co_await player.SeeSale("UIWindowSubscription/close");
  co_await tour.Picture("the club, or an ad");
  tour.Expect(tour.Find("UIWindowSubscription/notSubscribed/beforeAd"), "no ad comes without a word");
  co_await tour.Tap("UIWindowSubscription/close");
  co_await viewer.Watch("the next ad");
  co_await viewer.Close();

  const int coins = viewer.Count(currencies::CurrencyType::Coin);
  co_await player.SeeSale("offer/take");
  co_await Delay(3.5);  // a moment later they would be told what coins are for
  co_await tour.Tap("offer/take");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await tour.Wait("coins for a video", [&] { return viewer.Count(currencies::CurrencyType::Coin) > coins; });
  co_await Delay(1);
  tour.Expect(!tour.GetGame().GetProject().Get<ui::IUITooltip>().IsVisible().Get(), "nothing covers them");
  co_await tour.TapAt(tour.GetScreen() / 2);
  co_await tour.SeeNoMore("UIWindowInterstitialInterrupt");
  co_await Delay(3);
  tour.Expect(!tour.Find("AdPoster"), "whoever took a video sees no other ad");

  viewer.SetOutside(R"("interstitial": {"exists": false})");
  co_await player.SeeSale("UIWindowInterstitialInterrupt");  // the last one was loaded before
  co_await Delay(1);
  tour.PressBack();
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await player.SeeSale("UIWindowOfflineAds");
  co_await Delay(3);
  co_await tour.Picture("a break where there is no ad");  // and no longer, though thousands of seconds are asked for
  co_await tour.Tap("UIWindowOfflineAds/close");
  co_await tour.SeeNoMore("UIWindowOfflineAds");

  viewer.SetOutside(kByHand, ads::BehaviourType::TemporaryNoAds);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  co_await player.FindItems(1);
  co_await player.SeeSale("UIWindowInterstitialInterrupt");
  co_await Delay(0.7);
  co_await tour.Picture("or minutes without ads, for a video");
  co_await tour.Tap("offer/take");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await tour.SeeNoMore("UIWindowInterstitialInterrupt");
  co_await viewer.SeeNone();
}

/// On the map, and for whoever comes back.
TOUR_FROM(ads_elsewhere, "traveller") {
  Player player(tour);
  Viewer viewer(tour);
  viewer.SetOutside(kWithBanner);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  tour.GetGame().GetProject().Get<MessageBroker>().Publish(journey::MessageJourneyItemFound("pinecone"));
  co_await player.SeeSale("UIWindowInterstitialInterrupt");
  co_await Delay(0.7);
  co_await tour.Picture("the map has its own words");
  co_await tour.Tap("main/continue");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await Delay(0.5);
  co_await tour.Picture("the map stands on the banner");

  const int coins = viewer.Count(currencies::CurrencyType::Coin);
  co_await viewer.LookAway();
  co_await tour.See("UIWindowIncentivisedAppOpenAd");
  co_await Delay(0.7);
  co_await tour.Picture("whoever comes back gets something");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("UIWindowIncentivisedAppOpenAd");
  tour.Expect(tour.Find("top/gains")->Need<CanvasGroup>().GetAlpha() == 0,
              "they are told where they fly, and only there");
  co_await tour.Wait("three coins", [&] { return viewer.Count(currencies::CurrencyType::Coin) == coins + 3; });
  co_await Delay(1);
  co_await tour.TapAt(tour.GetScreen() / 2);

  {
    const auto payment = tour.GetGame().GetProject().Get<shop::IPurchaseService>().InitiatePurchase("sw_no_ads_ever");
    co_await tour.See("Device/sheet");
    for (int visits = 0; visits < 2; ++visits) {
      co_await viewer.LookAway();
      co_await Delay(1);
      tour.Expect(!tour.Find("UIWindowIncentivisedAppOpenAd"), "none for who comes back from a payment");
      // Whoever takes long for it closes that.
      tour.GetGame().GetProject().Get<ui::IWaitingScreenService>().Close();
    }
    tour.PressBack();
    co_await payment;
  }
  co_await tour.Tap("UIWindowModal/accept");
  co_await tour.SeeNoMore("UIWindowModal");

  tour.GetGame().GetProject().Get<ads::INoAdsService>().EnablePermanentNoAds();
  co_await tour.SeeNoMore("AdBanner");
  co_await Delay(1);
  co_await tour.Picture("without ads there is room");
  co_await viewer.SeeNone();
}

/// Whatever ads forget to say: the game goes on, and what was watched is paid.
TOUR_FROM(broken_ads, "helpers") {
  using boosters::BoosterType;
  Player player(tour);
  Viewer viewer(tour);
  const auto isFree = [&] { return tour.GetGame().GetProject().Get<ui::IQuietMoment>().IsFree(); };
  for (std::string answer : {"ForgetEnd", "FailLate", "SayNothing"}) {
    const bool isShown = answer != "SayNothing";
    const auto ads = fmt::format(R"("rewarded": {0}, "interstitial": {0}, "appOpen": {0})",
                                 fmt::format(R"({{"answer": "{}", "seconds": 1}})", answer));
    co_await tour.TakeDevice(answer);  // a video for a lens comes once a day
    viewer.SetOutside(ads, ads::BehaviourType::Default, true);
    co_await tour.RestartFrom("helpers");
    co_await player.SeeLobby();
    viewer.HaveSeen(1);
    co_await tour.Wait(answer + ": the game has started", isFree);

    const int coins = viewer.Count(currencies::CurrencyType::Coin);
    co_await viewer.LookAway();
    co_await tour.See("UIWindowIncentivisedAppOpenAd");
    co_await tour.SeeNoMore("UIWindowIncentivisedAppOpenAd");
    co_await tour.Wait("the lobby", isFree);
    tour.Expect(viewer.Count(currencies::CurrencyType::Coin) == coins + (isShown ? 3 : 0), "coins for an ad");
    co_await Delay(1);
    co_await tour.TapAt(tour.GetScreen() / 2);

    co_await tour.Tap("card/play/button");
    co_await player.SeeLevel("countryside_3");
    co_await tour.Tap("field/search");
    co_await tour.Wait("the lens is used up", [&] { return viewer.Count(BoosterType::Search) == 0; });
    co_await Delay(3);
    co_await tour.Tap("field/search");
    if (!isShown) co_await tour.Tap("UIWindowWarning/close");
    co_await tour.Wait("the level", [&] { return isFree() && viewer.Count(BoosterType::Search) == int(isShown); });

    co_await player.FindItems(1);
    co_await player.SeeSale("UIWindowInterstitialInterrupt");
    co_await tour.Tap("main/continue");
    co_await tour.SeeNoMore("UIWindowInterstitialInterrupt");
    co_await tour.Wait("the level", isFree);
  }
}

/// All screens stand on it. What is more important hides it, and nothing else moves.
TOUR_FROM(banner, "sixth_level") {
  Player player(tour);
  std::ofstream(tour.GetProfile() / "services.json") << fmt::format(R"({{"ads": {{{}}}}})", kWithBanner);
  co_await tour.Restart();
  co_await player.SeeLobby();
  const auto see = [&](std::string picture) -> Task<> {
    co_await tour.See("AdBanner");
    co_await Delay(1);
    co_await tour.Picture(picture);
  };
  const auto seeItHidden = [&](std::string picture) -> Task<> {
    co_await tour.SeeNoMore("AdBanner");
    co_await Delay(0.7);
    co_await tour.Picture(picture);
    tour.Expect(tour.GetGame().GetScreen().GetSafeArea().min.y > 0, "its room is kept");
  };
  co_await see("the lobby");
  co_await tour.Tap("DailyRewardOpenButtonView");
  co_await tour.See("UIWindowDailyReward");
  co_await seeItHidden("gifts need no ad");
  co_await tour.Tap("UIWindowDailyReward/close");
  co_await tour.See("AdBanner");
  co_await tour.Tap("toggles/Daily");
  co_await tour.Tap("UIWindowDailyLevelInfo/close");
  co_await see("the days");
  co_await tour.Tap("toggles/Classic");
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_6");
  co_await see("a level");
  co_await player.Win();
  co_await player.GoOn("countryside_7");
  auto* closeUp = co_await player.OpenCloseUp();
  co_await seeItHidden("a close-up");
  const Screen& screen = tour.GetGame().GetScreen();
  tour.Expect(screen.GetPoint(*tour.Find("hud/box"), {0.5f, 0}).y >= screen.GetSafeArea().min.y - 1,
              "the bar below covers nothing of it");
  closeUp->Close();
  co_await tour.See("AdBanner");

  auto& subscriptions = tour.GetGame().GetProject().Get<shop::IUserSubscriptionProvider>();
  subscriptions.ActivateSubscription("sw_subscription_club");
  co_await tour.SeeNoMore("AdBanner");
  tour.Expect(tour.GetGame().GetScreen().GetSafeArea().min.y == 0, "members of the club have the whole screen");
  subscriptions.DeactivateSubscription("sw_subscription_club");
  co_await tour.See("AdBanner");
}

/// Somebody who has got used to the game sees one with the start, if that is switched on. Whoever did so has asked for
/// milliseconds, not seconds, but that holds up nobody.
TOUR_FROM(ad_at_start, "third_level") {
  Player player(tour);
  const auto start = [&](std::string_view ads, int minLaunches) {
    std::ofstream(tour.GetProfile() / "services.json") << fmt::format(
        R"({{"ads": {{{}}}, "configuration": {{"values": {{"sw_prod_app_open_ad": {{
             "Version": "1.0", "ColdStartPreferences": {{"IsEnabled": true, "MinLaunches": {}, "Timeout": 2000}}}}}}}}}})",
        ads, minLaunches);
    return tour.Restart();
  };
  co_await start("", 3);
  co_await player.SeeLobby();
  co_await start("", 3);
  co_await tour.See("LoaderView/footer/context");
  co_await tour.Picture("an ad before the game opens");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await player.SeeLobby();

  co_await start(R"("starts": false)", 0);
  const double begin = Now().unscaled;
  co_await player.SeeLobby();
  const double seconds = Now().unscaled - begin;
  tour.Expect(seconds < 6, fmt::format("nobody waits long for an ad: {:.1f} s", seconds));
}

}  // namespace tour
