#pragma once
#include "engine/container/implements.hpp"
#include "services/asset_delivery/asset_delivery.hpp"
#include "services/local/world.hpp"

namespace services {

/// Folders that count as installed once they were fetched, at the content server's speed.
class LocalAssetDelivery final : public engine::Implements<IAssetDelivery> {
 public:
  LocalAssetDelivery(LocalWorld& world, std::filesystem::path folder);

  std::optional<std::filesystem::path> Find(const std::string& pack) const override;
  engine::Task<> Fetch(std::string pack, std::function<void(int64_t)> onProgress) override;

 private:
  LocalWorld& _world;
  std::filesystem::path _folder;
  std::vector<std::string> _installed;

 public:
  engine::Scope scope;
};

}  // namespace services
