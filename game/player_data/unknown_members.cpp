#include "game/player_data/api/unknown_members.hpp"

namespace game::player_data {

UnknownMembers::UnknownMembers(std::string_view saved, std::string_view known) {
  if (saved.empty() || saved == known) return;
  std::vector<std::string> path;
  Find(FromJson<Json>(saved), FromJson<Json>(known), path);
}

void UnknownMembers::Find(const Json& saved, const Json& known, std::vector<std::string>& path) {
  if (!saved.is_object() || !known.is_object()) return;
  for (auto& [name, value] : saved.get_object()) {
    path.emplace_back(name);
    if (auto* same = known.get_object().if_contains(name))
      Find(value, *same, path);
    else if (!value.is_null())
      _members.push_back({path, value});
    path.pop_back();
  }
}

std::string UnknownMembers::AddTo(std::string record) const {
  if (_members.empty()) return record;
  auto json = FromJson<Json>(record);
  for (auto& [path, value] : _members) {
    auto* parent = &json;
    for (std::size_t i = 0; parent && i + 1 < path.size(); ++i)
      parent = parent->is_object() ? parent->get_object().if_contains(path[i]) : nullptr;
    if (parent && parent->is_object()) parent->get_object().emplace(path.back(), value);
  }
  return WriteJson(json);
}

}  // namespace game::player_data
