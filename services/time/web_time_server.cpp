#include "services/time/web_time_server.hpp"

namespace services {

engine::Task<std::string> WebTimeServer::Fetch(engine::Token token) {
  const std::string address = _world.GetSettings().time.address;
  if (address.empty()) co_return co_await _inner->Fetch(token);
  co_return (co_await _web.Send({.address = address}, token)).body;
}

}  // namespace services
