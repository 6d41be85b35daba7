#include "game/core/network/net_checker_async.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/web.hpp"
#include "services/time/time_server.hpp"

namespace game::core {

constexpr double kPause = 3;
constexpr double kPatience = 30;

const NetCheckerRule NetCheckerRule::kHotspot{"http://captive.apple.com/hotspot-detect.html", 200,
                                              "<HTML><HEAD><TITLE>Success</TITLE></HEAD><BODY>Success</BODY></HTML>\n"};
const NetCheckerRule NetCheckerRule::kNoContent{"http://connectivitycheck.gstatic.com/generate_204", 204, ""};
const NetCheckerRule NetCheckerRule::kConnectTest{"http://www.msftconnecttest.com/connecttest.txt", 200,
                                                  "Microsoft Connect Test"};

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
    _checkFinished.Emit(status);
  }
  co_return _lastStatus.Get();
}

Task<NetworkStatus> NetCheckerAsync::Ask(Token end) {
  try {
    if (_web) co_return co_await AskForPage(end);
    const auto answer = co_await _server.Fetch(end).Quiet(end);
    if (!answer) co_return NetworkStatus::NoConnection;
    co_return answer->find("timestamp") == std::string::npos ? NetworkStatus::WalledGarden : NetworkStatus::Connected;
  } catch (const std::exception& error) {
    _log.Debug("{0}", error.what());
    co_return NetworkStatus::NoConnection;
  }
}

Task<NetworkStatus> NetCheckerAsync::AskForPage(Token end) {
  const auto answer = co_await _web->Send({.address = _rule.Target}, end).Quiet(end);
  if (!answer) co_return NetworkStatus::NoConnection;
  const bool isAsExpected = answer->status == _rule.ExpectedHttpCode && answer->body == _rule.ExpectedContent;
  co_return isAsExpected ? NetworkStatus::Connected : NetworkStatus::WalledGarden;
}

}  // namespace game::core
