#pragma once
#include "engine/records/json.hpp"
#include "game/player_data/api/saved_progress.hpp"
#include "game/player_data/api/unknown_members.hpp"

namespace game::player_data {

/// One part of a saved game, as far as a migration works on it.
template <class Model>
struct SavedPart {
  SavedPart(SavedProgress& progress, std::string key) : _progress(progress), _key(std::move(key)) {
    const auto found = progress.Containers.find(_key);
    isThere = found != progress.Containers.end() && found->second != "null";
    if (!isThere) return;
    ReadJson(data, found->second);
    _unknown = UnknownMembers(found->second, WriteJson(data));
  }

  void Save() { _progress.Containers[_key] = _unknown.AddTo(WriteJson(data)); }

  bool isThere;
  /// A new player's if the part isn't there.
  Model data;

 private:
  SavedProgress& _progress;
  std::string _key;
  UnknownMembers _unknown;
};

/// Takes out of a list what this version of the game can't show, and returns its ids. It waits in a part of its own and
/// comes back when the game knows it.
template <class Record>
std::vector<std::string> SetUnknownAside(SavedProgress& progress, std::string partAside, std::vector<Record>& records,
                                         const std::function<std::string(const Record&)>& getId,
                                         const std::function<bool(const std::string& id)>& isKnown) {
  SavedPart<std::vector<Record>> aside(progress, std::move(partAside));
  std::erase_if(aside.data, [&](const Record& record) {
    const std::string id = getId(record);
    if (!isKnown(id) || std::ranges::find(records, id, getId) != records.end()) return false;
    records.push_back(record);
    return true;
  });
  std::vector<std::string> removed;
  std::erase_if(records, [&](const Record& record) {
    const std::string id = getId(record);
    if (isKnown(id)) return false;
    removed.push_back(id);
    aside.data.push_back(record);
    return true;
  });
  if (aside.isThere || !removed.empty()) aside.Save();
  return removed;
}

}  // namespace game::player_data
