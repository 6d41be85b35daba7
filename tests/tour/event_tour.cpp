#include "engine/async/waits.hpp"
#include "engine/ui/text.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/events/ranking/event_ranking.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/tooltip.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Somebody at an event, day after day.
class Visitor {
 public:
  explicit Visitor(Tour& tour) : player(tour), _tour(tour) {}

  const events::EventConfigData& GetEvent() { return Get<events::EventsFacade>().GetEvents().at(event); }
  events::TicketsType GetTickets() { return Get<events::EventsFacade>().GetTickets(GetEvent()); }
  int CountTickets() {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(GetTickets()).Get();
  }
  void TakeTickets(int count) {
    Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(GetTickets(), count);
  }

  /// That of the day.
  Task<> Enter(int episode) {
    co_await player.SeeNoNotice();
    co_await _tour.Tap("way/play");
    co_await player.SeeLevel(fmt::format("{}_{}", GetEvent().Name, episode));
  }
  Task<> SeePanel() {
    co_await _tour.See("EventsScreen/room/status");
    co_await _tour.SeeNoMore("LoaderView");
    co_await Delay(0.8);
  }
  /// A ticket for a video.
  Task<> SeeVideo() {
    co_await player.SeeNoNotice();
    co_await _tour.Tap("way/play");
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
  Task<> ComeToFair() { return player.ComeToEvent(GetEvent().Name); }
  /// They open by themselves, once.
  Task<> SeeTips(std::string name) {
    co_await _tour.See("UIWindowEventTips/close");
    co_await Delay(0.7);
    co_await _tour.Picture(std::move(name));
    co_await _tour.Tap("UIWindowEventTips/close");
    co_await _tour.SeeNoMore("UIWindowEventTips");
  }
  /// A window behind one of the panel's buttons.
  Task<> LookAt(std::string button, std::string window, std::string name) {
    co_await _tour.Tap("panel/" + button);
    co_await _tour.See(window);
    co_await SeeTips(name + ", explained");
    co_await Delay(1.5);
    co_await _tour.Picture(name);
    co_await _tour.Tap(window + "/close");
    co_await _tour.SeeNoMore(window);
  }
  /// A tap on a price, and on what the device asks then.
  Task<> Buy(std::string button) {
    co_await _tour.Tap(std::move(button));
    co_await _tour.See("Device/sheet");
    co_await Delay(0.4);
    co_await _tour.Tap("answers/device_payment_buy");
  }
  Task<> ChangeName(std::string name) {
    co_await _tour.Tap("UIWindowEventsRanking/name");
    auto& keyboard = _tour.GetHost().textInput;
    for (int letter = 0; letter < 12; ++letter) keyboard.erased.Emit();
    keyboard.typed.Emit(std::move(name));
    keyboard.entered.Emit();
  }
  /// Whatever this event may give, and how far the player has come in it.
  std::string DescribeBelongings() {
    using currencies::CurrencyType, boosters::BoosterType;
    const currencies::Valuable kinds[]{
        CurrencyType::Coin,  CurrencyType::Vararoz, CurrencyType::WofToken, CurrencyType::Energy, GetTickets(),
        BoosterType::Search, BoosterType::Magnet,   BoosterType::Magic,     BoosterType::Compass, BoosterType::Pepper};
    std::string all = fmt::format("stage {}, {} found", GetProgress().CurrentStage, GetProgress().TotalFoundItemCount);
    for (auto& kind : kinds)
      all += fmt::format(" {}", Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(kind).Get());
    return all;
  }
  /// What the player has seen in a window is there, once.
  Task<> BeKilledIn(std::string window) {
    co_await _tour.See(window);
    co_await Delay(0.3);
    const std::string before = DescribeBelongings();
    co_await _tour.Crash();
    co_await player.SeeLobby();
    _tour.Expect(DescribeBelongings() == before,
                 fmt::format("after a kill in {} there is {}: {}", window, before, DescribeBelongings()));
  }
  Task<> Wear(std::string costume) {
    co_await _tour.See("UIWindowWardrobe");
    co_await Delay(0.6);
    co_await _tour.Tap("UIWindowWardrobe/tabs/None");
    co_await Delay(0.4);
    co_await _tour.Tap("UIWindowWardrobe/list/content/" + costume);
    co_await _tour.Tap("UIWindowWardrobe/side/button");
    co_await Delay(0.6);
    co_await _tour.Tap("UIWindowWardrobe/close");
    co_await _tour.SeeNoMore("UIWindowWardrobe");
  }
  events::EventProgressModel& GetProgress() { return Get<events::EventsFacade>().GetProgress(GetEvent()); }
  double GetDaysUntil(DateTime date) { return (date - Get<core::IServerTimeProvider>().GetServerTime()).TotalDays(); }
  double GetDaysUntilEnd() { return GetDaysUntil(GetEvent().Term.EndDate); }
  /// The device and the time server agree on the day.
  void Sleep(double days) {
    _days += days;
    std::ofstream(_tour.GetProfile() / "services.json") << fmt::format(
        R"({{"time": {{"offset": {0}}}, "device": {{"clockOffset": {0}}}, {1}}})", _days * 86400, outside);
  }
  Task<> SleepAndStart(double days) {
    Sleep(days);
    co_await _tour.Restart();
    co_await player.SeeLobby();
  }

  /// Somebody who has found something, in the fair's last hour.
  Task<> ComeToLastHour() {
    co_await player.SeeLobby();
    GetProgress().TotalFoundItemCount = 8;
    co_await SleepAndStart(GetDaysUntilEnd() - 1.0 / 24);
    co_await ComeToFair();
  }
  Task<> SeeLastSeconds(double seconds) {
    const double days = seconds / 86400;
    Sleep(GetDaysUntilEnd() - days);
    co_await _tour.Wait("the last seconds", [&] { return GetDaysUntilEnd() <= days; });
  }

  template <class T>
  T& Get() {
    return _tour.GetGame().GetProject().Get<T>();
  }

  Player player;
  /// By its id.
  std::string event = "WinterFair";
  /// What else is special around the game, from the next night on.
  std::string outside = R"("ads": {})";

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
  co_await visitor.SeePanel();
  co_await tour.Picture("one event");
  co_await player.SeeNoNotice();
  co_await tour.Tap("room/back");
  co_await tour.See("cards/WinterFair");
  co_await Delay(0.6);
  co_await tour.Picture("all events");
  co_await tour.Tap("WinterFair/play");
  co_await visitor.SeePanel();
  tour.Expect(visitor.CountTickets() == 1, "the first ticket is free");
  co_await tour.Tap("boxes/2");
  co_await Delay(0.6);
  co_await tour.Picture("what a box holds");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.7f, 0.95f});

  co_await visitor.Enter(1);
  tour.Expect(visitor.CountTickets() == 0, "a level costs it");
  co_await tour.See("tutorial/dark");
  co_await Delay(1.2);
  co_await tour.Picture("a first word");
  tour.Expect(tour.Find("EventModeTimePressureView/time")->Find<Text>()->GetText() == "00:01",
              "the clock waits for it");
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
  tour.Expect(visitor.CountTickets() == 1, "there is a ticket each day");
  co_await visitor.Enter(2);
  co_await Delay(0.5);
  co_await tour.Picture("another scene");

  // the end comes while the player looks at it
  co_await visitor.SleepAndStart(visitor.GetDaysUntilEnd() - 1.0 / 24);
  co_await visitor.ComeToFair();
  co_await visitor.SeeLastSeconds(6);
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

/// Puts the game away whenever something is explained. Nothing stays dark, and the clock of a level runs again.
TOUR_FROM(event_quitter, "fair") {
  Visitor visitor(tour);
  const auto quit = [&]() -> Task<> {
    co_await tour.Restart();
    co_await visitor.player.SeeLobby();
    co_await visitor.ComeToFair();
    tour.Expect(!tour.Find("tutorial/dark") && !tour.GetGame().GetTouchLock().IsLocked(), "it is bright and free");
  };
  co_await tour.See("UIWindowEventLaunch");
  co_await quit();
  for (auto [button, window] :
       {std::pair{"place", "UIWindowEventsRanking"}, std::pair{"gifts", "UIWindowEventReward"}}) {
    co_await tour.Tap(fmt::format("panel/{}", button));
    co_await tour.See(window);
    co_await tour.See("UIWindowEventTips/close");
    co_await quit();
  }
  co_await visitor.Enter(1);
  co_await tour.See("tutorial/dark");
  co_await quit();
  co_await visitor.SeeVideo();
  co_await visitor.player.SeeLevel("WinterFair_1");
  co_await Delay(1);
  if (tour.Find("tutorial/dark")) co_await tour.TapAt(tour.GetScreen() / 2);
  const auto readClock = [&] { return tour.Find("EventModeTimePressureView/time")->Find<Text>()->GetText(); };
  co_await tour.Wait("the clock runs", [&] { return readClock() == "00:05"; });
}

/// Whoever waits for a video in a level against the clock loses no time.
TOUR_FROM(awaited_video, "fair") {
  using boosters::BoosterType;
  Visitor visitor(tour);
  visitor.outside = R"("ads": {"rewarded": {"delay": 60}})";
  const auto expectPatience = [&](BoosterType type, std::string button, std::string clock) -> Task<> {
    auto& stock = visitor.Get<currencies::IUserDataValuableStorageAdapter>();
    stock.TryChangeAmount(type, -stock.GetReactiveProperty(type).Get());
    const auto readClock = [&] { return tour.Find(clock)->Find<Text>()->GetText(); };
    co_await tour.Tap(button);
    co_await tour.See("WaitingScreen");
    const std::string before = readClock();
    co_await tour.SeeNoMore("WaitingScreen");
    tour.Expect(readClock() == before, fmt::format("{} waits: {}, {}", clock, before, readClock()));
    co_await tour.Tap("UIWindowWarning/close");
    co_await tour.SeeNoMore("UIWindowWarning");
  };
  co_await visitor.SleepAndStart(0);
  co_await visitor.ComeToFair();
  co_await visitor.Enter(1);
  co_await Delay(1.5);
  co_await tour.TapAt(tour.GetScreen() / 2);  // it has explained the clock
  co_await Delay(1);
  co_await expectPatience(BoosterType::Pepper, "field/pepper", "EventModeTimePressureView/time");

  co_await tour.RestartFrom("sixth_level");
  co_await visitor.player.SeeLobby();
  co_await tour.Tap("toggles/Daily");
  co_await tour.Tap("UIWindowDailyLevelInfo/close");
  co_await tour.SeeNoMore("UIWindowDailyLevelInfo");
  co_await tour.Tap("panel/play");
  co_await visitor.player.SeeLevel("Daily_1_1_1_1");
  co_await tour.See("UIWindowDailyLevel");
  co_await tour.SeeNoMore("UIWindowDailyLevel");
  co_await Delay(1);
  co_await expectPatience(BoosterType::Search, "field/search", "DailyGameTimeView/time");
  const auto& clock = *tour.Find("DailyGameTimeView/time")->Find<Text>();
  const std::string before = clock.GetText();
  {
    const TouchLock::Guard helping(tour.GetGame().GetTouchLock(), "as the magnet does");
    co_await Delay(1.5);
  }
  tour.Expect(clock.GetText() == before, "nor does whoever waits for the magnet");
}

/// Its tab opens with the fifth level.
TOUR_FROM(events_open, "fifth_level") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await Delay(1);
  co_await tour.Picture("the tab is locked");
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_5");
  tour.GetGame().GetProject().Get<level::IGameFactory>().FindMediator()->CompleteLevel();
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await player.SeeLevel("countryside_6");
  co_await Delay(1.5);
  co_await tour.Tap("top/back");
  co_await tour.See("UIWindowEventLaunch");
  co_await Delay(1.5);
  co_await tour.Picture("it opens");
  co_await tour.Tap("UIWindowEventLaunch/close");
  co_await tour.Tap("buttons/Events");
  co_await tour.See("cards/WinterFair");
}

/// From the first gift to days that only this player has.
TOUR_FROM(prizes, "fair") {
  Visitor visitor(tour);
  Player& player = visitor.player;
  co_await player.SeeLobby();
  visitor.TakeTickets(5);
  visitor.GetProgress().TotalFoundItemCount = 8;
  co_await visitor.ComeToFair();

  co_await visitor.Enter(1);
  co_await Delay(1.5);
  co_await tour.TapAt(tour.GetScreen() / 2);  // it has explained the clock
  co_await Delay(0.5);
  co_await player.FindItems(player.CountMissing());
  co_await visitor.SeeResult("a stage, a place and a box");
  co_await visitor.SeePanel();
  tour.Expect(visitor.GetProgress().CurrentStage == 1, "the first stage is reached");
  co_await visitor.Enter(1);
  visitor.Get<level::IGameFactory>().FindMediator()->CompleteLevel();
  co_await visitor.SeeResult("a box, and nothing else");
  co_await visitor.SeePanel();
  co_await visitor.Enter(1);
  co_await player.FindItems(player.CountMissing());
  co_await visitor.BeKilledIn("UIWindowEventEpisodeReward");
  co_await visitor.ComeToFair();

  co_await tour.Tap("panel/place");
  co_await tour.See("UIWindowEventsRanking");
  co_await visitor.SeeTips("how to climb");
  co_await visitor.ChangeName("Snowflake");
  co_await Delay(0.4);
  co_await tour.Picture("a new name");
  co_await tour.Tap("UIWindowEventsRanking/wardrobe");
  co_await visitor.Wear("avatar_2");
  co_await Delay(0.5);
  co_await tour.Picture("other clothes");
  co_await visitor.BeKilledIn("UIWindowEventsRanking");
  co_await visitor.ComeToFair();

  // ---- the pass, in the middle
  co_await tour.Tap("panel/gifts");
  co_await visitor.SeeTips("how to get gifts");
  co_await visitor.Buy("offer/buy");
  co_await tour.See("UIWindowEventPassReward/buttons/next");
  co_await Delay(0.5);
  co_await tour.Picture("golden gifts");
  const auto expectPass = [&](const std::string& when) {
    auto& events = visitor.Get<events::EventsFacade>();
    tour.Expect(events.IsPassBought(*events.TryGetEvent("WinterFair")), "the pass is owned " + when);
  };
  expectPass("at once");
  co_await visitor.BeKilledIn("UIWindowEventPassReward");
  expectPass("after that");
  co_await visitor.ComeToFair();
  co_await tour.Picture("with the pass");

  // ---- the end after busy days, and more of them
  visitor.Get<events::EventRanking>().AddPoints(*visitor.Get<events::EventsFacade>().TryGetEvent("WinterFair"), 5000);
  co_await visitor.SleepAndStart(visitor.GetDaysUntilEnd() + 0.5);
  co_await tour.Tap("buttons/Events");
  co_await tour.See("UIWindowEventFinish");
  co_await Delay(2);
  co_await tour.Picture("place, prize and medal");
  co_await visitor.BeKilledIn("UIWindowEventFinish");
  co_await tour.Tap("buttons/Events");
  co_await Delay(1);
  co_await tour.Picture("it can go on");
  tour.Expect(!tour.Find("UIWindowEventFinish"), "it ends once");
  co_await tour.Tap("WinterFair/extend");
  co_await tour.See("UIWindowEventExtension");
  co_await Delay(0.8);
  co_await tour.Picture("more of it?");
  co_await tour.Tap("UIWindowEventExtension/close");
  co_await tour.SeeNoMore("UIWindowEventExtension");
  co_await Delay(0.6);
  co_await tour.Picture("not now");
  co_await tour.Tap("WinterFair/extend");
  co_await tour.See("UIWindowEventExtension");
  co_await visitor.BeKilledIn("UIWindowEventExtension");
  co_await tour.Tap("buttons/Events");
  co_await Delay(0.6);
  co_await tour.Tap("WinterFair/extend");
  co_await tour.See("UIWindowEventExtension");
  co_await visitor.Buy("UIWindowEventExtension/buy");
  co_await visitor.BeKilledIn("UIWindowRewardReceiving");
  co_await tour.Tap("buttons/Events");
  co_await Delay(0.6);
  co_await tour.Tap("WinterFair/play");
  co_await visitor.SeePanel();
  co_await tour.Picture("free levels");
  const int before = visitor.GetProgress().TotalFoundItemCount;
  co_await tour.Tap("way/play");
  co_await tour.See("HUD/safeArea/top/back");
  co_await tour.SeeNoMore("LoaderView");
  co_await Delay(1);
  const int found = player.CountMissing();
  co_await player.FindItems(found);
  co_await visitor.SeeResult("twice as much");
  co_await visitor.SeePanel();
  tour.Expect(visitor.GetProgress().TotalFoundItemCount == before + 2 * found, "each find counts twice");

  // ---- the next event has begun meanwhile, and asks for tickets again
  co_await visitor.SleepAndStart(1);
  co_await visitor.ComeToFair();
  co_await player.SeeNoNotice();
  co_await tour.Tap("room/back");
  co_await tour.Tap("LanternNight/play");
  co_await visitor.SeePanel();
  co_await tour.Tap("way/tickets/plus");
  co_await tour.See("EventBundles");

  const std::string belongings = visitor.DescribeBelongings();
  co_await visitor.SleepAndStart(7);
  co_await tour.Tap("buttons/Events");
  co_await Delay(1);
  co_await tour.Picture("a week later");
  tour.Expect(!tour.Find("UIWindowEventFinish") && !tour.Find("WinterFair/extend"), "it is over for good");
  tour.Expect(visitor.DescribeBelongings() == belongings, "a week later there is what there was: " + belongings);

  // ---- somebody else, who subscribes
  co_await tour.RestartFrom("fair");
  co_await player.SeeLobby();
  visitor.GetProgress().TotalFoundItemCount = 5;
  visitor.Get<shop::IUserSubscriptionProvider>().ActivateSubscription("sw_subscription_club");
  co_await visitor.SleepAndStart(-7);
  co_await tour.See("UIWindowRewardReceiving");  // the club's bonus
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  co_await tour.Tap("buttons/Events");
  co_await tour.Tap("UIWindowEventFinish/next");
  co_await tour.See("EventAutoExtendPanelView");
  co_await Delay(0.6);
  co_await tour.Picture("more days for a member");
}

/// The fair, the night of lanterns, and the fair again, which begins at nothing. What was won stays to be seen.
TOUR_FROM(fairs, "fair") {
  Visitor visitor(tour);
  Player& player = visitor.player;
  for (const std::string event : {"WinterFair", "LanternNight", "WinterFair_2"}) {
    visitor.event = event;
    const bool buysPass = event != "LanternNight";
    if (event != "WinterFair") {
      visitor.Sleep(visitor.GetDaysUntil(visitor.GetEvent().Term.StartDate) + 4.5);
      co_await tour.Restart();
    }
    // two taps from the invitation to the level
    co_await tour.See("UIWindowEventLaunch");
    co_await Delay(0.8);
    co_await tour.Picture(event + " has begun");
    co_await tour.Tap("UIWindowEventLaunch/play");
    co_await visitor.SeePanel();
    co_await tour.Picture("a new beginning");
    tour.Expect(visitor.GetProgress().TotalFoundItemCount == 0, event + " begins at nothing");
    co_await visitor.Enter(1);
    co_await Delay(1.5);
    if (tour.Find("tutorial/dark")) co_await tour.TapAt(tour.GetScreen() / 2);  // it has explained the clock
    co_await Delay(0.5);
    co_await tour.Picture("a level of " + event);
    visitor.GetProgress().TotalFoundItemCount = 300;
    co_await player.FindItems(player.CountMissing());
    co_await visitor.SeeResult("what it has brought");
    co_await visitor.SeePanel();
    co_await tour.Picture("all is reached");

    co_await tour.Tap("panel/gifts");
    co_await tour.See("UIWindowEventReward");
    if (event == "WinterFair") co_await visitor.SeeTips("how to get gifts");
    co_await Delay(1);
    co_await tour.Picture("gifts, and a pass");
    if (buysPass) {
      co_await visitor.Buy("offer/buy");
      co_await tour.See("UIWindowEventPassReward/buttons/skip");
      co_await Delay(0.5);
      co_await tour.Tap("UIWindowEventPassReward/buttons/skip");
      co_await tour.SeeNoMore("UIWindowEventPassReward");
    }
    co_await tour.Tap("UIWindowEventReward/close");
    co_await tour.SeeNoMore("UIWindowEventReward");
    auto& events = visitor.Get<events::EventsFacade>();
    tour.Expect(events.IsPassBought(visitor.GetEvent()) == buysPass, "the pass is that of " + event);
    co_await tour.Picture("with or without it");

    visitor.Get<events::EventRanking>().AddPoints(visitor.GetEvent(), 9000);
    co_await visitor.SleepAndStart(visitor.GetDaysUntilEnd() + 0.5);
    co_await tour.Tap("buttons/Events");
    co_await tour.See("UIWindowEventFinish");
    co_await Delay(2.5);
    co_await tour.Picture("the prize of " + event);
    co_await tour.Tap("UIWindowEventFinish/next");
    if (!buysPass) {  // something is left to be won
      co_await tour.See("UIWindowEventExtension");
      co_await Delay(3.5);
      co_await tour.Picture("only the pass is left");
      co_await tour.Tap("UIWindowEventExtension/close");
    }
    co_await tour.SeeNoMore("UIWindowEventFinish");
    co_await Delay(1);
    co_await tour.Tap(visitor.GetEvent().Name + "/medals/1");
    co_await Delay(0.6);
    co_await tour.Picture("medals stay");
  }
}

/// Each day another level, in which all can be found.
TOUR_FROM(lantern_levels, "fair") {
  Visitor visitor(tour);
  co_await visitor.player.SeeLobby();
  visitor.event = "LanternNight";
  visitor.Sleep(visitor.GetDaysUntil(visitor.GetEvent().Term.StartDate) + 0.5);
  co_await tour.Restart();
  co_await tour.Tap("UIWindowEventLaunch/play");
  for (int day : {1, 2, 3}) {
    if (day > 1) {
      co_await visitor.SleepAndStart(1);
      co_await visitor.ComeToFair();
    }
    co_await visitor.SeePanel();
    visitor.TakeTickets(1);
    co_await visitor.Enter(day);
    co_await Delay(1.5);
    if (tour.Find("tutorial/dark")) co_await tour.TapAt(tour.GetScreen() / 2);  // it has explained the clock
    co_await Delay(0.5);
    co_await tour.Picture(fmt::format("level {}", day));
    co_await visitor.player.FindItems(visitor.player.CountMissing());
    co_await visitor.SeeResult("all of it is found");
  }
}

/// The fair ends while the player does something else. Place and prize wait for them.
TOUR_FROM(last_minute, "fair") {
  Visitor visitor(tour);
  co_await visitor.ComeToLastHour();
  co_await tour.Tap("panel/gifts");
  co_await visitor.SeeTips("how to get gifts");
  co_await tour.See("UIWindowEventReward/sides/offer");
  co_await visitor.SeeLastSeconds(4);
  co_await tour.SeeNoMore("UIWindowEventReward/sides/offer");
  co_await Delay(1);
  co_await tour.Picture("nobody sells the pass any more");
  tour.Expect(!tour.Find("UIWindowEventFinish"), "a window is read in peace");
  co_await tour.Tap("UIWindowEventReward/close");
  co_await tour.See("UIWindowEventFinish");

  co_await tour.RestartFrom("fair");
  co_await visitor.ComeToLastHour();
  co_await visitor.SeeLastSeconds(6);
  co_await tour.Tap("buttons/Home");
  co_await tour.SeeNoMore("EventsScreen");
  co_await tour.See("Events/panel/mark");
  co_await tour.Picture("the tab says that something has happened");
  tour.Expect(visitor.GetDaysUntilEnd() < 0 && !tour.Find("UIWindowEventFinish"), "nobody is disturbed elsewhere");
  co_await tour.Tap("buttons/Events");
  co_await tour.See("UIWindowEventFinish");

  // who looks at all events hears of it, too
  co_await tour.RestartFrom("fair");
  co_await visitor.player.SeeLobby();
  visitor.GetProgress().TotalFoundItemCount = 8;
  co_await visitor.SleepAndStart(visitor.GetDaysUntilEnd() - 1.0 / 24);
  co_await tour.Tap("buttons/Events");
  co_await tour.See("cards/WinterFair");
  co_await visitor.SeeLastSeconds(4);
  co_await tour.See("UIWindowEventFinish");

  // a pass that is bought then still shows its golden gifts
  co_await tour.RestartFrom("fair");
  visitor.outside = R"("store": {"paymentDelay": 5})";
  co_await visitor.ComeToLastHour();
  visitor.GetProgress().TotalFoundItemCount = 45;
  visitor.GetProgress().CurrentStage = 2;
  co_await tour.Tap("panel/gifts");
  co_await visitor.SeeTips("how to get gifts");
  co_await visitor.SeeLastSeconds(4);
  co_await visitor.Buy("offer/buy");
  auto& events = visitor.Get<events::EventsFacade>();
  co_await tour.Wait("the pass", [&] { return events.IsPassBought(visitor.GetEvent()); });
  tour.Expect(visitor.GetDaysUntilEnd() < 0, "it has arrived after the end");
  co_await tour.Tap("UIWindowEventReward/close");
  co_await tour.See("UIWindowEventPassReward/buttons/skip");
  co_await Delay(0.5);
  co_await tour.Tap("UIWindowEventPassReward/buttons/skip");
  co_await tour.See("UIWindowEventFinish");

  // a level that is paid for with a video still counts
  co_await tour.RestartFrom("fair");
  visitor.outside = R"("ads": {"rewarded": {"answer": "Watch", "seconds": 10}})";
  co_await visitor.ComeToLastHour();
  visitor.TakeTickets(-visitor.CountTickets());
  co_await visitor.SeeLastSeconds(5);
  co_await visitor.SeeVideo();
  co_await tour.See("HUD/safeArea/top/back");
  co_await tour.SeeNoMore("LoaderView");
  tour.Expect(visitor.GetDaysUntilEnd() < 0, "it has ended meanwhile");
  visitor.Get<level::IGameFactory>().FindMediator()->CompleteLevel();
  co_await visitor.SeeResult("the last level");
  co_await tour.See("UIWindowEventFinish");
  co_await Delay(2);
  co_await tour.Picture("and then the end");
}

/// The pass is paid for, and the game is killed before it is there. Its golden gifts are shown all the same.
TOUR_FROM(late_pass, "fair") {
  Visitor visitor(tour);
  co_await visitor.player.SeeLobby();
  visitor.GetProgress().TotalFoundItemCount = 45;
  visitor.GetProgress().CurrentStage = 2;
  visitor.outside = R"("store": {"paymentDelay": 5})";
  visitor.Sleep(0);
  co_await visitor.ComeToFair();
  co_await tour.Tap("panel/gifts");
  co_await visitor.SeeTips("how to get gifts");
  co_await visitor.Buy("offer/buy");
  co_await Delay(1);
  co_await tour.Crash();
  co_await visitor.player.SeeLobby();
  co_await tour.See("UIWindowRewardReceiving");
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  co_await visitor.ComeToFair();
  co_await tour.See("UIWindowEventPassReward");
  const auto& isExplained = visitor.Get<ui::IUITooltip>().IsVisible();
  co_await tour.Wait("a gift is explained", [&] { return isExplained.Get(); });
  co_await Delay(0.5);  // the buttons come by then
  co_await tour.Tap("UIWindowEventPassReward/buttons/next");
  co_await Delay(0.5);
  tour.Expect(!isExplained.Get(), "nobody explains it once it has gone");
}

/// A ticket isn't lost with a level that doesn't start: the game is killed, or what was downloaded has gone.
TOUR_FROM(unstarted_level, "fair") {
  Visitor visitor(tour);
  tour.AllowErrors();
  co_await visitor.player.SeeLobby();
  co_await visitor.ComeToFair();
  co_await visitor.player.SeeNoNotice();
  tour.Expect(visitor.CountTickets() == 1, "there is a ticket");
  co_await tour.Tap("way/play");
  co_await tour.Crash();
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.5);
  co_await tour.Picture("the ticket is back");
  tour.Expect(visitor.CountTickets() == 1, "it is back after the crash");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");

  co_await visitor.ComeToFair();
  for (auto& entry : std::filesystem::recursive_directory_iterator(tour.GetProfile() / "content"))
    if (entry.is_regular_file()) std::ofstream(entry.path(), std::ios::trunc);
  co_await tour.Tap("way/play");
  co_await tour.See("UIWindowWarning");
  tour.Expect(visitor.CountTickets() == 1, "it is back when there is no level");
}

/// Where tickets are sold.
TOUR_FROM(stall, "fair") {
  Visitor visitor(tour);
  co_await visitor.player.SeeLobby();
  co_await visitor.ComeToFair();
  co_await tour.Tap("tickets/plus");
  co_await tour.See("premium/content/EventBundles");
  co_await Delay(1);
  co_await tour.Picture("for money");
  co_await tour.Tap("tabs/coins");
  co_await Delay(0.6);
  co_await tour.Picture("for coins");
  const int before = visitor.CountTickets();
  co_await tour.Tap("MarketExchangeGroup/tickets/buy");
  co_await While([&] { return visitor.CountTickets() == before; });
  tour.Expect(visitor.CountTickets() == before + 1, "it is the fair's");
  co_await Delay(0.5);
  co_await tour.SeeNoMore("UIWindowRewardReceiving");

  // who has the pass hears of more
  visitor.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardEventPass>("WinterFair"));
  co_await Delay(1.5);
  co_await tour.Tap("buttons/Events");
  co_await visitor.SeePanel();
  co_await tour.Picture("an offer");
  co_await tour.Tap("panel/offer");
  co_await tour.See("premium/content/EventLimitedBundles");
  co_await Delay(1);
  co_await tour.Picture("what it offers");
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
  co_await player.Reach("a ticket", [&] { return tour.GetPoint(*ticket); });
  co_await tour.Picture("where it lies");
  co_await player.TapThing(*ticket);
  co_await Delay(0.4);
  co_await tour.Picture("a ticket");
  tour.Expect(visitor.CountTickets() == before + 1, "it is the fair's");
}

}  // namespace tour
