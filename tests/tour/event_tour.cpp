#include "game/currencies/api/valuables.hpp"
#include "game/events/progress/events_facade.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Somebody at the winter fair, day after day.
class Visitor {
 public:
  explicit Visitor(Tour& tour) : player(tour), _tour(tour) {}

  int CountTickets() {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(events::TicketsType::Snowball).Get();
  }
  void TakeTickets(int count) {
    Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(events::TicketsType::Snowball, count);
  }

  /// That of the day.
  Task<> Enter(int episode) {
    co_await player.SeeNoNotice();
    co_await _tour.Tap("status/panel/play");
    co_await player.SeeLevel(fmt::format("WinterFair_{}", episode));
  }
  Task<> SeePanel() {
    co_await _tour.See("EventsScreen/room/status");
    co_await _tour.SeeNoMore("LoaderView");
    co_await Delay(0.8);
  }
  /// A ticket for a video.
  Task<> SeeVideo() {
    co_await player.SeeNoNotice();
    co_await _tour.Tap("status/panel/play");
  }
  /// What a level has brought, a step after the other.
  Task<> SeeResult(std::string name) {
    co_await _tour.See("UIWindowEventEpisodeReward");
    while (_tour.Find("UIWindowEventEpisodeReward")) {
      if (!_tour.Find("UIWindowEventEpisodeReward/buttons/next")) {
        co_await Delay(0.1);
        continue;
      }
      co_await Delay(0.5);
      co_await _tour.Picture(name);
      co_await _tour.Tap("UIWindowEventEpisodeReward/buttons/next");
      co_await Delay(0.4);
    }
  }
  Task<> ComeToFair() {
    co_await _tour.Tap("buttons/Events");
    co_await Delay(0.6);
    co_await _tour.Tap("WinterFair/play");
  }
  /// A window behind one of the panel's buttons.
  Task<> LookAt(std::string button, std::string window, std::string name) {
    co_await _tour.Tap("panel/" + button);
    co_await _tour.See(window);
    co_await Delay(1.5);
    co_await _tour.Picture(name);
    co_await _tour.Tap(window + "/close");
    co_await _tour.SeeNoMore(window);
  }
  double GetDaysUntilEnd() {
    auto& fair = *Get<events::EventsFacade>().TryGetEvent("WinterFair");
    return (fair.Term.EndDate - Get<core::IServerTimeProvider>().GetServerTime()).TotalDays();
  }
  /// The device and the time server agree on the day.
  Task<> SleepAndStart(double days) {
    _days += days;
    std::ofstream(_tour.GetProfile() / "services.json")
        << fmt::format(R"({{"time": {{"offset": {0}}}, "device": {{"clockOffset": {0}}}}})", _days * 86400);
    co_await _tour.Restart();
    co_await player.SeeLobby();
  }

  template <class T>
  T& Get() {
    return _tour.GetGame().GetProject().Get<T>();
  }

  Player player;

 private:
  Tour& _tour;
  double _days = 0;

 public:
  Scope scope;
};

}  // namespace

TOUR_FROM(event, "fair") {
  Visitor visitor(tour);
  Player& player = visitor.player;
  co_await tour.See("UIWindowEventLaunch");
  co_await Delay(0.8);
  co_await tour.Picture("it has begun");
  co_await tour.Tap("UIWindowEventLaunch/play");
  co_await tour.SeeNoMore("UIWindowEventLaunch");
  co_await tour.See("cards/WinterFair");
  co_await Delay(0.6);
  co_await tour.Picture("all events");
  co_await player.SeeNoNotice();
  if (tour.Find("WinterFair/download")) co_await tour.Tap("WinterFair/download");
  co_await tour.See("WinterFair/play");
  co_await Delay(0.5);
  co_await tour.Picture("it is there");
  co_await tour.Tap("WinterFair/play");
  co_await visitor.SeePanel();
  co_await tour.Picture("one event");
  tour.Expect(visitor.CountTickets() == 1, "the first ticket is free");
  co_await tour.Tap("boxes/2");
  co_await Delay(0.6);
  co_await tour.Picture("what a box holds");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.02f});

  co_await visitor.Enter(1);
  tour.Expect(visitor.CountTickets() == 0, "a level costs it");
  co_await tour.See("tutorial/dark");
  co_await Delay(1.2);
  co_await tour.Picture("a first word");
  co_await tour.TapAt(tour.GetScreen() / 2);
  co_await Delay(0.5);
  co_await player.FindItems(4);
  co_await Delay(0.2);
  co_await tour.Picture("the bar at its top");
  co_await Delay(12);
  co_await tour.Picture("it has sunk");
  co_await tour.Tap("safeArea/top/back");
  co_await tour.See("UIWindowModal");
  co_await Delay(1);
  co_await tour.Picture("leave");
  co_await tour.Tap("UIWindowModal/close");
  co_await tour.SeeNoMore("UIWindowModal");
  co_await Delay(70);
  co_await tour.Picture("a star less");
  co_await player.FindItems(player.CountMissing());
  co_await Delay(1.6);
  co_await tour.Picture("won");
  co_await visitor.SeeResult("what it has brought");
  co_await visitor.SeePanel();
  co_await tour.Picture("no ticket");
  co_await visitor.LookAt("place", "UIWindowEventsRanking", "who finds most");
  co_await visitor.LookAt("gifts", "UIWindowEventReward", "gifts on the way");

  co_await visitor.SeeVideo();
  co_await player.SeeLevel("WinterFair_1");
  co_await player.FindItems(2);
  co_await tour.Tap("field/pepper");
  co_await Delay(1);
  co_await tour.Picture("held by a pepper");
  co_await tour.Tap("safeArea/top/back");
  co_await Delay(3.5);
  co_await tour.Tap("UIWindowModal/accept");
  co_await visitor.SeePanel();

  // the next day has another scene, and a ticket of its own
  co_await visitor.SleepAndStart(1);
  co_await visitor.ComeToFair();
  co_await visitor.SeePanel();
  tour.Expect(visitor.CountTickets() == 1, "there is a ticket each day");
  co_await visitor.Enter(2);
  co_await Delay(0.5);
  co_await tour.Picture("another scene");

  // the end comes while the player looks at it
  co_await visitor.SleepAndStart(visitor.GetDaysUntilEnd() - 6.0 / 86400);
  co_await visitor.ComeToFair();
  co_await tour.See("room/status");
  co_await tour.Picture("the last seconds");
  co_await tour.SeeNoMore("room/status");
  co_await tour.See("UIWindowEventFinish");
  co_await Delay(2.5);
  co_await tour.Picture("it is over");
  co_await tour.Tap("UIWindowEventFinish/next");
  co_await tour.SeeNoMore("UIWindowEventFinish");
  co_await Delay(0.5);
  co_await tour.Picture("the next one comes");
}

/// One lies in a level of a season.
TOUR_FROM(ticket, "fair") {
  Visitor visitor(tour);
  Player& player = visitor.player;
  co_await player.SeeLobby();
  const int before = visitor.CountTickets();
  co_await tour.Tap("play/button");
  co_await player.SeeLevel("countryside_6");
  auto* ticket = tour.GetGame().GetWorld().FindByName("CurrentActive");
  tour.Expect(ticket, "a ticket lies there");
  co_await player.TapThing(*ticket);
  co_await Delay(0.4);
  co_await tour.Picture("a ticket");
  tour.Expect(visitor.CountTickets() == before + 1, "it is the fair's");
}

}  // namespace tour
