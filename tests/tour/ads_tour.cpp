#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Somebody whom ads interrupt every few seconds, and who decides about each.
class Viewer {
 public:
  explicit Viewer(Tour& tour) : _tour(tour) {}

  /// `ads` is how they answer. The rules hold from the next start on.
  void SetOutside(const std::string& ads) const {
    std::ofstream(_tour.GetProfile() / "services.json") << fmt::format(
        R"({{"ads": {{{}}}, "configuration": {{"values": {{
            "sw_prod_interstitial_config": {{"Version": "1.0", "interstitialTimer": 15, "rvInterstitialTimer": 15}},
            "sw_prod_app_open_ad": {{"Version": "1.0", "FocusStartPreferences": {{"IsEnabled": true, "Timeout": 0, "MinLaunches": 1}}}}
        }}}}}})",
        ads);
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
  void LookAway(bool isAway) const { _tour.GetHost().application.SetVisible(!isAway); }

 private:
  Tour& _tour;

 public:
  Scope scope;
};

constexpr auto kByHand =
    R"("rewarded": {"answer": null, "seconds": 3}, "interstitial": {"answer": null, "seconds": 2})";

}  // namespace

/// Videos for something, and what comes by itself: with a word before it, and never for long.
TOUR_FROM(ads, "helpers") {
  using boosters::BoosterType;
  Player player(tour);
  Viewer viewer(tour);
  viewer.SetOutside(kByHand);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  co_await Delay(1);
  co_await tour.TapAt(tour.GetScreen() / 2);

  co_await tour.Tap("field/search");
  co_await tour.Wait("the lens is used up", [&] { return viewer.Count(BoosterType::Search) == 0; });
  co_await Delay(3);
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

  const int missing = player.CountMissing();
  co_await tour.See("UIWindowNoAdsOfferTriple/close");
  co_await tour.Picture("first the way to be rid of them");
  co_await tour.Tap("UIWindowNoAdsOfferTriple/close");
  co_await viewer.Watch("or an ad");
  co_await viewer.Close();
  co_await tour.See("UIWindowInterstitialInterrupt");
  co_await Delay(0.7);
  co_await tour.Picture("an ad is announced");
  co_await tour.Tap("main/continue");
  co_await viewer.Watch("the ad");
  co_await viewer.Close();
  co_await Delay(0.5);
  co_await tour.Picture("the same place again");
  tour.Expect(player.CountMissing() == missing && !tour.Find("UIWindowInterstitialInterrupt"), "the level goes on");

  const int coins = viewer.Count(currencies::CurrencyType::Coin);
  co_await tour.Tap("offer/take");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await tour.Wait("coins for a video", [&] { return viewer.Count(currencies::CurrencyType::Coin) > coins; });
  co_await Delay(1);
  co_await tour.TapAt(tour.GetScreen() / 2);
  co_await tour.SeeNoMore("UIWindowInterstitialInterrupt");
  co_await Delay(3);
  tour.Expect(!tour.Find("AdPoster"), "whoever took a video sees no other ad");

  viewer.SetOutside(R"("interstitial": {"exists": false})");
  co_await tour.See("UIWindowInterstitialInterrupt");  // the last one was loaded before
  co_await Delay(1);
  tour.PressBack();
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await tour.See("UIWindowOfflineAds");
  co_await Delay(3);
  co_await tour.Picture("a break where there is no ad");
  co_await tour.Tap("UIWindowOfflineAds/close");
  co_await tour.SeeNoMore("UIWindowOfflineAds");

  tour.GetGame().GetProject().Get<ads::INoAdsService>().EnablePermanentNoAds();
  co_await Delay(25);
  tour.Expect(!tour.Find("UIWindowOfflineAds") && !tour.Find("UIWindowInterstitialInterrupt"), "none for who has paid");
}

/// On the map, at the lower edge, and for whoever comes back.
TOUR_FROM(ads_elsewhere, "traveller") {
  Player player(tour);
  Viewer viewer(tour);
  viewer.SetOutside(R"("banner": {"exists": true, "seconds": 5}, "bannerHeight": 110)");
  co_await tour.Restart();
  co_await player.SeeLobby();
  using Progress = player_data::IUserDataProvider<ads::AdsUserModel>;
  tour.GetGame().GetProject().Get<Progress>().GetData().InterstitialAdsShownTimes = 3;  // no offer is due
  co_await tour.See("AdBanner");
  co_await Delay(1);
  co_await tour.Picture("the lobby stands on the banner");
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await tour.See("UIWindowInterstitialInterrupt");
  co_await Delay(0.7);
  co_await tour.Picture("the map has its own words");
  co_await tour.Tap("main/continue");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("AdPoster");
  co_await Delay(0.5);
  co_await tour.Picture("the map stands on the banner");

  const int coins = viewer.Count(currencies::CurrencyType::Coin);
  viewer.LookAway(true);
  co_await DelayReal(1);
  viewer.LookAway(false);
  co_await tour.See("UIWindowIncentivisedAppOpenAd");
  co_await Delay(0.7);
  co_await tour.Picture("whoever comes back gets something");
  co_await tour.See("AdPoster");
  co_await tour.SeeNoMore("UIWindowIncentivisedAppOpenAd");
  co_await tour.Wait("three coins", [&] { return viewer.Count(currencies::CurrencyType::Coin) == coins + 3; });
  co_await Delay(1);
  co_await tour.TapAt(tour.GetScreen() / 2);

  {
    const auto payment = tour.GetGame().GetProject().Get<shop::IPurchaseService>().InitiatePurchase("sw_no_ads_ever");
    co_await tour.See("Device/sheet");
    viewer.LookAway(true);
    co_await DelayReal(1);
    viewer.LookAway(false);
    co_await Delay(1);
    tour.Expect(!tour.Find("UIWindowIncentivisedAppOpenAd"), "none for who comes back from a payment");
    tour.PressBack();
    co_await payment;
  }
  co_await tour.Tap("UIWindowModal/accept");
  co_await tour.SeeNoMore("UIWindowModal");

  tour.GetGame().GetProject().Get<ads::INoAdsService>().EnablePermanentNoAds();
  co_await tour.SeeNoMore("AdBanner");
  co_await Delay(1);
  co_await tour.Picture("without ads there is room");
}

}  // namespace tour
