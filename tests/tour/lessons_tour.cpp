#include "game/boosters/api/boosters.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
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

/// From the first level without other news to a lens that was bought for coins.
TOUR_FROM(market_lesson, "third_level") {
  using game::boosters::BoosterType;
  Player player(tour);
  const auto countLenses = [&] {
    return tour.GetGame().GetProject().Get<game::boosters::IPlayerResourcesStorage>().GetBoosterValue(
        BoosterType::Search);
  };
  co_await player.SeeLobby();
  tour.GetGame().GetProject().Get<game::boosters::BoosterAccessProvider>().OnUserAcceptBoosterUnlock(
      BoosterType::Magic);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  co_await player.Win();
  co_await player.GoOn("countryside_4");
  co_await tour.See("front/HandTutorial");
  co_await Delay(2.5);
  co_await tour.Picture("the way to the market");
  co_await tour.Tap("valuables/coins/plus");
  co_await tour.See("UIWindowShop");
  co_await tour.See("front/HandTutorial");
  co_await Delay(2.5);
  co_await tour.Picture("the price of a lens");
  const int before = countLenses();
  co_await tour.TapAt(tour.GetPoint(*tour.Find("front/HandTutorial")));
  co_await tour.Wait("a lens", [&] { return countLenses() == before + 1; });
  co_await tour.SeeNoMore("tutorial/dark");
}

}  // namespace tour
