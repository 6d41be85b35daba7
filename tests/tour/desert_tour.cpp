#include "engine/container/message_broker.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/platform/api/audio.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game::level;

/// From the last level of the second season through the third one, with all its close-ups, to the season that is to
/// come.
TOUR_FROM(desert, "desert") {
  Player player(tour);
  auto& project = tour.GetGame().GetProject();
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("asian_adventure_7");
  co_await player.Win();
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await player.SeeLobby();
  co_await tour.See("desert_city/content/card/play/button");
  co_await Delay(1);
  co_await tour.Picture("the season is open");
  std::string heard;
  const Subscription listening =
      project.Get<MessageBroker>().Receive<game::platform::MessageLegacyInteractionSound>().Subscribe(
          [&](auto& message) { heard += message.Clip + " "; });
  co_await player.SeeNoNotice();
  co_await tour.Tap("animals/camel");
  co_await tour.Tap("animals/goat");
  tour.Expect(heard == "camel_tap goat_tap ", "the animals before the city answer: " + heard);
  co_await tour.Tap("desert_city/content/card/play/button");

  const int episodes =
      project.Get<game::data::ISeasonConfigsProvider>().GetSeasonConfig("desert_city").GetEpisodesCount();
  for (int episode = 1; episode <= episodes; ++episode) {
    co_await player.SeeLevel(fmt::format("desert_city_{}", episode));
    co_await Delay(1);
    co_await tour.Picture(fmt::format("episode {}", episode));
    auto& items = project.Get<IGameFactory>().FindMediator()->GetAllHiddenObjects();
    for (int count = int(items.GetInternalLocationOpeners().size()); count > 0; --count) {
      auto* location = co_await player.OpenCloseUp();
      co_await Delay(0.5);
      co_await tour.Picture(fmt::format("a close-up in episode {}", episode));
      co_await location->HintInteractableAll();
      co_await Delay(0.5);
      co_await tour.Picture("all of it is solved");
      co_await player.EmptyCloseUp(location);
      tour.Expect(location->GetTotalItemsFound() == 5, "all that is in there is found");
    }
    co_await player.Win();
    co_await tour.Tap(episode < episodes ? "UIWindowLevelComplete/next" : "season/home/button");
  }

  co_await player.SeeLobby();
  co_await Delay(1);
  co_await tour.Picture("the season is over");
  co_await player.SeeSeason("polar_station");
  co_await Delay(1);
  co_await tour.See("polar_station/content/card/lock");
  co_await tour.Picture("and the next one is to come");
}

}  // namespace tour
