#include <regex>

#include "engine/files/content.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/collections/field/collection_item_view.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/journey/api/guide.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/offers/start/offer_presenter.hpp"
#include "services/analytics/analytics.hpp"
#include "services/attribution/attribution.hpp"
#include "services/publisher/publisher.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Keeps what arrives at the services, under the line that says what the player has done.
class Arrivals {
 public:
  explicit Arrivals(Tour& tour) : _tour(tour) {}

  void Note(const std::string& deed) {
    // What tells one run from the next: ids, times, and which of many things was found.
    static const std::regex kVaries(R"re(("(?:sw_item|sw_day|sw_\w+_time|transaction_id)":|spend_seconds\\?":)re"
                                    R"re(|device_id |sw_u_os_version )("[^"]*"|\d+))re");
    _all += deed + '\n';
    for (auto& line : TakeLines()) _all += "  " + std::regex_replace(line, kVaries, "$1\"*\"") + '\n';
  }

  /// Waits until the program has said all that it says at each start.
  Task<> SeeStart() {
    return _tour.Wait("the start to be reported",
                      [this] { return ReadAll().find("publisher game_start") != std::string::npos; });
  }
  /// Goes on as somebody else, whose start is like all others.
  Task<> StartFrom(std::string savedGame) {
    co_await _tour.RestartFrom(std::move(savedGame));
    co_await Player(_tour).SeeLobby();
    co_await SeeStart();
    _read = ReadAll().size();
  }

  /// The table lies beside this file; what has arrived, in the profile.
  void Compare() const {
    const auto arrived = _tour.GetProfile() / "reports.txt";
    std::ofstream(arrived) << _all;
    std::ifstream file(GetContentFolder() / "../../tests/tour/reports.txt");
    std::istringstream lines(_all);
    for (int number = 1; file || lines; ++number) {
      std::string expected, line;
      std::getline(file, expected), std::getline(lines, line);
      _tour.Expect(line == expected, fmt::format("line {} of reports.txt arrives ({}):\n  expected: {}\n  arrived:  {}",
                                                 number, arrived.string(), expected, line));
    }
  }

 private:
  std::string ReadAll() const { return _tour.GetHost().dataFolder.Read("services/sent.log").value_or(""); }
  std::vector<std::string> TakeLines() {
    const std::string sent = ReadAll();
    std::istringstream text(sent.substr(std::exchange(_read, sent.size())));
    std::vector<std::string> lines;
    for (std::string line; std::getline(text, line);)
      if (line.starts_with("analytics ") || line.starts_with("publisher ") || line.starts_with("attribution "))
        lines.push_back(line);
    // It comes once there are ads, whatever else the start does meanwhile.
    std::ranges::stable_partition(lines, [](auto& line) { return !line.starts_with("publisher game_start"); });
    return lines;
  }

  Tour& _tour;
  std::string _all;
  std::size_t _read = 0;

 public:
  Scope scope;
};

/// Somebody who has played before, and does a little of everything.
class Regular {
 public:
  explicit Regular(Tour& tour) : _tour(tour), _player(tour) {}

  template <class T>
  T& Get() const {
    return _tour.GetGame().GetProject().Get<T>();
  }
  void WinLevel() const { Get<level::IGameFactory>().FindMediator()->CompleteLevel(); }

  /// With one, videos can be skipped.
  void GiveGemsAway() const {
    auto& valuables = Get<currencies::IUserDataValuableStorageAdapter>();
    const int gems = valuables.GetReactiveProperty(currencies::CurrencyType::Vararoz).Get();
    valuables.TryChangeAmount(currencies::CurrencyType::Vararoz, -gems);
  }

  Task<> EnterDailyLevel(std::string name) {
    co_await _tour.Tap("panel/play");
    co_await _player.SeeLevel(std::move(name));
    co_await _tour.See("UIWindowDailyLevel");
    co_await _tour.SeeNoMore("UIWindowDailyLevel");
  }
  Task<> SeeDailyLevels() {
    co_await _tour.See("DailyBundleScreen");
    co_await _tour.SeeNoMore("LoaderView");
    co_await Delay(3);
  }
  Task<> SeeRewards() {
    co_await _tour.See("UIWindowRewardReceiving");
    co_await _tour.SeeNoMore("UIWindowRewardReceiving");
    co_await Delay(0.5);
  }

 private:
  Tour& _tour;
  Player _player;

 public:
  Scope scope;
};

/// They fail at each call.
class FailingServices final : public Implements<IAnalytics, IPublisher, IAttribution> {
 public:
  void Track(std::string_view, const boost::json::object&) override { Fail(); }
  void SetUserProperty(std::string_view, std::string_view) override { Fail(); }
  bool IsStarted() const override { Fail(); }
  void SetGlobalData(std::string_view, std::string_view) override { Fail(); }
  void SetCohort(std::string_view, std::string_view) override { Fail(); }
  void SetSoftCurrencyBalance(int) override { Fail(); }
  PlayerIdentity GetIdentity() const override { Fail(); }
  PlayerHistory GetHistory() const override { Fail(); }
  void Track(const AttributionEvent&) override { Fail(); }
  void TrackAdRevenue(const AdRevenue&) override { Fail(); }
  Task<std::string> GetAdvertisingId() override { Fail(); }

 private:
  [[noreturn]] static void Fail() { throw std::runtime_error("nobody hears reports today"); }
};

}  // namespace

/// All that the services hear of what players do.
TOUR(reports) {
  Player player(tour);
  Regular regular(tour);
  Arrivals arrivals(tour);

  // ---- the first levels
  co_await player.SeeLevel("countryside_1");
  co_await arrivals.SeeStart();
  arrivals.Note("starts the game, which begins with level 1");
  co_await player.TakeFirstLesson();
  co_await player.FindItems(1);
  arrivals.Note("finds two things");
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
  arrivals.Note("finds all others");
  co_await Delay(2.5);
  co_await player.GoOn("countryside_2");
  arrivals.Note("goes on to level 2");
  co_await player.Win();
  arrivals.Note("wins it");
  co_await player.GoOn("countryside_3");
  arrivals.Note("goes on to level 3");
  auto* mouseHole = co_await player.OpenCloseUp();
  mouseHole->Close();
  arrivals.Note("looks into the mouse hole");
  co_await Delay(1);
  co_await tour.Tap("field/search");
  co_await Delay(3);
  arrivals.Note("uses a lens");
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  arrivals.Note("goes home");

  // ---- the end of a season
  co_await arrivals.StartFrom("sixth_level");
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_6");
  co_await player.Win();
  co_await player.GoOn("countryside_7");
  arrivals.Note("another player wins level 6, and goes on to the last level of the season");
  co_await player.Win();
  arrivals.Note("wins it");

  // ---- days
  co_await arrivals.StartFrom("sixth_level");
  co_await tour.Tap("toggles/Daily");
  co_await regular.SeeDailyLevels();
  co_await tour.Tap("UIWindowDailyLevelInfo/close");
  co_await tour.SeeNoMore("UIWindowDailyLevelInfo");
  co_await regular.EnterDailyLevel("Daily_1_1_1_1");
  arrivals.Note("begins a daily level");
  co_await tour.Wait("the end", [&] { return tour.Find("UIWindowDailyLevelRevive"); }, 150);
  arrivals.Note("has no time left");
  co_await Delay(0.8);
  regular.GiveGemsAway();
  co_await tour.Tap("UIWindowDailyLevelRevive/revive");
  co_await tour.SeeNoMore("UIWindowDailyLevelRevive");
  arrivals.Note("gets more for a video");
  co_await tour.Wait("the end of that", [&] { return tour.Find("UIWindowDailyLevelLose"); }, 60);
  arrivals.Note("loses it");
  co_await Delay(0.8);
  tour.PressBack();
  co_await regular.SeeDailyLevels();
  co_await regular.EnterDailyLevel("Daily_1_1_1_1");
  regular.WinLevel();
  co_await regular.SeeDailyLevels();
  arrivals.Note("tries again, and wins");

  // ---- the shop
  co_await arrivals.StartFrom("third_level");
  co_await tour.Tap("buttons/Shop");
  co_await Delay(1);
  arrivals.Note("opens the shop");
  co_await tour.Tap("Legacy/shelf/cards/1/card/buy");
  co_await tour.See("Device/sheet");
  co_await Delay(0.5);
  co_await tour.Tap("answers/device_payment_buy");
  co_await regular.SeeRewards();
  arrivals.Note("buys a pack");
  co_await tour.Tap("tabs/coins");
  co_await Delay(0.8);
  co_await tour.Tap("lens/buy");
  co_await regular.SeeRewards();
  arrivals.Note("exchanges coins for a lens");

  // ---- an offer
  regular.Get<offers::OfferPresenter>().Start(*regular.Get<offers::OfferSheet>().Find("lenses_used"));
  co_await tour.Tap("buttons/Home");
  co_await player.SeeSale("UIWindowOneTimeOffer");
  co_await Delay(2);
  co_await tour.Tap("UIWindowOneTimeOffer/close");
  co_await tour.SeeNoMore("UIWindowOneTimeOffer");
  arrivals.Note("declines an offer");

  // ---- the map
  co_await arrivals.StartFrom("fifth_level");
  co_await regular.Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  arrivals.Note("opens the map for the first time");
  tour.GetHost().preferences.SetText(journey::kPassTutorialKey, "1");  // it would come in between
  co_await arrivals.StartFrom("spells");
  co_await player.EnterMap();
  arrivals.Note("opens the map again");
  co_await tour.Tap("spells/staff");
  co_await Delay(5);
  arrivals.Note("uses a spell");
  co_await tour.Tap("Journey/HUD/safeArea/top/back");
  co_await player.SeeLobby();
  arrivals.Note("leaves it");

  // ---- a collection
  co_await arrivals.StartFrom("collector");
  co_await player.SeeSeason("countryside", -1);
  co_await tour.Tap("countryside/content/card/play/button");
  co_await player.SeeLevel("countryside_10");
  co_await Delay(1.5);
  arrivals.Note("plays a season again");
  co_await player.TapThing(tour.GetGame().GetWorld().Find<collections::CollectionItemView>()->GetObject());
  co_await tour.See("UIWindowCollectionItemFound");
  arrivals.Note("finds something for a collection");

  // ---- an event
  co_await arrivals.StartFrom("fair");
  co_await player.ComeToEvent("WinterFair");
  co_await tour.Tap("way/play");
  co_await player.SeeLevel("WinterFair_1");
  arrivals.Note("enters an event's level");
  co_await Delay(1.5);
  co_await tour.TapAt(tour.GetScreen() / 2);  // it has explained the clock
  co_await Delay(190);
  regular.WinLevel();
  co_await tour.See("UIWindowEventEpisodeReward");
  arrivals.Note("wins it, too late for a box");
  arrivals.Compare();
}

/// Players feel nothing of services that fail.
LISTED_TOUR(failing_reports, false) {
  tour.AllowErrors();
  tour.GetGame().GetProject().BindInstance(std::make_unique<FailingServices>()).Interfaces();
  tour.GetGame().Start();
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await player.GoOn("countryside_2");
}

}  // namespace tour
