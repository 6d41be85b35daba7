#pragma once
#include "engine/async/waits.hpp"
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/time/time_sync.hpp"
#include "services/device/device.hpp"

namespace engine {
class Application;
class Preferences;
}  // namespace engine

namespace game::core {

class NetworkTimeFetcher;

/// What is remembered of the device's clock, over restarts.
struct DeviceClockRecord {
  int DaysAhead = 0;
  /// The first answer of the server that didn't agree with that; not set while all do.
  DateTime Doubted;
  BOOST_DESCRIBE_CLASS(DeviceClockRecord, (), (DaysAhead, Doubted), (), ())
};

/// What the time server said last, plus the time that the game has run since. It asks the server at the start, whenever
/// the player comes back, and when the machine seems to have slept: until then it lags by the time away.
class TrustedClock final : public Implements<IServerTimeProvider, ITimeSyncService, engine::IInitializable> {
 public:
  TrustedClock(NetworkTimeFetcher& fetcher, IDevice& device, Application& application, Preferences& preferences)
      : _fetcher(fetcher), _device(device), _application(application), _preferences(preferences) {}

  void Initialize() override;

  DateTime GetUtcTime() const override { return _serverTime.AddSeconds(Now().unscaled - _receivedAt); }
  const Property<bool>& IsSynced() const override { return _isSynced; }
  const Property<bool>& IsCertain() const override { return _isCertain; }
  Task<> ForceSync(Token token) override;
  Task<bool> SynchronizeTimeAsync() override;

 private:
  void Distrust();
  /// By the device's clock more time has passed than the game has run, or less.
  bool HasSlept() const;
  /// No server time yet, or the device's clock is far from it.
  bool IsDesynchronized() const;
  Task<> AskUntilAnswered();
  /// Starts a request, unless one is running.
  Task<> Ask();
  Task<> Fetch();
  void Set(DateTime serverTime);
  /// By the device's clock, to a day. Where that disagrees, by another answer of the server, a day or more later.
  bool IsConfirmed(DateTime serverTime);

  NetworkTimeFetcher& _fetcher;
  IDevice& _device;
  Application& _application;
  Preferences& _preferences;
  Logger _log{"TrustedClock"};

  DateTime _serverTime;
  /// When it came, in unscaled game time.
  double _receivedAt = 0;
  /// By how much the device's clock was ahead of it then.
  TimeSpan _deviceAhead;
  /// It came after the player did.
  bool _isFresh = false;
  Property<bool> _isSynced{true}, _isCertain;
  Task<> _request, _asking;
  TokenSource _requestEnd;
  Subscription _onFocus, _watch;

 public:
  Scope scope;
};

}  // namespace game::core
