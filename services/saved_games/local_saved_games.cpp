/*
 * Keeps each saved game as a JSON file in the account's folder. `Open`, `Read`, `Commit` and
 * `Delete` first wait for `Answer`, which plays the delay and the failures of a server, and touch
 * the disk only on success. Success needs a `SignIn` that ended with true.
 */
#include "services/saved_games/local_saved_games.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/disk.hpp"
#include "engine/net/crypto.hpp"

namespace services {
namespace {

struct Record {
  std::string description;
  double playedSeconds = 0;
  // Encoded because a saved game may hold bytes that aren't valid text in JSON.
  std::string bytes;  ///< as Base64
  BOOST_DESCRIBE_CLASS(Record, (), (description, playedSeconds, bytes), (), ())
};

// A missing file gives an empty record, so opening a game that was never committed succeeds.
Record Load(const std::filesystem::path& file) {
  const auto text = engine::Disk::Real().Read(file);
  return text ? engine::FromJson<Record>(*text) : Record();
}

}  // namespace

engine::Task<bool> LocalSavedGames::SignIn() {
  const auto settings = _world.GetSettings().savedGames;
  co_await engine::DelayReal(settings.delay);
  // A failed attempt also ends an earlier sign-in.
  _isSignedIn.Set(settings.signsIn && _world.HasAnswer(settings.fails));
  co_return _isSignedIn.Get();
}

engine::Task<SavedGameStatus> LocalSavedGames::Answer() const {
  const auto settings = _world.GetSettings().savedGames;
  co_await engine::DelayReal(settings.delay);
  // Checked before the sign-in: a player who is offline and signed out gets `InternalError`, not
  // `AuthenticationError`.
  if (!_world.HasAnswer(settings.fails)) co_return SavedGameStatus::InternalError;
  co_return _isSignedIn.Get() ? SavedGameStatus::Success : SavedGameStatus::AuthenticationError;
}

// The account is looked up at each call, so changing it in the settings switches folders without a
// new sign-in.
std::filesystem::path LocalSavedGames::GetFile(const std::string& game) const {
  return _world.GetAccountFolder() / (engine::ToHex(game) + ".json");
}

engine::Task<OpenedGame> LocalSavedGames::Open(std::string name) {
  SavedGame game{.name = std::move(name)};
  const SavedGameStatus status = co_await Answer();
  if (status != SavedGameStatus::Success) co_return OpenedGame{status, {}};
  // Takes only the description and the time played; the bytes are left to `Read`.
  const auto record = Load(GetFile(game.name));
  game.description = record.description;
  game.playedSeconds = record.playedSeconds;
  co_return OpenedGame{status, game};
}

engine::Task<ReadGame> LocalSavedGames::Read(SavedGame game) {
  const SavedGameStatus status = co_await Answer();
  if (status != SavedGameStatus::Success) co_return ReadGame{status, {}};
  const auto bytes = engine::FromBase64(Load(GetFile(game.name)).bytes);
  // Bytes that can't be decoded turn the success into an `InternalError` with empty content.
  co_return ReadGame{bytes ? status : SavedGameStatus::InternalError, bytes.value_or("")};
}

engine::Task<SavedGameStatus> LocalSavedGames::Commit(SavedGame game, std::string bytes) {
  // Taken entirely from the arguments: nothing of the earlier file is merged in.
  const Record record{game.description, game.playedSeconds, engine::ToBase64(bytes)};
  const SavedGameStatus status = co_await Answer();
  if (status == SavedGameStatus::Success)
    engine::Disk::Real().Replace(GetFile(game.name), engine::Indented(engine::WriteJson(record)));
  co_return status;
}

engine::Task<SavedGameStatus> LocalSavedGames::Delete(SavedGame game) {
  const SavedGameStatus status = co_await Answer();
  // Removing a file that doesn't exist is no error, so deleting an unknown game succeeds.
  if (status == SavedGameStatus::Success) std::filesystem::remove(GetFile(game.name));
  co_return status;
}

}  // namespace services
