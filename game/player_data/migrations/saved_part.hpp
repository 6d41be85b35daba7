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
std::vector<std::string> SetUnknownAside(SavedProgress& progress, std::string partAside, std::vector<Json>& records,
                                         const std::function<std::string(const Json& record)>& getId,
                                         const std::function<bool(const std::string& id)>& isKnown);

}  // namespace game::player_data
