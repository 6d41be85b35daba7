#include "game/ads/units/full_screen_ad.hpp"

#include <gtest/gtest.h>

#include "engine/container/implements.hpp"
#include "tests/engine/async/frames.hpp"

namespace game::ads {
namespace {

using Kind = services::AdEventKind;

/// An ad service that does what the test says.
struct Network final : Implements<services::IAds> {
  Task<void> Start(const std::vector<services::AdUnit>&) override { co_return; }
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
  std::vector<std::string> loads;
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
  struct Case {
    std::vector<Kind> events;
    AdOutcome expected;
  };
  const Case cases[]{{{Kind::Displayed, Kind::Rewarded, Kind::Hidden}, AdOutcome::Watched},
                     {{Kind::Displayed, Kind::Hidden}, AdOutcome::Closed},
                     {{Kind::DisplayFailed}, AdOutcome::NotShown}};
  for (auto& [events, expected] : cases) {
    Network network;
    FullScreenAd ad(network, services::AdFormat::Rewarded, {"video"});
    int displayed = 0;
    const auto onDisplayed = ad.Displayed().Subscribe([&] { ++displayed; });
    EXPECT_EQ(ad.Show("shop").GetResult(), AdOutcome::NotShown) << "there is none yet";
    ad.KeepReady();
    ad.KeepReady();
    network.Find("video");
    const auto shown = ad.Show("shop");
    EXPECT_EQ(ad.Show("shop").GetResult(), AdOutcome::NotShown) << "one at a time";
    EXPECT_EQ(network.loads.size(), 1u);
    network.ready.clear();
    for (auto kind : events) {
      network.Tell("other", kind);
      EXPECT_FALSE(shown.IsDone());
      network.Tell("video", kind);
    }
    StepFrame();
    ASSERT_TRUE(shown.IsDone());
    EXPECT_EQ(shown.GetResult(), expected);
    EXPECT_EQ(displayed, expected != AdOutcome::NotShown);
    EXPECT_EQ(network.loads.size(), 2u);
  }
}

}  // namespace
}  // namespace game::ads
