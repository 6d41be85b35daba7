#include <gtest/gtest.h>

#include "engine/net/web.hpp"
#include "game/core/network/net_checker_async.hpp"
#include "services/time/time_server.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/captured_log.hpp"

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
