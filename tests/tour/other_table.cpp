#include "tests/tour/other_table.hpp"

#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"

namespace tour {

OtherTable::OtherTable(const Tour& tour, const std::filesystem::path& table, std::string_view text) {
  const auto changed = std::filesystem::absolute(tour.GetProfile().parent_path() / "content");
  std::filesystem::remove_all(changed);
  std::filesystem::create_directories(changed / "tables");
  for (auto& entry : std::filesystem::directory_iterator(_content))
    if (entry.path().filename() != "tables")
      std::filesystem::create_symlink(entry.path(), changed / entry.path().filename());
  for (auto& entry : std::filesystem::directory_iterator(_content / "tables"))
    if (entry.path().filename() != table)
      std::filesystem::create_symlink(entry.path(), changed / "tables" / entry.path().filename());
  std::ofstream(changed / "tables" / table) << text;
  SetContentFolder(changed);
}

namespace {

std::string MakeShortFirstSeason() {
  Json table = boost::json::parse(*Disk::Real().Read(GetContentFolder() / "tables/SeasonConfig.json"));
  auto& seasons = table.at("sheetData").as_object();
  seasons.at("countryside").as_object()["EpisodesCount"] = 2;
  seasons.at("asian_adventure").as_object()["CompleteEpisodeToUnlock"] = 2;
  return boost::json::serialize(table);
}

}  // namespace

ShortFirstSeason::ShortFirstSeason(const Tour& tour) : OtherTable(tour, "SeasonConfig.json", MakeShortFirstSeason()) {}

Task<> StartAgain(Tour* tour) {
  tour->GetGame().GetLoop().Stop();
  co_await NextFrame();
  co_await NextFrame();
  co_await tour->See("Lobby/top/safeArea/settings");
  co_await tour->SeeNoMore("LoaderView");
}

}  // namespace tour
