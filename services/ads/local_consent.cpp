#include "services/ads/local_consent.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<bool> LocalConsent::Show() {
  const auto settings = _world.GetSettings().ads.consent;
  if (!settings.exists || settings.fails || _isOpen) {
    co_await engine::DelayReal(0);
    co_return false;
  }
  _isOpen = true;
  const std::optional<int> settled = settings.answer ? std::optional(*settings.answer ? 0 : 1) : std::nullopt;
  const int answer = co_await _world.Ask({.text = "device_consent", .answers = {"device_yes", "device_no"}}, settled);
  _isOpen = false;
  _world.Record("ads", "consent", engine::Json(answer == 0));
  _world.Save("consent", std::optional(answer == 0));
  _answer.Set(answer == 0);
  co_return true;
}

}  // namespace services
