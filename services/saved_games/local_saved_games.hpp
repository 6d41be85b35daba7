#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/saved_games/saved_games.hpp"

namespace services {

/// Keeps the saved games of each pretended account in a folder.
class LocalSavedGames final : public engine::Implements<ISavedGames> {
 public:
  explicit LocalSavedGames(LocalWorld& world) : _world(world) {}

  const engine::Property<bool>& IsSignedIn() const override { return _isSignedIn; }
  engine::Task<bool> SignIn() override;
  engine::Task<OpenedGame> Open(std::string name) override;
  engine::Task<ReadGame> Read(SavedGame game) override;
  engine::Task<SavedGameStatus> Commit(SavedGame game, std::string bytes) override;
  engine::Task<SavedGameStatus> Delete(SavedGame game) override;

 private:
  engine::Task<SavedGameStatus> Answer() const;
  std::filesystem::path GetFile(const std::string& game) const;

  LocalWorld& _world;
  engine::Property<bool> _isSignedIn;

 public:
  engine::Scope scope;
};

}  // namespace services
