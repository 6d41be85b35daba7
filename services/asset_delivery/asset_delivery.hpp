#pragma once
#include "engine/async/task.hpp"
#include "services/content_server/download_error.hpp"

namespace services {

/// Packs of content that the store installs with the game, or fetches later.
class IAssetDelivery {
 public:
  virtual ~IAssetDelivery() = default;
  /// The folder of a pack; nothing while it isn't on the device.
  virtual std::optional<std::filesystem::path> Find(const std::string& pack) const = 0;
  /// `onProgress` hears the bytes received so far. Throws `DownloadFailed`.
  virtual engine::Task<> Fetch(std::string pack, std::function<void(int64_t)> onProgress = {}) = 0;
};

}  // namespace services
