#include "engine/assets/bundles.hpp"

#include "engine/async/errors.hpp"
#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"

namespace engine {

std::vector<Bundle> ReadBundles(const std::filesystem::path& folder) {
  std::vector<Bundle> bundles;
  CallGuarded([&] {
    if (const auto text = Disk::Real().Read(folder / "bundles.json")) bundles = FromJson<std::vector<Bundle>>(*text);
  });
  return bundles;
}

}  // namespace engine
