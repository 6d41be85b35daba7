#pragma once
#include "game/core/api/clocks.hpp"
#include "game/player_data/migrations/user_data_migration_service.hpp"

namespace engine {
class Preferences;
}

namespace game::player_data {

/// The whole progress was one record once, in a preference of its own.
class LegacyProgressMigrationAction final : public IMigrationAction {
 public:
  explicit LegacyProgressMigrationAction(Preferences& preferences) : _preferences(preferences) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  Preferences& _preferences;
};

/// Boosters were counted in a record of their own.
class BoostersStorageMigrationIfNotEmptyContainer final : public IMigrationAction {
 public:
  explicit BoostersStorageMigrationIfNotEmptyContainer(core::ILocalTimeProvider& clock) : _clock(clock) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  core::ILocalTimeProvider& _clock;
};

/// Purchases had no date.
class PurchaseDatesMigration final : public IMigrationAction {
 public:
  explicit PurchaseDatesMigration(core::ILocalTimeProvider& clock) : _clock(clock) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  core::ILocalTimeProvider& _clock;
};

}  // namespace game::player_data
