#include <gtest/gtest.h>

#include "engine/async/timers.hpp"
#include "engine/net/web.hpp"
#include "game/core/network/net_checker_async.hpp"
#include "services/time/time_server.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/local_server.hpp"

namespace game::core {
namespace {

/// Somewhere on the way somebody answers after a second, or nobody.
struct TestNetwork final : Implements<ITimeServer> {
  Task<std::string> Fetch(Token) override {
    co_await DelayReal(answer == "silence" ? 1000 : 1);
    if (answer.empty()) throw WebError("Couldn't connect to server");
    co_return answer;
  }

  std::string answer;
  Scope scope;
};

TEST(NetChecker, TellsTheServerFromWhoeverElseAnswers) {
  CapturedLog log;
  TestNetwork network;
  NetCheckerAsync checker(network);
  std::string seen;
  const auto subscription = checker.IsConnected().Bind([&](bool isConnected) { seen += isConnected ? "on " : "off "; });
  EXPECT_EQ(checker.GetLastStatus().Get(), NetworkStatus::Pending);
  checker.Initialize();

  using enum NetworkStatus;
  const std::pair<std::string_view, NetworkStatus> cases[]{{"", NoConnection},
                                                           {R"({"timestamp":1700000000})", Connected},
                                                           {"<html>Welcome to our café</html>", WalledGarden},
                                                           {R"({"timestamp":1700000000})", Connected},
                                                           {"silence", NoConnection}};
  for (auto& [answer, status] : cases) {
    network.answer = answer;
    for (int second = 0; second < 36; ++second) StepFrame(1);
    EXPECT_EQ(checker.GetLastStatus().Get(), status) << answer;
  }
  EXPECT_EQ(seen, "off on off on off ");
}

TEST(NetChecker, CanAskForAnyPage) {
  using enum NetworkStatus;
  const std::tuple<NetCheckerRule, std::string, NetworkStatus> cases[]{
      {NetCheckerRule::kNoContent, "HTTP/1.1 204 No Content\r\nConnection: close\r\n\r\n", Connected},
      {NetCheckerRule::kNoContent, "HTTP/1.1 200 OK\r\nContent-Length: 5\r\nConnection: close\r\n\r\nLogin",
       WalledGarden},
      {NetCheckerRule::kConnectTest,
       "HTTP/1.1 200 OK\r\nContent-Length: 22\r\nConnection: close\r\n\r\nMicrosoft Connect Test", Connected},
      {NetCheckerRule::kHotspot, "nonsense", NoConnection},
  };
  for (auto& [rule, answer, status] : cases) {
    EXPECT_TRUE(rule.Target.starts_with("http:")) << "or no hotspot could answer in its place";
    CapturedLog log;
    LocalServer server(answer);
    MainQueue queue;
    Web web(queue);
    TestNetwork network;
    NetCheckerAsync checker(network);
    NetCheckerRule local = rule;
    local.Target = server.GetAddress();
    checker.SetRule(web, local);
    int results = 0, changes = 0;
    const auto onResult = checker.OnCheckFinished().Subscribe([&](NetworkStatus) { ++results; });
    const auto onChange = checker.GetLastStatus().Changed().Subscribe([&](NetworkStatus) { ++changes; });
    for (int check = 0; check < 2; ++check) {
      const Task<NetworkStatus> answered = checker.CheckConnectionAsync({});
      for (int i = 0; i < 500 && !answered.IsDone(); ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        queue.Drain();
        Pump();
      }
      EXPECT_EQ(answered.GetResult(), status) << answer;
    }
    EXPECT_EQ(results, 2);
    EXPECT_EQ(changes, 1);
  }
}

TEST(NetChecker, KeepsTheStatusWhenNobodyWaitsForTheAnswer) {
  TestNetwork network;
  NetCheckerAsync checker(network);
  TokenSource leaving;
  const Task<NetworkStatus> check = checker.CheckConnectionAsync(leaving.GetToken());
  leaving.Cancel();
  StepFrame();
  EXPECT_EQ(check.GetResult(), NetworkStatus::Pending);
}

}  // namespace
}  // namespace game::core
