#include "engine/files/content.hpp"
#include "engine/records/json.hpp"
#include "game/lobby/seasons/season_view.hpp"
#include "tests/tour/other_table.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

using Path = std::filesystem::path;

constexpr int kParts = 3;

/// The game starts whichever of its tables is empty.
Task<> EmptyTables(Tour* tour, int part) {
  tour->AllowErrors();
  Player player(*tour);
  co_await player.SeeLobby();
  std::vector<Path> tables;
  for (auto& entry : std::filesystem::directory_iterator(GetContentFolder() / "tables"))
    if (entry.path().extension() == ".json") tables.push_back(entry.path().filename());
  std::ranges::sort(tables);
  for (int i = part; i < int(tables.size()); i += kParts) {
    tour->Say("without " + tables[i].string());
    const OtherTable other(*tour, tables[i], R"({"sheetData": {}})");
    co_await StartAgain(tour);
  }
}

/// The first ones are the game's own, all others yet to come.
std::string MakeSeasons(int count) {
  std::ifstream file(GetContentFolder() / "tables/SeasonConfig.json");
  const Json table = boost::json::parse(std::string(std::istreambuf_iterator(file), {}));
  boost::json::object seasons;
  for (auto& [id, season] : table.at("sheetData").as_object())
    if (int(seasons.size()) < count) seasons[id] = season;
  for (Json last = table.at("sheetData").at("polar_station"); int(seasons.size()) < count;) {
    const std::string id = fmt::format("polar_station_{}", seasons.size());
    last.as_object()["ID"] = id;
    seasons[id] = last;
  }
  return boost::json::serialize(boost::json::object{{"sheetData", seasons}});
}

}  // namespace

// Three tours, so that they are played side by side.
TOUR_FROM(empty_tables_1, "third_level") { co_await EmptyTables(&tour, 0); }
TOUR_FROM(empty_tables_2, "third_level") { co_await EmptyTables(&tour, 1); }
TOUR_FROM(empty_tables_3, "third_level") { co_await EmptyTables(&tour, 2); }

/// The lobby opens with no season, one, or thirty.
TOUR_FROM(season_counts, "third_level") {
  tour.AllowErrors();  // most have no pictures
  Player player(tour);
  co_await player.SeeLobby();
  for (int count : {0, 30, 1}) {
    const OtherTable other(tour, "SeasonConfig.json", MakeSeasons(count));
    co_await StartAgain(&tour);
    co_await Delay(1);
    co_await tour.Picture(fmt::format("{} seasons", count));
    const auto shown = int(tour.GetGame().GetWorld().FindAll<game::lobby::SeasonView>().size());
    tour.Expect(shown == count, fmt::format("all {} seasons are there, not {}", count, shown));
    if (count < 2) continue;
    for (int i = 0; i < 4; ++i) co_await player.LeafSeasons(1);
    co_await tour.Picture("further on");
  }
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
}

}  // namespace tour
