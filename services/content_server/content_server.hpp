#pragma once
#include "engine/async/task.hpp"
#include "engine/async/token.hpp"
#include "engine/net/web.hpp"
#include "services/content_server/download_error.hpp"

namespace services {

/// Part of a file; without `count`, all that follows.
struct ByteRange {
  int64_t from = 0;
  std::optional<int64_t> count;
};

/// Files that are fetched when they are needed.
class IContentServer {
 public:
  virtual ~IContentServer() = default;

  /// `onProgress` hears the bytes received so far. Throws `DownloadFailed`.
  virtual engine::Task<std::string> Download(std::string address, ByteRange range = {},
                                             std::function<void(int64_t)> onProgress = {},
                                             engine::Token token = {}) = 0;
  /// Sees every request before it leaves, to sign it.
  virtual void SetRequestHook(std::function<void(engine::WebRequest&)> hook) = 0;
};

}  // namespace services
