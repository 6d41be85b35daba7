/*
 * Adds codecs for optional values, vectors, maps and Property, each built on the codec of the type
 * inside. Vectors pass a ListAccess of function pointers to functions shared by all element types,
 * while maps are filled key by key, with KeyText and ReadKey turning keys into text and back. A
 * Property is read into a copy of its inner value, which then goes back through Set.
 */
#pragma once
#include "engine/records/codec.hpp"

namespace engine {

namespace detail {

// What is the same for all lists and maps is compiled once.
void ReadList(void* list, const ListAccess& access, const Json& json);
void CopyList(void* list, const ListAccess& access, const void* from);
void WriteList(const void* list, const ListAccess& access, std::string& out);
bool SetListText(void* list, const ListAccess& access, std::string_view text);
void ReadEntries(const Json& json, void* map, void (*read)(void* map, std::string_view key, const Json& value));

template <class Items, class F>
void WriteItems(char open, const Items& items, char close, std::string& out, F write) {
  out += open;
  bool isFirst = true;
  for (const auto& item : items) {
    // std::exchange gives true just for the first item, so three items get two commas and an empty
    // range gives bare brackets.
    if (!std::exchange(isFirst, false)) out += ',';
    write(item);
  }
  out += close;
}

}  // namespace detail

// ---- values that may be absent

template <class T>
struct Codec<std::optional<T>> {
  static void Read(std::optional<T>& value, const Json& json) {
    // Null is settled here, before T's codec sees it. A value already present is read in place; an
    // absent one starts from a default T.
    if (json.is_null())
      value.reset();
    else
      Codec<T>::Read(value ? *value : value.emplace(), json);
  }
  static void Write(const std::optional<T>& value, std::string& out) {
    if (value)
      Codec<T>::Write(*value, out);
    else
      out += "null";
  }
  static bool IsNull(const std::optional<T>& value) { return !value; }
  static bool SetText(std::optional<T>& value, std::string_view text)
    requires SetByText<T>
  {
    return Codec<T>::SetText(value.emplace(), text);
  }
};

// ---- lists: read whole, in place of what was there

template <class T>
struct Codec<std::vector<T>> {
  // Pointers to elements hold only until the next resize, which may move them.
  static constexpr ListAccess kList{
      &kValueType<T>, [](const void* list) { return static_cast<const std::vector<T>*>(list)->size(); },
      [](void* list, std::size_t count) { static_cast<std::vector<T>*>(list)->resize(count); },
      [](void* list, std::size_t index) -> void* { return &(*static_cast<std::vector<T>*>(list))[index]; }};

  // Thanks to the constraint, a vector of elements that cannot be read still compiles: Readable is
  // false for it and its table gets no read function.
  static void Read(std::vector<T>& value, const Json& json)
    requires Readable<T>
  {
    detail::ReadList(&value, kList, json);
  }
  static void Write(const std::vector<T>& value, std::string& out)
    requires Writable<T>
  {
    detail::WriteList(&value, kList, out);
  }
  static void Copy(std::vector<T>& value, const std::vector<T>& from) { detail::CopyList(&value, kList, &from); }
  /// Parts separated by commas.
  static bool SetText(std::vector<T>& value, std::string_view text)
    requires SetByText<T>
  {
    return detail::SetListText(&value, kList, text);
  }
};

// The elements are packed as bits, so there is no bool to point to and ListAccess cannot serve.
// Without kList or Copy here, the table has no list entry and copies by assignment.
template <>
struct Codec<std::vector<bool>> {
  static void Read(std::vector<bool>& value, const Json& json);
  static void Write(const std::vector<bool>& value, std::string& out);
};

// ---- maps: keys are set one by one, so that their order stays; a name that the key's enumeration lacks is left out

namespace detail {

/// Enumerations by name, numbers and dates as their text, records as their JSON.
template <class K>
std::string KeyText(const K& key) {
  if constexpr (std::is_same_v<K, std::string>) {
    return key;
  } else if constexpr (DescribedEnum<K>) {
    // A value without a name falls through to its number.
    if (auto name = EnumName(key); !name.empty()) return std::string(name);
    return std::to_string(std::int64_t(key));
  } else if constexpr (std::is_floating_point_v<K>) {
    return fmt::format("{}", key);
  } else {
    std::string text;
    Codec<K>::Write(key, text);
    // A quoted text loses its quotes, since WriteMap adds them again. A record's JSON starts with
    // a brace and stays whole.
    return text.starts_with('"') ? text.substr(1, text.size() - 2) : text;
  }
}

// An empty result means an enumeration name that is not known, and the caller skips the entry.
template <class K>
std::optional<K> ReadKey(std::string_view text) {
  K key{};
  if constexpr (DescribedEnum<K>) {
    if (!Codec<K>::SetText(key, text)) return {};
  } else if constexpr (Record<K>) {
    // The reverse of KeyText for records: the key holds JSON of its own. Text that is not JSON
    // makes parse throw.
    Codec<K>::Read(key, boost::json::parse({text.data(), text.size()}));
  } else {
    // The key arrives as a JSON string even for a number: 12 comes as "12".
    Codec<K>::Read(key, Json(boost::json::string_view(text.data(), text.size())));
  }
  return key;
}

template <class Items>
void WriteMap(const Items& items, std::string& out) {
  // Maps hold pairs with a const key, so K is deduced as const and must lose that to find its
  // codec.
  WriteItems('{', items, '}', out, [&]<class K, class V>(const std::pair<K, V>& item) {
    WriteText(KeyText<std::remove_const_t<K>>(item.first), out);
    out += ':';
    Codec<V>::Write(item.second, out);
  });
}

}  // namespace detail

// std::vector fails for want of a key_type, and std::set for want of a mapped_type.
template <class T>
concept MapLike = requires(T& map, const typename T::key_type& key) {
  { map[key] } -> std::same_as<typename T::mapped_type&>;
  map.clear();
};

template <MapLike T>
struct Codec<T> {
  // Nothing is cleared first: entries that the JSON does not name stay, and known keys are read in
  // place. A new key with a null value still gets a default entry, because operator[] runs before
  // ReadValue.
  static void Read(T& value, const Json& json) {
    detail::ReadEntries(json, &value, [](void* map, std::string_view key, const Json& item) {
      if (const auto known = detail::ReadKey<typename T::key_type>(key))
        detail::ReadValue((*static_cast<T*>(map))[*known], item);
    });
  }
  static void Write(const T& value, std::string& out) { detail::WriteMap(value, out); }
  static void Copy(T& value, const T& from) {
    // Clearing comes first, so value and from must be different maps.
    value.clear();
    for (auto& [key, item] : from) kValueType<typename T::mapped_type>.copy(&value[key], &item);
  }
  static void Clear(T& value) { value.clear(); }
};

// ---- observable values: plain, or as {"Value":…,"HasValue":true}

namespace detail {

/// The value inside, or the same where there is nothing around it. A record may have a "Value" of its own.
const Json& Unwrapped(const Json& json, bool isRecord);

}  // namespace detail

template <class T>
struct Codec<Property<T>> {
  static void Read(Property<T>& value, const Json& json) {
    // Starting from the current value keeps what the JSON leaves out. If reading throws, Set is
    // not reached and the property is unchanged.
    T inner = value.Get();
    // A map counts as a record here, since "Value" may be one of its keys.
    detail::ReadValue(inner, detail::Unwrapped(json, Record<T> || MapLike<T>));
    value.Set(std::move(inner));
  }
  static void Write(const Property<T>& value, std::string& out) {
    // The number 5 becomes {"Value":5,"HasValue":true}; WritePlain gives just 5.
    out += R"({"Value":)";
    WritePlain(value, out);
    out += R"(,"HasValue":true})";
  }
  static void WritePlain(const Property<T>& value, std::string& out) { Codec<T>::Write(value.Get(), out); }
  static void Copy(Property<T>& value, const Property<T>& from) { value.Set(from.Get()); }
  static bool SetText(Property<T>& value, std::string_view text)
    requires SetByText<T>
  {
    T inner = value.Get();
    if (!Codec<T>::SetText(inner, text)) return false;
    value.Set(std::move(inner));
    return true;
  }
};

}  // namespace engine
