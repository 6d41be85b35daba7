#include "engine/records/enums.hpp"

namespace engine::detail {

std::string_view FindEnumName(std::span<const EnumEntry> entries, std::int64_t value) {
  auto found = std::ranges::find(entries, value, &EnumEntry::value);
  return found == entries.end() ? std::string_view() : found->name;
}

const EnumEntry* FindEnumValue(std::span<const EnumEntry> entries, std::string_view name) {
  auto found = std::ranges::find(entries, name, &EnumEntry::name);
  return found == entries.end() ? nullptr : &*found;
}

}  // namespace engine::detail
