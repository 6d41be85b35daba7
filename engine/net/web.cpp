#include "engine/net/web.hpp"

#include <curl/curl.h>
#include <ifaddrs.h>
#include <net/if.h>
#include <spawn.h>
#include <sys/wait.h>
#include <thread>

#include "engine/async/timers.hpp"

namespace engine {
namespace {

/// One request on its way. The main loop prepares it, then it belongs to the client's thread.
struct Transfer {
  explicit Transfer(const WebRequest& request);
  ~Transfer() {
    curl_easy_cleanup(handle);
    curl_slist_free_all(headers);
  }
  Transfer(const Transfer&) = delete;
  Transfer& operator=(const Transfer&) = delete;

  /// Taking less than there is ends the transfer.
  static size_t Receive(char* bytes, size_t size, size_t count, void* transfer) {
    auto& self = *static_cast<Transfer*>(transfer);
    const size_t taken = std::min(size * count, self.maxBytes - self.response.body.size());
    self.response.body.append(bytes, taken);
    self.received = self.response.body.size();
    return taken;
  }
  bool IsAnswered() const {
    return result == CURLE_OK || (isDownload && response.status / 100 == 2 && !response.body.empty());
  }

  CURL* handle = curl_easy_init();
  curl_slist* headers = nullptr;
  const bool isDownload;
  const size_t maxBytes;
  WebResponse response;
  std::atomic<size_t> received = 0;  ///< for the main loop
  CURLcode result = CURLE_OK;
  std::weak_ptr<Completion<WebResponse>> completion;
};

Transfer::Transfer(const WebRequest& request) : isDownload(request.isDownload), maxBytes(request.maxBytes) {
  for (const auto& [name, value] : request.headers)
    headers = curl_slist_append(headers, fmt::format("{}: {}", name, value).c_str());
  if (!request.asksFirst) headers = curl_slist_append(headers, "Expect:");
  curl_easy_setopt(handle, CURLOPT_URL, request.address.c_str());
  curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
  // What was asked safely is never answered in the clear.
  if (request.address.starts_with("https:")) curl_easy_setopt(handle, CURLOPT_REDIR_PROTOCOLS_STR, "https");
  curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, 1L);
  curl_easy_setopt(handle, CURLOPT_MAXREDIRS, 5L);
  curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
  curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT_MS, long(request.timeLimit * 1000));
  if (request.isDownload) {
    curl_easy_setopt(handle, CURLOPT_LOW_SPEED_LIMIT, 1L);
    curl_easy_setopt(handle, CURLOPT_LOW_SPEED_TIME, long(std::ceil(request.timeLimit)));
  } else {
    curl_easy_setopt(handle, CURLOPT_TIMEOUT_MS, long(request.timeLimit * 1000));
  }
  if (request.method != "GET") {
    curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.body.size()));
    curl_easy_setopt(handle, CURLOPT_COPYPOSTFIELDS, request.body.c_str());
    curl_easy_setopt(handle, CURLOPT_CUSTOMREQUEST, request.method.c_str());
  }
  curl_easy_setopt(handle, CURLOPT_HTTPHEADER, headers);
  curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, &Receive);
  curl_easy_setopt(handle, CURLOPT_WRITEDATA, this);
}

void Answer(const Transfer& transfer) {
  const auto completion = transfer.completion.lock();
  if (!completion) return;
  const int status = transfer.response.status;
  if (!transfer.IsAnswered()) {
    completion->Fail(std::make_exception_ptr(WebError(curl_easy_strerror(transfer.result), 0, transfer.result)));
  } else if (status >= 400) {
    completion->Fail(std::make_exception_ptr(WebError(fmt::format("{} {}", status, transfer.response.body), status)));
  } else {
    completion->Set(transfer.response);
  }
}

}  // namespace

class Web::Client {
 public:
  explicit Client(MainQueue& mainQueue) : _mainQueue(mainQueue), _thread([this] { Run(); }) {}
  ~Client() {
    _ending = true;
    curl_multi_wakeup(_multi);
    _thread.join();
    for (const auto& [handle, transfer] : _running) curl_multi_remove_handle(_multi, handle);
    curl_multi_cleanup(_multi);
  }

  void Start(std::shared_ptr<Transfer> transfer) {
    _orders.Post([this, transfer] {
      curl_multi_add_handle(_multi, transfer->handle);
      _running.emplace(transfer->handle, transfer);
    });
    curl_multi_wakeup(_multi);
  }
  /// Harmless when it has ended already.
  void Stop(std::shared_ptr<Transfer> transfer) {
    _orders.Post([this, transfer] { Take(transfer->handle); });
    curl_multi_wakeup(_multi);
  }

 private:
  void Run() {
    while (!_ending) {
      _orders.Drain();
      int count = 0;
      curl_multi_perform(_multi, &count);
      while (const CURLMsg* message = curl_multi_info_read(_multi, &count)) {
        const CURLcode result = message->data.result;
        if (const auto transfer = Take(message->easy_handle)) Finish(transfer, result);
      }
      curl_multi_poll(_multi, nullptr, 0, 1000, nullptr);
    }
  }

  std::shared_ptr<Transfer> Take(CURL* handle) {
    const auto found = _running.find(handle);
    if (found == _running.end()) return nullptr;
    curl_multi_remove_handle(_multi, handle);
    return _running.extract(found).mapped();
  }

  void Finish(std::shared_ptr<Transfer> transfer, CURLcode result) {
    long status = 0;
    curl_easy_getinfo(transfer->handle, CURLINFO_RESPONSE_CODE, &status);
    transfer->response.status = int(status);
    transfer->result = result;
    _mainQueue.Post([transfer] { Answer(*transfer); });
  }

  MainQueue& _mainQueue;
  MainQueue _orders;  ///< work for the thread
  CURLM* _multi = curl_multi_init();
  std::map<CURL*, std::shared_ptr<Transfer>> _running;  ///< of the thread
  std::atomic<bool> _ending = false;
  std::thread _thread;
};

Web::Web(MainQueue& mainQueue) : _client(std::make_unique<Client>(mainQueue)) {}
Web::~Web() = default;

Task<WebResponse> Web::Send(WebRequest request, Token token) {
  if (onSend) onSend(request);
  struct Guard {
    ~Guard() { client.Stop(transfer); }
    Client& client;
    std::shared_ptr<Transfer> transfer;
  } guard{*_client, std::make_shared<Transfer>(request)};
  const auto completion = std::make_shared<Completion<WebResponse>>();
  guard.transfer->completion = completion;
  Subscription telling;
  if (request.onProgress)
    telling =
        EveryFrame().Subscribe([&received = guard.transfer->received, tell = request.onProgress] { tell(received); });
  _client->Start(guard.transfer);
  co_return co_await completion->GetTask().With(token);
}

bool IsNetworkReachable() {
  ifaddrs* first = nullptr;
  if (getifaddrs(&first) != 0) return false;
  const std::unique_ptr<ifaddrs, decltype(&freeifaddrs)> owner(first, &freeifaddrs);
  for (const ifaddrs* entry = first; entry; entry = entry->ifa_next) {
    const bool isRunning = entry->ifa_flags & IFF_UP && entry->ifa_flags & IFF_RUNNING;
    if (isRunning && !(entry->ifa_flags & IFF_LOOPBACK) && entry->ifa_addr) return true;
  }
  return false;
}

std::string EncodeForm(const WebFields& fields) {
  const auto encode = [](const std::string& text) {
    const std::unique_ptr<char, decltype(&curl_free)> encoded(curl_easy_escape(nullptr, text.c_str(), int(text.size())),
                                                              &curl_free);
    return std::string(encoded.get());
  };
  std::string form;
  for (const auto& [name, value] : fields) {
    if (!form.empty()) form += '&';
    form += encode(name) + '=' + encode(value);
  }
  return form;
}

bool OpenAddress(const std::string& address) {
  const bool isAllowed =
      address.starts_with("https://") || address.starts_with("http://") || address.starts_with("mailto:");
  if (!isAllowed) return false;
  std::string program = "xdg-open", argument = address;
  char* const arguments[] = {program.data(), argument.data(), nullptr};
  pid_t child = 0;
  if (posix_spawnp(&child, "xdg-open", nullptr, nullptr, arguments, environ) != 0) return false;
  std::thread([child] { waitpid(child, nullptr, 0); }).detach();
  return true;
}

}  // namespace engine
