#include "engine/loop/main_queue.hpp"

#include "engine/log/logger.hpp"

namespace engine {

void MainQueue::Post(std::function<void()> work) {
  std::lock_guard lock(_mutex);
  _posted.push_back(std::move(work));
}

void MainQueue::Drain() {
  std::vector<std::function<void()>> posted;
  {
    std::lock_guard lock(_mutex);
    posted.swap(_posted);
  }
  for (const auto& work : posted) {
    try {
      work();
    } catch (...) {
      LogException(std::current_exception(), "Posted work");
    }
  }
}

}  // namespace engine
