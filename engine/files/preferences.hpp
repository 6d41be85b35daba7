#pragma once
#include <typeindex>

#include "engine/files/data_folder.hpp"
#include "engine/files/safe_document.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace engine {

/// The player's values by key: text, 32-bit whole numbers and floats, kept in memory and written behind the frame.
class Preferences {
 public:
  /// Reads what the folder holds.
  explicit Preferences(const DataFolder& folder, Disk& disk = Disk::Real());
  /// Waits for the disk.
  ~Preferences();
  Preferences(const Preferences&) = delete;
  Preferences& operator=(const Preferences&) = delete;

  /// The newest store, for plain code. There is one from the program's first step to its last.
  static Preferences& Current();

  bool Has(std::string_view key) const { return _values.contains(key); }
  /// The value, or the default when there is none or one of another kind.
  std::string GetText(std::string_view key, std::string_view otherwise = {}) const;
  int32_t GetInt(std::string_view key, int32_t otherwise = 0) const;
  float GetFloat(std::string_view key, float otherwise = 0) const;
  void SetText(std::string_view key, std::string_view value) { Set(key, std::string(value)); }
  void SetInt(std::string_view key, int32_t value) { Set(key, value); }
  void SetFloat(std::string_view key, float value) { Set(key, value); }
  void Delete(std::string_view key);
  void DeleteAll();

  /// A record kept as JSON text. Missing, empty or unreadable text gives the default.
  template <class T>
  T GetRecord(std::string_view key, const T& otherwise = T()) const {
    const auto record = FindRecord<T>(key);
    return record ? *record : otherwise;
  }
  template <class T>
  void SetRecord(std::string_view key, const T& value) {
    SetText(key, WriteJson(value));
  }
  /// The record without a copy, for what is read all the time; null where `GetRecord` gives the default.
  template <class T>
  std::shared_ptr<const T> FindRecord(std::string_view key) const;

  /// Hands what changed in this frame to the writer; returns at once.
  void EndFrame();
  /// Waits until everything is on disk; false when the disk refuses.
  bool Flush();
  /// The disk has refused what was set last, and will be asked again.
  bool IsRefused() const { return _document.IsRefused(); }

 private:
  using Value = std::variant<std::string, int32_t, float>;
  using Values = std::map<std::string, Value, std::less<>>;
  struct Record {
    std::type_index type;
    std::shared_ptr<const void> value;
  };

  static std::string Encode(const Values& values);
  static Values Decode(std::string_view text);
  template <class T>
  T Get(std::string_view key, const T& otherwise) const;
  void Set(std::string_view key, Value value);

  Values _values;
  mutable std::map<std::string, Record, std::less<>> _records;  ///< parsed texts of `_values`
  bool _changed = false;
  SafeDocument _document;
  Preferences* _before = nullptr;
};

template <class T>
std::shared_ptr<const T> Preferences::FindRecord(std::string_view key) const {
  const auto known = _records.find(key);
  if (known != _records.end() && known->second.type == typeid(T))
    return std::static_pointer_cast<const T>(known->second.value);
  std::shared_ptr<T> record;
  if (const std::string text = GetText(key); !text.empty()) {
    try {
      record = std::make_shared<T>();
      ReadJson(*record, text);
    } catch (const std::exception& error) {
      record = nullptr;
      Logger("Preferences").Error("{0} is unreadable: {1}", key, error.what());
    }
  }
  _records.insert_or_assign(std::string(key), Record{typeid(T), record});
  return record;
}

}  // namespace engine
