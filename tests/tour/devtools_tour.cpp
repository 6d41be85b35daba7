#include "engine/ui/scroll_view.hpp"
#include "engine/ui/text.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/timers.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "services/device/device.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// Somebody with the developer menu at hand.
class Developer {
 public:
  explicit Developer(Tour& tour) : _tour(tour) {}

  Task<> Open(std::string page) {
    if (!_tour.Find("DevMenuView/area/panel")) co_await _tour.Tap("DevMenuView/area/open");
    co_await _tour.Tap("panel/pages");
    co_await Press(std::move(page));
    co_await Delay(0.3);
  }
  /// Also where the row has yet to be scrolled to.
  Task<> Press(std::string row, std::string part = {}) {
    Object* object = co_await _tour.See("rows/list/" + row);
    object->FindAbove<ScrollView>()->JumpTo(*object);
    co_await Frames(2);
    co_await _tour.Tap("rows/list/" + row + part);
  }
  Task<> Type(std::string row, std::string text) {
    co_await Press(row, "/field");
    auto& keyboard = _tour.GetHost().textInput;
    for (int letter = 0; letter < 12; ++letter) keyboard.erased.Emit();
    keyboard.typed.Emit(std::move(text));
    keyboard.entered.Emit();
    co_await Frames(2);
  }
  Task<> Apply() {
    co_await _tour.Tap("DebugSettingsView/area/panel/apply");
    co_await _tour.SeeNoMore("DebugSettingsView");
  }

  template <class T>
  T& Get() {
    return _tour.GetGame().GetProject().Get<T>();
  }
  int Count(currencies::Valuable type) {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  std::string GetEpisode() {
    return Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>()
        .GetData()
        .SeasonsProgress.GetLastEpisodePlayed()
        .ToString();
  }

 private:
  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// The settings before the start, and all that the menu is for. At last the same profile in a player's hands.
TOUR_FROM(devtools, "third_level") {
  using currencies::CurrencyType;
  Player player(tour);
  Developer developer(tour);
  std::ofstream(tour.GetProfile() / "debug_settings.json")
      << R"({"WithDebugFeat": true, "DailyLevelsWithoutCooldown": true})";
  std::ofstream(tour.GetProfile() / "uploads.json")
      << R"({"EncryptionKey": "a key that is only for this tour", "EncryptionStart": "sixteen letters."})";
  co_await tour.Restart();
  co_await tour.See("DebugSettingsView");
  co_await Delay(0.5);
  co_await tour.Picture("settings before the start");
  co_await developer.Press("With free boosters", "/toggle");
  co_await developer.Type("Seconds before reset", "letters");
  co_await developer.Apply();
  tour.Expect(developer.Get<core::BuildSettings>().WithFreeBoosters, "boosters are free");
  tour.Expect(!developer.Get<core::BuildSettings>().SecondsBeforeReset, "letters are no number");
  co_await player.SeeLobby();
  co_await Delay(1);
  co_await tour.Picture("the lobby");

  co_await tour.Tap("DevMenuView/area/open");
  co_await Delay(0.3);
  co_await tour.Picture("valuables");
  co_await developer.Type("Coin", "1234");
  co_await developer.Type("Compass", "7");
  co_await developer.Type("Lantern", "-7");
  const int lanterns = developer.Count(boosters::BoosterType::Lantern);
  tour.Expect(lanterns >= 0, "nobody has less than nothing");
  co_await tour.Picture("more coins");
  tour.PressBack();
  co_await tour.SeeNoMore("DevMenuView/area/panel");

  co_await tour.Restart();
  co_await developer.Apply();
  co_await player.SeeLobby();
  tour.Expect(developer.Count(CurrencyType::Coin) == 1234 && developer.Count(boosters::BoosterType::Compass) == 7,
              "the amounts are still there");

  // ---- clocks
  auto& clock = developer.Get<core::IServerTimeProvider>();
  auto timer = developer.Get<core::ITimerService>().Create({clock.GetServerTime().AddDays(3), true});
  timer->Start();
  co_await developer.Open("DateTime");
  const DateTime today = clock.GetServerTime().Date();
  co_await developer.Type("Both: days", "1");
  tour.Expect(clock.GetServerTime().Date() > today, "it is tomorrow");
  tour.Expect(timer->GetRemainingSeconds().Get() < 2 * 86400 + 1, "a timer that runs knows it");
  co_await tour.Picture("tomorrow");
  co_await developer.Press("Both: reset");
  co_await Frames(2);
  tour.Expect(clock.GetServerTime().Date() == today && timer->GetRemainingSeconds().Get() > 2 * 86400 + 1,
              "it is today again");
  timer.reset();  // it must not outlive the game

  // ---- remote values
  co_await developer.Open("Remote Config");
  co_await developer.Press("Copy all");
  co_await tour.Picture("copied");
  tour.Expect(developer.Get<IDevice>().GetClipboard().starts_with(R"([{"Model":{)"), "all models are in the clipboard");

  // ---- windows
  co_await developer.Open("Windows");
  co_await tour.Picture("windows");
  co_await developer.Press("UIWindowNews");
  co_await tour.See("UIWindowNews");
  co_await tour.Tap("DevMenuView/area/open");
  co_await Delay(1);
  co_await tour.Picture("above a window");
  tour.PressBack();
  co_await tour.SeeNoMore("DevMenuView/area/panel");
  tour.Expect(tour.Find("UIWindowNews"), "the window below is still open");
  tour.PressBack();
  co_await tour.SeeNoMore("UIWindowNews");

  // ---- products
  co_await developer.Open("Products");
  co_await tour.Picture("products");
  co_await developer.Press("sw_coins_1");
  co_await tour.See("Device/sheet");
  co_await Delay(0.4);
  const int before = developer.Count(CurrencyType::Coin);
  co_await tour.Tap("answers/device_payment_buy");
  co_await tour.See("UIWindowRewardReceiving");
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  tour.Expect(developer.Count(CurrencyType::Coin) == before + 250, "it is bought");

  // ---- rewards
  co_await developer.Open("Rewards");
  co_await tour.Tap("panel/move");
  co_await Frames(2);
  co_await tour.Picture("rewards");
  const int coins = developer.Count(CurrencyType::Coin);
  co_await developer.Press("Show all");
  co_await tour.See("UIWindowRewardReceiving");
  co_await Delay(1);
  co_await tour.Picture("their effects");
  co_await tour.SeeNoMore("UIWindowRewardReceiving");
  tour.Expect(developer.Count(CurrencyType::Coin) == coins, "they are only shown");
  co_await developer.Open("Sent");
  co_await tour.Picture("sent");
  for (auto* text : tour.Find("rows/list/Service")->GetParent()->FindAll<Text>())
    tour.Expect(text->GetPreferredHeight() <= text->GetTransform().GetRect().Height() + 1, "no line covers another");
  co_await developer.Press("Service", "/next");
  co_await Delay(0.4);
  co_await tour.Picture("sent to one service");
  for (auto& row : tour.Find("rows/list/Service")->GetParent()->GetChildren())
    tour.Expect(row->GetName().find("publisher ") != 0, "the publisher's lines aren't shown with those of another");
  co_await developer.Open("Ad revenue");
  co_await developer.Press("One more ad");
  co_await Delay(0.4);
  co_await tour.Picture("what ads bring in");
  co_await tour.Tap("panel/move");
  co_await tour.Tap("panel/pages");
  co_await Frames(2);
  co_await tour.Picture("pages");

  // ---- the progress, kept and loaded again
  co_await developer.Open("Progress");
  for (auto text : {"no progress", R"({"Containers": [{"UniqKey": "ReviewPromptUserData", "Data": 5}]})"}) {
    developer.Get<IDevice>().SetClipboard(text);
    co_await developer.Press("Paste");
  }
  co_await tour.Picture("refused");
  tour.Expect(developer.Get<devtools::Developers>().dumps.empty(), "what is no progress is refused");
  co_await developer.Press("Keep every save", "/toggle");
  co_await developer.Press("Save now");
  const std::string episode = developer.GetEpisode();
  co_await tour.See("DevMenuView/area/panel");
  co_await Delay(0.5);
  co_await tour.Picture("a dump");
  tour.PressBack();
  co_await player.LeafSeasons(-1);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel(episode);
  co_await developer.Open("Ads");
  co_await tour.Picture("why no ad comes");
  co_await developer.Open("Lessons");
  co_await tour.Picture("lessons");
  co_await developer.Press("Tutorial booster");
  co_await tour.See("front/TutorialBubble");
  co_await Delay(2);
  co_await tour.Picture("one begun by hand");
  co_await tour.TapAt(tour.GetScreen() / 2);
  co_await tour.SeeNoMore("tutorial/dark");
  co_await developer.Open("Level");
  co_await tour.Picture("above a level");
  co_await developer.Press("Complete the level");
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await tour.Picture("level completed");
  tour.Expect(developer.GetEpisode() != episode, "the next episode is to be played");
  co_await developer.Open("Progress");
  co_await tour.Picture("more dumps");
  const auto* rows = tour.Find("panel/rows/list");
  rows->FindAbove<ScrollView>()->JumpTo(*rows->GetChildren().back());
  co_await tour.Picture("all dumps");
  co_await developer.Press("Load");
  co_await Delay(0.5);
  co_await player.SeeLobby();
  tour.Expect(developer.GetEpisode() == episode, "it is the episode of the dump again");
  co_await developer.Open("Progress");
  co_await tour.Picture("the dumps are still there");

  // ---- what a player has sent to the help desk
  tour.PressBack();
  co_await tour.Tap("buttons/Journey");  // the lesson of the progress that was loaded
  co_await Delay(1);
  co_await tour.Tap("buttons/Home");
  co_await player.SeeLobby();
  co_await tour.Tap("Lobby/top/safeArea/settings");
  co_await tour.Tap("game/help/button");
  std::string sent;
  co_await tour.Wait("the upload", [&] {
    std::error_code none;
    for (auto& file : std::filesystem::recursive_directory_iterator(tour.GetProfile() / "services/uploads", none))
      if (file.path().filename().string().starts_with("progress_"))
        sent = {std::istreambuf_iterator<char>(std::ifstream(file.path()).rdbuf()), {}};
    return !sent.empty();
  });
  tour.Expect(sent.find("Containers") == std::string::npos, "it is encrypted");
  developer.Get<IDevice>().SetClipboard(sent);
  co_await developer.Open("Progress");
  co_await developer.Press("Paste");
  co_await developer.Press("Load");
  co_await Delay(0.5);
  co_await player.SeeLobby();
  tour.Expect(developer.GetEpisode() == episode, "the player's progress is loaded");

  // ---- a tester, who has the players' program and a password
  std::filesystem::remove(tour.GetProfile() / "debug_settings.json");
  const std::vector<devtools::Password> passwords{{"anna", "TmFDbA==", "B7sbvBsCeoJs8KGhIU19agWKxx5hC1/nuUr/0dVEvfc="}};
  co_await tour.TakeProgram([passwords] { return std::make_unique<devtools::Developers>(passwords); });
  co_await player.SeeLobby();
  tour.Expect(!tour.Find("DevMenuView"), "there is no menu without a password");
  co_await tour.Tap("safeArea/settings");
  co_await tour.Tap("DevModeSwitchButton");
  co_await tour.Tap("TextFieldPassword");
  tour.GetHost().textInput.typed.Emit("seventeen clovers");
  co_await Delay(0.5);
  co_await tour.Picture("a password");
  co_await tour.Tap("ButtonOk");
  co_await tour.SeeNoMore("DevModeLoginView");
  co_await tour.Restart();
  co_await developer.Apply();
  co_await player.SeeLobby();
  co_await tour.See("DevMenuView/area/open");

  // ---- a player, whose profile claims everything
  std::ofstream(tour.GetProfile() / "debug_settings.json")
      << R"({"WithDebugFeat": true, "ShouldUnlockAllSeasons": true})";
  co_await tour.TakeProgram([] { return nullptr; });
  co_await player.SeeLobby();
  co_await tour.Picture("what players see");
  tour.Expect(!tour.GetGame().GetWorld().FindByName("DevMenuView", Search::All), "players have no menu");
  tour.Expect(WriteJson(developer.Get<core::BuildSettings>()) == WriteJson(core::BuildSettings()),
              "nothing is switched on for them");
}

}  // namespace tour
