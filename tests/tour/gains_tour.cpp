#include "engine/ui/text.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using currencies::CurrencyType;

namespace {

/// Gains things as features let the player gain them, and looks where they are told.
class Gainer {
 public:
  explicit Gainer(Tour& tour) : _tour(tour) {}

  void Gain(const currencies::Valuable& type, int amount) {
    _tour.GetGame().GetProject().Get<currencies::IRewardReceiver>().Receive(currencies::CreateReward(type, amount));
  }
  /// Until the counter says how many there are, and stands still.
  Task<> Read(std::string counter, std::string amount) {
    co_await _tour.Wait(fmt::format("{} on {}", amount, counter), [&] {
      const auto* view = _tour.Find(counter);
      return view && view->FindChild("amount")->Need<Text>().GetText() == amount;
    });
    co_await _tour.Picture(amount + " now");
  }
  /// From one picture to the next.
  Task<> Watch(std::string what, double seconds, int pictures) {
    for (int i = 0; i < pictures; ++i) {
      co_await Delay(seconds);
      co_await _tour.Picture(what);
    }
  }

 private:
  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// Whatever the player gains is told, wherever they are.
TOUR_FROM(gains, "sixth_level") {
  Player player(tour);
  Gainer gainer(tour);
  auto& windows = tour.GetGame().GetProject().Get<ui::IWindowsService>();
  co_await player.SeeLobby();
  co_await tour.Tap("TasksOpenButtonView");
  co_await tour.Tap("UIWindowDailyWeeklyTaskInfo/close");
  co_await tour.SeeNoMore("UIWindowDailyWeeklyTaskInfo");
  const data::Rewards gifts{currencies::CreateReward(CurrencyType::Coin, 30),
                            currencies::CreateReward(CurrencyType::WofToken, 2)};
  auto& project = tour.GetGame().GetProject();
  project.Get<currencies::IRewardReceiver>().Receive(gifts);
  std::ignore = windows.OpenInHigherLayer<currencies::UIWindowDailyLevelReward>(
      {std::make_shared<currencies::NewGifts>(gifts, project.Get<currencies::IValuableFlights>())});
  co_await tour.See("UIWindowDailyLevelReward/claim");
  co_await Delay(2.6);
  co_await tour.Picture("gifts for a task");
  co_await tour.Tap("UIWindowDailyLevelReward/claim");
  co_await tour.SeeNoMore("UIWindowDailyLevelReward");
  co_await gainer.Read("UIWindowDailyWeeklyTasks/gains", "2");
  co_await tour.Tap("UIWindowDailyWeeklyTasks/close");
  co_await tour.SeeNoMore("UIWindowDailyWeeklyTasks");

  const std::tuple<std::string, std::string, std::string> places[]{
      {"WheelOpenButtonView", "WindowPickerWheel", "tokens"},
      {"DailyRewardOpenButtonView", "UIWindowDailyReward", "gems"}};
  for (int stars = 1; auto& [button, window, counter] : places) {
    co_await tour.Tap(button);
    co_await tour.See(window + "/close");
    co_await Delay(0.6);
    gainer.Gain(CurrencyType::Star, 1);
    co_await gainer.Read(window + "/" + counter, std::to_string(stars++));
    co_await Delay(1);
    co_await tour.Tap(window + "/close");
    co_await tour.SeeNoMore(window);
  }

  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_6");
  co_await player.SeeButtonsFolded();
  gainer.Gain(boosters::BoosterType::Search, 1);
  co_await gainer.Watch("a lens goes to its button", 0.2, 3);
  co_await Delay(1);
  gainer.Gain(journey::AbilityType::Staff, 2);
  gainer.Gain(CurrencyType::Coin, 50);
  gainer.Gain(CurrencyType::Star, 3);
  co_await gainer.Watch("three at once", 0.2, 34);
  co_await tour.Tap("valuables/coins/plus");
  co_await tour.See("UIWindowShop/room/close");
  gainer.Gain(CurrencyType::Star, 1);
  co_await Delay(1);
  co_await tour.Picture("the shop has counters of its own");
  co_await tour.Tap("UIWindowShop/room/close");
  co_await tour.SeeNoMore("UIWindowShop");
  gainer.Gain(CurrencyType::WofToken, 1);
  co_await Delay(0.5);
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();
  co_await gainer.Read("LobbyCounters/safeArea/coins", "3");

  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_6");
  co_await player.Win();
  co_await tour.Picture("a won level");
  gainer.Gain(currencies::MetaBoosterType::Stopwatch, 1);
  co_await gainer.Read("UIWindowLevelComplete/purse/gems", "1");
}

/// The same on the map, where no amount stands otherwise.
TOUR_FROM(gains_on_map, "traveller") {
  Player player(tour);
  Gainer gainer(tour);
  co_await player.SeeLobby();
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await Delay(2);
  gainer.Gain(journey::AbilityType::Staff, 1);
  co_await gainer.Watch("a staff goes to its button", 0.2, 3);
  gainer.Gain(currencies::MetaBoosterType::Stopwatch, 2);
  co_await gainer.Read("HUD/safeArea/top/gains", "2");
}

}  // namespace tour
