#include "game/core/time/trusted_clock.hpp"

#include <charconv>

#include "engine/async/time.hpp"
#include "services/time/time_server.hpp"

namespace game::core {
namespace {

constexpr double kMaxSyncDifferenceSeconds = 1200;

/// Of `{"timestamp":1700000000}`, exactly.
DateTime ReadTime(std::string_view body) {
  constexpr std::string_view kBefore = R"({"timestamp":)";
  double seconds = 0;
  if (!body.starts_with(kBefore) || !body.ends_with('}')) throw std::runtime_error("no time from the server");
  body = body.substr(kBefore.size(), body.size() - kBefore.size() - 1);
  if (std::from_chars(body.data(), body.data() + body.size(), seconds).ptr != body.data() + body.size())
    throw std::runtime_error("no time from the server");
  return DateTime::FromUnixSeconds(0).AddSeconds(seconds);
}

}  // namespace

DateTime LocalTimeProvider::GetLocalTime() const {
  std::chrono::duration<double> sinceEpoch = std::chrono::system_clock::now().time_since_epoch();
  return DateTime::FromUnixSeconds(0).AddSeconds(sinceEpoch.count()).ToLocal();
}

DateTime TrustedClock::GetUtc() const { return _serverUtc.AddSeconds(Now().game - _receivedAt); }

bool TrustedClock::IsDesynchronized() const {
  if (!_serverUtc.IsSet()) return true;
  return std::abs((_device.GetLocalTime().ToUtc() - GetUtc()).TotalSeconds()) > kMaxSyncDifferenceSeconds;
}

Task<> TrustedClock::ForceSync(Token) { co_return; }

Task<SyncResult> TrustedClock::SynchronizeTimeAsync() {
  if (!IsDesynchronized()) co_return SyncResult::Success;
  TokenSource limit;
  limit.CancelAfter(1);
  try {
    auto body = co_await _server.Fetch(limit.GetToken()).Quiet(limit.GetToken());
    if (!body) co_return SyncResult::NetworkError;
    _serverUtc = ReadTime(*body);
    _receivedAt = Now().game;
    co_return SyncResult::Success;
  } catch (const std::exception&) {
    co_return SyncResult::Desynchronized;
  }
}

}  // namespace game::core
