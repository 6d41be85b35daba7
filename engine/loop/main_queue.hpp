#pragma once
#include <mutex>

namespace engine {

/// Work that other threads hand to the main loop, which runs it at the start of a frame in the order of posting.
class MainQueue {
 public:
  void Post(std::function<void()> work);
  /// Runs what was posted before the call; an error in one piece is logged and the others run.
  void Drain();

 private:
  std::mutex _mutex;
  std::vector<std::function<void()>> _posted;
};

}  // namespace engine
