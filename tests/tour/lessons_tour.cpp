#include "engine/texts/localization_provider.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/message_bubble.hpp"
#include "game/ui/api/window_loaders.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

using game::boosters::BoosterType;

int CountLenses(Tour& tour) {
  return tour.GetGame().GetProject().Get<game::boosters::IPlayerResourcesStorage>().GetBoosterValue(
      BoosterType::Search);
}

/// They have used the others.
void LeaveLenses(Tour& tour, int count) {
  tour.GetGame().GetProject().Get<game::boosters::IPlayerResourcesStorage>().Change(BoosterType::Search,
                                                                                    count - CountLenses(tour));
}

}  // namespace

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
  co_await Delay(2.5);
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
  co_await tour.Tap("title/information");
  co_await tour.See("UIWindowClassicInfo/close");
  co_await Delay(0.5);
  co_await tour.Picture("to look up");
}

/// Somebody leaves things alone that have others inside.
TOUR_FROM(untouched_basket, "second_level") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("card/play");
  co_await player.SeeLevel("countryside_2");
  co_await player.Hear("tutorial_producer");
  const auto& things =
      tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->GetAllHiddenObjects();
  const auto findThingOutside = [&] {
    const auto all = things.GetCurrentStaticOrProducedActiveObjects();
    return all.empty() ? nullptr : all.front();
  };
  co_await player.Tap(*findThingOutside());
  tour.Expect(!player.IsTold("tutorial_producer"), "any find ends it");
  co_await player.Hear("tutorial_booster");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.3f});
  const auto countRays = [&] {
    const auto& children = tour.Find("Level/Lessons")->GetChildren();
    return std::ranges::count_if(children, [](auto& child) { return child->GetName() == "SoftTutorialThing"; });
  };
  co_await tour.Wait("a thing shines, and one with others inside", [&] { return countRays() == 2; });
  tour.GetGame().GetWorld().Find<game::level::ICameraOnLevelControl>()->ScrollAndZoomToObject(
      things.GetAllNotEmptyProducers().front()->GetTransform());
  co_await Delay(1);
  co_await tour.Picture("it shines");
  while (auto* thing = findThingOutside()) co_await player.Tap(*thing);
  co_await player.Hear("tutorial_producer");
  co_await Delay(2.5);
  co_await tour.Picture("only such things are left");
  co_await tour.TapAt(tour.GetPoint(*tour.Find("front/HandTutorial")));
  co_await tour.SeeNoMore("tutorial/dark");
  tour.Expect(findThingOutside(), "something came out");
}

/// Somebody looks into the first close-up, leaves it again, and comes back. The wand is shown where it helps, and its
/// words leave free what it points to.
TOUR_FROM(first_close_up, "third_level") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("card/play");
  co_await player.SeeLevel("countryside_3");
  co_await player.OpenCloseUp();
  co_await player.Hear("tutorial_puzzle");
  tour.PressBack();
  co_await Delay(5);
  tour.Expect(!tour.Find("UIWindowBoosterUnlock"), "the wand waits for a close-up");
  const auto* location = co_await player.OpenCloseUp();
  co_await player.AcceptBooster();
  for (auto* puzzle : tour.GetGame().GetWorld().FindAll<game::level::PuzzleFacade>())
    while (!puzzle->IsSolved() && puzzle->GetHintPlaces().hand.size() == 1) {
      co_await tour.TapAt(player.GetPoint(*puzzle->GetHintPlaces().hand.front()));
      co_await Delay(1);
    }
  while (location->GetTotalItemsFound() < location->GetTotalItemsToFind() - 1)
    co_await player.Tap(*location->FindNotMarkedProducedObject());
  co_await tour.Tap("wands/wand");
  co_await player.Hear("tut_booster_first_usage_wand");
  co_await Delay(2);
  co_await tour.Picture("the wand shows what to do");
  const auto& words = tour.Find("front/TutorialBubble")->Need<game::ui::IMessageBubbleView>().GetContent();
  const auto& screen = tour.GetGame().GetScreen();
  const Rect covered{screen.GetPoint(words, {0, 0}), screen.GetPoint(words, {1, 1})};
  for (auto& circle : (co_await tour.See("CircleHint"))->GetParent()->GetChildren())
    tour.Expect(!covered.Contains(tour.GetPoint(*circle)), "its words don't lie over it");
}

namespace {

/// Puts the game away in the middle of whatever is said, and comes back.
class Quitter {
 public:
  explicit Quitter(Tour& tour) : player(tour), _tour(tour) {}

  /// At home nothing of the lesson is left.
  Task<> Quit(std::string level) {
    co_await _tour.Restart();
    co_await player.SeeLobby();
    co_await Enter(std::move(level));
  }
  Task<> Enter(std::string level) {
    _tour.Expect(!_tour.Find("tutorial/dark") && !_tour.GetGame().GetTouchLock().IsLocked(), "it is bright and free");
    co_await _tour.Tap("card/play/button");
    co_await player.SeeLevel(std::move(level));
  }
  /// For longer than any lesson waits for its moment.
  Task<> HearNoMore(std::string_view key) {
    for (double end = Now().game + 8; Now().game < end; co_await Delay(0.2))
      _tour.Expect(!player.IsTold(key), fmt::format("{} comes once", key));
    _tour.Expect(!_tour.Find("tutorial/dark"), "it is bright");
  }
  Task<> FollowHand() { return _tour.TapAt(_tour.GetPoint(*_tour.Find("front/HandTutorial"))); }

  Player player;

 private:
  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// What somebody has done already isn't taught again. What they were only told comes again.
TOUR(quitter) {
  Quitter quitter(tour);
  Player& player = quitter.player;
  player.ExpectLessonsAtHome();
  co_await player.Hear("tutorial_first_item");
  co_await tour.Restart();
  co_await player.Hear("tutorial_first_item");
  co_await player.FindItems(1);
  co_await player.Hear("tutorial_other_items");
  co_await quitter.Quit("countryside_1");
  co_await quitter.HearNoMore("tutorial_first_item");
  co_await player.Hear("tutorial_swipe");
  co_await quitter.Quit("countryside_1");
  co_await player.Hear("tutorial_swipe");
  co_await tour.Drag(tour.GetScreen() * Vec2{0.7f, 0.5f}, tour.GetScreen() * Vec2{0.3f, 0.5f});
  co_await quitter.Quit("countryside_1");
  co_await player.Hear("tutorial_booster");
  co_await tour.Tap("field/search");
  co_await player.Hear("tut_booster_first_usage_hint");
  co_await quitter.Quit("countryside_1");
  co_await tour.Tap("field/search");
  co_await quitter.HearNoMore("tut_booster_first_usage_hint");

  co_await tour.RestartFrom("second_level");
  co_await player.SeeLobby();
  co_await quitter.Enter("countryside_2");
  co_await player.Hear("tutorial_producer");
  co_await quitter.FollowHand();
  co_await player.Hear("tutorial_produced_item");
  co_await quitter.Quit("countryside_2");
  co_await player.Hear("tutorial_producer");
  co_await quitter.FollowHand();
  co_await player.Hear("tutorial_produced_item");
  co_await quitter.FollowHand();
  co_await quitter.Quit("countryside_2");
  co_await quitter.HearNoMore("tutorial_producer");

  const auto win = [&]() -> Task<> {
    tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->CompleteLevel();
    co_await tour.See("UIWindowLevelComplete");
    co_await Delay(2.5);
    co_await tour.Tap("UIWindowLevelComplete/next");
  };
  co_await win();
  co_await player.Hear("daily_levels_unlock_notification_key");
  co_await quitter.Quit("countryside_3");

  co_await player.Hear("tutorial_close_up");
  co_await quitter.Quit("countryside_3");
  co_await player.Hear("tutorial_close_up");
  co_await quitter.FollowHand();
  co_await player.Hear("tutorial_puzzle");
  co_await quitter.Quit("countryside_3");
  co_await player.Hear("tutorial_close_up");
  co_await player.EmptyCloseUp();
  co_await quitter.Quit("countryside_3");
  co_await quitter.HearNoMore("tutorial_close_up");
  co_await win();
  co_await player.Hear("journey_unlock_notification_key");
  LeaveLenses(tour, 2);
  co_await quitter.Quit("countryside_4");

  co_await player.Hear("coin_market_tutorial_1");
  co_await quitter.Quit("countryside_4");
  co_await player.Hear("coin_market_tutorial_1");
  co_await quitter.FollowHand();
  co_await player.Hear("coin_market_tutorial_2");
  co_await quitter.Quit("countryside_4");
  co_await player.Hear("coin_market_tutorial_1");
  co_await quitter.FollowHand();
  co_await player.Hear("coin_market_tutorial_2");
  co_await quitter.FollowHand();
  co_await quitter.Quit("countryside_4");
  co_await quitter.HearNoMore("coin_market_tutorial_1");

  co_await win();
  co_await player.Hear("task_notification_key");
  co_await quitter.Quit("countryside_5");
  co_await win();
  co_await tour.See("UIWindowEventLaunch");
  co_await tour.See("front/HandTutorial");
  co_await quitter.Quit("countryside_6");
  co_await win();
  co_await player.Hear("collection_unlock_notification_key");
  co_await quitter.Quit("countryside_7");
}

/// What explains how something works, on the narrowest and the widest screen, in the language that needs most room.
TOUR_FROM(information, "collector") {
  Player player(tour);
  co_await player.SeeLobby();
  auto& project = tour.GetGame().GetProject();
  auto& texts = project.Get<ILocalizationProvider>();
  texts.SetSelectedLocale(*texts.GetLocaleById("de"));
  for (auto mode : {game::level::GameModeType::Classic, game::level::GameModeType::Event})
    co_await project.Get<game::ui::IGameWindowsLoader>().Preload(mode);
  co_await project.Get<game::ui::IJourneyWindowsLoader>().Preload();
  auto& windows = project.Get<game::ui::IWindowsService>();
  for (auto* sample : project.GetAll<game::devtools::IWindowSample>()) {
    const std::string name(sample->GetWindow());
    if (!name.ends_with("Info") && !name.ends_with("Tips")) continue;
    tour.Expect(sample->Open(), name + " opens");
    co_await Delay(3);
    for (Vec2 size : {Vec2{540, 1200}, Vec2{720, 960}}) {
      tour.Resize(size);
      co_await Delay(0.3);
      co_await tour.Picture(name);
    }
    windows.ForceCloseAllOpenWindowsImmediately();
    co_await NextFrame();
  }
}

/// While home is dark but for one button, windows that open by themselves can be answered.
TOUR_FROM(lesson_and_warning, "third_level") {
  Player player(tour);
  player.ExpectLessonsAtHome();
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->CompleteLevel();
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await tour.Restart();
  co_await player.Hear("journey_unlock_notification_key");
  tour.GetGame().GetProject().Get<game::ui::IWindowsService>().OpenInHigherLayer<game::ui::UIWindowWarning>(
      game::ui::WarningType::progress_not_saved);
  co_await tour.See("UIWindowWarning/close");
  co_await Delay(1);
  co_await tour.Picture("a window over a lesson");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  tour.Expect(player.IsTold("journey_unlock_notification_key"), "the lesson goes on");
}

/// Whoever runs short of lenses is led to one that coins buy.
TOUR_FROM(market_lesson, "third_level") {
  Player player(tour);
  co_await player.SeeLobby();
  LeaveLenses(tour, 2);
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
  const int before = CountLenses(tour);
  co_await tour.TapAt(tour.GetPoint(*tour.Find("front/HandTutorial")));
  co_await tour.Wait("a lens", [&] { return CountLenses(tour) == before + 1; });
  co_await tour.SeeNoMore("tutorial/dark");
}

}  // namespace tour
