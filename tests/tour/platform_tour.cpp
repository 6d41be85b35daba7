#include "engine/container/message_broker.hpp"
#include "game/platform/api/audio.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

struct Guest {
  explicit Guest(Tour& tour) : tour(tour), player(tour) {}

  Task<> HearAnimals();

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

TOUR_FROM(platform, "third_level") {
  Guest guest(tour);
  co_await guest.HearAnimals();
}

}  // namespace
}  // namespace tour
