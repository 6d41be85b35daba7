#include "services/ads/local_consent.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<bool> LocalConsent::Show() {
  if (!IsAvailable() || _isOpen) {
    co_await engine::DelayReal(0);
    co_return false;
  }
  _isOpen = true;
  const int answer = co_await _world.Ask({.text = "device_consent", .answers = {"device_yes", "device_no"}});
  _isOpen = false;
  _world.Record("ads", "consent", engine::Json(answer == 0));
  co_return true;
}

}  // namespace services
