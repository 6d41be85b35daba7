#include "game/assets/bundles/bundles.hpp"

#include "engine/files/content.hpp"
#include "engine/scene/world.hpp"

namespace game::assets {

std::int64_t GetTotalSize(const Bundle& bundle) {
  std::int64_t size = 0;
  for (auto& file : bundle.files) size += file.size;
  return size;
}

void Mount(World& world, const std::filesystem::path& folder) {
  AddContentFolder(folder);
  for (const char* templates : {"levels", "templates"})
    if (std::filesystem::exists(folder / templates)) world.templates.AddFolder(folder / templates);
}

}  // namespace game::assets
