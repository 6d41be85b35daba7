#include "engine/async/background.hpp"

#include <future>

#include "engine/async/waits.hpp"

namespace engine {

namespace {

std::atomic<int> running = 0;

}  // namespace

Task<> InBackground(std::function<void()> work) {
  ++running;
  const auto isOver = std::make_shared<std::atomic<bool>>(false);
  auto done = std::async(std::launch::async, [isOver, work = std::move(work)] {
    struct Guard {
      ~Guard() {
        isOver = true;  // its thread may take longer to end, and whoever waits for the work mustn't miss it
        --running;
        running.notify_all();
      }
      std::atomic<bool>& isOver;
    } guard{*isOver};
    work();
  });
  co_await Until([&isOver] { return isOver->load(); });
  done.get();
}

void WaitForBackground() {
  for (int count; (count = running) > 0;) running.wait(count);
}

}  // namespace engine
