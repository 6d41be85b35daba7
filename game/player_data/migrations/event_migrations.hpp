#pragma once
#include "engine/container/parameters.hpp"
#include "engine/files/data_folder.hpp"
#include "game/events/api/events.hpp"
#include "game/player_data/migrations/user_data_migration_service.hpp"

namespace game::player_data {

/// The first two live events left no trace in the history.
class CompletedEventMigrationAction final : public IMigrationAction {
 public:
  CompletedEventMigrationAction(const data::ISeasonConfigsProvider& seasons, DataFolder& folder)
      : _seasons(seasons), _folder(folder) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  const data::ISeasonConfigsProvider& _seasons;
  DataFolder& _folder;
};

/// Extensions of no event.
class EventExtensionMigrationAction final : public IMigrationAction {
 public:
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;
};

/// All events had one ranking once.
class EventRankingPointsMigration final : public IMigrationAction {
 public:
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;
};

/// Premium seasons left their progress among that of the events.
class EventPremiumSeasonsMigrationAction final : public IMigrationAction {
 public:
  explicit EventPremiumSeasonsMigrationAction(const data::ISeasonConfigsProvider& seasons) : _seasons(seasons) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  const data::ISeasonConfigsProvider& _seasons;
};

}  // namespace game::player_data
