#include "engine/async/token.hpp"

#include "engine/async/waits.hpp"

namespace engine {

void TokenSource::CancelAfter(double seconds) {
  auto fireLater = [](Token::Core* core, double seconds) -> Task<> {
    co_await DelayReal(seconds);
    core->Fire();
  };
  _token._core->timeout = Subscription::Holding(fireLater(_token._core.get(), seconds));
}

}  // namespace engine
