#include "game/player_data/migrations/legacy_migrations.hpp"

#include "engine/files/preferences.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/core/api/time_user_model.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/player_data/migrations/saved_part.hpp"

namespace game::player_data {
namespace {

struct BoosterAmountData {
  boosters::BoosterType BoosterType = boosters::BoosterType::Search;
  int Value = 0;
  BOOST_DESCRIBE_CLASS(BoosterAmountData, (), (BoosterType, Value), (), ())
};

struct BoostersCountProgress {
  std::vector<BoosterAmountData> BoosterAmounts;
  BOOST_DESCRIBE_CLASS(BoostersCountProgress, (), (BoosterAmounts), (), ())
};

struct BoostersUserProgress {
  player_data::BoostersCountProgress BoostersCountProgress;
  std::string _storageMigrationDate;
  BOOST_DESCRIBE_CLASS(BoostersUserProgress, (), (BoostersCountProgress, _storageMigrationDate), (), ())
};

struct LegacyPurchases {
  std::vector<std::string> _boughtProducts;
  BOOST_DESCRIBE_CLASS(LegacyPurchases, (), (_boughtProducts), (), ())
};

/// The old record. Where a part is written as it was, it isn't read.
struct PlayerProgress {
  Json ClassicModeProgress;
  std::int64_t FirstEnterGameTime = 0;
  double SecondsInGame = 0;
  player_data::BoostersCountProgress BoostersCountProgress;
  bool NoAds = false;
  int NoAdsOfferIsShownTimes = 0, InterstitialAdsShownTimes = 0;
  ads::RewardedVideosProgress RewardedVideosProgress;
  Json TutorialsStepsProgress;
  LegacyPurchases PurchasesProgress;
  Json ChestProgress;
  BOOST_DESCRIBE_CLASS(PlayerProgress, (),
                       (ClassicModeProgress, FirstEnterGameTime, SecondsInGame, BoostersCountProgress, NoAds,
                        NoAdsOfferIsShownTimes, InterstitialAdsShownTimes, RewardedVideosProgress,
                        TutorialsStepsProgress, PurchasesProgress, ChestProgress),
                       (), ())
};

}  // namespace

void LegacyProgressMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType source) {
  // The record belongs to this device, not to a copy of another one's progress.
  if (source != ProgressSourceType::Local || _preferences.Has("ProgressMigrated")) return;
  if (const std::string text = _preferences.GetText("Progress"); !text.empty()) {
    const auto legacy = FromJson<PlayerProgress>(text);
    const auto set = [&](const char* key, const auto& part) { progress.Containers.try_emplace(key, WriteJson(part)); };
    set("ClassicModeUserData", legacy.ClassicModeProgress);
    set("MetaUserData", MetaUserModel{.FirstEnterGameTime = legacy.FirstEnterGameTime});
    set("TimeUserData", core::TimeUserModel{legacy.SecondsInGame});
    set("BoostersUserData", BoostersUserProgress{legacy.BoostersCountProgress, ""});
    ads::AdsUserModel ads;
    ads.NoAds = legacy.NoAds;
    ads.NoAdsOfferIsShownTimes = legacy.NoAdsOfferIsShownTimes;
    ads.InterstitialAdsShownTimes = legacy.InterstitialAdsShownTimes;
    ads.RewardedVideosProgress = legacy.RewardedVideosProgress;
    set("AdsUserData", ads);
    set("TutorialUserData", legacy.TutorialsStepsProgress);
    set("PurchaseUserData", PurchasesProgress{.BoughtProducts = legacy.PurchasesProgress._boughtProducts});
    set("ChestUserData", legacy.ChestProgress);
    Log(LogLevel::Information, "SaveLoadService MigrateProgress");
  }
  // Reaches the disk together with the new progress.
  _preferences.SetText("ProgressMigrated", "true");
}

void BoostersStorageMigrationIfNotEmptyContainer::Migrate(SavedProgress& progress, ProgressSourceType) {
  SavedPart<BoostersUserProgress> old(progress, "BoostersUserData");
  if (!old.isThere || DateTime::Parse(old.data._storageMigrationDate)) return;
  SavedPart<ValuableStorage<boosters::BoosterType>> storage(progress, "BoostersStorageUserData");
  const Logger log("BOOSTERMIGRATION");
  for (auto& [type, amount] : old.data.BoostersCountProgress.BoosterAmounts) {
    storage.data.TryChangeAmount(type, amount);
    log.Information("Booster migrated: {0} {1}", type, amount);
  }
  storage.Save();
  old.data._storageMigrationDate = _clock.GetLocalTime().ToString();
  old.Save();
  log.Information("Booster migrated");
}

void PurchaseDatesMigration::Migrate(SavedProgress& progress, ProgressSourceType) {
  SavedPart<PurchasesProgress> purchases(progress, "PurchaseUserData");
  const auto undated = std::exchange(purchases.data.BoughtProducts, {});
  if (undated.empty()) return;
  for (auto& id : undated) purchases.data.AddWithLocalDate(id, _clock.GetLocalTime());
  purchases.Save();
}

}  // namespace game::player_data
