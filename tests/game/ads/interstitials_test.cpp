#include "game/ads/interstitials/interstitials.hpp"

#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "engine/records/json.hpp"
#include "tests/game/composition/game_on_stage.hpp"
#include "tests/support/time_zone.hpp"

namespace game::ads {
namespace {

TEST(Interstitials, ComeOnlyByTheRules) {
  using enum Hindrance;
  struct Case {
    std::string_view what, situation, rules;
    Hindrance expected;
  };
  // Where nothing else is said, somebody has played for days, in a level.
  constexpr std::string_view kUsual =
      R"({"isAllowedHere": true, "levelsWon": 9, "shown": 3, "secondsSinceFirstStart": 1e6})";
  constexpr std::string_view kFromLevelFour = R"({"interstitialStartLevel": 4})";
  const Case cases[]{
      {"nothing speaks against it", "{}", "{}", None},
      {"in the lobby", R"({"isAllowedHere": false})", "{}", NotHere},
      {"the last one isn't over", R"({"isUnderWay": true})", "{}", AnotherIsUnderWay},
      {"bought off", R"({"hasNoAds": true})", "{}", BoughtOff},
      {"five minutes for a video", R"({"isFreeForSomeTime": true})", "{}", FreeForSomeTime},
      {"the form is open", R"({"isConsentAsked": true})", "{}", ConsentIsAsked},
      {"a developer has had enough", R"({"isSkippedByDeveloper": true})", "{}", SkippedByDeveloper},
      {"three levels won", R"({"levelsWon": 3, "shown": 0})", kFromLevelFour, TooFewLevels},
      {"the fourth one", R"({"levelsWon": 4, "shown": 0})", kFromLevelFour, None},
      {"no grace where levels count", R"({"levelsWon": 4, "shown": 0, "secondsSinceFirstStart": 9})", kFromLevelFour,
       None},
      {"the first minutes", R"({"levelsWon": 0, "shown": 0, "secondsSinceFirstStart": 210})", "{}", TooEarlyInTheGame},
      {"and a moment later", R"({"levelsWon": 0, "shown": 0, "secondsSinceFirstStart": 211})", "{}", None},
      {"the grace is over with the first one", R"({"secondsSinceFirstStart": 9})", "{}", None},
      {"just after a video", R"({"secondsToWait": 0.5})", "{}", TooSoon},
      {"bought off counts first", R"({"hasNoAds": true, "secondsToWait": 9, "levelsWon": 0})", kFromLevelFour,
       BoughtOff},
  };
  for (auto& [what, situation, rules, expected] : cases) {
    Situation now;
    ReadJson(now, kUsual);
    ReadJson(now, situation);
    EXPECT_EQ(GetHindrance(now, FromJson<InterstitialRemoteConfig>(rules)), expected) << what;
  }
}

TEST(Interstitials, CountTheFirstMinutesWhereverThePlayerIs) {
  for (auto zone : {TimeZone::kBerlin, TimeZone::kSantiago}) {
    const TimeZone here(zone);
    player_data::Profile device;
    GameOnStage game(device);
    const DateTime now = game.Get<core::ILocalTimeProvider>().GetLocalTime();
    game.Get<player_data::IUserDataProvider<player_data::MetaUserModel>>().GetData().FirstEnterGameTime =
        now.AddSeconds(-60).ToUnixSeconds();
    EXPECT_NEAR(game.Get<Interstitials>().GetSituation().secondsSinceFirstStart, 60, 1) << zone;
  }
}

TEST(Interstitials, LeaveWhoeverDecidesAboutAdsInPeace) {
  struct Undecided final : services::IPrompt {
    Task<int> Ask(services::Question) override {
      co_await Delay(60);
      co_return 0;
    }
    void Say(const std::string&) override {}
    std::string GetLanguage() const override { return "en"; }
    Scope scope;
  } player;
  for (bool isInLevel : {true, false}) {
    SCOPED_TRACE(isInLevel);
    player_data::Profile device;
    GameOnStage game(device);
    game.outsideWorld.prompt = &player;
    game.Get<player_data::IUserDataProvider<player_data::MetaUserModel>>().GetData().FirstEnterGameTime = 1;
    auto& ads = game.Get<Interstitials>();
    ads.Initialization();
    ads.SetAllowed(isInLevel);
    const auto busy = game.Get<ui::IQuietMoment>().KeepAway();
    game.Pass(5);  // in a level, an ad waits by now
    const auto form = game.Get<services::IConsent>().Show();
    game.Pass(1);
    EXPECT_EQ(ads.GetHindrance(), isInLevel ? Hindrance::ConsentIsAsked : Hindrance::NotHere);
    EXPECT_GT(ads.GetSituation().secondsToWait, 100);
  }
}

TEST(Interstitials, OfferOneRewardAfterTheOther) {
  const RewardRemoteModel usual;
  auto name = [](const RewardRemoteModel& model, int index) { return model.GetReward(index)->ToString(); };
  EXPECT_EQ(name(usual, 0), data::RewardCurrency(currencies::CurrencyType::Coin, 50).ToString());
  EXPECT_EQ(name(usual, 18), data::RewardBooster(boosters::BoosterType::Search, 1).ToString());
  EXPECT_EQ(name(usual, 19), name(usual, 0)) << "the list begins anew";
  const auto three = FromJson<RewardRemoteModel>(
      R"({"RewardsDtos": [{"currencies": [{"Value": 1, "CurrencyType": 0}]},
                          {"boosters": [{"Value": 2, "BoosterType": 0}]}, {}]})");
  EXPECT_EQ(name(three, 7), name(three, 1));
  EXPECT_EQ(name(three, 2), data::RewardCurrency(currencies::CurrencyType::Coin, 40).ToString());
  EXPECT_FALSE(FromJson<RewardRemoteModel>(R"({"RewardsDtos": []})").GetReward(0));
}

TEST(Interstitials, HaveThreeUnitsOnlyWhereAllAreNamed) {
  const std::vector<std::pair<std::string_view, std::string>> cases{
      {R"({"AdUnitMain": "m", "AdUnitHigh": "h", "AdUnitMedium": "s"})", "usual"},
      {R"({"IsEnabled": true, "AdUnitMain": "m", "AdUnitHigh": "h", "AdUnitMedium": "s"})", "h s m"},
      {R"({"IsEnabled": true, "AdUnitMain": "m", "AdUnitHigh": "h"})", "usual"},
      {R"({"IsEnabled": true, "IsControlGroup": true, "AdUnitControl": "c"})", "c"},
      {R"({"IsEnabled": true, "IsControlGroup": true})", "usual"}};
  for (auto& [json, expected] : cases)
    EXPECT_EQ(fmt::format("{}", fmt::join(FromJson<InterstitialBiddingRemoteModel>(json).GetUnits("usual"), " ")),
              expected)
        << json;
}

}  // namespace
}  // namespace game::ads
