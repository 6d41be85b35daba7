#include "engine/container/message_broker.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/level/api/messages.hpp"
#include "game/platform/api/audio.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"
#include "services/device/device.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

struct Guest {
  explicit Guest(Tour& tour) : tour(tour), player(tour) {}

  services::IDevice& GetDevice() const { return tour.GetGame().GetProject().Get<services::IDevice>(); }
  void SetOutside(std::string_view settings) const {
    std::filesystem::create_directories(tour.GetProfile());
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  }
  Task<> HearAnimals();
  Task<> LeaveAndReturn();
  Task<> AskForASeason();
  Task<> ReadSettings();
  Task<> AskForHelp();
  Task<> BeProud();
  Task<> LikeIt();

  Tour& tour;
  Player player;
  Scope scope;
};

Task<> Guest::HearAnimals() {
  std::string heard;
  const Subscription listening =
      tour.GetGame().GetProject().Get<MessageBroker>().Receive<platform::MessageLegacyInteractionSound>().Subscribe(
          [&](auto& message) { heard += message.Clip + " "; });
  co_await player.SeeLobby();
  co_await tour.Tap("animals/cow");
  co_await tour.Tap("animals/sheep");
  tour.Expect(heard == "cow_tap sheep_tap ", "the animals at home answer: " + heard);
}

/// Something is planned only as long as the player is away.
Task<> Guest::LeaveAndReturn() {
  const auto countPlanned = [this] {
    const std::string plan = tour.GetHost().dataFolder.Read("services/notifications.json").value_or("");
    std::size_t count = 0;
    for (auto place = plan.find("\"title\""); place != plan.npos; place = plan.find("\"title\"", place + 1)) ++count;
    return count;
  };
  tour.GetHost().application.SetVisible(false);
  tour.Expect(countPlanned() == 6, "five greetings and the daily gift are planned");
  tour.GetHost().application.SetVisible(true);
  tour.Expect(countPlanned() == 0, "and withdrawn");
  co_await Delay(0.2);
}

/// It is announced, and the player wants to be told; then not; then the device doesn't allow it.
Task<> Guest::AskForASeason() {
  for (int i = 0; i < 3; ++i) co_await player.LeafSeasons(1);
  tour.Expect(!tour.Find("polar_station/content/card/lock/bell"), "nothing was asked for yet");
  co_await tour.Tap("polar_station/content/card/lock");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/card/button");
  co_await tour.See("UIWindowSeasonReleaseNotification/card/bell");
  co_await Delay(0.5);
  co_await tour.Picture("a promise");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/close");
  co_await tour.See("polar_station/content/card/lock/bell");
  co_await Delay(0.5);
  co_await tour.Picture("it is remembered");
  co_await tour.Tap("polar_station/content/card/lock");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/card/button");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification/card/bell");
  SetOutside(R"({"notifications": {"areAllowed": false}})");
  co_await tour.See("UIWindowSeasonReleaseNotification/card/hint");
  co_await Delay(0.5);
  co_await tour.Picture("notifications are forbidden");
  SetOutside("{}");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification/card/hint");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/close");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification");
  tour.Expect(!tour.Find("polar_station/content/card/lock/bell"), "the promise was taken back");
  for (int i = 0; i < 3; ++i) co_await player.LeafSeasons(-1);
}

Task<> Guest::ReadSettings() {
  co_await tour.Tap("Lobby/top/safeArea/settings");
  co_await Delay(0.6);
  co_await tour.Picture("settings");
  co_await tour.Tap("UIWindowSettings/tabs/account");
  co_await Delay(0.3);
  co_await tour.Picture("more settings");
  for (int i = 0; i < 5; ++i) co_await tour.Tap("UIWindowSettings/identity");
  co_await tour.Wait("the device's name is copied", [this] { return !GetDevice().GetClipboard().empty(); });
  tour.Expect(GetDevice().GetClipboard() == GetDevice().GetId(), "and nothing else");
  co_await tour.Tap("UIWindowSettings/tabs/game");
}

/// By page, with what the help desk needs; by mail, if there is an address; offline; and with a storage that takes
/// nothing.
Task<> Guest::AskForHelp() {
  const auto getSent = [this] { return tour.GetHost().dataFolder.Read("services/sent.log").value_or(""); };
  const auto countUploads = [this] {
    const auto folder = tour.GetProfile() / "services/uploads";
    std::error_code none;
    return std::distance(std::filesystem::recursive_directory_iterator(folder, none), {});
  };
  co_await tour.Tap("game/help/button");
  co_await tour.Wait("the help page", [&] { return getSent().find("customMetadata") != std::string::npos; });
  co_await Delay(0.3);
  co_await tour.Picture("the help page");
  co_await tour.Wait("two uploads", [&] { return countUploads() == 4; });  // and two folders

  SetOutside(R"({"uploads": {"fails": true}})");
  co_await Delay(1);  // each second has a file of its own
  co_await tour.Tap("game/help/button");
  co_await Delay(1);
  tour.Expect(countUploads() == 4, "nothing more could be uploaded, and nobody noticed");

  SetOutside(R"({"support": {"hasHelpPage": false}})");
  co_await tour.Tap("game/help/button");
  co_await tour.See("UIWindowWarning");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  std::ofstream(tour.GetProfile() / "uploads.json") << R"({"MailAddress": "help@example.com"})";
  co_await tour.Tap("game/help/button");
  co_await tour.Wait("a mail", [&] { return getSent().find("Feedback v. ") != std::string::npos; });

  SetOutside(R"({"device": {"isOnline": false}})");
  co_await tour.Tap("game/help/button");
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.5);
  co_await tour.Picture("no help without a network");
  SetOutside("{}");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  co_await tour.Tap("UIWindowSettings/close");
  co_await tour.SeeNoMore("UIWindowSettings");
}

/// One is reached and shown; who doesn't sign in is told why there are none.
Task<> Guest::BeProud() {
  for (int i = 1; i <= 25; ++i)
    tour.GetGame().GetProject().Get<MessageBroker>().Publish(level::MessageItemFound(i, level::GameModeType::Classic));
  co_await tour.See("Device/message");
  co_await tour.Picture("an achievement");
  co_await tour.Tap("AchievementsButton");
  co_await tour.See("Device/sheet/panel/answers/device_close");
  co_await Delay(0.5);
  co_await tour.Picture("all achievements");
  co_await tour.Tap("Device/sheet/panel/answers/device_close");
  SetOutside(R"({"savedGames": {"signsIn": false}})");
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("AchievementsButton");
  co_await tour.See("UIWindowWarning");
  co_await Delay(0.5);
  co_await tour.Picture("not signed in");
  SetOutside("{}");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
}

/// After half an hour of play, and not again a moment later.
Task<> Guest::LikeIt() {
  auto& project = tour.GetGame().GetProject();
  project.Get<player_data::IUserDataProvider<player_data::ReviewPromptUserModel>>()
      .GetData()
      .LastPromptSecondsPassedInGame = -30 * 60;
  project.Get<MessageBroker>().Publish(boosters::MessageCoinStack());
  co_await player.SeeSale("UIWindowReviewPrompt/launch");
  co_await Delay(0.3);
  co_await tour.Picture("how do you like it");
  co_await tour.Tap("UIWindowReviewPrompt/launch");
  co_await tour.Tap("Device/sheet/panel/answers/device_review_stars");
  co_await Delay(1);
  project.Get<MessageBroker>().Publish(boosters::MessageCoinStack());
  co_await Delay(70);
  tour.Expect(!tour.Find("UIWindowReviewPrompt"), "nobody is asked again so soon");
}

TOUR_FROM(platform, "third_level") {
  Guest guest(tour);
  co_await guest.HearAnimals();
  co_await guest.LeaveAndReturn();
  co_await guest.AskForASeason();
  co_await guest.ReadSettings();
  co_await guest.AskForHelp();
  co_await guest.BeProud();
  co_await guest.LikeIt();
}

}  // namespace
}  // namespace tour
