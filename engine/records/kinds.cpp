#include "engine/records/kinds.hpp"

namespace engine::detail {

const Kind* FindKind(std::span<const Kind> kinds, std::string_view keyMember, const Json& json) {
  auto& object = AsObject(json);
  std::string_view wanted;
  if (!keyMember.empty()) {
    auto* key = object.if_contains({keyMember.data(), keyMember.size()});
    if (!key || !key->is_string()) return nullptr;
    wanted = {key->get_string().data(), key->get_string().size()};
  }
  for (auto& kind : kinds) {
    if (kind.key.empty()) continue;
    if (keyMember.empty() ? object.contains({kind.key.data(), kind.key.size()}) : kind.key == wanted) return &kind;
  }
  return nullptr;
}

const Kind& FindKind(std::span<const Kind> kinds, const std::type_info& type) {
  auto found = std::ranges::find(kinds, std::type_index(type), &Kind::type);
  if (found == kinds.end()) throw std::logic_error(fmt::format("{} is none of the kinds of its base", type.name()));
  return *found;
}

}  // namespace engine::detail
