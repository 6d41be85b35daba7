#pragma once

namespace engine {

/// Where the baked pictures, fonts and sounds lie, and everything else that the game reads.
const std::filesystem::path& GetContentFolder();
void SetContentFolder(std::filesystem::path folder);
/// Another one, arranged in the same way, for what was not there from the beginning.
void AddContentFolder(const std::filesystem::path& folder);
/// Where a file of the content is, by its path in the folder that has it.
std::filesystem::path FindContent(const std::filesystem::path& file);

}  // namespace engine
