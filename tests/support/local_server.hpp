#pragma once
#include <arpa/inet.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

/// Answers each request with a fixed text and keeps what was asked. Without a text it never answers.
class LocalServer {
 public:
  /// The answer comes in parts of so many bytes, with a pause before each.
  explicit LocalServer(std::string answer, size_t part = 1 << 20, std::chrono::milliseconds pause = {})
      : _answer(std::move(answer)), _part(part), _pause(pause) {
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
      for (size_t sent = 0; sent < _answer.size(); sent += _part) {
        std::this_thread::sleep_for(_pause);
        if (send(client, &_answer[sent], std::min(_part, _answer.size() - sent), MSG_NOSIGNAL) < 0) break;
      }
      if (_answer.empty()) read(client, part.data(), 1);  // until the other side hangs up
    }
  }

  std::string _answer;
  size_t _part;
  std::chrono::milliseconds _pause;
  int _socket = socket(AF_INET, SOCK_STREAM, 0);
  std::thread _thread;
};
