#include "engine/files/safe_document.hpp"

#include "engine/log/logger.hpp"
#include "engine/net/crypto.hpp"

namespace engine {
namespace {

const Logger log("SafeDocument");
constexpr int kReadAttempts = 5;
constexpr auto kReadPause = std::chrono::milliseconds(100);
constexpr auto kWritePause = std::chrono::seconds(3);

// A line with the checksum of the text, then the text.
std::string Seal(const std::string& text) { return ToHex(Sha256(text)) + "\n" + text; }

std::optional<std::string> Unseal(const std::string& sealed) {
  const size_t end = sealed.find('\n');
  if (end == std::string::npos) return {};
  std::string text = sealed.substr(end + 1);
  if (ToHex(Sha256(text)) != std::string_view(sealed).substr(0, end)) return {};
  return text;
}

}  // namespace

SafeDocument::SafeDocument(std::filesystem::path file, Disk& disk)
    : _file(std::move(file)),
      _unfinished(_file.string() + ".new"),
      _previous(_file.string() + ".previous"),
      _disk(disk),
      _writer([this] { Run(); }) {}

SafeDocument::~SafeDocument() {
  Flush();
  {
    std::lock_guard lock(_mutex);
    _ending = true;
  }
  _turn.notify_all();
  _writer.join();
}

std::string SafeDocument::Load() {
  // A write that was interrupted before its last renaming has left the newest text here.
  if (auto text = ReadIntact(_unfinished)) {
    if (ReadOrSetAside(_file)) Move(_file, _previous);
    Move(_unfinished, _file);
    return *text;
  }
  if (auto text = ReadOrSetAside(_file)) return *text;
  return ReadOrSetAside(_previous).value_or("");
}

std::optional<std::string> SafeDocument::ReadIntact(const std::filesystem::path& file) const {
  for (int attempt = 1;; ++attempt) try {
      const auto sealed = _disk.Read(file);
      return sealed ? Unseal(*sealed) : std::nullopt;
    } catch (const std::system_error& error) {
      log.Error(error.what());
      if (attempt == kReadAttempts) throw;
      std::this_thread::sleep_for(kReadPause);
    }
}

std::optional<std::string> SafeDocument::ReadOrSetAside(const std::filesystem::path& file) {
  auto text = ReadIntact(file);
  if (text || !std::filesystem::exists(file)) return text;
  int number = 1;
  while (std::filesystem::exists(GetNameAside(file, number))) ++number;
  const std::filesystem::path aside = GetNameAside(file, number);
  log.Error("{0} is damaged and becomes {1}", file.string(), aside.filename().string());
  Move(file, aside);
  return {};
}

std::filesystem::path SafeDocument::GetNameAside(const std::filesystem::path& file, int number) {
  return fmt::format("{}.damaged-{}", file.string(), number);
}

void SafeDocument::DeleteDamaged() {
  std::error_code refused;
  for (auto& file : {_file, _previous})
    for (int number = 1; std::filesystem::remove(GetNameAside(file, number), refused); ++number) continue;
}

void SafeDocument::Move(const std::filesystem::path& from, const std::filesystem::path& to) try {
  _disk.Rename(from, to);
} catch (const std::exception& error) {
  log.Error(error.what());
}

void SafeDocument::Save(std::string text) {
  {
    std::lock_guard lock(_mutex);
    _text = std::move(text);
    _saved = false;
    _asked = true;
  }
  _turn.notify_all();
}

bool SafeDocument::Flush() {
  std::unique_lock lock(_mutex);
  if (!_saved && !_writing) _asked = true;  // tries again what the disk has refused
  _turn.notify_all();
  _turn.wait(lock, [this] { return !_asked && !_writing; });
  return _saved;
}

void SafeDocument::Run() {
  std::unique_lock lock(_mutex);
  for (;;) {
    const auto hasTurn = [this] { return _asked || _ending; };
    if (_refused)
      _turn.wait_for(lock, kWritePause, hasTurn);
    else
      _turn.wait(lock, hasTurn);
    if (!_asked && _ending) return;
    const std::string text = _text;
    _asked = false;
    _writing = true;
    lock.unlock();
    const bool written = Write(text);
    lock.lock();
    _writing = false;
    _refused = !written;
    if (!_asked) _saved = written;
    _turn.notify_all();
  }
}

bool SafeDocument::Write(const std::string& text) try {
  _disk.Write(_unfinished, Seal(text));
  if (ReadIntact(_file)) _disk.Rename(_file, _previous);
  _disk.Rename(_unfinished, _file);
  return true;
} catch (const std::exception& error) {
  log.Error("Not saved, the older copy stays: {0}", error.what());
  return false;
}

}  // namespace engine
