#include "engine/files/content.hpp"

#include <set>

namespace engine {
namespace {

std::filesystem::path& ContentFolder() {
  static std::filesystem::path folder = "build/content";
  return folder;
}

std::set<std::filesystem::path>& AddedFolders() {
  static std::set<std::filesystem::path> folders;
  return folders;
}

}  // namespace

const std::filesystem::path& GetContentFolder() { return ContentFolder(); }
void SetContentFolder(std::filesystem::path folder) { ContentFolder() = std::move(folder); }
void AddContentFolder(const std::filesystem::path& folder) { AddedFolders().insert(folder); }

std::filesystem::path FindContent(const std::filesystem::path& file) {
  for (auto& folder : AddedFolders())
    if (std::filesystem::exists(folder / file)) return folder / file;
  return ContentFolder() / file;
}

}  // namespace engine
