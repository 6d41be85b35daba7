#include "services/identity/local_identity.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"

namespace services {

engine::Task<std::string> LocalIdentity::GetToken() {
  const auto settings = _world.GetSettings().identity;
  co_await engine::DelayReal(settings.delay);
  if (!_world.HasAnswer(settings.fails)) throw std::runtime_error("No installation token");
  co_return engine::ToHex(engine::RandomBytes(16));
}

}  // namespace services
