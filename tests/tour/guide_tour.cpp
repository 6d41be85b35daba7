#include "engine/render/camera.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/people.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/journey/map/map_gates.hpp"
#include "game/journey/wardrobe/wardrobe_tutorial.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

/// Somebody new on the map does what the guide says.
TOUR_FROM(guide, "fifth_level") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();

  auto& world = tour.GetGame().GetWorld();
  const auto& guide = world.GetActiveScene()->GetContainer().Get<IJourneyGuide>();
  const auto see = [&](GuideStep step) {
    return tour.Wait(std::string(EnumName(step)), [&guide, step] { return guide.GetStep().Get() == step; });
  };
  const auto tap = [&](IMapTarget& target) {
    return tour.TapAt(world.Find<Camera>()->WorldToScreen(target.GetTapBox().Center()));
  };
  const auto getPerson = [&] {
    return dynamic_cast<IMapTarget*>(world.Find<IQuestGiverFacade>()->GetSpawned().front());
  };

  co_await see(GuideStep::FirstGates);
  co_await Delay(1.5);
  co_await tour.Picture("the first gates");
  co_await see(GuideStep::FirstQuestReceive);
  co_await Delay(0.6);
  co_await tour.Picture("on the way to somebody");
  co_await Delay(2.4);
  co_await tour.Picture("who has lost something");
  co_await tap(*getPerson());
  co_await see(GuideStep::WaitAllItemsFound);
  co_await Delay(0.4);
  co_await tour.Picture("the quest is taken");
  co_await Delay(3);
  co_await tour.Picture("what to look for");
  co_await Delay(3);
  co_await world.Find<IJourneyMap>()->GetCamera().LookAt(world.Find<LostThing>()->GetTapBox().Center(), 11, 0.5f);
  co_await Delay(5);
  co_await tour.Picture("a ray falls on a thing");
  while (auto* thing = world.Find<LostThing>()) {
    auto& camera = world.Find<IJourneyMap>()->GetCamera();
    co_await camera.LookAt(thing->GetTapBox().Center(), 9, 0.5f);
    co_await tap(*thing);
    co_await Delay(0.4);
  }
  co_await see(GuideStep::QuestComplete);
  co_await Delay(3);
  co_await tour.Picture("somebody waits for it");
  co_await tap(*getPerson());
  for (int i = 0; i < 4; ++i) {
    co_await Delay(0.7);
    co_await tour.Picture("handed in");
  }
  co_await see(GuideStep::UnlockGates);
  co_await Delay(0.5);
  co_await tour.Picture("on the way to the gates");
  co_await Delay(2.5);
  co_await tour.Picture("a key for them");
  co_await tap(*world.Find<MapGates>());
  for (int i = 0; i < 4; ++i) {
    co_await Delay(0.7);
    co_await tour.Picture("they open");
  }
  co_await see(GuideStep::Finished);
  co_await tour.Wait("the show", [&] { return !tour.GetGame().GetTouchLock().IsLocked(); });
  co_await Delay(1);
  co_await tour.Picture("free to go");
}

/// The first new piece leads to the wardrobe.
TOUR_FROM(wardrobe_on_map, "traveller") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await Delay(1);
  co_await tour.Picture("its button");
  // Nobody is to be covered by them.
  for (int drags = 0; drags < 5 && !tour.Find("UITooltip"); ++drags) {
    co_await tour.Drag(tour.GetScreen() * Vec2{0.5f, 0.6f}, tour.GetScreen() * Vec2{0.5f, 0.4f});
    co_await Delay(4);
  }
  co_await tour.See("UITooltip");
  co_await Delay(0.6);
  co_await tour.Picture("the first words about the pass");
  auto& world = tour.GetGame().GetWorld();
  world.GetActiveScene()->GetContainer().Get<WardrobeTutorial>().Run();
  const auto& tutorials = tour.GetGame().GetProject().Get<tutorials::ITutorialEvents>();
  co_await tour.Wait("its turn after what the pass says", [&] { return tutorials.IsTutorialActive(); });
  co_await Delay(3);
  co_await tour.Picture("something new");
  co_await tour.Tap("WardrobeButton");
  co_await tour.See("UIWindowWardrobe");
  co_await Delay(0.8);
  co_await tour.Picture("the wardrobe");
  co_await tour.Tap("UIWindowWardrobe/close");
  co_await tour.SeeNoMore("UIWindowWardrobe");
  co_await Delay(0.5);
  co_await tour.Picture("free to go");
}

}  // namespace tour
