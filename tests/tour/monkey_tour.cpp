#include <random>

#include "engine/render/camera.hpp"
#include "engine/ui/button.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/people.hpp"
#include "game/journey/api/progress.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/offers/start/offer_presenter.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

/// Plays with three fingers at once, each of which does what it likes. It always likes the same.
class Monkey {
 public:
  explicit Monkey(Tour& tour) : _tour(tour) {}

  Task<> Play(double seconds) {
    for (double end = Now().unscaled + seconds; Now().unscaled < end; co_await NextFrame()) {
      for (int finger = 0; finger < std::ssize(_fingers); ++finger) Move(finger);
      if (Happens(120)) _tour.PressBack();
      if (Happens(200)) _tour.GetHost().input.AddWheel(float(Roll(9) - 4));
      if (Happens(600)) _tour.Resize({float(600 + Roll(500)), float(1000 + Roll(600))});
      if (Happens(1500)) co_await _tour.Restart();
      if (Happens(400)) co_await Scratch();
      ExpectAnswer();
    }
  }

  /// The one that is next in the saved game.
  Task<> EnterLevel(std::string savedGame) {
    co_await _tour.RestartFrom(std::move(savedGame));
    Player player(_tour);
    co_await player.SeeLobby();
    co_await _tour.Tap("card/play/button");
    co_await _tour.See("HUD/safeArea/goals");
    co_await _tour.SeeNoMore("LoaderView");
  }

  /// Until some have come by themselves, and for a while after that.
  Task<> MeetAds() {
    for (int tries = 0; _interruptions < 3; ++tries) {
      _tour.Expect(tries < 20, "ads come by themselves");
      if (!_tour.Find("HUD/safeArea/goals")) co_await EnterLevel("helpers");
      co_await Play(20);
      co_await Scratch(100);
    }
    co_await Play(10);
  }

 private:
  /// Only who leaves the game alone for a while meets the ads that come by themselves.
  Task<> Scratch(double seconds = 4) {
    for (int finger = 0; finger < std::ssize(_fingers); ++finger)
      if (auto at = std::exchange(_fingers.at(std::size_t(finger)), std::nullopt))
        _tour.GetHost().input.Add({finger, TouchPhase::Ended, *at});
    if (Happens(2)) {
      _tour.GetHost().application.SetVisible(false);
      co_await DelayReal(1);
      _tour.GetHost().application.SetVisible(true);
    }
    for (int i = 0; i < 3 && !SeesInterruption(); ++i) {
      _tour.PressBack();  // nothing comes over an open window
      co_await DelayReal(0.7);
    }
    for (double end = Now().unscaled + seconds; Now().unscaled < end && !SeesInterruption(); co_await NextFrame()) {
    }
    if (SeesInterruption()) _tour.Say(fmt::format("interruption {}", ++_interruptions));
    _lastFree = _lastUntaught = Now().unscaled;  // whoever does nothing learns nothing
  }
  bool SeesInterruption() {
    return _tour.Find("UIWindowInterstitialInterrupt") || _tour.Find("UIWindowOfflineAds") ||
           _tour.Find("UIWindowNoAdsOfferTriple");
  }
  int Roll(int sides) { return int(_dice() % unsigned(sides)); }
  /// Once in so many frames.
  bool Happens(int frames) { return Roll(frames) == 0; }

  void Move(int finger) {
    auto& at = _fingers.at(std::size_t(finger));
    TouchPhase phase = TouchPhase::Moved;
    if (!at) {
      if (!Happens(20)) return;
      phase = TouchPhase::Began;
      at = ChoosePlace();
    } else if (Happens(6)) {
      phase = TouchPhase::Ended;
    } else if (Happens(6)) {
      at = *at + Vec2{float(Roll(200) - 100), float(Roll(200) - 100)};
    }
    _tour.GetHost().input.Add({finger, phase, *at});
    if (phase == TouchPhase::Ended) at.reset();
  }

  /// A button, an item or whatever else a level has to touch, or just anywhere.
  Vec2 ChoosePlace() {
    auto& world = _tour.GetGame().GetWorld();
    auto buttons = world.FindAll<Button>();
    auto items = world.FindAll<game::level::ITransformPoint>();
    auto things = world.FindAll<game::journey::IMapTarget>();
    // Nobody is safe from it.
    auto people = world.FindAll<game::journey::IQuestGiver>();
    if (!people.empty() && Roll(3) == 0) {
      const auto& person = *people.at(std::size_t(Roll(int(people.size()))));
      return _tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(person.GetPosition() + Vec2{0, 1});
    }
    int choice = Roll(5);
    if (choice < 2 && !buttons.empty()) {
      const Object& button = buttons.at(std::size_t(Roll(int(buttons.size()))))->GetObject();
      _tour.Say(button.GetPath());
      return _tour.GetPoint(button);
    }
    if (choice < 4 && !items.empty()) {
      const auto& item = *items.at(std::size_t(Roll(int(items.size()))));
      _tour.Say(dynamic_cast<const Component&>(item).GetObject().GetPath());
      return _tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(item.GetPositionCenter());
    }
    if (choice < 4 && !things.empty()) {
      const auto& thing = *things.at(std::size_t(Roll(int(things.size()))));
      return _tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(thing.GetTapBox().Center());
    }
    return _tour.GetScreen() * Vec2{float(Roll(100)) / 100, float(Roll(100)) / 100};
  }

  void ExpectAnswer() {
    const auto& lock = _tour.GetGame().GetTouchLock();
    bool isBusy = lock.IsLocked() || _tour.Find("LoaderView") || _tour.Find("WaitingScreen");
    if (!isBusy) _lastFree = Now().unscaled;
    _tour.Expect(Now().unscaled < _lastFree + 15, "the game answers, though last locked by " + lock.GetOwner());
    if (!_tour.GetGame().GetProject().Get<game::tutorials::ITutorialEvents>().IsTutorialActive())
      _lastUntaught = Now().unscaled;
    _tour.Expect(Now().unscaled < _lastUntaught + 60, "each lesson comes to its end");
  }

  Tour& _tour;
  std::mt19937 _dice;
  std::array<std::optional<Vec2>, 3> _fingers;
  double _lastFree = Now().unscaled, _lastUntaught = Now().unscaled;
  int _interruptions = 0;

 public:
  Scope scope;
};

/// From the next start on, one after the other.
Task<> MeetAllAds(Tour& tour) {
  std::ofstream(tour.GetProfile() / "services.json") << R"({
    "ads": {"rewarded": {"answer": null, "seconds": 2}, "interstitial": {"answer": null, "seconds": 1},
            "appOpen": {"answer": null, "seconds": 1}, "banner": {"exists": true, "seconds": 5}},
    "configuration": {"values": {
      "sw_prod_interstitial_config": {"Version": "1.0", "interstitialStartTime": -1, "interstitialTimer": 5, "rvInterstitialTimer": 5},
      "sw_prod_app_open_ad": {"Version": "1.0", "FocusStartPreferences": {"IsEnabled": true, "Timeout": 0, "MinLaunches": 1}}
    }}})";
  co_await tour.Restart();
}

}  // namespace

/// A very impatient player, whom nothing may stop for long, not even all the ads there are.
TOUR(monkey) {
  co_await MeetAllAds(tour);
  Monkey monkey(tour);
  // It is made all offers there are.
  auto& offers = tour.GetGame().GetProject().Get<game::offers::OfferPresenter>();
  for (auto& offer : tour.GetGame().GetProject().Get<game::offers::OfferSheet>().GetOffers()) offers.Start(offer);
  co_await monkey.Play(120);
  co_await monkey.MeetAds();
  co_await tour.Picture("where it got");
}

/// The same one as somebody new, whom lessons await in levels and at home.
TOUR(monkey_beginner) {
  Player player(tour);
  Monkey monkey(tour);
  player.ExpectLessonsAtHome();
  co_await player.SeeLevel("countryside_1");
  co_await monkey.Play(30);
  for (auto progress : {"second_level", "third_level"}) {
    co_await monkey.EnterLevel(progress);
    co_await monkey.Play(40);
    // What opens at home is taught there.
    co_await monkey.EnterLevel(progress);
    co_await Delay(1);
    tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->CompleteLevel();
    co_await tour.See("UIWindowLevelComplete");
    co_await Delay(2.5);
    co_await tour.Tap("UIWindowLevelComplete/next");
    co_await tour.See("front/TutorialBubble");
    co_await monkey.Play(30);
    co_await tour.Picture("where it got");
  }
}

/// The same one at a live event, with more tickets than it can use.
TOUR_FROM(monkey_event, "fair") {
  Player player(tour);
  Monkey monkey(tour);
  auto& project = tour.GetGame().GetProject();
  co_await player.SeeLobby();
  co_await project.Get<game::assets::IEventContentLoader>().LoadEventContent("WinterFair", false);
  project.Get<game::currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(game::events::TicketsType::Snowball,
                                                                                   100);
  co_await tour.Tap("buttons/Events");
  co_await tour.Tap("WinterFair/play");
  co_await monkey.Play(60);
  co_await tour.Picture("where it got");
}

/// The same one on the journey's map, where it takes quests and hands them in without reading a word: first as somebody
/// new, whom the guide leads, then as somebody who knows many people.
TOUR_FROM(monkey_journey, "fifth_level") {
  using game::journey::JourneyModeProgress;
  co_await MeetAllAds(tour);
  Player player(tour);
  Monkey monkey(tour);
  const auto play = [&](std::string button) -> Task<> {
    co_await player.SeeLobby();
    co_await tour.GetGame().GetProject().Get<game::assets::IJourneyContentLoader>().LoadJourneyMode(false);
    co_await tour.Tap("buttons/Journey");
    co_await Delay(0.6);
    co_await tour.Tap(button);
    co_await tour.See("Journey/HUD/safeArea/top/back");
    co_await monkey.Play(60);
    co_await tour.Picture("where it got");
  };
  const auto getQuests = [&]() -> auto& {
    using game::player_data::IUserDataProvider;
    return tour.GetGame().GetProject().Get<IUserDataProvider<JourneyModeProgress>>().GetData().QuestsModel;
  };
  // It may leave the map before it has got anywhere.
  const auto hasTaken = [&] {
    return !getQuests().InProgressQuests.empty() || !getQuests().CompletedQuestModels.empty();
  };
  for (int tries = 1; tries == 1 || !hasTaken(); ++tries) {
    tour.Expect(tries < 6, "it has taken the first quest");
    if (tries > 1) co_await tour.RestartFrom("fifth_level");
    co_await play("choosing/select");
  }
  for (int tries = 1; tries == 1 || getQuests().CompletedQuestModels.size() < 2; ++tries) {
    tour.Expect(tries < 6, "it has handed something in");
    co_await tour.RestartFrom("traveller");
    co_await play("resuming/continue");
  }
}

}  // namespace tour
