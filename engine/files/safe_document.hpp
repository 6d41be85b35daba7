#pragma once
#include <condition_variable>
#include <mutex>
#include <thread>

#include "engine/files/disk.hpp"

namespace engine {

/// A text on disk that survives crashes, full disks and damage. It is written by a thread of its own, which keeps the
/// copy before the newest.
class SafeDocument {
 public:
  explicit SafeDocument(std::filesystem::path file, Disk& disk = Disk::Real());
  /// Waits for the disk.
  ~SafeDocument();

  /// The newest intact text, empty when there is none. What is damaged is set aside under another name. Throws when the
  /// disk refuses to read: then nobody knows what there is, and nothing may be written. Comes before the first `Save`.
  std::string Load();
  /// What was damaged may still be read by somebody.
  void DeleteDamaged();
  /// Hands a text to the writer and returns at once. Of several the writer takes the newest.
  void Save(std::string text);
  /// Waits until the newest text is on disk; false when the disk refuses it.
  bool Flush();
  /// The disk has refused the newest text. The writer tries again by itself every few seconds.
  bool IsRefused() const { return _refused; }

 private:
  std::optional<std::string> ReadIntact(const std::filesystem::path& file) const;
  std::optional<std::string> ReadOrSetAside(const std::filesystem::path& file);
  static std::filesystem::path GetNameAside(const std::filesystem::path& file, int number);
  void Move(const std::filesystem::path& from, const std::filesystem::path& to);
  void Run();
  bool Write(const std::string& text);

  const std::filesystem::path _file, _unfinished, _previous;
  Disk& _disk;

  std::mutex _mutex;
  std::condition_variable _turn;
  std::string _text;
  bool _saved = true;   ///< `_text` is on disk
  bool _asked = false;  ///< the writer has something to do
  bool _writing = false;
  bool _ending = false;
  std::atomic<bool> _refused = false;
  std::thread _writer;
};

}  // namespace engine
