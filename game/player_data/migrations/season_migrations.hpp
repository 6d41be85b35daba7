#pragma once
#include "engine/container/parameters.hpp"
#include "game/data/api/seasons.hpp"
#include "game/player_data/migrations/user_data_migration_service.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::player_data {

/// Seasons had numbers once, and premium ones stood among the classic ones.
class SeparatePremiumFromClassicMigrationAction final : public IMigrationAction {
 public:
  explicit SeparatePremiumFromClassicMigrationAction(const data::ISheetDataProvider<data::PremiumSeasonConfig>& premium)
      : _premium(premium) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  bool IsPremium(const std::string& seasonId) const;

  const data::ISheetDataProvider<data::PremiumSeasonConfig>& _premium;
};

/// Premium seasons were saved as classic ones.
class PremiumGameModeFixMigrationAction final : public IMigrationAction {
 public:
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;
};

/// What was found in a level that is half played lies in other places on another device.
class EpisodeProgressClearMigrationAction final : public IMigrationAction {
 public:
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;
};

/// Features that opened long ago are not to be announced.
class NotificationSaveMigrationAction final : public IMigrationAction {
 public:
  explicit NotificationSaveMigrationAction(const data::ISheetDataProvider<tutorials::FeatureUnlockConfigData>& features)
      : _features(features) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  const data::ISheetDataProvider<tutorials::FeatureUnlockConfigData>& _features;
};

/// The game can't show a season that it doesn't know. Its progress waits aside until the game knows it.
class RemoveClassicSeasonIfNotExistInBalanceMigration final : public IMigrationAction {
 public:
  explicit RemoveClassicSeasonIfNotExistInBalanceMigration(const data::ISheetDataProvider<data::SeasonConfig>& seasons)
      : _seasons(seasons) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  const data::ISheetDataProvider<data::SeasonConfig>& _seasons;
};

}  // namespace game::player_data
