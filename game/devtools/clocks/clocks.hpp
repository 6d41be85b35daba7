#pragma once
#include "engine/container/parameters.hpp"
#include "game/core/api/clocks.hpp"
#include "game/devtools/developers.hpp"

namespace engine {
class Application;
}
namespace services {
class IDevice;
}

namespace game::devtools {

/// Lets developers shift the trusted clock.
class ServerTimeProviderDevDecorator final : public Implements<core::IServerTimeProvider> {
 public:
  ServerTimeProviderDevDecorator(Inner<core::IServerTimeProvider> clock, Developers& developers, IDevice& device);

  DateTime GetUtcTime() const override;
  const Property<bool>& IsSynced() const override { return _isSynced; }
  const Property<bool>& IsCertain() const override { return _clock->IsCertain(); }
  Task<> ForceSync(Token token) override { return _clock->ForceSync(token); }

 private:
  /// Whoever waits for the clock looks at it anew.
  void Pulse();

  Inner<core::IServerTimeProvider> _clock;
  const DateTimeOffset& _offset;
  IDevice& _device;
  Property<bool> _isSynced{true};
  Bag _changes;
};

/// The same for the device's clock. A shift of it looks like a return to the game after so much time.
class LocalTimerProviderDevDecorator final : public Implements<core::ILocalTimeProvider> {
 public:
  LocalTimerProviderDevDecorator(Inner<core::ILocalTimeProvider> clock, Developers& developers,
                                 Application& application);

  DateTime GetUtcTime() const override;

 private:
  Inner<core::ILocalTimeProvider> _clock;
  const DateTimeOffset& _offset;
  Bag _changes;
};

}  // namespace game::devtools
