#include "engine/async/token.hpp"

#include "engine/async/waits.hpp"

namespace engine {

void Token::Add(Subscription subscription) const {
  if (_core) {
    _core->subscriptions.Add(std::move(subscription));
  } else {
    ProgramScope().Add(std::move(subscription));
  }
}

void Token::Core::Fire() {
  if (std::exchange(fired, true)) return;
  auto alive = shared_from_this();
  subscriptions.Dispose();
  signal.Emit();
}

void TokenSource::CancelAfter(double seconds) {
  auto fireLater = [](Token::Core* core, double seconds) -> Task<> {
    co_await DelayReal(seconds);
    core->Fire();
  };
  _token._core->timeout = Subscription::Holding(fireLater(_token._core.get(), seconds));
}

}  // namespace engine
