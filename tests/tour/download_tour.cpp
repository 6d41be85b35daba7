#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

/// A season is downloaded from the lobby, with a break where there is no network, and then played.
TOUR(download) {
  Player player(tour);
  const auto setOutside = [&](std::string_view settings) {
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  };
  constexpr std::string_view kSlow = R"({"contentServer": {"bytesPerSecond": 6e6}})";

  // Somebody who has just come to the second season.
  co_await player.SeeLevel("countryside_1");
  auto& container = tour.GetGame().GetProject();
  auto& progress = container.Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>().GetData();
  co_await player.FindItems(1);
  progress.SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", 3});
  progress.AddSeasonIfNotExists(level::GameModeType::Classic, "asian_adventure");
  container.Get<player_data::ISaveTriggerProvider>().RequestSave();
  co_await Delay(0.5);
  setOutside(kSlow);
  co_await tour.Restart();

  co_await tour.See("Lobby/StartScreen");
  co_await tour.SeeNoMore("LoaderView");
  co_await Delay(0.5);
  co_await tour.Picture("a new season");
  co_await tour.Tap("card/previous");
  co_await Delay(0.3);
  co_await tour.Picture("the season before");
  co_await tour.Tap("card/next");
  co_await tour.Tap("card/download");
  co_await tour.See("card/bar");
  co_await Delay(1);
  co_await tour.Picture("on its way");
  co_await Delay(2);
  co_await tour.Picture("further on");

  setOutside(R"({"device": {"isOnline": false}})");
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.6);
  co_await tour.Picture("no network");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  co_await tour.Picture("interrupted");

  setOutside(kSlow);
  co_await tour.Tap("card/download");
  co_await Delay(0.7);
  co_await tour.Picture("it goes on");
  co_await tour.See("card/play/button");
  co_await Delay(0.3);
  co_await tour.Picture("all is there");
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("asian_adventure_1");
  co_await tour.Picture("its first level");
  co_await player.FindItems(3);
  co_await tour.Picture("found");
}

}  // namespace tour
