#include "engine/assets/bundles.hpp"

#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"

namespace engine {

std::vector<Bundle> ReadBundles(const std::filesystem::path& folder) {
  const auto text = Disk::Real().Read(folder / "bundles.json");
  return text ? FromJson<std::vector<Bundle>>(*text) : std::vector<Bundle>();
}

}  // namespace engine
