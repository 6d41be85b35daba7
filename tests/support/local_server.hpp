#pragma once
#include <arpa/inet.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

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
