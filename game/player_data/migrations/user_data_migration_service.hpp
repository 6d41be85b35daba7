#pragma once
#include "engine/container/container.hpp"
#include "game/player_data/api/saved_progress.hpp"

namespace game::player_data {

/// Brings one thing in old saved games up to date. Finds nothing to do the next time.
struct IMigrationAction {
  virtual ~IMigrationAction() = default;
  virtual void Migrate(SavedProgress& progress, ProgressSourceType source) = 0;
};

/// Runs all migrations over each saved game that is read.
class UserDataMigrationService {
 public:
  explicit UserDataMigrationService(Container& container) : _container(container) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source);

 private:
  Container& _container;
  std::vector<std::unique_ptr<IMigrationAction>> _actions;
};

}  // namespace game::player_data
