#include "engine/files/data_folder.hpp"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include "engine/files/disk.hpp"

namespace engine {

std::filesystem::path GetPathWithin(const std::filesystem::path& folder, std::string_view path) {
  const std::filesystem::path root = std::filesystem::weakly_canonical(folder);
  const std::filesystem::path full = std::filesystem::weakly_canonical(root / path);
  const auto [end, rest] = std::ranges::mismatch(root, full);
  if (end != root.end() || rest == full.end())
    throw std::invalid_argument(fmt::format("Not in {}: {}", root.string(), path));
  return full;
}

DataFolder::DataFolder(std::filesystem::path root) {
  try {
    std::filesystem::create_directories(root);
    _root = std::filesystem::canonical(root);
    std::filesystem::permissions(_root, std::filesystem::perms::owner_all);
  } catch (const std::filesystem::filesystem_error& error) {
    throw std::runtime_error(
        fmt::format("The game can't save anything in {}: {}", root.string(), error.code().message()));
  }
  _lock = open((_root / "lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  if (_lock >= 0 && flock(_lock, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK) {
    close(_lock);
    throw std::runtime_error(fmt::format("The game is already running: another copy of it uses {}", _root.string()));
  }
}

DataFolder::~DataFolder() {
  if (_lock >= 0) close(_lock);
}

bool DataFolder::Exists(std::string_view path) const { return std::filesystem::exists(GetPath(path)); }

std::optional<std::string> DataFolder::Read(std::string_view path) const { return Disk::Real().Read(GetPath(path)); }

void DataFolder::Write(std::string_view path, std::string_view bytes) const {
  Disk::Real().Replace(GetPath(path), bytes);
}

void DataFolder::Delete(std::string_view path) const { std::filesystem::remove(GetPath(path)); }

DateTime DataFolder::GetLastChange(std::string_view path) const {
  std::error_code missing;
  const auto changed = std::filesystem::last_write_time(GetPath(path), missing);
  if (missing) return {};
  const auto seconds = std::chrono::floor<std::chrono::seconds>(std::chrono::file_clock::to_sys(changed));
  return DateTime::FromUnixSeconds(seconds.time_since_epoch().count()).ToLocal();
}

}  // namespace engine
