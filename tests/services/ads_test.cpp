#include <gtest/gtest.h>

#include "services/ads/local_ads.hpp"
#include "tests/services/local_world.hpp"

using namespace services;

namespace {

/// Would watch everything.
struct Player : IPrompt {
  engine::Task<int> Ask(Question) override { co_return 0; }
  void Say(const std::string&) override {}
  std::string GetLanguage() const override { return "en"; }
  engine::Scope scope;
};

}  // namespace

TEST(LocalAds, EachShowEndsOnce) {
  struct Case {
    std::string settings, unit, expected;
  };
  const std::string shown = "Displayed Revenue ";
  for (const auto& [settings, unit, expected] :
       std::vector<Case>{{R"({})", "rewarded", "Loaded " + shown + "Rewarded Hidden "},
                         {R"({})", "interstitial", "Loaded " + shown + "Hidden "},
                         {R"({"ads": {"answer": "CloseEarly"}})", "rewarded", "Loaded " + shown + "Hidden "},
                         {R"({"ads": {"answer": "FailToDisplay"}})", "rewarded", "Loaded DisplayFailed "},
                         {R"({"ads": {"hasAds": false}})", "rewarded", "LoadFailed DisplayFailed "},
                         {R"({"device": {"isOnline": false}})", "rewarded", "LoadFailed DisplayFailed "}}) {
    LocalWorldFixture test(settings);
    LocalAds ads(test.world);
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

TEST(LocalAds, AnswerAsTheSettingsSayWhoeverCouldBeAsked) {
  LocalWorldFixture test(R"({"ads": {"answer": "CloseEarly", "seconds": 0}})");
  Player player;
  test.world.prompt = &player;
  LocalAds ads(test.world);
  bool isRewarded = false, isHidden = false;
  const auto subscription = ads.Happened().Subscribe([&](const AdEvent& event) {
    isRewarded |= event.kind == AdEventKind::Rewarded;
    isHidden |= event.kind == AdEventKind::Hidden;
  });
  test.Finish(ads.Start({{"rewarded", AdFormat::Rewarded}}));
  ads.Load("rewarded");
  test.Step(6);
  ads.Show("rewarded", "shop");
  test.Step(3);
  EXPECT_TRUE(isHidden);
  EXPECT_FALSE(isRewarded);
}

TEST(LocalAds, MayNeverStart) {
  LocalWorldFixture test(R"({"ads": {"starts": false}})");
  LocalAds ads(test.world);
  const auto started = ads.Start({});
  test.Step(50);
  EXPECT_FALSE(started.IsDone());
  test.Change("{}");
  test.Finish(started);
  EXPECT_TRUE(ads.IsStarted());
}
