#pragma once
#include "engine/async/task.hpp"
#include "engine/async/token.hpp"
#include "engine/net/web.hpp"

namespace services {

enum class DownloadError {
  RequestAborted,
  FailedToReceiveData,
  NoInternetConnection,
  UnableToWriteData,
  OutOfMemory,
  Other
};
BOOST_DESCRIBE_ENUM(DownloadError, RequestAborted, FailedToReceiveData, NoInternetConnection, UnableToWriteData,
                    OutOfMemory, Other)

class DownloadFailed : public std::runtime_error {
 public:
  DownloadFailed(DownloadError error, const std::string& text) : std::runtime_error(text), error(error) {}
  DownloadError error;
};

/// Files that are fetched when they are needed.
class IContentServer {
 public:
  virtual ~IContentServer() = default;

  /// Bytes of a file; nothing when the server doesn't know it or can't be reached.
  virtual engine::Task<std::optional<int64_t>> GetSize(std::string address) = 0;
  /// The whole file. `onProgress` hears the bytes received so far. Throws `DownloadFailed`.
  virtual engine::Task<std::string> Download(std::string address, std::function<void(int64_t)> onProgress = {},
                                             engine::Token token = {}) = 0;
  /// Sees every request before it leaves, to sign it.
  virtual void SetRequestHook(std::function<void(engine::WebRequest&)> hook) = 0;
};

}  // namespace services
