#include "engine/render/camera.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/items/junk.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

namespace {

class Traveller {
 public:
  explicit Traveller(Tour& tour) : _tour(tour) {}

  Camera& GetCamera() const { return *_tour.GetGame().GetScreen().GetMainCamera(); }
  JourneyModeProgress& GetProgress() const {
    return _tour.GetGame().GetProject().Get<player_data::IUserDataProvider<JourneyModeProgress>>().GetData();
  }
  Task<> SeeMap() {
    co_await _tour.See("Journey/HUD/safeArea/top/back");
    co_await _tour.SeeNoMore("LoaderView");
  }
  /// Those that nothing of the HUD covers.
  std::vector<LostThing*> GetThingsInView() const {
    const Rect free{_tour.GetScreen() * Vec2{0.16f, 0.16f}, _tour.GetScreen() * Vec2{0.84f, 0.88f}};
    auto things = _tour.GetGame().GetWorld().FindAll<LostThing>();
    std::erase_if(things,
                  [&](auto* thing) { return !free.Contains(GetCamera().WorldToScreen(thing->GetTapBox().Center())); });
    return things;
  }
  /// Drags the map until the newest gates are in the middle.
  Task<> GoToGates() {
    return GoTo([this](Vec2 middle) {
      const auto* map = _tour.GetGame().GetWorld().Find<IJourneyMap>();
      Object* region = map->FindRegion(GetProgress().MapUserModel.RegionUserModels.back().RegionID);
      return region ? middle - _tour.GetPoint(*region->FindByName("MapGates")) : Vec2{0, -2000};
    });
  }
  /// The same for whatever lies nearest.
  Task<> GoToThing() {
    return GoTo([this](Vec2 middle) {
      Vec2 nearest{1e6f, 0};
      for (auto* thing : _tour.GetGame().GetWorld().FindAll<LostThing>()) {
        const Vec2 way = middle - GetCamera().WorldToScreen(thing->GetTapBox().Center());
        if (way.Length() < nearest.Length()) nearest = way;
      }
      return nearest;
    });
  }
  Task<> TapAtGates() { return _tour.TapAt(_tour.GetScreen() * Vec2{0.5f, 0.5f}); }

 private:
  /// `getWay` says how far the map has still to be dragged until something is in the middle.
  Task<> GoTo(std::function<Vec2(Vec2 middle)> getWay) {
    const Vec2 middle = _tour.GetScreen() * Vec2{0.5f, 0.45f}, reach = _tour.GetScreen() * 0.34f;
    for (int i = 0; i < 12; ++i) {
      co_await Delay(0.6);
      const Vec2 way = getWay(middle);
      if (way.Length() < 60) co_return;
      const Vec2 step{std::clamp(way.x, -reach.x, reach.x), std::clamp(way.y, -reach.y, reach.y)};
      co_await _tour.Drag(middle - step / 2, middle + step / 2, 0.8f);
    }
  }

  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// Looking around on the map, finding things, opening gates; and what is left of it the next time.
TOUR_FROM(journey, "wanderer") {
  Player player(tour);
  Traveller traveller(tour);
  co_await player.SeeLobby();
  std::ofstream(tour.GetProfile() / "services.json") << R"({"contentServer": {"bytesPerSecond": 4e5}})";
  co_await tour.Tap("buttons/Journey");
  co_await tour.See("JourneyScreen/room/choosing/select");
  co_await Delay(0.8);
  co_await tour.Picture("who goes");
  co_await tour.Tap("choosing/second");
  co_await Delay(0.5);
  co_await tour.Picture("the other one");
  co_await tour.Tap("choosing/select");
  co_await tour.See("resuming/download");
  co_await Delay(0.5);
  co_await tour.Picture("not there yet");
  co_await tour.Tap("resuming/download");
  co_await Delay(0.8);
  co_await tour.Picture("on its way");
  co_await tour.See("resuming/continue");
  co_await Delay(0.5);
  co_await tour.Picture("ready to go");
  co_await tour.Tap("resuming/continue");
  co_await traveller.SeeMap();
  co_await Delay(0.5);
  co_await tour.Picture("the newest region");

  const Vec2 screen = tour.GetScreen();
  const auto look = [&](Vec2 way) {
    return tour.Drag(screen / 2 + screen * way * 0.32f, screen / 2 - screen * way * 0.32f);
  };
  co_await look({0, 1});
  co_await look({0, 1});
  co_await Delay(1);
  co_await tour.Picture("the gates");
  co_await look({-1, -1});
  co_await look({-1, -1});
  co_await Delay(1);
  co_await tour.Picture("the wood");
  co_await tour.Pinch(screen / 2, 0.4f);
  co_await Delay(0.5);
  co_await tour.Picture("from afar");
  co_await tour.Pinch(screen / 2, 1.6f);
  co_await Delay(0.5);

  co_await traveller.GoToThing();
  auto things = traveller.GetThingsInView();
  tour.Expect(!things.empty(), "something lies about");
  const Vec2 thumb = traveller.GetCamera().WorldToScreen(things.front()->GetTapBox().Center());
  const float inwards = thumb.y < screen.y / 2 ? 1 : -1;
  tour.GetHost().input.Add({2, TouchPhase::Began, thumb});
  co_await tour.Drag(thumb + Vec2{0, 300 * inwards}, thumb + Vec2{0, 200 * inwards});
  tour.GetHost().input.Add({2, TouchPhase::Ended, thumb});
  co_await Frames(2);
  tour.Expect(traveller.GetProgress().GarbageUserModel.GarbageItemsFound.Get() == 0,
              "a thumb that rests while another finger zooms finds nothing");
  co_await tour.TapAt(traveller.GetCamera().WorldToScreen(things.front()->GetTapBox().Center()));
  co_await Delay(0.35);
  co_await tour.Picture("found");
  co_await Delay(0.4);
  co_await tour.Picture("it flies");
  co_await Delay(1);
  tour.Expect(traveller.GetProgress().GarbageUserModel.GarbageItemsFound.Get() == 1, "it counts");
  for (auto* thing : traveller.GetThingsInView())
    co_await tour.TapAt(traveller.GetCamera().WorldToScreen(thing->GetTapBox().Center()));
  co_await Delay(2);
  co_await tour.Tap("strip/garbage");
  co_await Delay(0.8);
  co_await tour.Picture("the collection");
  co_await tour.Tap("UIWindowJourneyCollection/close");
  co_await tour.SeeNoMore("UIWindowJourneyCollection");

  co_await traveller.GoToGates();
  co_await tour.Picture("closed gates");
  co_await traveller.TapAtGates();
  co_await Delay(1.6);
  co_await tour.Picture("a key turns");
  co_await Delay(1);
  co_await tour.Picture("they open");
  co_await tour.Wait("the show", [&] { return !tour.GetGame().GetTouchLock().IsLocked(); });
  co_await Delay(0.3);
  co_await tour.Picture("a new region");
  tour.Expect(traveller.GetProgress().MapUserModel.RegionUserModels.size() == 3, "it is open");
  co_await look({0, 1});
  co_await Delay(0.7);
  co_await tour.Picture("further up");
  co_await traveller.GoToGates();
  co_await traveller.TapAtGates();
  co_await Delay(0.6);
  co_await tour.Picture("the last gates");

  co_await tour.Pinch(screen / 2, 0.6f);
  const float size = traveller.GetCamera().GetSize();
  const int found = traveller.GetProgress().GarbageUserModel.GarbageItemsFound.Get();
  const auto count = [&] {
    int shown = 0;
    for (auto& region : traveller.GetProgress().MapUserModel.RegionUserModels)
      if (auto& junk = region.RegionGarbageUserModel.ChainUserModel) shown += CountShown(*junk);
    return shown;
  };
  const int left = count();
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();
  std::ofstream(tour.GetProfile() / "services.json") << R"({"device": {"clockOffset": 3600}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Journey");
  co_await Delay(0.8);
  co_await tour.Picture("the way back");
  co_await tour.Tap("resuming/continue");
  co_await traveller.SeeMap();
  co_await Delay(0.5);
  co_await tour.Picture("an hour later");
  tour.Expect(std::abs(traveller.GetCamera().GetSize() - size) < 0.1f, "the zoom is as it was");
  tour.Expect(traveller.GetProgress().GarbageUserModel.GarbageItemsFound.Get() == found, "what was found, too");
  tour.Expect(count() > left, "some junk is back");
}

}  // namespace tour
