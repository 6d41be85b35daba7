#include "engine/files/disk.hpp"

#include <fcntl.h>
#include <system_error>
#include <unistd.h>

namespace engine {
namespace {

[[noreturn]] void Refuse(const std::filesystem::path& file) {
  throw std::system_error(errno, std::generic_category(), file.string());
}

class OpenFile {
 public:
  OpenFile(const std::filesystem::path& file, int flags)
      : _file(file), _handle(open(file.c_str(), flags | O_CLOEXEC, 0600)) {}
  ~OpenFile() {
    if (_handle >= 0) close(_handle);
  }
  OpenFile(const OpenFile&) = delete;
  OpenFile& operator=(const OpenFile&) = delete;

  bool IsOpen() const { return _handle >= 0; }

  size_t Read(char* into, size_t count) {
    return Retry([&] { return read(_handle, into, count); });
  }
  void Write(std::string_view bytes) {
    while (!bytes.empty()) bytes.remove_prefix(Retry([&] { return write(_handle, bytes.data(), bytes.size()); }));
  }
  void Sync() {
    Retry([&] { return ssize_t(fsync(_handle)); });
  }

 private:
  template <class F>
  size_t Retry(F call) {
    for (;;) {
      const ssize_t result = call();
      if (result >= 0) return size_t(result);
      if (errno != EINTR) Refuse(_file);
    }
  }

  const std::filesystem::path& _file;
  int _handle;
};

void WriteWith(int flag, const std::filesystem::path& file, std::string_view bytes) {
  OpenFile opened(file, O_WRONLY | O_CREAT | flag);
  if (!opened.IsOpen()) Refuse(file);
  opened.Write(bytes);
  opened.Sync();
}

}  // namespace

Disk& Disk::Real() {
  static Disk disk;
  return disk;
}

std::optional<std::string> Disk::Read(const std::filesystem::path& file) {
  OpenFile opened(file, O_RDONLY);
  if (!opened.IsOpen()) {
    if (errno == ENOENT) return {};
    Refuse(file);
  }
  std::string bytes;
  std::array<char, 1 << 16> part;
  while (const size_t count = opened.Read(part.data(), part.size())) bytes.append(part.data(), count);
  return bytes;
}

void Disk::Write(const std::filesystem::path& file, std::string_view bytes) { WriteWith(O_TRUNC, file, bytes); }
void Disk::Append(const std::filesystem::path& file, std::string_view bytes) { WriteWith(O_APPEND, file, bytes); }

void Disk::Rename(const std::filesystem::path& from, const std::filesystem::path& to) {
  std::filesystem::rename(from, to);
  const std::filesystem::path folder = to.parent_path();
  OpenFile opened(folder, O_RDONLY | O_DIRECTORY);
  if (!opened.IsOpen()) Refuse(folder);
  opened.Sync();
}

void Disk::Replace(const std::filesystem::path& file, std::string_view bytes) {
  const std::filesystem::path unfinished = file.string() + ".new";
  std::filesystem::create_directories(file.parent_path());
  Write(unfinished, bytes);
  Rename(unfinished, file);
}

}  // namespace engine
