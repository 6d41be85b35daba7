#pragma once
#include "engine/records/codec.hpp"

namespace engine {

namespace detail {

/// Reads element by element, so that an error can name the one that is wrong.
void ReadItems(const Json& json, const std::function<void(const Json&)>& read);
void ReadEntries(const Json& json, const std::function<void(std::string_view key, const Json&)>& read);

template <class Items, class F>
void WriteItems(char open, const Items& items, char close, std::string& out, F write) {
  out += open;
  bool isFirst = true;
  for (const auto& item : items) {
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
  static bool SetText(std::optional<T>& value, std::string_view text) {
    return Codec<T>::SetText(value.emplace(), text);
  }
};

// ---- lists: read whole, in place of what was there

template <class T>
struct Codec<std::vector<T>> {
  static constexpr ListAccess kList{
      &kValueType<T>, [](const void* list) { return static_cast<const std::vector<T>*>(list)->size(); },
      [](void* list, std::size_t count) { static_cast<std::vector<T>*>(list)->resize(count); },
      [](void* list, std::size_t index) -> void* { return &static_cast<std::vector<T>*>(list)->at(index); }};

  static void Read(std::vector<T>& value, const Json& json)
    requires Readable<T>
  {
    std::vector<T> items;
    detail::ReadItems(json, [&](const Json& item) { detail::ReadValue(items.emplace_back(), item); });
    value = std::move(items);
  }
  static void Write(const std::vector<T>& value, std::string& out)
    requires Writable<T>
  {
    detail::WriteItems('[', value, ']', out, [&](const T& item) { Codec<T>::Write(item, out); });
  }
  /// Parts separated by commas.
  static bool SetText(std::vector<T>& value, std::string_view text)
    requires SetByText<T>
  {
    value.clear();
    for (auto part : detail::Split(text, ',')) {
      T item{};
      if (!Codec<T>::SetText(item, part)) return false;
      value.push_back(std::move(item));
    }
    return true;
  }
};

template <>
struct Codec<std::vector<bool>> {
  static void Read(std::vector<bool>& value, const Json& json) {
    std::vector<bool> items;
    detail::ReadItems(json, [&](const Json& item) {
      bool flag = false;
      detail::ReadValue(flag, item);
      items.push_back(flag);
    });
    value = std::move(items);
  }
  static void Write(const std::vector<bool>& value, std::string& out) {
    detail::WriteItems('[', value, ']', out, [&](bool item) { Codec<bool>::Write(item, out); });
  }
};

template <class T>
struct Codec<List<T>> {
  static void Read(List<T>& value, const Json& json) {
    std::vector<T> items;
    Codec<std::vector<T>>::Read(items, json);
    value.Clear();
    for (auto& item : items) value.Add(std::move(item));
  }
  static void Write(const List<T>& value, std::string& out) {
    detail::WriteItems('[', value, ']', out, [&](const T& item) { Codec<T>::Write(item, out); });
  }
  static void Copy(List<T>& value, const List<T>& from) {
    value.Clear();
    for (auto& item : from) value.Add(item);
  }
};

// ---- maps: keys are set one by one, so that their order stays

namespace detail {

/// Enumerations by name, numbers and dates as their text, records as their JSON.
template <class K>
std::string KeyText(const K& key) {
  if constexpr (std::is_same_v<K, std::string>) {
    return key;
  } else if constexpr (DescribedEnum<K>) {
    if (auto name = EnumName(key); !name.empty()) return std::string(name);
    return std::to_string(std::int64_t(key));
  } else if constexpr (std::is_floating_point_v<K>) {
    return fmt::format("{}", key);
  } else {
    std::string text;
    Codec<K>::Write(key, text);
    return text.starts_with('"') ? text.substr(1, text.size() - 2) : text;
  }
}

template <class K>
K ReadKey(std::string_view text) {
  K key{};
  if constexpr (Record<K>)
    Codec<K>::Read(key, boost::json::parse({text.data(), text.size()}));
  else
    Codec<K>::Read(key, Json(boost::json::string_view(text.data(), text.size())));
  return key;
}

template <class Items>
void WriteMap(const Items& items, std::string& out) {
  WriteItems('{', items, '}', out, [&]<class K, class V>(const std::pair<K, V>& item) {
    WriteText(KeyText<std::remove_const_t<K>>(item.first), out);
    out += ':';
    Codec<V>::Write(item.second, out);
  });
}

}  // namespace detail

template <class T>
concept MapLike = requires(T& map, const typename T::key_type& key) {
  { map[key] } -> std::same_as<typename T::mapped_type&>;
  map.clear();
};

template <MapLike T>
struct Codec<T> {
  static void Read(T& value, const Json& json) {
    detail::ReadEntries(json, [&](std::string_view key, const Json& item) {
      detail::ReadValue(value[detail::ReadKey<typename T::key_type>(key)], item);
    });
  }
  static void Write(const T& value, std::string& out) { detail::WriteMap(value, out); }
  static void Clear(T& value) { value.clear(); }
};

template <class K, class V>
struct Codec<Map<K, V>> {
  static void Read(Map<K, V>& value, const Json& json) {
    detail::ReadEntries(json, [&](std::string_view text, const Json& json) {
      K key = detail::ReadKey<K>(text);
      V item{};
      detail::ReadValue(item, json);
      value.Remove(key);
      value.Add(std::move(key), std::move(item));
    });
  }
  static void Write(const Map<K, V>& value, std::string& out) { detail::WriteMap(value, out); }
  static void Clear(Map<K, V>& value) { value.Clear(); }
  static void Copy(Map<K, V>& value, const Map<K, V>& from) {
    value.Clear();
    for (auto& [key, item] : from) value.Add(key, item);
  }
};

// ---- observable values: plain, or as {"Value":…,"HasValue":true}

namespace detail {

/// The value inside, or the same where there is nothing around it.
const Json& Unwrapped(const Json& json);

}  // namespace detail

template <class T>
struct Codec<Property<T>> {
  static void Read(Property<T>& value, const Json& json) {
    T inner = value.Get();
    detail::ReadValue(inner, detail::Unwrapped(json));
    value.Set(std::move(inner));
  }
  static void Write(const Property<T>& value, std::string& out) {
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
