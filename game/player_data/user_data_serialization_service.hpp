#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/saved_progress.hpp"
#include "game/player_data/migrations/user_data_migration_service.hpp"

namespace game::player_data {

/// The text is one JSON document, which all versions of the game can read.
class UserDataSerializationService final : public Implements<IUserDataSerializationService> {
 public:
  explicit UserDataSerializationService(UserDataMigrationService& migrations) : _migrations(migrations) {}

  std::string Serialize(const SavedProgress& progress, ProgressSourceType source) override;
  SavedProgress Deserialize(std::string_view text, ProgressSourceType source) override;
  const Signal<std::string, ProgressSourceType>& OnSerialized() const override { return _serialized; }

 private:
  UserDataMigrationService& _migrations;
  Signal<std::string, ProgressSourceType> _serialized;
};

}  // namespace game::player_data
