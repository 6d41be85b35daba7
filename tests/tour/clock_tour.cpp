#include "tests/tour/player.hpp"

namespace tour {
namespace {

/// A view without connection, once it has popped up.
Task<> SeeError(Tour& tour, std::string picture) {
  co_await tour.See("ServerErrorView");
  co_await Delay(0.6);
  co_await tour.Picture(std::move(picture));
}

}  // namespace

/// The time server is silent when the game starts, and again when the player comes back to a device whose clock is
/// wrong.
TOUR(clock) {
  Player player(tour);
  const auto phone = tour.GetProfile().parent_path() / "phone";
  std::filesystem::create_directories(phone);
  const auto setWorld = [&](std::string_view settings) { std::ofstream(phone / "services.json") << settings; };

  setWorld(R"({"time": {"fails": true}})");
  co_await tour.TakeDevice("phone");
  co_await SeeError(tour, "no start");
  co_await tour.Tap("window/retry");
  co_await tour.SeeNoMore("ServerErrorView");
  co_await SeeError(tour, "still none");
  setWorld("{}");
  co_await tour.Tap("window/retry");
  co_await player.SeeLevel("countryside_1");
  co_await player.FindItems(2);

  setWorld(R"({"time": {"fails": true}, "device": {"clockOffset": 7200}})");
  tour.GetHost().application.SetVisible(false);
  co_await NextFrame();
  tour.GetHost().application.SetVisible(true);
  co_await SeeError(tour, "wrong clock");
  co_await tour.Tap("window/retry");
  co_await tour.See("WaitingScreen");
  co_await Delay(0.3);
  co_await tour.Picture("waiting");
  co_await SeeError(tour, "still wrong");
  setWorld(R"({"device": {"clockOffset": 7200}})");
  co_await tour.Tap("window/retry");
  co_await tour.See("StartScreen");
  co_await tour.SeeNoMore("LoaderView");
  co_await Delay(0.5);
  co_await tour.Picture("the lobby");
}

}  // namespace tour
