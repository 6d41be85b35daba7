#pragma once
#include "engine/records/json.hpp"

namespace engine {

/// The player's values by key: text, 32-bit whole numbers and floats, kept in memory and written behind the frame.
class Preferences {
 public:
  /// Reads what the folder holds. Throws when another program uses the folder.
  explicit Preferences(const std::filesystem::path& folder);
  /// Waits for the disk.
  ~Preferences();
  Preferences(const Preferences&) = delete;
  Preferences& operator=(const Preferences&) = delete;

  /// The newest store, for plain code. There is one from the program's first step to its last.
  static Preferences& Current();

  bool Has(std::string_view key) const;
  /// The value, or the default when there is none or one of another kind.
  std::string GetText(std::string_view key, std::string_view otherwise = {}) const;
  int32_t GetInt(std::string_view key, int32_t otherwise = 0) const;
  float GetFloat(std::string_view key, float otherwise = 0) const;
  void SetText(std::string_view key, std::string_view value);
  void SetInt(std::string_view key, int32_t value);
  void SetFloat(std::string_view key, float value);
  void Delete(std::string_view key);
  void DeleteAll();

  /// A record kept as JSON text. Missing, empty or unreadable text gives the default.
  template <class T>
  T GetRecord(std::string_view key, const T& otherwise = T()) const {
    auto record = FindRecord<T>(key);
    return record ? *record : otherwise;
  }
  template <class T>
  void SetRecord(std::string_view key, const T& value) {
    SetText(key, WriteJson(value));
  }
  /// The record without a copy, for what is read all the time; null when there is none.
  template <class T>
  std::shared_ptr<const T> FindRecord(std::string_view key) const;

  /// Hands what changed in this frame to the writer; returns at once.
  void EndFrame();
  /// Waits until everything is on disk; false when the disk refuses.
  bool Flush();
};

}  // namespace engine
