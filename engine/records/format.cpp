#include "engine/records/format.hpp"

#include <charconv>

#include "engine/records/pattern.hpp"

namespace engine {

std::string FormatValue::ToString(std::string_view format) const {
  return std::visit(
      [&]<class T>(const T& value) -> std::string {
        if constexpr (std::is_same_v<T, std::string>)
          return value;
        else if constexpr (std::is_class_v<T>)
          return format.empty() ? value.ToString() : value.ToString(format);
        else
          return format.empty() ? fmt::format("{}", value) : FillNumberPattern(format, double(value));
      },
      _value);
}

std::string FormatWith(std::string_view pattern, const FormatLookup& lookup) {
  std::string out;
  for (std::size_t i = 0; i < pattern.size(); ++i) {
    char c = pattern[i];
    if ((c == '{' || c == '}') && pattern.substr(i + 1).starts_with(c)) {
      out += c;
      ++i;
      continue;
    }
    auto end = c == '{' ? pattern.find('}', i) : pattern.npos;
    if (end == pattern.npos) {
      out += c;
      continue;
    }
    auto inside = pattern.substr(i + 1, end - i - 1);
    auto name = inside.substr(0, inside.find(':'));
    auto format = inside.substr(std::min(name.size() + 1, inside.size()));
    if (name.starts_with('@')) name.remove_prefix(1);
    auto value = lookup(name);
    out += value ? value->ToString(format) : std::string(pattern.substr(i, end + 1 - i));
    i = end;
  }
  return out;
}

std::string Format(std::string_view pattern, std::span<const FormatValue> values) {
  std::vector<std::string_view> names;
  return FormatWith(pattern, [&](std::string_view name) -> std::optional<FormatValue> {
    std::size_t index = 0;
    auto [end, error] = std::from_chars(name.data(), name.data() + name.size(), index);
    if (error != std::errc{} || end != name.data() + name.size()) {
      auto known = name.empty() ? names.end() : std::ranges::find(names, name);  // "{}" is always the next one
      index = std::size_t(known - names.begin());
      if (known == names.end()) names.push_back(name);
    }
    return index < values.size() ? std::optional(values[index]) : std::nullopt;
  });
}

}  // namespace engine
