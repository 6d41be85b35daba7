#include <gtest/gtest.h>

#include "services/ads/local_ads.hpp"
#include "services/attribution/local_attribution.hpp"
#include "tests/services/local_world.hpp"

using namespace services;

namespace {

/// Notes what it shows, and breaks down when it is told to.
struct Display : IAdScreen {
  engine::Task<bool> Play(LocalSettings::Ad ad, bool) override {
    ++plays;
    co_await engine::DelayReal(ad.seconds);
    if (isBroken) throw std::runtime_error("there is no such poster");
    co_return true;
  }
  void ShowBanner(float height) override { banner = height; }
  int plays = 0;
  float banner = 0;
  bool isBroken = false;
  engine::Scope scope;
};

}  // namespace

TEST(LocalAds, EachShowEndsOnce) {
  struct Case {
    std::string settings, unit, expected;
  };
  const std::string shown = "Displayed Revenue ";
  for (const auto& [settings, unit, expected] : std::vector<Case>{
           {R"({"ads": {"rewarded": {"seconds": 1}}})", "rewarded", "Loaded " + shown + "Rewarded Hidden "},
           {R"({"ads": {"interstitial": {"seconds": 1}}})", "interstitial", "Loaded " + shown + "Hidden "},
           {R"({"ads": {"rewarded": {"answer": "CloseEarly", "seconds": 1}}})", "rewarded",
            "Loaded " + shown + "Hidden "},
           {R"({"ads": {"rewarded": {"answer": "FailToDisplay"}}})", "rewarded", "Loaded DisplayFailed "},
           {R"({"ads": {"rewarded": {"exists": false}}})", "rewarded", "LoadFailed DisplayFailed "},
           {R"({"device": {"isOnline": false}})", "rewarded", "LoadFailed DisplayFailed "}}) {
    LocalWorldFixture test(settings);
    LocalAds ads(test.world, test.consent);
    std::string heard;
    const auto subscription = ads.Happened().Subscribe(
        [&](const AdEvent& event) { heard += std::string(engine::EnumName(event.kind)) + ' '; });
    test.Finish(ads.Start({{"rewarded", AdFormat::Rewarded}, {"interstitial", AdFormat::Interstitial}}));
    ads.Load(unit);
    EXPECT_FALSE(ads.IsReady(unit));
    test.Step(6);
    EXPECT_EQ(ads.IsReady(unit), heard == "Loaded ");
    ads.Show(unit, "shop");
    EXPECT_FALSE(ads.IsReady(unit));
    test.Step(20);
    EXPECT_EQ(heard, expected) << settings;
  }
}

TEST(LocalAds, ShowOneAtATimeAndSurviveABrokenDisplay) {
  LocalWorldFixture test(R"({"ads": {"interstitial": {"seconds": 1}, "rewarded": {"seconds": 1}}})");
  Display display;
  test.world.adScreen = &display;
  LocalAds ads(test.world, test.consent);
  std::string heard;
  const auto subscription = ads.Happened().Subscribe([&](const AdEvent& event) {
    if (event.kind == AdEventKind::Hidden || event.kind == AdEventKind::DisplayFailed)
      heard += event.unit + ' ' + std::string(engine::EnumName(event.kind)) + ' ';
  });
  test.Finish(ads.Start({{"video", AdFormat::Rewarded}, {"other", AdFormat::Interstitial}}));
  for (auto* unit : {"video", "other"}) ads.Load(unit);
  test.Step(6);
  for (auto* unit : {"video", "other"}) ads.Show(unit, "shop");
  test.Step(20);
  EXPECT_EQ(heard, "other DisplayFailed video Hidden ");
  EXPECT_EQ(display.plays, 1);
  EXPECT_TRUE(ads.IsReady("other")) << "it wasn't used up";

  display.isBroken = true;
  heard.clear();
  ads.Show("other", "shop");
  test.Step(20);
  EXPECT_EQ(heard, "other Hidden ");
  test.world.adScreen = nullptr;
}

TEST(LocalAds, TheBannerIsThereOnceItHasLoadedAndPaysEachTime) {
  LocalWorldFixture test;
  Display display;
  test.world.adScreen = &display;
  LocalAds ads(test.world, test.consent);
  int paid = 0;
  const auto subscription =
      ads.Happened().Subscribe([&](const AdEvent& event) { paid += event.kind == AdEventKind::Revenue; });
  test.Finish(ads.Start({{"banner", AdFormat::Banner}}));
  ads.ShowBanner();
  ads.CreateBanner("banner");
  test.Step(20);
  EXPECT_EQ(ads.GetBannerHeight(), 0) << "there is none";
  test.Change(R"({"ads": {"banner": {"exists": true, "seconds": 1}, "bannerHeight": 90}})");
  test.Step(350);
  EXPECT_EQ(display.banner, 90);
  EXPECT_GT(paid, 1);
  ads.HideBanner();
  EXPECT_EQ(display.banner, 0);
  test.world.adScreen = nullptr;
}

TEST(LocalAds, MayNeverStart) {
  LocalWorldFixture test(R"({"ads": {"starts": false}})");
  LocalAds ads(test.world, test.consent);
  const auto started = ads.Start({});
  test.Step(50);
  EXPECT_FALSE(started.IsDone());
  test.Change("{}");
  test.Finish(started);
  EXPECT_TRUE(ads.IsStarted());
}

/// Nor does attribution.
TEST(LocalAds, DontLearnWhoThePlayerIsWithoutAYes) {
  struct Case {
    bool hasForm;
    std::optional<bool> answer;
    bool isKnown;
  };
  for (auto [hasForm, answer, isKnown] :
       {Case{false, {}, true}, {true, {}, false}, {true, false, false}, {true, true, true}}) {
    LocalWorldFixture test(R"({"device": {"advertisingId": "a1"}})");
    test.world.GetSettings().ads.consent = {.exists = hasForm, .answer = answer};
    LocalAds ads(test.world, test.consent);
    test.Finish(ads.Start({}));
    if (answer) EXPECT_TRUE(test.Finish(test.consent.Show()));
    const std::string known = isKnown ? "a1" : "", sent = *test.data.Read("services/sent.log");
    const auto last = sent.rfind("ads advertising id ");
    EXPECT_EQ(sent.substr(last, sent.find('\n', last) - last), fmt::format("ads advertising id \"{}\"", known));
    LocalConsent consent(test.world);  // of the next run
    EXPECT_EQ(test.Finish(LocalAttribution(test.world, consent).GetAdvertisingId()), known);
  }
}
