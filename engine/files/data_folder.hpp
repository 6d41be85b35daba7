#pragma once

namespace engine {

/// The folder for everything the program keeps; paths are relative to it and can't lead out of it.
class DataFolder {
 public:
  explicit DataFolder(std::filesystem::path root);

  bool Exists(std::string_view path) const;
  /// The whole file, or nothing when it is missing.
  std::optional<std::string> Read(std::string_view path) const;
  /// Replaces the whole file; a reader sees the old one or the new one, never a part. Throws when the disk refuses.
  void Write(std::string_view path, std::string_view bytes);
  void Delete(std::string_view path);
  /// Throws when the path leads out of the folder.
  std::filesystem::path GetPath(std::string_view path) const;

 private:
  std::filesystem::path _root;
};

}  // namespace engine
