#pragma once

namespace engine {

template <class T>
concept DescribedEnum = std::is_enum_v<T> && boost::describe::has_describe_enumerators<T>::value;

struct EnumEntry {
  std::string_view name;
  std::int64_t value;
};

namespace detail {

std::string_view FindEnumName(std::span<const EnumEntry> entries, std::int64_t value);
const EnumEntry* FindEnumValue(std::span<const EnumEntry> entries, std::string_view name);

template <class T, template <class...> class L, class... D>
std::span<const EnumEntry> ListEnum(L<D...>) {
  static constexpr EnumEntry kEntries[] = {{D::name, std::int64_t(D::value)}...};
  return kEntries;
}

}  // namespace detail

/// The enumerators in the order in which they were described.
template <DescribedEnum T>
std::span<const EnumEntry> EnumEntries() {
  return detail::ListEnum<T>(boost::describe::describe_enumerators<T>{});
}

/// Empty for a value without a name.
template <DescribedEnum T>
std::string_view EnumName(T value) {
  return detail::FindEnumName(EnumEntries<T>(), std::int64_t(value));
}

template <DescribedEnum T>
std::optional<T> ParseEnum(std::string_view name) {
  auto* entry = detail::FindEnumValue(EnumEntries<T>(), name);
  return entry ? std::optional(T(entry->value)) : std::nullopt;
}

}  // namespace engine
