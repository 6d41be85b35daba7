#include "game/assets/bundles/delivered_bundles.hpp"

#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"
#include "services/asset_delivery/asset_delivery.hpp"

namespace game::assets {

PadFeatureFlag PadFeatureFlag::Read(const std::filesystem::path& contentFolder) {
  PadFeatureFlag flag;
  CallGuarded([&] {
    if (const auto text = Disk::Real().Read(contentFolder / "PadFeatureFlag.json")) ReadJson(flag, *text);
  });
  return flag;
}

DeliveredBundles::DeliveredBundles(World& world, IAssetDelivery& delivery) : _world(world), _delivery(delivery) {
  for (auto& bundle : ReadBundles(GetContentFolder())) {
    _entries[bundle.name].size = GetTotalSize(bundle);
    if (auto folder = delivery.Find(bundle.name)) Mount(world, *folder);
  }
}

std::int64_t DeliveredBundles::GetReceivedSize(const std::string& bundle) const {
  const Entry& entry = _entries.at(bundle);
  return _delivery.Find(bundle) ? entry.size : std::min(entry.arriving, entry.size - 1);
}

Task<> DeliveredBundles::Download(std::string bundle) {
  Entry& entry = _entries.at(bundle);
  if (entry.download.IsDone()) entry.download = Fetch(bundle);
  co_await entry.download;
}

Task<> DeliveredBundles::Fetch(std::string bundle) {
  if (_delivery.Find(bundle)) co_return;
  std::int64_t& arriving = _entries.at(bundle).arriving;
  arriving = 0;
  co_await _delivery.Fetch(bundle, [&arriving](std::int64_t received) { arriving = received; });
  Mount(_world, _delivery.Find(bundle).value());
}

}  // namespace game::assets
