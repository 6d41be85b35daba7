#include "game/player_data/migrations/user_data_migration_service.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

void UserDataMigrationService::Migrate(SavedProgress& progress, ProgressSourceType source) {
  for (auto& action : _actions) {
    // What a failing migration has done so far would be half of it.
    const SavedProgress before = progress;
    try {
      action->Migrate(progress, source);
    } catch (...) {
      LogException(std::current_exception(), "migration");
      progress = before;
    }
  }
}

}  // namespace game::player_data
