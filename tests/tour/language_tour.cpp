#include "tests/tour/player.hpp"

namespace tour {

/// A player looks for their language, and goes on in it.
TOUR(language) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  co_await tour.Tap("safeArea/settings");
  co_await tour.See("UIWindowSettings");
  co_await Delay(0.6);
  co_await tour.Picture("settings");
  co_await tour.Tap("game/language/button");
  Object* languages = co_await tour.See("UIWindowChangeLanguage/list/content");
  co_await Delay(0.6);
  co_await tour.Picture("languages");
  co_await tour.TapAt(tour.GetPoint(languages->GetChild(1)));
  co_await Delay(0.3);
  co_await tour.Picture("another one");
  co_await tour.Tap("UIWindowChangeLanguage/close");
  co_await tour.SeeNoMore("UIWindowChangeLanguage");
  co_await tour.Picture("settings in it");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Picture("the next day");
}

}  // namespace tour
