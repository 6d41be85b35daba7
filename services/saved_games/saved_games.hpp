#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"

namespace services {

enum class SavedGameStatus {
  Success = 1,
  TimeoutError = -1,
  InternalError = -2,
  AuthenticationError = -3,
  BadInput = -4
};

/// One saved game that was opened, with what was written beside it.
struct SavedGame {
  std::string name;
  std::string description;
  double playedSeconds = 0;
};

struct OpenedGame {
  SavedGameStatus status = SavedGameStatus::InternalError;
  std::optional<SavedGame> game;  ///< may be missing even after a success
};

struct ReadGame {
  SavedGameStatus status = SavedGameStatus::InternalError;
  std::string bytes;  ///< empty when the game was never written
};

/// The player's account with the platform and the copies of saved games kept there.
class ISavedGames {
 public:
  virtual ~ISavedGames() = default;

  /// False until the platform says otherwise.
  virtual const engine::Property<bool>& IsSignedIn() const = 0;
  virtual engine::Task<bool> SignIn() = 0;

  /// From cache or network; of versions in conflict the one with the longest played time wins.
  virtual engine::Task<OpenedGame> Open(std::string name) = 0;
  virtual engine::Task<ReadGame> Read(SavedGame game) = 0;
  /// Writes the bytes together with the game's description and played time.
  virtual engine::Task<SavedGameStatus> Commit(SavedGame game, std::string bytes) = 0;
  virtual engine::Task<SavedGameStatus> Delete(SavedGame game) = 0;
};

}  // namespace services
