#include "engine/async/time.hpp"
#include "engine/motion/particle_system.hpp"
#include "engine/render/camera.hpp"
#include "engine/ui/text.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/boosters/coins/coins_stack_window.hpp"
#include "game/boosters/coins/stack_coin_view.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using game::boosters::BoosterType;
using game::boosters::StackCoinView;

namespace {

class Helpers {
 public:
  Helpers(Tour& tour, Player& player) : _tour(tour), _player(player) {}

  int Count(BoosterType booster) const {
    return _tour.GetGame().GetProject().Get<game::boosters::IPlayerResourcesStorage>().GetBoosterValue(booster);
  }
  /// It costs one.
  Task<> Use(std::string button, BoosterType booster, float seconds, std::string picture) {
    const int before = Count(booster);
    co_await _tour.Tap(button);
    co_await Delay(seconds);
    co_await _tour.Picture(picture);
    _tour.Expect(Count(booster) == before - 1, picture + ": it costs one");
  }
  Task<> Enter(std::string level) {
    co_await _player.SeeLobby();
    co_await _player.SeeSeason(level.substr(0, level.rfind('_')));
    if (_tour.Find("card/download")) co_await _tour.Tap("card/download");
    co_await _tour.Tap("card/play/button");
    co_await _player.SeeLevel(level);
    co_await Delay(1);
    co_await _tour.TapAt(_tour.GetScreen() / 2);
    co_await Delay(1);
  }

 private:
  Tour& _tour;
  Player& _player;

 public:
  Scope scope;
};

void SetOutside(Tour& tour, std::string_view settings) {
  std::ofstream(tour.GetProfile() / "services.json") << settings;
}

}  // namespace

/// Somebody who can't find things takes help of every kind.
TOUR_FROM(boosters, "helpers") {
  Player player(tour);
  Helpers helpers(tour, player);
  co_await helpers.Enter("asian_adventure_1");
  co_await tour.Picture("the bar");

  co_await tour.Tap("plate/handle");
  co_await Delay(0.6);
  co_await tour.Picture("the panel folds out");
  co_await helpers.Use("plate/lantern", BoosterType::Lantern, 1, "the lantern lights all things");
  co_await tour.Tap("field/magnet");
  co_await Delay(0.6);
  co_await tour.Picture("others wait for it");
  tour.Expect(helpers.Count(BoosterType::Magnet) == 2, "and cost nothing");
  co_await Delay(15);
  co_await helpers.Use("field/search", BoosterType::Search, 0.3, "a lens flies");
  co_await Delay(1);
  co_await tour.Picture("and leaves a circle");
  int missing = player.CountMissing();
  co_await helpers.Use("field/magnet", BoosterType::Magnet, 0.7, "the magnet pulls three");
  co_await Delay(1.5);
  tour.Expect(player.CountMissing() == missing - 3, "three more are found");

  co_await tour.Tap("field/compass");
  co_await Delay(0.6);
  co_await tour.Picture("a locked compass says when it opens");
  co_await tour.TapAt(tour.GetScreen() / 2);

  missing = player.CountMissing();
  co_await helpers.Use("plate/superCompass", BoosterType::SuperCompass, 1.5, "the super compass takes aim");
  const Vec2 screen = tour.GetScreen();
  for (float way : {0.5f, 0.5f, -0.5f, -0.5f, -0.5f}) {
    co_await tour.Drag(screen * 0.5f, screen * Vec2{0.5f + way * 0.9f, 0.5f});
    co_await Delay(3);
  }
  co_await Delay(3);
  tour.Expect(player.CountMissing() < missing - 3, "it finds one after the other");

  missing = player.CountMissing();
  co_await helpers.Use("plate/ufo", BoosterType::Ufo, 0.6, "the saucer comes");
  const auto& wanted =
      tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->GetAllHiddenObjects();
  for (auto* thing : wanted.GetNotFoundObjects()) {
    const Vec2 place = tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(thing->GetPositionCenter());
    if (!Rect{screen * Vec2{0.12f, 0.25f}, screen * Vec2{0.88f, 0.78f}}.Contains(place)) continue;
    co_await tour.Drag(screen * Vec2{0.5f, 0.5f}, place, 1);
    break;
  }
  const double lastFind = Now().game;
  co_await Delay(0.2);
  co_await tour.Picture("and goes where the finger leads it");
  co_await Delay(20);
  co_await tour.Picture("nothing is left of it");

  // None left: a video brings one more, once a day.
  tour.Expect(helpers.Count(BoosterType::Search) == 0, "no lens is left");
  SetOutside(tour, R"({"ads": {"rewarded": {"answer": "CloseEarly"}}})");
  co_await tour.Tap("field/search");
  co_await Delay(2);
  tour.Expect(helpers.Count(BoosterType::Search) == 0, "a video closed early brings nothing");
  SetOutside(tour, "{}");
  co_await tour.Tap("field/search");
  co_await Delay(2);
  co_await tour.Picture("one more for a video");
  tour.Expect(helpers.Count(BoosterType::Search) == 1, "a video brings one more");
  co_await helpers.Use("field/search", BoosterType::Search, 1.2, "the last lens of the day");
  tour.Expect(tour.Find("search/amount/text")->Need<Text>().GetText() == "+", "a plus leads to more of them");
  co_await tour.Tap("field/search");
  co_await Delay(0.6);
  co_await tour.Picture("no more videos today");
  tour.Expect(helpers.Count(BoosterType::Search) == 0, "there is one video a day");
  tour.Expect(tour.Find("lens/buy"), "coins buy the next one");
  co_await tour.Tap("UIWindowShop/room/close");
  co_await tour.Wait(
      "a booster to shine",
      [&] {
        for (auto* particles : tour.GetGame().GetWorld().FindByName("tasks")->FindAll<ParticleSystem>())
          if (particles->GetCount() > 5) return true;
        return false;
      },
      61);
  co_await tour.Picture("a booster shines");
  tour.Expect(Now().game - lastFind > 29, "when nothing was found for a while");

  // A stack of coins is there once.
  const auto findStacks = [&] { return tour.GetGame().GetWorld().FindAll<StackCoinView>(); };
  tour.Expect(findStacks().size() == 1, "one stack lies there");
  PointerEvent tap;
  findStacks().front()->OnClick(tap);
  co_await Delay(0.6);
  co_await tour.Picture("a stack of coins");
  co_await tour.Tap("UIWindowCoinsStack/claim");
  co_await Delay(3);
  co_await tour.Picture("its coins");
  co_await tour.SeeNoMore("UIWindowCoinsStack");
  tour.GetGame().GetProject().Get<game::ui::IWindowsService>().OpenInHigherLayer<game::boosters::UIWindowCoinsStack>();
  co_await Delay(2);
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.15f});  // beside it
  co_await tour.SeeNoMore("UIWindowCoinsStack");
  co_await tour.Restart();
  co_await helpers.Enter("asian_adventure_1");
  tour.Expect(findStacks().empty(), "it stays away");
}

/// In close-ups wands help, and other boosters wait outside.
TOUR_FROM(wands, "helpers") {
  Player player(tour);
  Helpers helpers(tour, player);
  const auto enter = [&]() -> Task<> {
    co_await player.SeeLobby();
    co_await player.LeafSeasons(-1);
    co_await Delay(0.5);
    co_await tour.Tap("card/play/button");
    co_await player.SeeLevel("countryside_3");
    co_await Delay(2);
  };
  co_await enter();
  co_await tour.Tap("plate/handle");
  co_await Delay(0.5);
  co_await helpers.Use("plate/lantern", BoosterType::Lantern, 2, "the lantern is lit");
  auto* house = co_await player.OpenCloseUp();
  co_await Delay(20);
  co_await tour.Picture("a close-up");
  co_await helpers.Use("wands/wand", BoosterType::Magic, 0.5, "the wand waves");
  co_await Delay(1.5);
  co_await tour.Picture("and gives a hint");
  tour.Expect(!tour.Find("wands/wand"), "one hint is enough");
  house->Close();
  co_await Delay(1);
  co_await tour.Picture("the lantern has waited");
  tour.Expect(tour.Find("Lantern"), "the lantern has waited");
  co_await Delay(14);
  tour.Expect(!tour.Find("Lantern"), "its time is over");
  co_await tour.Tap("HUD/safeArea/top/back");

  co_await enter();
  house = co_await player.OpenCloseUp();
  co_await helpers.Use("wands/superWand", BoosterType::ExtraMagic, 0.9, "the super wand finds everything");
  co_await Delay(5);
  co_await tour.Picture("nothing is left in there");
  tour.Expect(house->AllItemsFoundInThisLocation(), "everything is found");
}

/// The compass opens in a level.
TOUR_FROM(booster_opens, "opening") {
  Player player(tour);
  Helpers helpers(tour, player);
  co_await player.SeeLobby();
  co_await tour.See("card/play/button");
  co_await Delay(1);  // it slides in
  co_await tour.Tap("card/play/button");
  co_await tour.See("GoalInstanceView");
  co_await Delay(1.5);
  co_await tour.Picture("first the goals");
  tour.Expect(!tour.Find("UIWindowBoosterUnlock"), "the booster waits for its moment");
  co_await tour.See("UIWindowBoosterUnlock");
  co_await Delay(0.7);
  co_await tour.Picture("a new booster");
  co_await tour.Tap("UIWindowBoosterUnlock/accept");
  co_await Delay(0.9);
  co_await tour.Picture("it flies to the bar");
  co_await Delay(1);
  co_await tour.Picture("its lock opens");
  co_await helpers.Use("field/compass", BoosterType::Compass, 1.5, "the compass points at a thing");
  co_await Delay(3);
  co_await tour.Picture("its time runs");
}

}  // namespace tour
