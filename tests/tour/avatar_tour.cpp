#include "engine/ui/pan_and_zoom.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/people.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

/// What the player's figure does on the map: it strolls, hands things in, gets a reward, and opens gates.
TOUR_FROM(avatar, "traveller") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();

  auto& world = tour.GetGame().GetWorld();
  auto& avatar = world.GetContainer().Get<IAvatarFacade>();
  auto& camera = world.Find<IJourneyMap>()->GetCamera();
  for (float size : {6.f, 13.f, 22.f}) {
    camera.LookAt(avatar.GetPosition() + Vec2{0, 1}, size);
    co_await Delay(0.7);
    co_await tour.Picture(fmt::format("it strolls, at {}", size));
  }

  const auto watch = [&](std::string what, double seconds) -> Task<> {
    const double end = Now().game + seconds;
    while (Now().game < end) {
      co_await tour.Picture(what);
      co_await Delay(0.25);
    }
  };
  auto& people = *world.Find<IQuestGiverFacade>();
  const auto bringBack = [&](std::string id) -> Task<> {
    camera.LookAt(people.Find(id)->GetPosition() + Vec2{1, 3}, 13);
    co_await Delay(0.3);
    people.Find(id)->OnTap();
    co_await watch("for " + id, 6);
    co_await tour.Wait("it is done", [&] { return avatar.GetState().Get() != AvatarState::CompleteQuest; });
  };
  co_await bringBack("detective");
  co_await watch("to the gates", 2);
  co_await tour.TapAt(tour.GetPoint(*world.Find<IJourneyMap>()->FindRegion("region_1")->FindByName("MapGates")) +
                      Vec2{0, 40});
  co_await watch("they open", 6);
  tour.Expect(avatar.GetState().Get() == AvatarState::Path, "it goes on");
  camera.LookAt(avatar.GetPosition() + Vec2{0, 1}, 9);
  co_await watch("in the new region", 2);
  co_await bringBack("asian_adventure");
}

}  // namespace tour
