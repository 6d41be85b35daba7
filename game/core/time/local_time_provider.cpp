#include "game/core/time/local_time_provider.hpp"

#include "engine/async/time.hpp"
#include "services/device/device.hpp"

namespace game::core {

DateTime LocalTimeProvider::GetUtcTime() const {
  if (std::exchange(_readAt, Now().real) != Now().real) _utcTime = _device.GetUtcTime();
  return _utcTime;
}

}  // namespace game::core
