#pragma once
#include "engine/async/task.hpp"
#include "engine/async/token.hpp"
#include "engine/loop/main_queue.hpp"

namespace engine {

using WebFields = std::vector<std::pair<std::string, std::string>>;

struct WebRequest {
  std::string address;
  std::string method = "GET";
  WebFields headers;
  std::string body;
  double timeLimit = 30;  ///< seconds
};

struct WebResponse {
  int status = 0;
  std::string body;
};

/// No answer (status 0), or an answer with an error status, whose body the text includes.
class WebError : public std::runtime_error {
 public:
  WebError(const std::string& text, int status) : std::runtime_error(text), status(status) {}
  int status;
};

/// Requests over HTTP(S), done by other threads; the answers arrive on the main loop.
class Web {
 public:
  explicit Web(MainQueue& mainQueue);
  ~Web();

  /// Throws `WebError`. A token that fires ends the request.
  Task<WebResponse> Send(WebRequest request, Token token = {});

  /// Sees and may change every request before it leaves, for example to sign it.
  std::function<void(WebRequest&)> onSend;

 private:
  struct Worker;
  std::unique_ptr<Worker> _worker;
};

/// Is this device connected to any network?
bool IsNetworkReachable();

/// `name=value&…` with everything unusual as %XX, blanks too.
std::string EncodeForm(const WebFields& fields);

/// Opens a web or mail address with the player's own program; false when there is none.
bool OpenAddress(const std::string& address);

}  // namespace engine
