#pragma once
#include "engine/records/date_time.hpp"

namespace engine {

/// Joins a relative path to a folder. Throws `std::invalid_argument` when it leads out of it, links included.
std::filesystem::path GetPathWithin(const std::filesystem::path& folder, std::string_view path);

/// The folder for everything the program keeps, for one program at a time and for nobody else's eyes. Paths are
/// relative and can't lead out of it.
class DataFolder {
 public:
  /// Makes the folder when it is missing. Throws when another program uses it.
  explicit DataFolder(std::filesystem::path root);
  ~DataFolder();
  DataFolder(const DataFolder&) = delete;
  DataFolder& operator=(const DataFolder&) = delete;

  bool Exists(std::string_view path) const;
  /// The whole file, or nothing when it is missing.
  std::optional<std::string> Read(std::string_view path) const;
  /// Replaces the whole file; a reader sees the old one or the new one, never a part. Throws when the disk refuses.
  void Write(std::string_view path, std::string_view bytes) const;
  void Delete(std::string_view path) const;
  /// Local time; "not set" when the file is missing.
  DateTime GetLastChange(std::string_view path) const;

  std::filesystem::path GetPath(std::string_view path) const { return GetPathWithin(_root, path); }

 private:
  std::filesystem::path _root;
  int _lock = -1;
};

}  // namespace engine
