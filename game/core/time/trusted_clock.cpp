#include "game/core/time/trusted_clock.hpp"

#include "engine/async/timers.hpp"
#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/core/time/network_time_fetcher.hpp"

namespace game::core {

constexpr std::string_view kDeviceClock = "games.zelmor.device_clock";
constexpr double kRequestSeconds = 5;
constexpr double kAttemptSeconds = 1;
constexpr int kFirstPause = 5, kLongestPause = 30;
/// By how much answers vary with the network.
constexpr double kJitterSeconds = 10;
constexpr double kWatchSeconds = 1, kSleepSeconds = 60;

void TrustedClock::Initialize() {
  _asking = AskUntilAnswered();
  _onFocus = _application.focusChanged.Subscribe([this](bool hasFocus) {
    Distrust();
    if (hasFocus) _asking = AskUntilAnswered();
  });
  // A laptop that is closed and opened again takes no focus away.
  _watch = Every(kWatchSeconds, kWatchSeconds, [this] {
    if (!_isFresh || !HasSlept()) return;
    Distrust();
    _asking = AskUntilAnswered();
  });
}

void TrustedClock::Distrust() {
  _requestEnd.Cancel();
  _request = _asking = {};
  _isFresh = false;
}

bool TrustedClock::HasSlept() const {
  return std::abs((_device.GetUtcTime() - GetUtcTime() - _deviceAhead).TotalSeconds()) > kSleepSeconds;
}

bool TrustedClock::IsDesynchronized() const {
  if (!_serverTime.IsSet()) return true;
  const DateTime local = _device.GetUtcTime(), trusted = GetUtcTime();
  _log.Debug("is desync {0} - {1} = {2}", local, trusted, local - trusted);
  return std::abs((local - trusted).TotalSeconds()) > kMaxSyncDifferenceSeconds;
}

Task<> TrustedClock::ForceSync(Token token) { co_await Ask().Quiet(token); }

Task<bool> TrustedClock::SynchronizeTimeAsync() {
  if (_isFresh || !IsDesynchronized()) co_return true;
  TokenSource limit;
  limit.CancelAfter(kAttemptSeconds);
  co_await Ask().Quiet(limit.GetToken());  // the request itself goes on, for the next attempt
  co_return _isFresh;
}

Task<> TrustedClock::AskUntilAnswered() {
  for (int pause = kFirstPause; !_isFresh; pause = std::min(pause + 1, kLongestPause)) {
    co_await Ask();
    if (!_isFresh) co_await Delay(pause);
  }
}

Task<> TrustedClock::Ask() {
  if (_request.IsDone()) _request = Fetch();
  return _request;
}

Task<> TrustedClock::Fetch() {
  _requestEnd = TokenSource();
  _requestEnd.CancelAfter(kRequestSeconds);
  const Token end = _requestEnd.GetToken();
  try {
    if (const auto time = co_await _fetcher.GetTime(end).Quiet(end)) Set(*time);
  } catch (const std::exception& error) {
    _log.Error("Error time parse {0}", error.what());
  }
}

void TrustedClock::Set(DateTime serverTime) {
  _isFresh = true;
  _deviceAhead = _device.GetUtcTime() - serverTime;
  // Never back by a little: no day may begin twice.
  const double step = (serverTime - GetUtcTime()).TotalSeconds();
  if (step >= 0 || step <= -kJitterSeconds) {
    _serverTime = serverTime;
    _receivedAt = Now().unscaled;
  }
  _isCertain.Set(IsConfirmed(serverTime));
}

bool TrustedClock::IsConfirmed(DateTime serverTime) {
  auto clock = _preferences.GetRecord<DeviceClockRecord>(kDeviceClock);
  const double daysAhead = _deviceAhead.TotalDays();
  bool isConfirmed = std::abs(daysAhead) <= 1 || std::abs(daysAhead - clock.DaysAhead) <= 1;
  if (!isConfirmed) {
    if (!clock.Doubted.IsSet() || serverTime < clock.Doubted) clock.Doubted = serverTime;
    isConfirmed = serverTime >= clock.Doubted.AddDays(1);
  }
  if (isConfirmed) clock = {.DaysAhead = int(std::round(daysAhead))};
  _preferences.SetRecord(kDeviceClock, clock);
  return isConfirmed;
}

}  // namespace game::core
