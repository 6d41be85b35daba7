#include "engine/ui/text.hpp"
#include "game/core/api/clocks.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/lobby/api/tabs.hpp"
#include "tests/tour/other_table.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using lobby::LobbyScreenType;

namespace {

/// As a feature would bring it.
struct Tab final : Implements<lobby::ILobbyTab> {
  Tab(LobbyScreenType type, std::string title, std::string icon)
      : type(type), title(std::move(title)), icon(std::move(icon)) {}
  LobbyScreenType GetType() const override { return type; }
  std::string_view GetTitle() const override { return title; }
  std::string_view GetIcon() const override { return icon; }
  std::string_view GetScreen() const override { return "LobbyTourScreen"; }
  std::string GetLock() const override { return lock; }
  bool IsMarked() const override { return isMarked; }
  Task<bool> Prepare(Token) override {
    isMarked = false;
    co_await Delay(0.4);
    co_return true;
  }

  LobbyScreenType type;
  std::string title, icon, lock;
  bool isMarked = false;
  Scope scope;
};

struct LobbyVisitor {
  explicit LobbyVisitor(Tour& tour) : tour(tour), player(tour) {}

  void SetOutside(const std::string& values, double time = 0) const {
    std::filesystem::create_directories(tour.GetProfile());
    std::ofstream(tour.GetProfile() / "services.json")
        << fmt::format(R"({{"time": {{"offset": {}}}, "configuration": {{"values": {{{}}}}}}})", time, values);
  }
  Task<> Show(std::string picture, double after = 0.8) {
    co_await Delay(after);
    co_await tour.Picture(std::move(picture));
  }
  Task<> Win(std::string level) {
    co_await player.SeeLevel(level);
    player.HearOfNothing();
    tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->CompleteLevel();
    co_await tour.See("UIWindowLevelComplete");
    co_await Delay(2.5);
  }
  Task<> GoOn() { return tour.Tap("UIWindowLevelComplete/next"); }
  Task<> GoHome() {
    co_await tour.Tap("HUD/safeArea/top/back");
    co_await player.SeeLobby();
  }

  Task<> SeeSeasons();
  Task<> SeeTabs();
  Task<> SeeASeasonClose();
  Task<> SeeTheNextDay();

  Tour& tour;
  Player player;
  Scope scope;
};

/// What is open, what is not yet, and what is to come.
Task<> LobbyVisitor::SeeSeasons() {
  SetOutside(
      R"("sw_prod_news_messages": {"Version": "1.0.0", "LastUpdate": "2024-03-15T08:00:00Z", "Messages": [
        {"Date": {"DateTime": "2024-03-07"}, "Title": {"Localization": {"en": "A new season", "de": "Eine neue Saison"}},
         "Context": {"Localization": {"en": "A red bridge leads to the pagoda. Who has left their things there?",
                                      "de": "Eine rote Brücke führt zur Pagode. Wer hat dort seine Sachen liegen lassen?"}}},
        {"Date": {"DateTime": "2024-03-15"}, "Title": {"Localization": {"en": "Soon: the polar station", "de": "Bald: die Polarstation"}},
         "Context": {"Localization": {"en": "Ice, penguins and northern lights. We are painting day and night.",
                                      "de": "Eis, Pinguine und Nordlichter. Wir malen Tag und Nacht."}}}]})");
  co_await Win("countryside_1");
  co_await GoOn();
  co_await player.SeeLevel("countryside_2");
  co_await GoHome();
  co_await tour.See("UIWindowNews");
  co_await Show("the news");
  co_await player.SeeNoNotice();
  co_await tour.Tap("UIWindowNews/close");
  co_await tour.SeeNoMore("UIWindowNews");
  co_await Show("the lobby");
  co_await player.LeafSeasons(1);
  co_await Show("a locked season");
  co_await player.LeafSeasons(1);
  co_await player.LeafSeasons(1);
  co_await Show("one to come");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await Show("no news");
  tour.Expect(!tour.Find("UIWindowNews"), "the news are seen once");

  co_await tour.Tap("card/play/button");
  co_await Win("countryside_2");
  co_await tour.Tap("season/home/button");
  co_await player.SeeLobby();
  co_await Show("a new season");
  co_await tour.See("card/play/button");
  co_await Show("it can be played");
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("asian_adventure_1");
}

/// Two tabs besides those that are there.
Task<> LobbyVisitor::SeeTabs() {
  Tab daily(LobbyScreenType::Daily, "lobby_seasons", "ui/calendar-icon");
  Tab journey(LobbyScreenType::Journey, "play_btn", "ui/map-icon");
  daily.isMarked = true;
  journey.lock = "Opens after episode 7 of Countryside";
  tour.GetGame().GetProject().BindInstance(daily).Interfaces();
  tour.GetGame().GetProject().BindInstance(journey).Interfaces();
  tour.GetGame().GetWorld().templates.AddFolder("tests/tour/templates");
  co_await GoHome();
  co_await Show("all tabs");
  tour.Expect(tour.Find("Daily/panel/mark"), "something new waits in a tab");
  co_await tour.Tap("Journey");
  co_await Show("a locked tab", 0.5);
  tour.Expect(!tour.Find("LobbyTourScreen"), "it stays closed");
  co_await player.LeafSeasons(-1);
  co_await tour.See("countryside/content/card");
  co_await tour.Tap("buttons/Daily");
  co_await Show("it gets ready", 0.2);
  co_await tour.See("LobbyTourScreen");
  co_await Show("it slides in", 0.1);
  co_await Show("another tab");
  tour.Expect(!tour.Find("Daily/panel/mark"), "the mark goes when the player looks");
  co_await tour.Tap("Home");
  co_await player.SeeLobby();
  co_await Show("home again");
  tour.Expect(tour.Find("asian_adventure/content/card"), "whoever comes home finds the next level");
  co_await player.LeafSeasons(-1);
  co_await tour.Tap("Home");
  co_await Delay(0.6);
  co_await tour.Tap("card/play/button");  // the tabs go with this function, the lobby must have gone before
  co_await player.SeeLevel("asian_adventure_1");
}

/// The level that opens the next season leads to the lobby, where the old one closes.
Task<> LobbyVisitor::SeeASeasonClose() {
  co_await tour.TakeDevice("tablet");
  SetOutside(
      R"("sw_prod_completed_season_access": {"Version": "1.0.0", "ForceGoToLobbyOnEpisodeWin": true, "CompletedSeasonLockerType": "LevelProgress"},
         "sw_prod_CollectionConfigs": {"Version": "1.0", "SheetData": "{\"sheetData\": {}}"},
         "sw_prod_FeatureUnlockConfig": {"Version": "1.0", "SheetData": "{\"sheetData\": {\"11\": {\"ID\": \"11\", \"Feature\": 11, \"UnlockCondition\": {\"SeasonID\": \"asian_adventure\", \"Episode\": 2}, \"IsEnabled\": true}}}"})");
  co_await tour.Restart();
  co_await Win("countryside_1");
  co_await GoOn();
  co_await Win("countryside_2");
  co_await Show("on to the lobby", 0);
  co_await GoOn();
  co_await tour.See("HomeScreen");
  co_await tour.Wait("curtain", [this] { return !tour.Find("LoaderView") && !tour.Find("LoadingCurtain"); });
  for (int i = 0; i < 12; ++i) co_await Show(fmt::format("a season closes, another opens {}", i), 0.33);
  co_await tour.Wait("the end of it", [this] { return !tour.GetGame().GetTouchLock().IsLocked(); });
  co_await tour.See("card/play/button");
  co_await player.LeafSeasons(-1);
  co_await Show("closed");
}

/// A completed season can be played once a day.
Task<> LobbyVisitor::SeeTheNextDay() {
  const std::string daily =
      R"("sw_prod_completed_season_access": {"Version": "2.0.0", "CompletedSeasonLockerType": "Daily"})";
  SetOutside(daily);
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await player.SeeSeason("countryside", -1);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
  co_await GoHome();
  co_await player.SeeSeason("countryside", -1);
  tour.Expect(!tour.Find("countryside/content/card/play/button"), "it can be played once a day");
  co_await Show("tomorrow again");
  SetOutside(daily, 86400);
  co_await tour.GetGame().GetProject().Get<core::IServerTimeProvider>().ForceSync();
  co_await tour.See("countryside/content/card/play/button");
  co_await Show("the next day");
}

}  // namespace

/// A player comes home from the first levels, and sees what there is and what will be.
TOUR(lobby) {
  const ShortFirstSeason isShort(tour);
  co_await tour.Restart();
  LobbyVisitor visitor(tour);
  co_await visitor.SeeSeasons();
  co_await visitor.SeeTabs();
  co_await visitor.SeeASeasonClose();
  co_await visitor.SeeTheNextDay();
}

/// A season that was made of a live event isn't sold while that runs.
TOUR_FROM(season_of_event, "third_level") {
  const OtherTable seasons(tour, "PremiumSeasonConfig.json", R"({"sheetData": {"quiet_hours": {
      "ID": "quiet_hours", "LocalizationKey": "season_quiet_hours", "EpisodesCount": 5, "EventID": "WinterFair"}}})");
  co_await tour.Restart();
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("toggles/Premium");
  Object& text = *co_await tour.See("quiet_hours/content/card/text");
  tour.Expect(text.Get<Text>()->GetText().find("The Winter Fair") != std::string::npos,
              "it says which event it belongs to");
  co_await Delay(1);
  co_await tour.Picture("a season of an event");
}

}  // namespace tour
