#include "engine/container/message_broker.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/text.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/level/api/messages.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using currencies::CurrencyType;

namespace {

/// Somebody who comes back each day.
class Guest {
 public:
  explicit Guest(Tour& tour) : _tour(tour), _player(tour) {}

  /// As a laptop does that is closed with the game on its screen: nobody tells the game. The device and the time server
  /// agree on the day.
  void Sleep(int days = 1) {
    _days += days;
    std::ofstream(_tour.GetProfile() / "services.json")
        << fmt::format(R"({{"time": {{"offset": {0}}}, "device": {{"clockOffset": {0}}}}})", _days * 86400);
  }
  Task<> SleepAndStart(int days = 1) {
    Sleep(days);
    co_await _tour.Restart();
    co_await _player.SeeLobby();
  }

  /// By its button on the home screen.
  Task<> Open(std::string button, std::string window, std::string picture) {
    co_await _tour.Tap(button);
    co_await _tour.See(window);
    co_await Delay(1);
    co_await _tour.Picture(picture);
  }
  Task<> OpenCalendar(std::string picture) {
    return Open("DailyRewardOpenButtonView", "UIWindowDailyReward", std::move(picture));
  }
  Task<> OpenTasks(std::string picture) {
    return Open("TasksOpenButtonView", "UIWindowDailyWeeklyTasks", std::move(picture));
  }
  /// It opens by itself, once.
  Task<> ReadInformation(std::string window) {
    co_await _tour.See(window + "/close");
    co_await Delay(0.5);
    co_await _tour.Picture("it explains itself");
    co_await Close(window);
  }
  Task<> OpenWheel(std::string picture) { return Open("WheelOpenButtonView", "WindowPickerWheel", std::move(picture)); }
  Task<> Close(std::string window) {
    co_await _player.SeeNoNotice();  // it would take the touch
    co_await _tour.Tap(window + "/close");
    co_await _tour.SeeNoMore(window);
  }

  void FinishEpisode() {
    Get<MessageBroker>().Publish(level::MessageEpisodeCompleted({level::GameModeType::Classic, "countryside", 6}));
  }
  int Count(currencies::Valuable type) {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  /// Until the rewards have flown to their counters.
  Task<> SeeRewards(std::string picture = {}) {
    co_await _tour.See("UIWindowRewardReceiving");
    co_await Delay(1);
    if (!picture.empty()) co_await _tour.Picture(picture);
    co_await _tour.SeeNoMore("UIWindowRewardReceiving");
  }

  template <class T>
  T& Get() {
    return _tour.GetGame().GetProject().Get<T>();
  }

 private:
  Tour& _tour;
  Player _player;
  int _days = 0;

 public:
  Scope scope;
};

}  // namespace

/// Eight days of the calendar: one is missed and fetched with a video, and the whole week has a gift of its own.
TOUR_FROM(calendar, "sixth_level") {
  Player player(tour);
  Guest guest(tour);
  co_await player.SeeLobby();
  co_await guest.OpenCalendar("a new week");
  co_await tour.Tap("days/2/gift");
  co_await Delay(0.6);
  co_await tour.Picture("what tomorrow brings");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.02f});
  for (int day = 1; day <= 7; ++day) {
    if (day > 1) {
      co_await guest.SleepAndStart();
      co_await guest.OpenCalendar(fmt::format("day {}", day));
    }
    if (day == 3) continue;  // no time to play
    if (day == 4) {
      tour.Expect(!tour.Find("days/3/claim/mark"), "what has a price isn't");
      // Or a gem would do.
      guest.Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(CurrencyType::Vararoz,
                                                                               -guest.Count(CurrencyType::Vararoz));
      const int coins = guest.Count(CurrencyType::Coin);
      const Vec2 close = tour.GetPoint(*tour.Find("UIWindowDailyReward/close"));
      co_await tour.Tap("days/3/claim");
      co_await tour.See("AdPoster");
      co_await tour.Picture("a video");
      co_await tour.TapAt(close);
      tour.Expect(tour.Find("UIWindowDailyReward"), "nothing closes below a video");
      // It can still go by itself, when the player is asked which progress to keep.
      guest.Get<ui::IWindowsService>().ForceCloseAllOpenWindowsImmediately();
      co_await tour.Wait("the missed day to be paid", [&] { return guest.Count(CurrencyType::Coin) > coins; });
      co_await guest.SeeRewards();
      co_await guest.OpenCalendar("fetched with a video");
      tour.Expect(!tour.Find("days/3/claim"), "once");
    }
    guest.FinishEpisode();
    co_await Delay(0.4);
    if (day == 1) co_await tour.Picture("a gift can be opened");
    tour.Expect(tour.Find(fmt::format("{}/claim/mark", day)), "the gift of the day is marked");
    co_await tour.Tap(fmt::format("{}/claim", day));
    co_await guest.SeeRewards(day == 1 ? "the first gift" : "");
  }
  co_await Delay(0.5);
  co_await tour.Picture("the whole week");
  const int coins = guest.Count(CurrencyType::Coin);
  co_await tour.Tap("week/claim");
  co_await guest.SeeRewards("its gift");
  tour.Expect(guest.Count(CurrencyType::Coin) == coins + 250, "it has 250 coins");
  co_await tour.Picture("all are open");
  co_await guest.SleepAndStart();
  co_await guest.OpenCalendar("the next week");
  tour.Expect(guest.Count(CurrencyType::WofToken) == 6, "there are six tickets for the wheel");
}

/// Tasks that lead to a gift, and to where they are done.
TOUR_FROM(tasks, "sixth_level") {
  Player player(tour);
  Guest guest(tour);
  co_await player.SeeLobby();
  co_await guest.OpenTasks("tasks of the day");
  co_await guest.ReadInformation("UIWindowDailyWeeklyTaskInfo");
  co_await tour.Tap("bar/marks/1");
  co_await Delay(0.6);
  co_await tour.Picture("what they lead to");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.02f});
  co_await tour.Tap("list/daily_items/go");
  co_await player.SeeLevel("countryside_6");
  co_await player.FindItems(8);
  co_await tour.See("TaskProgressNotificationPanelView");
  co_await Delay(0.6);
  co_await tour.Picture("a notice");
  const auto& texts = tour.GetGame().GetProject().Get<ILocalizationProvider>();
  tour.Expect(tour.Find("TaskProgressNotificationPanelView/when")->Find<Text>()->GetText() ==
                  texts.GetLocalizationTextByKey("task_button_daily"),
              "it says whether the task is one of the day or of the week");
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await player.SeeLevel("countryside_7");
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();
  co_await guest.OpenTasks("some are done");
  co_await tour.Tap("list/daily_episode/claim");
  co_await Delay(0.8);
  co_await tour.Picture("claimed");
  co_await tour.Tap("list/daily_gift/go");
  co_await tour.See("UIWindowDailyReward");
  co_await Delay(0.6);
  co_await tour.Tap("1/claim");
  co_await guest.SeeRewards();
  co_await Delay(0.6);
  co_await tour.Picture("in the calendar");
  co_await guest.Close("UIWindowDailyReward");
  co_await tour.See("UIWindowDailyWeeklyTasks");
  co_await Delay(1.2);
  co_await tour.Picture("back from the calendar");
  co_await tour.Tap("list/daily_gift/claim");
  co_await tour.See("UIWindowDailyLevelReward/claim");
  co_await Delay(2.6);
  co_await tour.Picture("a gift");
  co_await tour.Tap("UIWindowDailyLevelReward/claim");
  co_await tour.SeeNoMore("UIWindowDailyLevelReward");
  co_await tour.Picture("it stays there open");
  co_await tour.Tap("tabs/Weekly");
  co_await Delay(0.8);
  co_await tour.Picture("tasks of the week");
  co_await guest.SleepAndStart();
  co_await guest.OpenTasks("the next day");
}

/// Each task leads to where it is done, and most of these places back to the tasks.
TOUR_FROM(ways, "sixth_level") {
  Player player(tour);
  Guest guest(tour);
  co_await player.SeeLobby();
  co_await guest.OpenTasks("tasks");
  co_await guest.ReadInformation("UIWindowDailyWeeklyTaskInfo");
  const auto go = [&](std::string task, std::string place) -> Task<> {
    co_await player.PushTo("list/" + task);
    co_await tour.Tap("list/" + task + "/go");
    co_await tour.See(place);
    co_await Delay(1.2);
    co_await tour.Picture(task);
  };
  const auto goAndReturn = [&](std::string task, std::string window, std::string close) -> Task<> {
    co_await go(task, window);
    co_await tour.Tap(window + "/" + close);
    co_await tour.SeeNoMore(window);
    co_await tour.See("UIWindowDailyWeeklyTasks");
    co_await Delay(0.8);
  };
  co_await goAndReturn("daily_present", "UIWindowShop", "room/close");
  co_await goAndReturn("daily_gift", "UIWindowDailyReward", "close");
  co_await tour.Tap("tabs/Weekly");
  co_await Delay(0.6);
  co_await goAndReturn("weekly_coins", "UIWindowShop", "room/close");
  co_await tour.Tap("tabs/Weekly");
  co_await Delay(0.6);
  co_await goAndReturn("weekly_wheel", "WindowPickerWheel", "close");
  co_await tour.Tap("tabs/Weekly");
  co_await Delay(0.6);
  co_await go("weekly_tasks", "list/daily_items");
  co_await go("daily_star", "DailyBundleScreen");
  co_await guest.ReadInformation("UIWindowDailyLevelInfo");
  co_await guest.OpenTasks("and again");
  co_await go("daily_quest", "JourneyScreen");
  co_await tour.Tap("buttons/Home");
  co_await tour.See("HomeScreen");
  co_await Delay(1);
  for (auto task : {"daily_items", "daily_helper"}) {
    co_await guest.OpenTasks("once more");
    co_await player.PushTo(std::string("list/") + task);
    co_await tour.Tap(fmt::format("list/{}/go", task));
    co_await player.SeeLevel("countryside_6");
    co_await tour.Tap("top/back");
    co_await player.SeeLobby();
  }
}

/// The prize is there even if the game is killed while the wheel turns.
TOUR_FROM(wheel, "sixth_level") {
  Player player(tour);
  Guest guest(tour);
  co_await player.SeeLobby();
  co_await guest.OpenWheel("without tickets");
  co_await tour.Tap("controls/spin");
  co_await tour.See("UIWindowShop");
  co_await Delay(1.2);
  co_await tour.Picture("how to get some");
  co_await tour.Tap("UIWindowShop/room/close");
  co_await tour.SeeNoMore("UIWindowShop");
  guest.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardCurrency>(CurrencyType::WofToken, 3));
  const int coins = guest.Count(CurrencyType::Coin);
  co_await Delay(1);
  co_await tour.Tap("controls/spin");
  co_await Delay(4);
  co_await tour.Picture("it turns");
  co_await Delay(4.6);
  co_await tour.Picture("it has stopped");
  co_await guest.SeeRewards("the prize");
  tour.Expect(guest.Count(CurrencyType::Coin) == coins + 50, "the first prize of the day is 50 coins");
  co_await Delay(1);
  co_await tour.Picture("another wheel");
  co_await tour.Tap("controls/spin");
  co_await Delay(2);
  tour.Expect(guest.Count(CurrencyType::WofToken) == 1, "the second spin is paid");
  const auto count = [&] {
    return guest.Count(CurrencyType::Coin) + 1000 * guest.Count(CurrencyType::Vararoz) +
           10000 * guest.Count(boosters::BoosterType::Search) + 100000 * guest.Count(boosters::BoosterType::Magnet);
  };
  const int before = count();
  co_await tour.Restart();
  co_await player.SeeLobby();
  tour.Expect(count() == before && before != coins + 50 + 2000 + 50000 + 200000, "its prize is there");
  co_await guest.SleepAndStart();
  co_await guest.OpenWheel("the next day");
}

/// Three levels of a day: one is lost, tried again with more time, and won.
TOUR_FROM(daily, "sixth_level") {
  Player player(tour);
  Guest guest(tour);
  const auto seeList = [&]() -> Task<> {
    co_await tour.See("DailyBundleScreen");
    co_await tour.SeeNoMore("LoaderView");
    co_await Delay(0.5);
  };
  const auto openList = [&]() -> Task<> {
    co_await tour.Tap("toggles/Daily");
    co_await seeList();
  };
  co_await player.SeeLobby();
  co_await openList();
  co_await tour.Picture("levels of the day");
  co_await tour.Tap("room/avatar");
  co_await Delay(0.4);
  co_await tour.Picture("who is glad to be tapped");
  co_await guest.ReadInformation("UIWindowDailyLevelInfo");
  co_await tour.Tap("buttons/Shop");
  co_await Delay(1);
  co_await tour.Tap("buttons/Home");
  co_await tour.See("UITooltip/body/arrow");
  co_await Delay(0.5);
  co_await tour.Picture("the next gift");
  const float way = tour.GetPoint(*tour.Find("UITooltip/body/arrow")).x - tour.GetPoint(*tour.Find("marks/GiftMark")).x;
  tour.Expect(std::abs(way) < 0.05f * tour.GetScreen().x, "its contents stand above it");
  co_await tour.Tap("buttons/Home");
  co_await tour.See("SeasonList");
  co_await openList();
  co_await tour.Tap("panel/play");
  co_await player.SeeLevel("Daily_1_1_1_1");
  co_await tour.See("UIWindowDailyLevel");
  co_await Delay(0.8);
  co_await tour.Picture("against the clock");
  co_await tour.SeeNoMore("UIWindowDailyLevel");
  co_await player.FindItems(2);
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await tour.See("UIWindowModal");
  co_await Delay(3.2);
  co_await tour.Picture("leave");
  co_await guest.Close("UIWindowModal");
  co_await Delay(95);
  co_await tour.Picture("not much time");
  co_await tour.Wait("the end", [&] { return tour.Find("UIWindowDailyLevelRevive"); }, 60);
  co_await Delay(0.8);
  co_await tour.Picture("time's up");
  co_await tour.Tap("UIWindowDailyLevelRevive/revive");
  co_await tour.SeeNoMore("UIWindowDailyLevelRevive");
  co_await tour.Wait("the end of that", [&] { return tour.Find("UIWindowDailyLevelLose"); }, 60);
  co_await Delay(0.8);
  co_await tour.Picture("lost");
  tour.PressBack();
  co_await seeList();
  co_await tour.Picture("it can be tried again");
  tour.Expect(!tour.Find("UITooltip/body/arrow"), "who has just been here needs no hints");

  for (int level = 1; level <= 3; ++level) {
    co_await tour.Tap("panel/play");
    co_await player.SeeLevel(fmt::format("Daily_1_1_{0}_{0}", level));
    co_await tour.See("UIWindowDailyLevel");
    co_await tour.SeeNoMore("UIWindowDailyLevel");
    if (level == 1) {
      co_await tour.Wait("the end", [&] { return tour.Find("UIWindowDailyLevelRevive"); }, 150);
      co_await Delay(0.8);
      co_await tour.Tap("UIWindowDailyLevelRevive/revive");
      co_await tour.SeeNoMore("UIWindowDailyLevelRevive");
    }
    co_await player.FindItems(player.CountMissing());
    co_await Delay(1.6);
    if (level == 1) co_await tour.Picture("won");
    co_await seeList();
    co_await Delay(0.6);
    co_await tour.Picture(fmt::format("star {}", level));
    co_await Delay(1.6);
    if (level == 1) co_await tour.Picture("it flies");
    co_await Delay(1.4);
    co_await tour.Picture(fmt::format("after level {}", level));
  }
  co_await tour.See("UIWindowDailyLevelReward/claim");
  co_await Delay(2.6);
  co_await tour.Picture("a chest");
  co_await tour.Tap("UIWindowDailyLevelReward/claim");
  co_await tour.SeeNoMore("UIWindowDailyLevelReward");
  co_await Delay(0.5);
  co_await tour.Picture("until tomorrow");
  guest.Sleep();
  co_await tour.See("panel/play");
  co_await Delay(0.5);
  co_await tour.Picture("the next day");
}

}  // namespace tour
