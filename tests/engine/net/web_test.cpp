#include "engine/net/web.hpp"

#include <gtest/gtest.h>
#include <set>

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "tests/support/local_server.hpp"

using namespace engine;

namespace {

/// Runs the main loop until the task ends.
template <class T>
T Finish(MainQueue& queue, const Task<T>& task) {
  for (int i = 0; i < 500 && !task.IsDone(); ++i) {
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
    queue.Drain();
    EmitEveryFrame();
    Pump();
  }
  return task.GetResult();
}

constexpr const char* ok =
    "HTTP/1.1 200 OK\r\nContent-Length: 24\r\nConnection: close\r\n\r\n{\"timestamp\":1700000000}";

}  // namespace

TEST(Web, SendsAndReceives) {
  LocalServer server(ok);
  MainQueue queue;
  Web web(queue);
  web.onSend = [](WebRequest& request) { request.headers.emplace_back("Signature", "s1"); };
  const auto got = web.Send({.address = server.GetAddress()});
  EXPECT_FALSE(got.IsDone());
  EXPECT_EQ(Finish(queue, got).body, "{\"timestamp\":1700000000}");
  EXPECT_TRUE(server.request.starts_with("GET /time?x=1 HTTP/1.1\r\n"));
  EXPECT_NE(server.request.find("\r\nSignature: s1\r\n"), std::string::npos);

  const std::string body("a\0b", 3);
  Finish(queue, web.Send({.address = server.GetAddress(), .method = "PUT", .body = body}));
  EXPECT_TRUE(server.request.starts_with("PUT ")) << server.request;
  EXPECT_TRUE(server.request.ends_with("\r\n\r\n" + body));
}

TEST(Web, SendsLargeBodiesUnaskedIfToldTo) {
  LocalServer server(ok);
  MainQueue queue;
  Web web(queue);
  try {
    Finish(queue, web.Send({.address = server.GetAddress(),
                            .method = "PUT",
                            .body = std::string(2'000'000, 'x'),
                            .asksFirst = false}));
  } catch (const WebError&) {  // the server hangs up early
  }
  EXPECT_TRUE(server.request.starts_with("PUT "));
  EXPECT_EQ(server.request.find("Expect"), std::string::npos);
}

TEST(Web, ErrorsSayWhatTheServerSaid) {
  LocalServer server("HTTP/1.1 403 Forbidden\r\nContent-Length: 9\r\nConnection: close\r\n\r\nwrong key");
  MainQueue queue;
  Web web(queue);
  try {
    Finish(queue, web.Send({.address = server.GetAddress()}));
    FAIL();
  } catch (const WebError& error) {
    EXPECT_EQ(error.status, 403);
    EXPECT_STREQ(error.what(), "403 wrong key");
  }
  for (const char* address : {"http://127.0.0.1:1/", "file:///etc/passwd", "nonsense://x", ""})
    EXPECT_THROW(Finish(queue, web.Send({.address = address})), WebError) << address;
}

TEST(Web, EndsWhenToldTo) {
  LocalServer silent("");
  MainQueue queue;
  Web web(queue);
  EXPECT_THROW(Finish(queue, web.Send({.address = silent.GetAddress(), .timeLimit = 0.1})), WebError);

  TokenSource source;
  const auto cancelled = web.Send({.address = silent.GetAddress()}, source.GetToken());
  source.Cancel();
  EXPECT_THROW(Finish(queue, cancelled), Cancelled);

  const auto leftOver = web.Send({.address = silent.GetAddress()});  // outlives its web
}

TEST(Web, KeepsWhatCameOfADownload) {
  const std::string cut = "HTTP/1.1 206 Partial Content\r\nContent-Length: 9\r\nConnection: close\r\n\r\nabc",
                    endless = "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n" + std::string(5'000'000, 'x');
  MainQueue queue;
  Web web(queue);
  const std::string head = "HTTP/1.1 200 OK\r\nContent-Length: 200\r\n\r\n", body(200, 'x');
  LocalServer breaksOff(cut), neverEnds(endless), slow(head + body, 48, std::chrono::milliseconds(600));
  EXPECT_THROW(Finish(queue, web.Send({.address = breaksOff.GetAddress()})), WebError);
  EXPECT_EQ(Finish(queue, web.Send({.address = breaksOff.GetAddress(), .isDownload = true})).body, "abc");
  EXPECT_EQ(Finish(queue, web.Send({.address = neverEnds.GetAddress(), .isDownload = true, .maxBytes = 7})).body,
            "xxxxxxx");
  EXPECT_THROW(Finish(queue, web.Send({.address = neverEnds.GetAddress()})), WebError)
      << "a server can't fill the device's memory";
  std::set<size_t> progress;
  EXPECT_EQ(Finish(queue, web.Send({.address = slow.GetAddress(),
                                    .timeLimit = 3,
                                    .isDownload = true,
                                    .onProgress = [&](size_t received) { progress.insert(received); }}))
                .body,
            body)
      << "it takes longer than the limit, but never stops";
  EXPECT_GE(progress.size(), 4) << "whoever waits sees it come";
}

TEST(Web, EncodesForms) {
  EXPECT_EQ(EncodeForm({{"subject", "Help me & co"}, {"x", "ä="}}), "subject=Help%20me%20%26%20co&x=%C3%A4%3D");
  EXPECT_FALSE(OpenAddress("file:///etc/passwd"));
  EXPECT_FALSE(OpenAddress("--help"));
}
