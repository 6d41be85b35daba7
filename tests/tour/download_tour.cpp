#include "game/assets/api/content_loaders.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/other_table.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

/// A player who has just opened the second season downloads it from the lobby, with a break where there is no network,
/// and plays it.
TOUR(download) {
  Player player(tour);
  tour.AllowErrors();
  const auto setOutside = [&](std::string_view settings) {
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  };
  constexpr std::string_view kSlow = R"({"contentServer": {"bytesPerSecond": 3e5}})";

  // The season would be downloaded in the background as soon as it is near.
  setOutside(R"({"contentServer": {"error": "RequestTimeout"}})");
  const ShortFirstSeason isShort(tour);
  co_await tour.Restart();

  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();
  co_await player.LeafSeasons(1);
  co_await tour.Picture("not open yet");
  co_await player.LeafSeasons(-1);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_2");

  player.HearOfNothing();
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await tour.Picture("it opens");
  co_await tour.Tap("season/home/button");
  co_await player.SeeLobby();
  co_await Delay(0.5);
  co_await tour.Picture("a new season");

  setOutside(kSlow);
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

  Property<bool> automatic;
  bool isConfirmed = false;
  auto& project = tour.GetGame().GetProject();
  project.Get<ui::IWindowsService>().OpenInCurrentLayer<assets::UIWindowDownloadVerification>(
      {.SeasonName = "season_asian_adventure",
       .SeasonID = "asian_adventure",
       .DownloadSize =
           project.Get<assets::ISeasonLoader>().GetSeasonLoadStatus("asian_adventure").GetDownloadSizeMegabytes(),
       .OnDownloadSeason = [&] { isConfirmed = true; },
       .AutoDownload = &automatic});
  co_await Delay(0.6);
  co_await tour.Tap("automatic/switch");
  co_await tour.Picture("sure");
  co_await tour.Tap("UIWindowDownloadVerification/card/download");
  co_await tour.SeeNoMore("UIWindowDownloadVerification");
  tour.Expect(isConfirmed && automatic.Get(), "the answer arrives");

  project.Get<ui::IWindowsService>().OpenInHigherLayer<assets::UIWindowSeasonPurchaseRequest>({"asian_adventure"});
  co_await Delay(0.6);
  co_await tour.Picture("for sale");
  co_await tour.Tap("UIWindowSeasonPurchaseRequest/close");
  co_await tour.SeeNoMore("UIWindowSeasonPurchaseRequest");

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
