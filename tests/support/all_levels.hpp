#pragma once
#include "engine/files/content.hpp"
#include "engine/scene/world.hpp"

namespace engine {

/// Makes all levels known, with those that the game downloads, and returns their names.
inline std::vector<std::string> AddAllLevels(World& world) {
  std::vector<std::string> names;
  auto add = [&](const std::filesystem::path& folder) {
    if (!std::filesystem::exists(folder / "levels")) return;
    world.templates.AddFolder(folder / "levels");
    for (auto& file : std::filesystem::directory_iterator(folder / "levels"))
      if (file.path().extension() == ".xml") names.push_back(file.path().stem());
  };
  add(GetContentFolder());
  for (auto& bundle : std::filesystem::directory_iterator(GetContentFolder() / "server")) {
    AddContentFolder(bundle);
    add(bundle);
  }
  return names;
}

}  // namespace engine
