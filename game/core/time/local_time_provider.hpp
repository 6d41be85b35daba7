#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"

namespace services {
class IDevice;
}

namespace game::core {

/// Looks at the device's clock once a frame.
class LocalTimeProvider final : public Implements<ILocalTimeProvider> {
 public:
  explicit LocalTimeProvider(IDevice& device) : _device(device) {}
  DateTime GetUtcTime() const override;

 private:
  IDevice& _device;
  mutable DateTime _utcTime;
  /// When it was read, in real time.
  mutable double _readAt = -1;
};

}  // namespace game::core
