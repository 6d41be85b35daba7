#include "tests/tour/player.hpp"

namespace tour {

/// What new players are shown when they don't find out by themselves.
TOUR(lessons) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await tour.See("HandTutorial");
  co_await tour.Picture("to find");
  co_await player.TakeFirstLesson();
  co_await tour.See("GestureTutorials/swipe");
  co_await Delay(1);
  co_await tour.Picture("to drag");
  co_await tour.Drag(tour.GetScreen() * Vec2{0.7f, 0.5f}, tour.GetScreen() * Vec2{0.3f, 0.5f});
  co_await tour.SeeNoMore("tutorial/dark");

  co_await tour.See("Lessons/SoftTutorialThing");
  co_await Delay(1);
  co_await tour.Picture("a thing shines");
  co_await tour.See("tutorial/dark");
  co_await Delay(1);
  co_await tour.Picture("the lens helps");
  co_await tour.Tap("field/search");
  co_await tour.See("front/TutorialBubble");
  co_await Delay(1);
  co_await tour.Picture("its first use");

  co_await Delay(90);
  co_await tour.See("GestureTutorials/zoom");
  co_await Delay(1);
  co_await tour.Picture("to come closer");
  co_await tour.TapAt(tour.GetScreen() / 2);
  co_await tour.SeeNoMore("tutorial/dark");

  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play");
  co_await player.SeeLevel("countryside_1");
  co_await Delay(15);
  tour.Expect(!tour.Find("tutorial/dark"), "lessons come once");
}

}  // namespace tour
