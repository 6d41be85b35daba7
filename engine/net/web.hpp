#pragma once
#include "engine/async/task.hpp"
#include "engine/loop/main_queue.hpp"

namespace engine {

using WebFields = std::vector<std::pair<std::string, std::string>>;

struct WebRequest {
  std::string address;
  std::string method = "GET";
  WebFields headers;
  std::string body;
  double timeLimit = 30;  ///< seconds
  bool asksFirst = true;  ///< whether the server takes a large body, before it is sent
  /// May last as long as anything comes within the time limit; and what came before it broke off is an answer.
  bool isDownload = false;
  size_t maxBytes = 1 << 20;                    ///< of the answer; no more is read, whatever the server sends
  std::function<void(size_t)> onProgress = {};  ///< hears in each frame how much of it has come
};

struct WebResponse {
  int status = 0;
  std::string body;
};

/// No answer (status 0), or an answer with an error status, whose body the text includes.
class WebError : public std::runtime_error {
 public:
  explicit WebError(const std::string& text, int status = 0, int reason = 0)
      : std::runtime_error(text), status(status), reason(reason) {}
  int status;
  int reason;  ///< libcurl's code, when there was no answer
};

/// Requests over HTTP(S), done by a thread of their own; the answers arrive on the main loop.
class Web {
 public:
  explicit Web(MainQueue& mainQueue);
  ~Web();

  /// Throws `WebError`. A token that fires ends the request, as does dropping the task.
  Task<WebResponse> Send(WebRequest request, Token token = {});

  /// Sees and may change every request before it leaves, for example to sign it.
  std::function<void(WebRequest&)> onSend;

 private:
  class Client;
  std::unique_ptr<Client> _client;

 public:
  Scope scope;
};

/// Is this device connected to any network?
bool IsNetworkReachable();

/// `name=value&…` with everything unusual as %XX, blanks too.
std::string EncodeForm(const WebFields& fields);

/// Opens a web or mail address with the player's own program; false when that can't be.
bool OpenAddress(const std::string& address);

}  // namespace engine
