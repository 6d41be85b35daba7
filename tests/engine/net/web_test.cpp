#include "engine/net/web.hpp"

#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

#include "engine/async/waits.hpp"

using namespace engine;

namespace {

/// Answers each request with a fixed text and keeps what was asked. Without a text it never answers.
class LocalServer {
 public:
  explicit LocalServer(std::string answer) : _answer(std::move(answer)) {
    sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
    socklen_t size = sizeof(address);
    bind(_socket, reinterpret_cast<sockaddr*>(&address), size);
    listen(_socket, 8);
    getsockname(_socket, reinterpret_cast<sockaddr*>(&address), &size);
    port = ntohs(address.sin_port);
    _thread = std::thread([this] { Serve(); });
  }
  ~LocalServer() {
    shutdown(_socket, SHUT_RDWR);
    _thread.join();
    close(_socket);
  }

  std::string GetAddress() const { return fmt::format("http://127.0.0.1:{}/time?x=1", port); }

  int port = 0;
  std::string request;  ///< read it after the answer

 private:
  void Serve() {
    for (int client; (client = accept(_socket, nullptr, nullptr)) >= 0; close(client)) {
      std::array<char, 4096> part;
      request.clear();
      while (request.find("\r\n\r\n") == std::string::npos ||
             request.ends_with("\r\n\r\n") == request.starts_with("PUT")) {
        const ssize_t count = read(client, part.data(), part.size());
        if (count <= 0) break;
        request.append(part.data(), size_t(count));
      }
      if (!_answer.empty() && write(client, _answer.data(), _answer.size()) < 0) return;
      if (_answer.empty()) read(client, part.data(), 1);  // until the other side hangs up
    }
  }

  std::string _answer;
  int _socket = socket(AF_INET, SOCK_STREAM, 0);
  std::thread _thread;
};

/// Runs the main loop until the task ends.
template <class T>
T Finish(MainQueue& queue, const Task<T>& task) {
  for (int i = 0; i < 500 && !task.IsDone(); ++i) {
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
    queue.Drain();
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

TEST(Web, EncodesForms) {
  EXPECT_EQ(EncodeForm({{"subject", "Help me & co"}, {"x", "ä="}}), "subject=Help%20me%20%26%20co&x=%C3%A4%3D");
  EXPECT_FALSE(OpenAddress("file:///etc/passwd"));
  EXPECT_FALSE(OpenAddress("--help"));
}
