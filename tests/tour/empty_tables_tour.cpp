#include "engine/files/content.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

using Path = std::filesystem::path;

/// The game's content, in which one table is empty.
void Empty(const Path& content, const Path& changed, const Path& table) {
  std::filesystem::remove_all(changed);
  std::filesystem::create_directories(changed / "tables");
  for (auto& entry : std::filesystem::directory_iterator(content))
    if (entry.path().filename() != "tables")
      std::filesystem::create_symlink(entry.path(), changed / entry.path().filename());
  for (auto& entry : std::filesystem::directory_iterator(content / "tables"))
    if (entry.path().filename() != table)
      std::filesystem::create_symlink(entry.path(), changed / "tables" / entry.path().filename());
  std::ofstream(changed / "tables" / table) << R"({"sheetData": {}})";
}

}  // namespace

/// The game starts whichever of its tables is empty, even without any season.
TOUR(empty_tables) {
  tour.AllowErrors();
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();

  const Path content = GetContentFolder(), changed = tour.GetProfile().parent_path() / "content";
  std::vector<Path> tables{"SeasonConfig.json"};
  for (auto& entry : std::filesystem::directory_iterator(content / "tables"))
    if (entry.path().extension() == ".json" && entry.path().filename() != tables[0])
      tables.push_back(entry.path().filename());
  for (auto& table : tables) {
    tour.Say("without " + table.string());
    Empty(content, changed, table);
    SetContentFolder(changed);
    tour.GetGame().GetLoop().Stop();
    co_await NextFrame();
    co_await NextFrame();
    co_await tour.See("Lobby/top/settings");
    co_await tour.SeeNoMore("LoaderView");
    if (table == tables[0]) co_await tour.Picture("no season");
  }
  SetContentFolder(content);
}

}  // namespace tour
