#pragma once

namespace engine {

/// The folder for everything the program keeps, for one program at a time. Paths are relative and can't lead out of it.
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

  /// The place of a file or folder. Throws when the path leads out.
  std::filesystem::path GetPath(std::string_view path) const;

 private:
  std::filesystem::path _root;
  int _lock = -1;
};

}  // namespace engine
