/*
 * Answers a request with the error from the settings, and writes the player's choice to the log
 * without telling the caller.
 */
#include "services/review/local_review.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<ReviewRequest> LocalReview::Request() {
  // A copy, since the settings may be read anew during the delay.
  const auto settings = _world.GetSettings().review;
  co_await engine::DelayReal(settings.delay);
  co_return ReviewRequest{settings.error, "local"};
}

engine::Task<void> LocalReview::Launch(std::string) {
  const int answer =
      co_await _world.Ask({.text = "device_review", .answers = {"device_review_stars", "device_not_now"}});
  _world.Record("review", answer == 0 ? "5 stars" : "none");
}

}  // namespace services
