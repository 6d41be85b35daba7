#include "game/ads/units/full_screen_ad.hpp"

#include <gtest/gtest.h>

#include "game/ads/units/ads_initializer.hpp"
#include "services/ads/local_ads.hpp"
#include "tests/services/local_world.hpp"

namespace game::ads {
namespace {

using Kind = services::AdEventKind;

/// An ad service that does what the test says.
struct Network final : Implements<services::IAds> {
  Task<void> Start(const std::vector<services::AdUnit>& all) override {
    for (auto& unit : all) units.push_back(unit.id);
    co_return;
  }
  bool IsStarted() const override { return true; }
  void Load(const std::string& unit) override {
    loads.push_back(fmt::format("{}+{:.0f}", unit, Now().game - std::exchange(lastLoad, Now().game)));
  }
  bool IsReady(const std::string& unit) const override { return unit == ready; }
  void Show(const std::string& unit, const std::string&) override { shown = unit; }
  void CreateBanner(const std::string&) override {}
  void ShowBanner() override {}
  void HideBanner() override {}
  float GetBannerHeight() const override { return 0; }
  const Signal<services::AdEvent>& Happened() const override { return happened; }

  void Tell(const std::string& unit, Kind kind) { happened.Emit({kind, unit}); }
  void Find(const std::string& unit) {
    ready = unit;
    Tell(unit, Kind::Loaded);
  }
  std::string TakeLoads() { return fmt::format("{}", fmt::join(std::exchange(loads, {}), " ")); }

  double lastLoad = Now().game;
  std::vector<std::string> units, loads;
  std::string ready, shown;
  Signal<services::AdEvent> happened;
  Scope scope;
};

/// No unit has an ad for so many seconds.
void Starve(Network& network, double seconds) {
  std::size_t answered = 0;
  for (double end = Now().game + seconds; Now().game < end; StepFrame())
    while (answered < network.loads.size()) {
      const std::string load = network.loads[answered++];
      network.Tell(load.substr(0, load.find('+')), Kind::LoadFailed);
    }
}

TEST(AdsInitializer, TellsOnceOfAllUnitsByTheirFormats) {
  using enum services::AdFormat;
  struct Owner final : Implements<IAdUnitOwner> {
    explicit Owner(std::vector<services::AdUnit> all) : units(std::move(all)) {}
    std::vector<services::AdUnit> GetUnits() override { return units; }
    void OnAdsStarted() override { ++starts; }
    std::vector<services::AdUnit> units;
    int starts = 0;
  };
  Owner onReturn({{"on return", AppOpen}}),
      others({{"banner", Banner}, {"main", Interstitial}, {"high", Interstitial}}), videos({{"video", Rewarded}});
  Network network;
  const core::BuildSettings settings;
  AdsInitializer initializer(network, All<IAdUnitOwner>({&onReturn, &others, &videos}), settings);
  for (int i = 0; i < 2; ++i) EXPECT_TRUE(initializer.Initialize().IsDone());
  EXPECT_EQ(fmt::format("{}", fmt::join(network.units, ", ")), "video, main, high, banner, on return");
  EXPECT_EQ(others.starts, 1);
}

TEST(FullScreenAd, TriesAgainLaterAndLater) {
  Network network;
  FullScreenAd ad(network, services::AdFormat::Interstitial, {"one"});
  ad.KeepReady();
  Starve(network, 260);
  EXPECT_EQ(network.TakeLoads(), "one+0 one+2 one+4 one+8 one+16 one+32 one+64 one+64 one+64");
}

TEST(FullScreenAd, AsksTheBestUnitFirst) {
  Network network;
  FullScreenAd ad(network, services::AdFormat::Interstitial, {"usual"});
  ad.SetUnits({"high", "medium", "main"});
  ad.KeepReady();
  Starve(network, 15);
  EXPECT_EQ(network.TakeLoads(), "high+0 medium+0 main+0 high+4 medium+0 main+0 high+10 medium+0 main+0");
}

TEST(FullScreenAd, EndsOnceAndLoadsTheNext) {
  using enum AdOutcome;
  struct Case {
    std::string_view what;
    std::vector<Kind> events;
    AdOutcome expected;
    /// Until it is over, from the last event on.
    double seconds = 0;
  };
  const Case cases[]{{"watched", {Kind::Displayed, Kind::Rewarded, Kind::Hidden}, Watched},
                     {"closed early", {Kind::Displayed, Kind::Hidden}, Closed},
                     {"none comes", {Kind::DisplayFailed}, NotShown},
                     {"it fails when it was seen", {Kind::Displayed, Kind::DisplayFailed}, Closed},
                     {"it fails when it was watched", {Kind::Displayed, Kind::Rewarded, Kind::DisplayFailed}, Watched},
                     {"nobody says that it was closed", {Kind::Displayed}, Closed, 5},
                     {"nor that it was watched", {Kind::Displayed, Kind::Rewarded}, Watched, 5},
                     {"nobody says anything", {}, NotShown, 5}};
  for (auto& [what, events, expected, seconds] : cases) {
    SCOPED_TRACE(what);
    Network network;
    FullScreenAd ad(network, services::AdFormat::Rewarded, {"video"});
    int displayed = 0;
    const auto onDisplayed = ad.Displayed().Subscribe([&] { ++displayed; });
    EXPECT_EQ(ad.Show("shop").GetResult(), NotShown) << "there is none yet";
    ad.KeepReady();
    ad.KeepReady();
    network.Find("video");
    const auto shown = ad.Show("shop");
    EXPECT_EQ(ad.Show("shop").GetResult(), NotShown) << "one at a time";
    EXPECT_EQ(network.loads.size(), 1u);
    network.ready.clear();
    for (auto kind : events) {
      network.Tell("other", kind);
      EXPECT_FALSE(shown.IsDone());
      network.Tell("video", kind);
    }
    const double end = Now().game + seconds;
    do StepFrame();
    while (Now().game < end - 0.5);
    EXPECT_EQ(shown.IsDone(), seconds == 0);
    while (Now().game < end + 0.5) StepFrame();
    ASSERT_TRUE(shown.IsDone());
    EXPECT_EQ(shown.GetResult(), expected);
    EXPECT_EQ(displayed, expected != NotShown);
    EXPECT_EQ(network.loads.size(), 2u);
    network.Tell("video", Kind::Hidden);
    EXPECT_EQ(network.loads.size(), 2u) << "that comes too late";
  }
}

/// Frames go on below the stand-in's ads, but the game stands still.
TEST(FullScreenAd, LastsAsLongAsTheVideo) {
  LocalWorldFixture test(R"({"ads": {"delay": 0, "rewarded": {"delay": 0, "seconds": 60, "answer": "ForgetEnd"}}})");
  services::LocalAds network(test.world, test.consent);
  FullScreenAd ad(network, services::AdFormat::Rewarded, {"video"});
  test.Finish(network.Start(ad.GetUnits()));
  ad.KeepReady();
  test.Step(5);
  const double begin = Now().real;
  const auto shown = ad.Show("shop");
  while (!shown.IsDone()) StepFrame();
  EXPECT_EQ(shown.GetResult(), AdOutcome::Watched);
  EXPECT_NEAR(Now().real - begin, 65, 1) << "and some seconds, for whoever has to notice that it is over";
}

}  // namespace
}  // namespace game::ads
