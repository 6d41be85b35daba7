#include "services/review/local_review.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<ReviewRequest> LocalReview::Request() {
  const auto settings = _world.GetSettings().review;
  co_await engine::DelayReal(settings.delay);
  co_return ReviewRequest{settings.error, "local"};
}

engine::Task<void> LocalReview::Launch(std::string) {
  const int answer = co_await _world.Ask("How do you like the game?", {"5 stars", "Not now"}, 0, 0);
  _world.Record("review", answer == 0 ? "5 stars" : "none");
}

}  // namespace services
