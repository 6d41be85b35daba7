#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/time/time_sync.hpp"

namespace services {
class ITimeServer;
}

namespace game::core {

class LocalTimeProvider final : public Implements<ILocalTimeProvider> {
 public:
  DateTime GetLocalTime() const override;
};

/// The last time that the server told, plus the game time since then. It lags by the time for which the game was
/// suspended, until the next synchronisation.
class TrustedClock final : public Implements<IServerTimeProvider, ITimeSyncService> {
 public:
  TrustedClock(ITimeServer& server, ILocalTimeProvider& device) : _server(server), _device(device) {}

  DateTime GetServerTime() const override { return GetUtc().ToLocal(); }
  const Property<bool>& IsSynced() const override { return _isSynced; }
  Task<> ForceSync(Token token) override;

  /// No server time yet, or the device's clock is far from it.
  bool IsDesynchronized() const;
  Task<SyncResult> SynchronizeTimeAsync() override;

 private:
  DateTime GetUtc() const;

  ITimeServer& _server;
  ILocalTimeProvider& _device;
  DateTime _serverUtc;
  /// The game time when it came.
  double _receivedAt = 0;
  Property<bool> _isSynced{true};

 public:
  Scope scope;
};

}  // namespace game::core
