#include "game/player_data/data_containers_provider.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

DataContainersProvider::DataContainersProvider(IProgressStore& store, IUserDataSerializationService& serialization)
    : _store(store), _serialization(serialization) {
  for (auto& [key, data] : Load().Containers) _parts[key].unread = data;
}

SavedProgress DataContainersProvider::Load() {
  const std::string text = _store.Read(ProgressCopy::Newest);
  try {
    SavedProgress progress = _serialization.Deserialize(text, ProgressSourceType::Local);
    if (!text.empty()) {
      Log(LogLevel::Information, fmt::format("Containers count: {}", progress.Containers.size()));
      _store.Write(ProgressCopy::Kept, text);
    }
    return progress;
  } catch (const std::exception& error) {
    Logger("DataContainersProvider").Error("The progress is unreadable and set aside: {0}", error.what());
    _store.Write(ProgressCopy::Unreadable, text);
    return LoadKept();
  }
}

SavedProgress DataContainersProvider::LoadKept() {
  try {
    return _serialization.Deserialize(_store.Read(ProgressCopy::Kept), ProgressSourceType::Local);
  } catch (const std::exception& error) {
    Logger("DataContainersProvider").Error("The kept copy is unreadable, too: {0}", error.what());
    return _serialization.Deserialize({}, ProgressSourceType::Local);
  }
}

void DataContainersProvider::Add(IDataContainer& container) {
  const std::string key(container.GetUniqKey());
  const auto known = _parts.find(key);
  if (known == _parts.end()) Logger("ACTIVATED").Warning("{0}; Because container was not found", key);
  Part& part = _parts[key];
  if (part.container) throw std::logic_error("Two parts of the progress are called " + key);
  part.container = &container;
  const std::string data = std::exchange(part.unread, {});
  try {
    container.Override(data);
  } catch (const std::exception& error) {
    Logger("DataContainersProvider").Error("{0} is unreadable and set aside: {1}", key, error.what());
    container.Reset();
    _parts.try_emplace(key + " (unreadable)", data);
  }
}

SavedProgress DataContainersProvider::GetProgress() const {
  SavedProgress progress;
  for (auto& [key, part] : _parts)
    progress.Containers[key] = part.container ? part.container->SerializeData() : part.unread;
  return progress;
}

void DataContainersProvider::OnDataChange() {
  _store.Write(ProgressCopy::Newest, _serialization.Serialize(GetProgress(), ProgressSourceType::Local));
  Logger("Save").Information("Data changed");
}

void DataContainersProvider::OverrideProviders(const SavedProgress& progress) {
  const SavedProgress before = GetProgress();
  try {
    Replace(progress);
  } catch (...) {
    Replace(before);
    throw;
  }
  _overrideCompleted.Emit();
}

void DataContainersProvider::Replace(const SavedProgress& progress) {
  OrderedMap<std::string, Part> parts;
  for (auto& [key, part] : _parts) {
    if (!part.container) continue;
    const auto found = progress.Containers.find(key);
    const std::string data = found == progress.Containers.end() ? "" : found->second;
    Logger("DataContainer").Information("Override {0} with {1}", key, data);
    part.container->Override(data);
    parts.try_emplace(key, "", part.container);
  }
  for (auto& [key, data] : progress.Containers) parts.try_emplace(key, data);
  _parts = std::move(parts);
}

void DataContainersProvider::ResetProviders() {
  for (auto& [key, part] : _parts)
    if (part.container) part.container->Reset();
  std::vector<std::string> unread;
  for (auto& [key, part] : _parts)
    if (!part.container) unread.push_back(key);
  for (auto& key : unread) _parts.erase(key);
  _overrideCompleted.Emit();
}

}  // namespace game::player_data
