#pragma once

namespace engine {

/// What a safe write is made of. Every step waits for the device and throws `std::system_error` when it refuses.
class Disk {
 public:
  virtual ~Disk() = default;
  static Disk& Real();

  /// The whole file, or nothing when there is none.
  virtual std::optional<std::string> Read(const std::filesystem::path& file);
  /// Puts the bytes into a new or emptied file.
  virtual void Write(const std::filesystem::path& file, std::string_view bytes);
  /// Adds the bytes to the end of a file, which may be new.
  virtual void Append(const std::filesystem::path& file, std::string_view bytes);
  /// Replaces what bears the new name.
  virtual void Rename(const std::filesystem::path& from, const std::filesystem::path& to);

  /// Puts the bytes in place of a file, whose folder may be missing. A reader sees the old one or the new one, never a
  /// part.
  void Replace(const std::filesystem::path& file, std::string_view bytes);
};

}  // namespace engine
