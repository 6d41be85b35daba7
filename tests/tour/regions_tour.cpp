#include <boost/algorithm/string/replace.hpp>
#include <malloc.h>

#include "engine/ui/pan_and_zoom.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/tour/other_table.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

namespace {

using Path = std::filesystem::path;

/// Three more regions, which look like the others but have files of their own.
void PaintMoreRegions(const Path& journey, const Path& folder) {
  std::filesystem::create_directories(folder / "regions");
  for (int i = 0; i < 3; ++i) {
    const std::string before = fmt::format("region_{}", i), after = fmt::format("region_{}", i + 3);
    for (auto& entry : std::filesystem::recursive_directory_iterator(journey)) {
      std::string name = entry.path().lexically_relative(journey).string();
      if (name.find(before) == std::string::npos) continue;
      std::ifstream file(entry.path(), std::ios::binary);
      std::string text(std::istreambuf_iterator(file), {});
      if (entry.path().extension() != ".tex") boost::replace_all(text, before, after);
      boost::replace_all(name, before, after);
      std::ofstream(folder / name, std::ios::binary) << text;
    }
  }
}

}  // namespace

/// Only what is near the player is in memory: it doesn't grow with the regions.
TOUR_FROM(regions, "wanderer") {
  tour.AllowErrors();  // the new ones have no names
  Player player(tour);
  co_await player.SeeLobby();
  const Path more = tour.GetProfile().parent_path() / "more";
  PaintMoreRegions(GetContentFolder() / "server/journey", more);
  AddContentFolder(more);
  boost::json::object rows;
  for (int i = 0; i < 6; ++i) {
    const std::string id = fmt::format("region_{}", i);
    rows[std::to_string(i)] = {
        {"RegionID", id}, {"LocalizationKey", "region_0_name"}, {"GarbageItemsCount", 10}, {"Status", "InGame"}};
  }
  const OtherTable table(tour, "RegionSheetData.json",
                         boost::json::serialize(boost::json::object{{"sheetData", rows}}));
  co_await StartAgain(&tour);
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);

  std::map<int, int> most;
  for (int count : {3, 6}) {
    auto& open = tour.GetGame().GetProject().Get<player_data::IUserDataProvider<JourneyModeProgress>>().GetData();
    auto& regions = open.MapUserModel.RegionUserModels;
    while (std::ssize(regions) < count) regions.push_back({.RegionID = fmt::format("region_{}", regions.size())});
    co_await player.EnterMap();
    co_await Delay(1);
    const auto& map = *tour.GetGame().GetWorld().Find<IJourneyMap>();
    // From the newest one to the first and back.
    for (int i = 1 - count; i < count; ++i) {
      const std::string id = regions.at(std::size_t(std::abs(i))).RegionID;
      const auto* layout =
          tour.GetGame().GetProject().Get<IRegionContentConfigProvider>().GetRegionContentConfigByID(id);
      co_await map.GetCamera().LookAt(layout->LocalPosition, 22, 1);
      co_await tour.Wait(id, [&] { return map.FindRegion(id) != nullptr; });
      co_await Delay(1);
      malloc_trim(0);  // what nobody uses any more doesn't count
      most[count] = std::max(most[count], GetMegabytes("VmRSS"));
      tour.Say(fmt::format("{} MB around {} of {}", GetMegabytes("VmRSS"), id, count));
    }
    co_await tour.Picture(fmt::format("the newest of {}", count));
    co_await tour.Tap("top/back");
    co_await player.SeeLobby();
  }
  co_await player.LeafSeasons(-1);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_5");
  co_await Delay(1);
  fmt::print("Memory of the map with three regions: {} MB, with six: {} MB, of a level: {} MB\n", most[3], most[6],
             GetMegabytes("VmRSS"));
  tour.Expect(float(most[6]) < float(most[3]) * 1.1f, "more regions take no more memory");
}

}  // namespace tour
