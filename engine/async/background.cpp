#include "engine/async/background.hpp"

#include <future>

#include "engine/async/waits.hpp"

namespace engine {

Task<> InBackground(std::function<void()> work) {
  auto done = std::async(std::launch::async, std::move(work));
  co_await Until([&done] { return done.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
  done.get();
}

}  // namespace engine
