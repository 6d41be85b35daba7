#include "services/time/local_time_server.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/web.hpp"

namespace services {

engine::Task<std::string> LocalTimeServer::Fetch(engine::Token token) {
  const auto settings = _world.GetSettings().time;
  co_await engine::DelayReal(settings.delay).With(token);
  if (!_world.HasAnswer(settings.fails)) throw engine::WebError("The time server does not answer");
  co_return fmt::format(R"({{"timestamp":{}}})", _world.GetUtcNow().AddSeconds(settings.offset).ToUnixSeconds());
}

}  // namespace services
