#include "services/uploads/local_uploads.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<void> LocalUploads::Upload(std::string key, std::string text) {
  const auto settings = _world.GetSettings().uploads;
  co_await engine::DelayReal(settings.delay);
  if (!_world.HasAnswer(settings.fails)) throw std::runtime_error("the storage doesn't answer");
  _world.GetData().Write(GetLink(key), text);
}

}  // namespace services
