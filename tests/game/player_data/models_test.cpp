#include <gtest/gtest.h>

#include "game/ads/api/ads_user_model.hpp"
#include "game/core/api/time_user_model.hpp"
#include "game/daily/wheel/wheel_of_fortune.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/api/valuable_statistics.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/player_data/user_data_facade.hpp"
#include "game/player_data/user_date_time_provider.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"

namespace game::player_data {
namespace {

using currencies::CurrencyType;

/// Everything that `saved` says is there again.
void ExpectWithin(const Json& saved, const Json& written, const std::string& path) {
  if (!saved.is_object()) {
    EXPECT_EQ(saved, written) << path;
    return;
  }
  for (auto& [name, value] : saved.get_object()) {
    const std::string inner = path + "/" + std::string(name);
    auto* same = written.is_object() ? written.get_object().if_contains(name) : nullptr;
    if (same)
      ExpectWithin(value, *same, inner);
    else
      ADD_FAILURE() << inner << " is lost";
  }
}

template <class Model>
void ExpectReads(std::string_view saved) {
  Model model;
  ReadJson(model, saved);
  ExpectWithin(FromJson<Json>(saved), FromJson<Json>(WriteJson(model)), std::string(TypeName<Model>()));
}

// A member that got another name would cost every player what it holds.
TEST(SavedRecords, ReadWhatWasSavedBefore) {
  ExpectReads<ClassicModeProgress>(
      R"({"SeasonsProgress":{"Seasons":[{"RecentEpisodeSettings":{"GameModeType":0,"SeasonNumber":-1,)"
      R"("EpisodeNumber":4,"SeasonID":"countryside"},"FoundIndexes":[3,1],"ExcludedHiddenBoostersIndexes":[2]}],)"
      R"("_lastEpisodePlayedSeasonID":"countryside"}})");
  ExpectReads<ValuableStorage<CurrencyType>>(
      R"({"amounts":{"Coin":{"Value":250,"HasValue":true},"Star":{"Value":3,"HasValue":true}},)"
      R"("SpawnedValuablesOnAllSeasons":{"allValuables":{"Coin":{"_valuablesOnSeasonNew":{"countryside":)"
      R"({"EpisodeNumber":2,"ValuableModels":[{"IsDisabled":true}]}}}}}})");
  ExpectReads<PurchasesProgress>(
      R"({"_boughtProductsWithLocalDate":[{"ProductID":"no_ads","_boughtDate":"03/15/2024 14:05:09"}],)"
      R"("BoughtProducts":["coins_1"]})");
  ExpectReads<SubscriptionUserModel>(
      R"({"_activeSubscriptions":["vip"],"_subscriptionRewardReceiveStatus":{"vip":true}})");
  ExpectReads<ads::AdsUserModel>(
      R"({"NoAds":true,"NoAdsOfferIsShownTimes":2,"InterstitialAdsShownTimes":3,)"
      R"("_interstitialDisableEndDate":"03/15/2024 14:05:09","RewardedVideosProgress":{"TotalWatched":4}})");
  ExpectReads<AvatarData>(
      R"({"Avatar":{"WasSelected":true,"Parts":[{"Id":"face_Knight","Type":1}],"AvailableParts":["face_Knight"]}})");
  ExpectReads<CurrenciesUserModel>(
      R"({"SpawnedCoinsDataFacade":{"LastTimeStackCoinsUsed":1710511509,"UsedStackCoinsCount":2,)"
      R"("_coinsOnSeasonsNew":{"countryside":{"EpisodeNumber":3,"SingleCoins":[{"IsDisabled":true}],)"
      R"("StackCoins":null}}},"LastLevelEndBonusIndex":5})");
  ExpectReads<LocationsRewardModel>(R"({"LocationsIDs":null,"SeasonsIDs":["venice"]})");
  ExpectReads<daily::WheelOfFortuneUserModel>(
      R"({"ResetDateTimeSerialized":"3/15/2024 2:05:09 PM","AdSpinCountMade":{"Value":2,"HasValue":true},)"
      R"("IsOpened":false,"SpinCount":3,"Group":2,"RandomGroup":true})");
  ExpectReads<MetaUserModel>(R"({"FirstEnterGameTime":1710511509,"IsFirstGameLaunch":true})");
  ExpectReads<core::TimeUserModel>(R"({"SecondsInGame":12.5})");
  ExpectReads<ReviewPromptUserModel>(
      R"({"LastPromptSecondsPassedInGame":90.5,"TimesFakePopupShown":1,"TimesUserLaunchedNativePrompt":2})");
  ExpectReads<tutorials::TutorialsStepsProgress>(
      R"({"HasSwipeDone":true,"HasZoomDone":true,"HasBoosterDone":true,"TutorialEventMode":)"
      R"({"ShownEventsFirstEnter":["Easter"],"EventRewardsWindowShown":true,"EventRankingsWindowShown":true},)"
      R"("TutorialBoosters":{"ShownBoosters":[1]},"HasCoinMarketDone":true,"CoinMarketShownTimes":2})");
  ExpectReads<tutorials::OneTimeEventsUserModel>(R"({"CompletedEvents":["JourneyUnlock"]})");
  ExpectReads<DateTimeUserModel>(R"({"DateTimeDictionary":{"EnergyOfflineChargeKey":"2024-03-05T10:11:12.25Z"}})");
  ExpectReads<AchievementsUserModel>(R"({"AchievementsProgress":{"CoinsSpent":40}})");
  const std::string product =
      R"({"coins":{"_progressCount":{"Value":1,"HasValue":true},"_claimCount":{"Value":2,"HasValue":true},)"
      R"("_exchangeDate":{"Value":"03/14/2024 14:05:09","HasValue":true},)"
      R"("_resetDate":{"Value":"03/15/2024 14:05:09","HasValue":true}}})";
  ExpectReads<ShopUserModel>(
      R"({"adsClaimable":{"AdsClaimableProducts":)" + product +
      R"(},"freePresentProduct":{"_activeProductId":"gift","_activeProductEndAccessDate":"03/15/2024 14:05:09",)"
      R"("_claimDate":"03/14/2024 14:05:09","_claimed":true},)"
      R"("metadata":{"_lastPurchaseDate":"03/15/2024 14:05:09","_lastPurchasePrice":4.99},)"
      R"("freePresentRelativelyProduct":{"ClaimDate":{"Value":"2024-03-05T10:11:12","HasValue":true},)"
      R"("CooldownSeconds":{"Value":60.5,"HasValue":true},"ClaimLog":["gift"],"IsRewardReceived":true},)"
      R"("coinMarketData":{"AdsClaimableProducts":)" +
      product +
      R"(,"RefreshDate":{"Value":"2024-03-05T10:11:12","HasValue":true},"RefreshStep":{"Value":1,"HasValue":true},)"
      R"("TotalRefreshCount":{"Value":3,"HasValue":true},"AvatarProductId":{"Value":"face_Knight","HasValue":true},)"
      R"("AvatarProductInitialRefreshCount":{"Value":2,"HasValue":true},)"
      R"("AvatarProductClaimed":{"Value":true,"HasValue":true}}})");
}

TEST(ValuableStorage, NeverHoldsLessThanNothingOrMoreThanFitsIn) {
  CapturedLog log;
  ValuableStorage<CurrencyType> storage;
  std::string told;
  auto listening = storage.OnValuableChanged().Subscribe([&](CurrencyType type, int count, int change) {
    told += fmt::format("{}:{}({}) ", EnumName(type), count, change);
  });
  EXPECT_FALSE(storage.TryChangeAmount(CurrencyType::Coin, -5)) << "also when there never were any";
  EXPECT_EQ(storage.GetAmount(CurrencyType::Coin), 0);
  EXPECT_TRUE(storage.TryChangeAmount(CurrencyType::Coin, 10));
  EXPECT_FALSE(storage.TryChangeAmount(CurrencyType::Coin, -11));
  EXPECT_TRUE(storage.TryChangeAmount(CurrencyType::Coin, 0));
  EXPECT_TRUE(storage.TryChangeAmount(CurrencyType::Coin, -10));
  EXPECT_EQ(told, "Coin:10(10) Coin:10(0) Coin:0(-10) ");

  constexpr int most = std::numeric_limits<int>::max();
  for (int i = 0; i < 2; ++i) EXPECT_TRUE(storage.TryChangeAmount(CurrencyType::Star, most));
  EXPECT_EQ(storage.GetAmount(CurrencyType::Star), most);
}

TEST(ValuableStorage, HasStatisticsOfWhatWasSpentAndReceived) {
  ValuableStorageStatistics<CurrencyType> statistics;
  statistics.OnChangeAmount(CurrencyType::Coin, -30);
  statistics.OnChangeAmount(CurrencyType::Coin, 50);
  statistics.OnChangeAmount(CurrencyType::Star, -4);
  EXPECT_EQ(statistics.GetSpendAmount(), 34);
  EXPECT_EQ(statistics.GetSpendAmount({CurrencyType::Coin}), 30);
  EXPECT_EQ(statistics.GetReceiveAmount({CurrencyType::Coin}), 50);
  EXPECT_EQ(WriteJson(statistics), R"({"SpendAmount":{"Coin":30,"Star":4},"ReceiveAmount":{"Coin":50}})");
}

TEST(AdsUserModel, AddsUpTimeWithoutAds) {
  CapturedLog log;
  ads::AdsUserModel ads;
  const DateTime ten(2024, 3, 15, 10, 0, 0);
  ads.DisableInterstitialTemporary(ten, {1, 0, 0});
  ads.DisableInterstitialTemporary(ten, {1, 0, 0});
  EXPECT_EQ(ads.TryGetInterstitialDisableEndDate(), ten.AddHours(2));
  ads.DisableInterstitialTemporary(ten.AddHours(3), {1, 0, 0});
  EXPECT_EQ(ads.TryGetInterstitialDisableEndDate(), ten.AddHours(4));
  EXPECT_TRUE(ads.HasInterstitialDisabledTemporary(ten));
  EXPECT_FALSE(ads.HasInterstitialDisabledTemporary(ten.AddHours(4)));
}

TEST(ShopUserModel, ResetsByTheDayAndGivesAPresentOnceInItsTime) {
  const DateTime day(2024, 3, 15);
  LimitedClaimableProductData product;
  EXPECT_FALSE(product.IsResetDatePassed(day));
  product.SetResetDate(day.AddHours(23));
  EXPECT_TRUE(product.IsResetDatePassed(day.AddMinutes(1)));
  EXPECT_FALSE(product.IsResetDatePassed(day.AddMinutes(-1)));

  FreePresentProductData present;
  EXPECT_ANY_THROW(present.ActivateProduct("", day));
  present.ActivateProduct("coins", day.AddHours(1));
  EXPECT_TRUE(present.HasProductToClaim(day));
  present.ClaimProduct(day);
  EXPECT_FALSE(present.HasProductToClaim(day));
  EXPECT_TRUE(present.HasProductToClaim(day.AddHours(2)));
}

TEST(AvatarModel, TellsWhatIsPutOnBeforeWhatIsNew) {
  AvatarModel avatar;
  std::string told;
  auto worn = avatar.OnChangePart().Subscribe([&](const WardrobeItem& item) { told += "wears " + item.Id + " "; });
  auto owned = avatar.OnUnlock().Subscribe([&](const std::string& id) { told += "owns " + id + " "; });
  avatar.Change("costume_LollipopGuy", characters::CharacterPart::Costume);
  avatar.Change("costume_Knight", characters::CharacterPart::Costume);
  avatar.Unlock("costume_Knight");
  EXPECT_EQ(told, "wears costume_LollipopGuy wears costume_Knight owns costume_Knight ");
}

TEST(MetaUserModel, CountsDaysFromTheFirstLaunch) {
  const DateTime now(2024, 3, 15, 14, 0, 0, DateTimeKind::Local);
  MetaUserModel model;
  EXPECT_EQ(model.GetDaysInGame(now), 0) << "it is still under way";
  model.FirstEnterGameTime = now.AddDays(-2.5).ToUnixSeconds();
  EXPECT_EQ(model.GetDaysInGame(now), 2);
}

struct Amounts final : Implements<data::ISheetDataProvider<data::ClassicAmount>> {
  const OrderedMap<std::string, data::ClassicAmount>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, data::ClassicAmount> rows{
      {"b", {"b", "countryside", 2, 12}}, {"a", {"a", "countryside", 1, 10}}, {"c", {"c", "countryside", 3, 15}}};
};

struct ThreeEpisodes final : Implements<data::ISeasonConfigsProvider> {
  ThreeEpisodes() { season.EpisodesCount = 3; }
  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override { return {&season}; }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view) const override { return season; }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return 0; }
  data::SeasonConfig season;
};

TEST(UserDataFacade, CountsWhatWasFoundInAllRoundsOfASeason) {
  CapturedLog log;
  Profile profile;
  Amounts amounts;
  ThreeEpisodes seasons;
  GameRun run(profile, [&](Container& container) {
    container.BindInstance(amounts).Interfaces();
    container.BindInstance(seasons).Interfaces();
  });
  auto& season = run.Get<ClassicModeProgress>().SeasonsProgress.Seasons.at(0);
  season.RecentEpisodeSettings.EpisodeNumber = 8;
  season.FoundIndexes = {1, 2, 5, 6};
  auto& progress = run.container.Get<IUserProgressProvider>();
  EXPECT_EQ(progress.GetTotalFoundObjectsCount(), 84 + 4);
  EXPECT_EQ(progress.GetTotalObjectCount("countryside", 5), 12);
  EXPECT_EQ(progress.GetTotalObjectCount("countryside", 6), 15);
}

}  // namespace
}  // namespace game::player_data
