#pragma once
#include "engine/assets/bundles.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace engine {
class World;
}

namespace game::assets {

/// The bundles of this build, wherever they come from.
struct IBundles {
  virtual ~IBundles() = default;
  /// In bytes.
  virtual std::int64_t GetSize(const std::string& bundle) const = 0;
  /// How much of it is on the device.
  virtual std::int64_t GetReceivedSize(const std::string& bundle) const = 0;
  /// Goes on where the last attempt ended. A second call joins the first. Throws `DownloadFailed`.
  virtual Task<> Download(std::string bundle) = 0;
};

std::int64_t GetTotalSize(const Bundle& bundle);
/// From now on the folder is read like the content of the build.
void Mount(World& world, const std::filesystem::path& folder);

}  // namespace game::assets
