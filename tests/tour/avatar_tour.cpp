#include "engine/render/camera.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game::journey;

/// The player's figure on the map: beside the first person, on its way, at the gates.
TOUR_FROM(avatar, "fifth_level") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Journey");
  co_await tour.See("choosing/select");
  co_await Delay(0.8);
  co_await tour.Tap("choosing/select");
  co_await tour.Tap("resuming/download");
  co_await tour.Tap("resuming/continue");
  co_await tour.See("Journey/HUD/safeArea/top/back");
  co_await tour.SeeNoMore("LoaderView");

  auto& world = tour.GetGame().GetWorld();
  auto& avatar = world.GetContainer().Get<IAvatarFacade>();
  auto& camera = world.Find<IJourneyMap>()->GetCamera();
  const auto look = [&](float size) { camera.LookAt(avatar.GetPosition() + Vec2{0, 1}, size); };
  for (float size : {6.f, 13.f, 22.f}) {
    look(size);
    co_await Delay(0.5);
    co_await tour.Picture(fmt::format("the figure at {}", size));
  }

  look(9);
  const auto gates = avatar.GoToGates("region_0");
  co_await Delay(0.2);
  co_await tour.Picture("it goes");
  co_await tour.Wait("the way to the gates", [&] { return gates.IsDone(); });
  look(9);
  co_await Delay(0.2);
  co_await tour.Picture("at the gates");
  const auto keys = avatar.UnlockGates("region_0");
  for (int i = 0; i < 5; ++i) {
    co_await Delay(0.2);
    co_await tour.Picture("keys fly");
  }
  camera.LookAt(avatar.GetPosition() - Vec2{0, 20}, 13);
  co_await tour.Wait("a walk", [&] { return avatar.GetState().Get() == AvatarState::Path; });
  co_await Delay(1.5);
  look(6);
  for (int i = 0; i < 4; ++i) {
    co_await Delay(0.9);
    co_await tour.Picture("it walks");
  }
}

}  // namespace tour
