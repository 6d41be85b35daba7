#include <fstream>
#include <gtest/gtest.h>
#include <map>
#include <regex>
#include <set>

namespace {

namespace fs = std::filesystem;

/// May a file in this room look into the other file?
bool MayInclude(const std::string& from, const std::string& to) {
  auto isIn = [](const std::string& file, std::string_view room) { return file.starts_with(room); };
  if (isIn(to, "tests/")) return isIn(from, "tests/");
  if (isIn(from, "tests/") || isIn(from, "game/composition/") || from == "game/main.cpp") return true;
  if (isIn(from, "engine/")) return isIn(to, "engine/");
  if (isIn(from, "services/")) return isIn(to, "engine/") || isIn(to, "services/");
  if (!isIn(to, "game/") || to == "game/game.hpp") return true;

  static const std::regex subsystem("^game/([^/]+)/");
  std::smatch a, b;
  if (!std::regex_search(from, a, subsystem) || !std::regex_search(to, b, subsystem)) return false;
  bool isApi = to.find("/api/") != to.npos;
  if (from.find("/api/") != from.npos) return isApi;
  return isApi || a[1] == b[1];
}

TEST(Architecture, EveryFileLooksOnlyIntoTheRoomsItMay) {
  const std::regex include("^#include \"([^\"]+)\"");
  for (auto room : {"engine", "services", "game", "tests"})
    for (auto& entry : fs::recursive_directory_iterator(room)) {
      if (entry.path().extension() != ".hpp" && entry.path().extension() != ".cpp") continue;
      std::string from = entry.path().generic_string(), line;
      std::ifstream file(entry.path());
      for (int number = 1; std::getline(file, line); ++number) {
        std::smatch match;
        if (std::regex_search(line, match, include))
          EXPECT_TRUE(MayInclude(from, match[1])) << from << ":" << number << " looks into " << match[1];
      }
    }
}

/// A subsystem's `api/` may need others, but none that needs it in turn.
TEST(Architecture, ApiFoldersDoNotGoRoundInCircles) {
  std::map<std::string, std::set<std::string>> needs;
  const std::regex include("^#include \"game/([^/]+)/api/");
  for (auto& subsystem : fs::directory_iterator("game")) {
    if (!fs::is_directory(subsystem.path() / "api")) continue;
    std::string name = subsystem.path().filename(), line;
    needs[name];
    for (auto& entry : fs::directory_iterator(subsystem.path() / "api")) {
      std::ifstream file(entry.path());
      for (std::smatch match; std::getline(file, line);)
        if (std::regex_search(line, match, include) && match[1] != name) needs[name].insert(match[1]);
    }
  }
  // Whoever needs nobody that is left can go; those in a circle stay.
  while (std::erase_if(needs, [&](auto& one) {
    return std::ranges::none_of(one.second, [&](auto& other) { return needs.contains(other); });
  })) {
  }
  for (auto& [name, others] : needs)
    for (auto& other : others)
      EXPECT_FALSE(needs.contains(other)) << "In a circle: game/" << name << "/api needs game/" << other << "/api";
}

}  // namespace
