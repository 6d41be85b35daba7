#include "engine/async/background.hpp"

#include <future>

#include "engine/async/waits.hpp"

namespace engine {

namespace {

std::atomic<int> running = 0;

}  // namespace

Task<> InBackground(std::function<void()> work) {
  ++running;
  auto done = std::async(std::launch::async, [work = std::move(work)] {
    struct Guard {
      ~Guard() {
        --running;
        running.notify_all();
      }
    } guard;
    work();
  });
  co_await Until([&done] { return done.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
  done.get();
}

void WaitForBackground() {
  for (int count; (count = running) > 0;) running.wait(count);
}

}  // namespace engine
