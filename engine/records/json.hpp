#pragma once
#include "engine/records/fields.hpp"

namespace engine {

/// Sets what the JSON names and leaves everything else as it is; unknown members are ignored. Throws a JsonError.
template <class T, std::same_as<Json> J>
void ReadJson(T& value, const J& json) {
  kValueType<T>.read(&value, json);
}

namespace detail {

void ParseJson(void* value, const ValueType& type, std::string_view text);

}  // namespace detail

template <class T>
void ReadJson(T& value, std::string_view text) {
  detail::ParseJson(&value, kValueType<T>, text);
}

template <class T>
T FromJson(std::string_view text) {
  T value{};
  ReadJson(value, text);
  return value;
}

/// Gives `value` what `from` has, member by member; nothing is shared afterwards.
template <class T>
void CopyRecord(T& value, const T& from) {
  kValueType<T>.copy(&value, &from);
}

/// Compact, members in declared order: the same value always gives the same text.
template <class T>
std::string WriteJson(const T& value) {
  std::string out;
  kValueType<T>.write(&value, out);
  return out;
}

/// The same JSON with line breaks, for people.
std::string Indented(std::string_view json);

}  // namespace engine
