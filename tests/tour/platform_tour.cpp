#include "engine/container/message_broker.hpp"
#include "game/platform/api/audio.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

struct Guest {
  explicit Guest(Tour& tour) : tour(tour), player(tour) {}

  void SetOutside(std::string_view settings) const {
    std::filesystem::create_directories(tour.GetProfile());
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  }
  Task<> HearAnimals();
  Task<> LeaveAndReturn();
  Task<> AskForASeason();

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
  co_await player.LeafSeasons(1);
  co_await player.LeafSeasons(1);
  tour.Expect(!tour.Find("desert_city/content/card/lock/bell"), "nothing was asked for yet");
  co_await tour.Tap("desert_city/content/card/lock");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/button");
  co_await tour.See("picture/bell");
  co_await Delay(0.5);
  co_await tour.Picture("a promise");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/close");
  co_await tour.See("desert_city/content/card/lock/bell");
  co_await Delay(0.5);
  co_await tour.Picture("it is remembered");
  co_await tour.Tap("desert_city/content/card/lock");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/button");
  co_await tour.SeeNoMore("picture/bell");
  SetOutside(R"({"notifications": {"areAllowed": false}})");
  co_await tour.See("UIWindowSeasonReleaseNotification/hint");
  co_await Delay(0.5);
  co_await tour.Picture("notifications are forbidden");
  SetOutside("{}");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification/hint");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/close");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification");
  tour.Expect(!tour.Find("desert_city/content/card/lock/bell"), "the promise was taken back");
  co_await player.LeafSeasons(-1);
  co_await player.LeafSeasons(-1);
}

TOUR_FROM(platform, "third_level") {
  Guest guest(tour);
  co_await guest.HearAnimals();
  co_await guest.LeaveAndReturn();
  co_await guest.AskForASeason();
}

}  // namespace
}  // namespace tour
