#include "engine/render/camera.hpp"
#include "tests/tour/player.hpp"

namespace tour {

/// A new player's first two levels, the second in two sittings.
TOUR(first_level) {
  Player player(tour);
  auto getCameraSize = [&] { return tour.GetGame().GetScreen().GetMainCamera()->GetSize(); };
  co_await Delay(0.5);  // for the logo
  co_await tour.Picture("loading");
  co_await player.SeeLevel("countryside_1");
  co_await tour.See("HandTutorial");
  co_await Delay(0.3);
  co_await tour.Picture("first lesson");
  co_await player.FindItems(1);
  co_await tour.Picture("found");
  co_await Delay(1.2);
  co_await tour.Picture("second lesson");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.3f});
  co_await Delay(0.1);
  co_await tour.Picture("missed");
  co_await player.FindItems(player.CountMissing());
  co_await Delay(0.5);
  co_await tour.Picture("confetti");
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(1.7);
  co_await tour.Tap("UIWindowLevelComplete/next");  // it only just comes
  co_await Delay(0.5);
  co_await tour.Picture("complete");
  co_await tour.Tap("UIWindowLevelComplete/next");

  co_await player.SeeLevel("countryside_2");
  co_await tour.Picture("next level");
  co_await tour.Pinch(tour.GetScreen() / 2, 1.5f);
  co_await player.FindItems(player.CountMissing() / 2);
  float size = getCameraSize();
  int missing = player.CountMissing();
  co_await tour.Picture("half way");
  co_await tour.Restart();

  co_await player.SeeLobby();
  co_await tour.Picture("lobby");
  co_await tour.Tap("card/play");
  co_await player.SeeLevel("countryside_2");
  tour.Expect(player.CountMissing() == missing, "what was found is still found");
  tour.Expect(std::abs(getCameraSize() - size) < 0.01f, "the picture is as large as before");
  co_await tour.Picture("the next day");
  co_await player.FindItems(missing);
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.2);
  co_await tour.Picture("complete");
}

}  // namespace tour
