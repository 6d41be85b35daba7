#pragma once
#include "engine/records/fields.hpp"

namespace engine {

/// Sets what the JSON names and leaves everything else as it is; unknown members are ignored. Throws a JsonError.
template <class T, std::same_as<Json> J>
void ReadJson(T& value, const J& json) {
  detail::ReadValue(value, json);
}

namespace detail {

void ParseJson(std::string_view text, const std::function<void(const Json&)>& use);

}  // namespace detail

template <class T>
void ReadJson(T& value, std::string_view text) {
  detail::ParseJson(text, [&](const Json& json) { detail::ReadValue(value, json); });
}

template <class T>
T FromJson(std::string_view text) {
  T value{};
  ReadJson(value, text);
  return value;
}

/// Compact, members in declared order: the same value always gives the same text.
template <class T>
std::string WriteJson(const T& value) {
  std::string out;
  Codec<T>::Write(value, out);
  return out;
}

/// The same JSON with line breaks, for people.
std::string Indented(std::string_view json);

}  // namespace engine
