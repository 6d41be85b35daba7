#include "tests/tour/player.hpp"

namespace tour {

/// One player with two devices, who is asked which progress to keep, and later deletes the account.
TOUR(cloud) {
  Player player(tour);
  const auto phone = tour.GetProfile(), tablet = phone.parent_path() / "tablet";
  const auto connect = [&](bool signsIn) {
    std::filesystem::create_directories(tablet);
    std::ofstream(tablet / "services.json") << fmt::format(R"({{"savedGames": {{"folder": "{}", "signsIn": {}}}}})",
                                                           (phone / "services/saved_games").string(), signsIn);
  };

  co_await player.SeeLevel("countryside_1");
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");
  co_await player.Complete();
  co_await Delay(1);

  connect(false);
  co_await tour.TakeDevice("tablet");
  co_await player.SeeLevel("countryside_1");
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");

  connect(true);
  co_await tour.Restart();
  co_await tour.See("UIWindowCloudProgress");
  co_await Delay(0.6);
  co_await tour.Picture("which progress");
  co_await tour.Tap("local/keep");
  co_await tour.See("UIWindowCloudProgressOverwriting");
  co_await Delay(0.6);
  co_await tour.Picture("sure");
  co_await tour.Tap("UIWindowCloudProgressOverwriting/cancel");
  co_await tour.Tap("remote/keep");
  co_await tour.See("LoaderView");
  co_await tour.SeeNoMore("LoaderView");
  co_await Delay(0.5);
  co_await tour.Picture("the phone's progress");

  co_await tour.Tap("StartScreen/settings");
  co_await tour.See("UIWindowSettings");
  co_await Delay(0.6);
  co_await tour.Picture("settings");
  co_await tour.Tap("UIWindowSettings/progress");
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.6);
  co_await tour.Picture("up to date");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  co_await tour.Tap("UIWindowSettings/delete");
  co_await tour.See("UIWindowModal");
  co_await Delay(0.6);
  co_await tour.Picture("delete");
  co_await Delay(2.5);
  co_await tour.Tap("UIWindowModal/accept");
  co_await player.SeeLevel("countryside_1");
  co_await tour.Picture("afresh");
}

}  // namespace tour
