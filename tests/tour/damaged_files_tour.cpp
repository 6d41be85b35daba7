#include <set>

#include "engine/files/safe_document.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

using Path = std::filesystem::path;
using Progress = game::player_data::ClassicModeProgress;

const std::map<std::string, void (*)(const Path&)> kDamages{
    {"empty", [](const Path& file) { std::filesystem::resize_file(file, 0); }},
    {"cut", [](const Path& file) { std::filesystem::resize_file(file, std::filesystem::file_size(file) / 2); }},
    {"of the wrong shape",
     [](const Path& file) {
       constexpr auto kWrong = R"([{"a": 1}])";
       if (file.extension() == ".json") {
         std::ofstream(file) << kWrong;
       } else {
         SafeDocument document(file);
         document.Load();
         document.Save(kWrong);
       }
     }},
    {"unreadable",
     [](const Path& file) {
       std::filesystem::remove(file);
       std::filesystem::create_directory(file);
     }},
};

/// The game starts whichever of the files that it keeps is damaged, and the player is where they were.
Task<> DamageFiles(Tour* theTour, std::string damage) {
  Tour& tour = *theTour;
  tour.AllowErrors();
  Player player(tour);
  for (int start = 0; start < 2; ++start) {  // so that there is a copy before the newest
    co_await player.SeeLobby();
    tour.GetGame().GetProject().Get<game::player_data::ISaveTriggerProvider>().RequestSave();
    co_await Delay(1);
    co_await tour.Restart();
  }
  co_await player.SeeLobby();

  const Path intact = tour.GetProfile();
  co_await tour.TakeDevice("another");  // so that nobody writes there any more
  std::vector<Path> files;
  const std::set<std::string> others{"lock", "log.txt", "services.json"};  // the last is the tour's own
  for (auto& entry : std::filesystem::recursive_directory_iterator(intact))
    if (entry.is_regular_file() && !others.contains(entry.path().filename()))
      files.push_back(std::filesystem::relative(entry.path(), intact));
  for (auto& file : files) {
    // What nobody can read now ends the program: no new game may begin over it.
    if (file.stem() == "preferences" && (damage == "unreadable" || damage == "of the wrong shape")) continue;
    // Two files may have the same name.
    const std::string device =
        fmt::format("{} {} {}", file.parent_path().filename().string(), file.filename().string(), damage);
    tour.Say(device);
    const Path profile = intact.parent_path() / device;
    std::filesystem::copy(intact, profile, std::filesystem::copy_options::recursive);
    kDamages.at(damage)(profile / file);
    co_await tour.TakeDevice(device);
    co_await player.SeeLobby();
    const auto episode = tour.GetGame()
                             .GetProject()
                             .Get<game::player_data::IUserDataProvider<Progress>>()
                             .GetData()
                             .RecentEpisodeInSeason("countryside")
                             .value_or(0);
    tour.Expect(episode == 3, fmt::format("with {}, the player is at episode {}", device, episode));
  }
}

constexpr std::string_view kUnfinished = "preferences.new";

/// From now on nothing can be saved; what is on its way still is.
void FillDisk(Tour& tour) {
  tour.GetHost().preferences.Flush();
  std::filesystem::create_symlink("/dev/full", tour.GetProfile() / kUnfinished);
}

}  // namespace

// Four tours, so that they are played side by side.
TOUR_FROM(damaged_files_cut, "third_level") { co_await DamageFiles(&tour, "cut"); }
TOUR_FROM(damaged_files_empty, "third_level") { co_await DamageFiles(&tour, "empty"); }
TOUR_FROM(damaged_files_wrong, "third_level") { co_await DamageFiles(&tour, "of the wrong shape"); }
TOUR_FROM(damaged_files_unreadable, "third_level") { co_await DamageFiles(&tour, "unreadable"); }

/// The player hears that nothing can be saved, and when it can again.
TOUR_FROM(full_disk, "third_level") {
  tour.AllowErrors();
  Player player(tour);
  co_await player.SeeLobby();
  auto& saves = tour.GetGame().GetProject().Get<game::player_data::ISaveTriggerProvider>();
  auto& progress = tour.GetGame().GetProject().Get<game::player_data::IUserDataProvider<Progress>>().GetData();
  FillDisk(tour);
  for (auto picture : {"nothing can be saved", "it can again"}) {
    progress.IncrementRecentEpisodeInSeason("countryside");
    saves.RequestSave();
    co_await tour.See("UIWindowWarning");
    co_await Delay(0.6);
    co_await tour.Picture(picture);
    co_await tour.Tap("UIWindowWarning/close");
    co_await tour.SeeNoMore("UIWindowWarning");
    std::filesystem::remove(tour.GetProfile() / kUnfinished);
  }
}

/// It is also heard when the disk is full on the way home, where all windows close.
TOUR_FROM(full_disk_on_the_way, "third_level") {
  tour.AllowErrors();
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  FillDisk(tour);
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.6);
  co_await tour.Picture("nothing can be saved");
}

}  // namespace tour
