#include "game/player_data/migrations/user_data_migration_service.hpp"

#include "engine/log/logger.hpp"
#include "game/player_data/migrations/event_migrations.hpp"
#include "game/player_data/migrations/journey_migrations.hpp"
#include "game/player_data/migrations/legacy_migrations.hpp"
#include "game/player_data/migrations/season_migrations.hpp"

namespace game::player_data {
namespace {

template <class... Action>
std::vector<std::unique_ptr<IMigrationAction>> MakeAll(Container& container) {
  std::vector<std::unique_ptr<IMigrationAction>> actions;
  (actions.push_back(container.Create<Action>()), ...);
  return actions;
}

}  // namespace

void UserDataMigrationService::Migrate(SavedProgress& progress, ProgressSourceType source) {
  // Some need what others have done.
  if (_actions.empty())
    _actions =
        MakeAll<LegacyProgressMigrationAction, SeparatePremiumFromClassicMigrationAction,
                PremiumGameModeFixMigrationAction, CompletedEventMigrationAction, EpisodeProgressClearMigrationAction,
                NotificationSaveMigrationAction, EventExtensionMigrationAction, EventRankingPointsMigration,
                EventPremiumSeasonsMigrationAction, RemoveClassicSeasonIfNotExistInBalanceMigration,
                JourneyAbilityBoostersCompensationMigration, QuestMigrationAction,
                BoostersStorageMigrationIfNotEmptyContainer, PurchaseDatesMigration>(_container);

  for (auto& action : _actions) {
    const SavedProgress before = progress;
    try {
      action->Migrate(progress, source);
    } catch (...) {
      LogException(std::current_exception(), "migration");
      progress = before;  // half a migration is worse than none
    }
  }
}

}  // namespace game::player_data
