#include "game/player_data/cloud/cloud_save_presenter.hpp"

#include "game/player_data/cloud/saved_game_frame.hpp"

namespace game::player_data {
namespace {

const std::string kSaveName = "save_0";
constexpr std::string_view kAcceptedKey = "AcceptedCloudCopies", kUnwantedKey = "UnwantedCloudCopies";
const Logger kLogger("CloudSave");

[[noreturn]] void Refuse(std::string_view problem) {
  kLogger.Error(problem);
  throw std::runtime_error(std::string(problem));
}

std::string GetNameAside(int number) { return fmt::format("{}_unreadable_{}", kSaveName, number); }

/// An unreadable one is nobody's: the player will be asked.
RecordMetadata ReadMetadata(const SavedGame& game) {
  try {
    return FromJson<RecordMetadata>(game.description);
  } catch (const std::exception& error) {
    kLogger.Error("Nobody knows who wrote the saved game: {0}", error.what());
    return {};
  }
}

}  // namespace

Task<std::optional<RemoteProgress>> CloudSavePresenter::GetProgressAsync() {
  const auto [status, game] = co_await _games.Open(kSaveName);
  if (status != SavedGameStatus::Success) Refuse("Saved game CAN'T be read");
  if (!game) co_return std::nullopt;
  const auto [readStatus, bytes] = co_await _games.Read(*game);
  if (readStatus != SavedGameStatus::Success) Refuse("Saved game BINARY CAN'T be read");
  if (bytes.empty()) co_return std::nullopt;
  const RecordMetadata metadata = ReadMetadata(*game);
  if (std::ranges::count(Recall(kUnwantedKey), metadata) > 0) {
    if (!co_await DeleteProgress()) throw std::runtime_error("The player has deleted this saved game, but it stays");
    co_return std::nullopt;
  }
  std::string problem;
  try {
    RemoteProgress remote{_serialization.Deserialize(UnwrapSavedGame(bytes), ProgressSourceType::Cloud), metadata};
    kLogger.Information("Saved game BINARY read");
    co_return remote;
  } catch (const std::exception& error) {
    problem = error.what();
  }
  kLogger.Error("Saved game is unreadable and set aside: {0}", problem);
  co_await SetAside(*game, bytes);
  co_return std::nullopt;
}

Task<int> CloudSavePresenter::CountSetAside() {
  for (int count = 0;; ++count) {
    const auto [status, game] = co_await _games.Open(GetNameAside(count + 1));
    if (status == SavedGameStatus::Success && !game) co_return count;
    const auto [readStatus, bytes] = game ? co_await _games.Read(*game) : ReadGame();
    if (readStatus != SavedGameStatus::Success) Refuse("Saved games CAN'T be counted");
    if (bytes.empty()) co_return count;
  }
}

Task<> CloudSavePresenter::SetAside(SavedGame game, std::string bytes) {
  SavedGame aside = game;
  aside.name = GetNameAside(co_await CountSetAside() + 1);
  if (co_await _games.Commit(aside, bytes) != SavedGameStatus::Success ||
      co_await _games.Delete(game) != SavedGameStatus::Success)
    Refuse("Saved game CAN'T be set aside");
}

Task<CloudWrite> CloudSavePresenter::WriteProgress(SavedProgress progress) {
  const std::string bytes = WrapSavedGame(_serialization.Serialize(progress, ProgressSourceType::Cloud));
  auto [status, game] = co_await _games.Open(kSaveName);
  if (status != SavedGameStatus::Success || !game) {
    kLogger.Error("Saved game CAN'T be written");
    co_return CloudWrite::Failed;
  }
  std::vector<RecordMetadata> accepted;
  if (!game->description.empty()) accepted.push_back(ReadMetadata(*game));
  if (!accepted.empty() && !IsAccepted(accepted[0])) {
    kLogger.Warning("Another device has written the saved game");
    co_return CloudWrite::Refused;
  }
  const RecordMetadata metadata{_device.GetId(), _clock.GetUtcTime(), _time.GetSeconds()};
  // Without an answer, either copy may be there.
  accepted.push_back(metadata);
  _preferences.SetRecord(kAcceptedKey, accepted);
  game->description = WriteJson(metadata);
  game->playedSeconds = metadata.InGameSeconds;
  if (co_await _games.Commit(*game, bytes) != SavedGameStatus::Success) {
    kLogger.Error("Saved game NOT written");
    co_return CloudWrite::Failed;
  }
  Accept(metadata);
  kLogger.Information("Saved game written");
  co_return CloudWrite::Written;
}

Task<bool> CloudSavePresenter::DeleteProgress() {
  try {
    // The last one first, or those behind a gap would be overlooked the next time.
    for (int number = co_await CountSetAside(); number > 0; --number)
      if (co_await _games.Delete({.name = GetNameAside(number)}) != SavedGameStatus::Success) co_return false;
    const auto [status, game] = co_await _games.Open(kSaveName);
    if (status == SavedGameStatus::Success && game && co_await _games.Delete(*game) == SavedGameStatus::Success)
      co_return true;
  } catch (const std::exception&) {
    LogException(std::current_exception(), "CloudSave");
  }
  kLogger.Error("Saved game CAN'T be deleted");
  co_return false;
}

void CloudSavePresenter::Accept(const RecordMetadata& copy) { _preferences.SetRecord(kAcceptedKey, std::vector{copy}); }

std::vector<RecordMetadata> CloudSavePresenter::Recall(std::string_view key) const {
  return _preferences.GetRecord<std::vector<RecordMetadata>>(key);
}

std::vector<RecordMetadata> CloudSavePresenter::GetOwn() const {
  auto own = Recall(kAcceptedKey);
  std::ranges::copy(Recall(kUnwantedKey), std::back_inserter(own));
  return own;
}

bool CloudSavePresenter::IsAccepted(const RecordMetadata& copy) const {
  return std::ranges::count(Recall(kAcceptedKey), copy) > 0;
}

void CloudSavePresenter::DeleteLater(const std::vector<RecordMetadata>& copies) {
  _preferences.SetRecord(kUnwantedKey, copies);
}

}  // namespace game::player_data
