#include "services/asset_delivery/local_asset_delivery.hpp"

#include "engine/async/waits.hpp"

namespace services {

constexpr std::string_view kRecord = "installed_packs";

LocalAssetDelivery::LocalAssetDelivery(LocalWorld& world, std::filesystem::path folder)
    : _world(world), _folder(std::move(folder)), _installed(world.Load<std::vector<std::string>>(kRecord)) {}

std::optional<std::filesystem::path> LocalAssetDelivery::Find(const std::string& pack) const {
  return std::ranges::count(_installed, pack) > 0 ? std::optional(_folder / pack) : std::nullopt;
}

engine::Task<> LocalAssetDelivery::Fetch(std::string pack, std::function<void(int64_t)> onProgress) {
  int64_t size = 0;
  for (const auto& file : std::filesystem::recursive_directory_iterator(_folder / pack))
    if (file.is_regular_file()) size += int64_t(file.file_size());
  const double start = engine::Now().real;
  for (int64_t received = 0; received < size;) {
    co_await engine::NextFrame();
    if (!_world.HasAnswer()) throw DownloadFailed(DownloadError::NoInternetConnection, "Offline: " + pack);
    const double sent = (engine::Now().real - start) * _world.GetSettings().contentServer.bytesPerSecond;
    received = std::min(int64_t(sent), size);
    if (onProgress) onProgress(received);
  }
  _installed.push_back(pack);
  _world.Save(kRecord, _installed);
}

}  // namespace services
