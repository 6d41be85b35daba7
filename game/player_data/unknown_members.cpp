#include "game/player_data/api/unknown_members.hpp"

namespace game::player_data {
namespace {

/// The id of an entry in a list, which comes before its other texts. Null where it has none.
const boost::json::string* FindId(const Json& entry) {
  if (entry.is_string()) return &entry.get_string();
  if (!entry.is_object()) return nullptr;
  for (auto& [name, value] : entry.get_object())
    if (auto* id = FindId(value)) return id;
  return nullptr;
}

/// The entry with the same id, which is mostly in the same place. Null where there is none.
Json* FindSame(boost::json::array& entries, std::size_t place, const Json& known) {
  const auto* id = FindId(known);
  if (!id) return nullptr;
  const auto isSame = [&](const Json& entry) {
    const auto* other = FindId(entry);
    return other && *other == *id;
  };
  if (place < entries.size() && isSame(entries[place])) return &entries[place];
  const auto found = std::ranges::find_if(entries, isSame);
  return found == entries.end() ? nullptr : &*found;
}

/// Adds to the record what `saved` has and `known` lacks. False where that is nothing.
bool AddUnknown(Json& record, const Json& saved, const Json& known) {
  bool hasAdded = false;
  if (record.is_object() && saved.is_object() && known.is_object()) {
    auto& members = record.get_object();
    for (auto& [name, value] : saved.get_object()) {
      if (auto* knownValue = known.get_object().if_contains(name)) {
        if (auto* same = members.if_contains(name)) hasAdded |= AddUnknown(*same, value, *knownValue);
      } else if (!value.is_null()) {
        hasAdded |= members.emplace(name, value).second;
      }
    }
  } else if (record.is_array() && saved.is_array() && known.is_array()) {
    const auto &entries = saved.get_array(), &knownEntries = known.get_array();
    for (std::size_t i = 0; i < std::min(entries.size(), knownEntries.size()); ++i)
      if (auto* same = entries[i].is_object() ? FindSame(record.get_array(), i, knownEntries[i]) : nullptr)
        hasAdded |= AddUnknown(*same, entries[i], knownEntries[i]);
  }
  return hasAdded;
}

}  // namespace

UnknownMembers::UnknownMembers(std::string_view saved, std::string_view known) {
  if (saved.empty() || saved == known) return;
  auto savedRecord = FromJson<Json>(saved), knownRecord = FromJson<Json>(known), record = knownRecord;
  if (!AddUnknown(record, savedRecord, knownRecord)) return;
  _saved = std::move(savedRecord);
  _known = std::move(knownRecord);
}

std::string UnknownMembers::AddTo(std::string record) const {
  if (_saved.is_null()) return record;
  auto json = FromJson<Json>(record);
  AddUnknown(json, _saved, _known);
  return WriteJson(json);
}

}  // namespace game::player_data
