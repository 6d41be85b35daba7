#include "game/player_data/data_containers_provider.hpp"

#include "engine/log/logger.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::player_data {
namespace {

const Logger kLogger("DataContainersProvider");

/// What was loaded last and could be read in all its parts.
constexpr std::string_view kKept = "UserData.Kept";
/// Set aside for whoever can mend it.
constexpr std::string_view kUnreadable = "UserData.Unreadable";

/// Empty where the progress says nothing.
std::string Find(const SavedProgress& progress, const std::string& key) {
  const auto found = progress.Containers.find(key);
  return found == progress.Containers.end() ? "" : found->second;
}

}  // namespace

void DataContainersProvider::LoadOnce() const {
  if (_saved) return;
  _saved = Load();
  // Old saved games are converted once, whether or not the player comes far enough to save.
  _preferences.SetText(kProgressKey, _serialization.Serialize(*_saved, ProgressSourceType::Local));
}

SavedProgress DataContainersProvider::Load() const {
  const std::string text = _preferences.GetText(kProgressKey);
  try {
    SavedProgress progress = _serialization.Deserialize(text, ProgressSourceType::Local);
    if (!text.empty()) Log(LogLevel::Information, fmt::format("Containers count: {}", progress.Containers.size()));
    _loaded = {text, progress};
    if (_preferences.GetText(kKept).empty()) _preferences.SetText(kKept, text);
    return progress;
  } catch (const std::exception& error) {
    kLogger.Error("The progress is unreadable and set aside: {0}", error.what());
    _preferences.SetText(kUnreadable, text);
    return LoadKept();
  }
}

SavedProgress DataContainersProvider::LoadKept() const {
  try {
    return _serialization.Deserialize(_preferences.GetText(kKept), ProgressSourceType::Local);
  } catch (const std::exception& error) {
    kLogger.Error("The kept copy is unreadable, too: {0}", error.what());
    return _serialization.Deserialize({}, ProgressSourceType::Local);
  }
}

void DataContainersProvider::Add(IDataContainer& container) {
  const std::string key(container.GetUniqKey());
  if (!_readers.try_emplace(key, &container).second)
    throw std::logic_error("Two parts of the progress are called " + key);
}

void DataContainersProvider::Remove(IDataContainer& container) {
  const std::string key(container.GetUniqKey());
  if (_saved && _readers.at(key).hasRead) _saved->Containers[key] = container.SerializeData();
  _readers.erase(key);
}

void DataContainersProvider::Read(IDataContainer& container) {
  LoadOnce();
  const std::string key(container.GetUniqKey());
  if (std::exchange(_readers.at(key).hasRead, true)) return;
  if (Find(*_saved, key).empty()) Logger("ACTIVATED").Warning("{0}; Because container was not found", key);
  if (!TryOverride(container, *_saved) && !TryOverride(container, LoadKept())) container.Reset();
}

bool DataContainersProvider::TryOverride(IDataContainer& container, const SavedProgress& progress) {
  const std::string key(container.GetUniqKey()), data = Find(progress, key);
  try {
    container.Override(data);
    return true;
  } catch (const std::exception& error) {
    kLogger.Error("{0} is unreadable and set aside: {1}", key, error.what());
    _saved->Containers.try_emplace(key + " (unreadable)", data);
    return false;
  }
}

void DataContainersProvider::KeepLoaded() {
  const Loaded loaded = std::exchange(_loaded, {});
  if (loaded.text.empty()) return;
  try {
    Check(loaded.progress);
    _preferences.SetText(kKept, loaded.text);
  } catch (const std::exception&) {  // said when it was read
  }
}

void DataContainersProvider::Check(const SavedProgress& progress) const {
  for (auto& [key, reader] : _readers) reader.container->Check(Find(progress, key));
}

SavedProgress DataContainersProvider::GetProgress() const {
  LoadOnce();
  SavedProgress progress = *_saved;
  for (auto& [key, reader] : _readers)
    if (reader.hasRead) progress.Containers[key] = reader.container->SerializeData();
  return progress;
}

void DataContainersProvider::OnDataChange() {
  if (_isClosed) return;
  KeepLoaded();
  _preferences.SetText(kProgressKey, _serialization.Serialize(GetProgress(), ProgressSourceType::Local));
  Logger("Save").Information("Data changed");
}

void DataContainersProvider::OverrideProviders(const SavedProgress& progress) {
  // What a record keeps of the player's must have been read before.
  for (auto& [key, reader] : _readers) Read(*reader.container);
  _saved = progress;
  for (auto& [key, reader] : _readers) {
    Logger("DataContainer").Information("Override {0} with {1}", key, Find(progress, key));
    if (!TryOverride(*reader.container, progress)) reader.container->Override({});  // what is the player's stays
  }
  TellOverridden();
}

void DataContainersProvider::ResetProviders() {
  for (auto& [key, reader] : _readers) {
    reader.hasRead = true;
    reader.container->Reset();
  }
  _saved = SavedProgress();
  TellOverridden();
}

void DataContainersProvider::TellOverridden() {
  for (auto& [key, reader] : _readers) reader.container->TellOverridden();
  _overrideCompleted.Emit();
}

}  // namespace game::player_data
