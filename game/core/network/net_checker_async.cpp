#include "game/core/network/net_checker_async.hpp"

#include "engine/async/waits.hpp"
#include "services/time/time_server.hpp"

namespace game::core {

constexpr double kPause = 3;
constexpr double kPatience = 30;

void NetCheckerAsync::Initialize() {
  scope.Start([this] { return CheckAgainAndAgain(); });
}

Task<> NetCheckerAsync::CheckAgainAndAgain() {
  for (;; co_await DelayReal(kPause)) co_await CheckConnectionAsync({});
}

Task<NetworkStatus> NetCheckerAsync::CheckConnectionAsync(Token token) {
  TokenSource end(token);
  end.CancelAfter(kPatience);
  const NetworkStatus status = co_await Ask(end.GetToken());
  if (!token.IsFired()) {
    _lastStatus.Set(status);
    _isConnected.Set(status == NetworkStatus::Connected);
  }
  co_return _lastStatus.Get();
}

Task<NetworkStatus> NetCheckerAsync::Ask(Token end) {
  try {
    const auto answer = co_await _server.Fetch(end).Quiet(end);
    if (!answer) co_return NetworkStatus::NoConnection;
    co_return answer->find("timestamp") == std::string::npos ? NetworkStatus::WalledGarden : NetworkStatus::Connected;
  } catch (const std::exception& error) {
    _log.Debug("{0}", error.what());
    co_return NetworkStatus::NoConnection;
  }
}

}  // namespace game::core
