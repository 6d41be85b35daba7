#include "services/saved_games/local_saved_games.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"

namespace services {
namespace {

struct Record {
  std::string description;
  double playedSeconds = 0;
  std::string bytes;  ///< as Base64
  BOOST_DESCRIBE_CLASS(Record, (), (description, playedSeconds, bytes), (), ())
};

}  // namespace

engine::Task<bool> LocalSavedGames::SignIn() {
  const auto settings = _world.GetSettings().savedGames;
  co_await engine::DelayReal(settings.delay);
  _isSignedIn.Set(settings.signsIn && _world.HasAnswer(settings.fails));
  co_return _isSignedIn.Get();
}

engine::Task<SavedGameStatus> LocalSavedGames::Answer() const {
  const auto settings = _world.GetSettings().savedGames;
  co_await engine::DelayReal(settings.delay);
  if (!_world.HasAnswer(settings.fails)) co_return SavedGameStatus::InternalError;
  co_return _isSignedIn.Get() ? SavedGameStatus::Success : SavedGameStatus::AuthenticationError;
}

// Names are encoded, since players choose them.
std::string LocalSavedGames::GetRecordName(const std::string& game) const {
  return fmt::format("saved_games/{}/{}", engine::ToHex(_world.GetSettings().savedGames.account), engine::ToHex(game));
}

engine::Task<OpenedGame> LocalSavedGames::Open(std::string name) {
  SavedGame game{.name = std::move(name)};
  const SavedGameStatus status = co_await Answer();
  if (status != SavedGameStatus::Success) co_return OpenedGame{status, {}};
  const auto record = _world.Load<Record>(GetRecordName(game.name));
  game.description = record.description;
  game.playedSeconds = record.playedSeconds;
  co_return OpenedGame{status, game};
}

engine::Task<ReadGame> LocalSavedGames::Read(SavedGame game) {
  const SavedGameStatus status = co_await Answer();
  if (status != SavedGameStatus::Success) co_return ReadGame{status, {}};
  const auto bytes = engine::FromBase64(_world.Load<Record>(GetRecordName(game.name)).bytes);
  co_return ReadGame{bytes ? status : SavedGameStatus::InternalError, bytes.value_or("")};
}

engine::Task<SavedGameStatus> LocalSavedGames::Commit(SavedGame game, std::string bytes) {
  const Record record{game.description, game.playedSeconds, engine::ToBase64(bytes)};
  const SavedGameStatus status = co_await Answer();
  if (status == SavedGameStatus::Success) _world.Save(GetRecordName(game.name), record);
  co_return status;
}

engine::Task<SavedGameStatus> LocalSavedGames::Delete(SavedGame game) {
  const SavedGameStatus status = co_await Answer();
  if (status == SavedGameStatus::Success) _world.Delete(GetRecordName(game.name));
  co_return status;
}

}  // namespace services
