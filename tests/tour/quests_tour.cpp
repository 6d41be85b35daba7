#include "engine/render/camera.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/people.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/map/map_gates.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

namespace {

/// Meets people on the journey's map, and finds what they have lost.
class Helper {
 public:
  explicit Helper(Tour& tour) : _tour(tour) {}

  JourneyModeProgress& GetProgress() const {
    return _tour.GetGame().GetProject().Get<player_data::IUserDataProvider<JourneyModeProgress>>().GetData();
  }
  IJourneyMap& GetMap() const { return *_tour.GetGame().GetWorld().Find<IJourneyMap>(); }
  IQuestGiver* FindPerson(std::string_view id) const {
    return _tour.GetGame().GetWorld().Find<IQuestGiverFacade>()->Find(id);
  }

  Task<> BeFree() {
    return _tour.Wait("the player's turn", [this] { return !_tour.GetGame().GetTouchLock().IsLocked(); });
  }
  /// Drags the map until that place is in the middle.
  Task<> LookAt(Vec2 place) {
    const Vec2 middle = _tour.GetScreen() * Vec2{0.5f, 0.5f}, reach = _tour.GetScreen() * 0.3f;
    Vec2 before;
    for (int i = 0; i < 20; ++i) {
      const Vec2 way = middle - _tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(place);
      if (way.Length() < 60 || (way - std::exchange(before, way)).Length() < 5) co_return;  // or the map ends here
      const Vec2 step{std::clamp(way.x, -reach.x, reach.x), std::clamp(way.y, -reach.y, reach.y)};
      co_await _tour.Drag(middle - step / 2, middle + step / 2, 0.3f);
      co_await Delay(0.3);
    }
  }
  Task<> TapAt(const IMapTarget& target) {
    return _tour.TapAt(_tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(target.GetTapBox().Center()));
  }
  Task<> Meet(std::string id) {
    const Home home = _tour.GetGame().GetProject().Get<IRegionContentConfigProvider>().FindHome(id);
    co_await LookAt(home.GetPosition() + Vec2{0, 1});
    co_await _tour.Wait(id + " is there", [&] { return FindPerson(id); });
  }
  /// Of those that quests ask for, wherever they lie.
  Task<> FindThings(int count) {
    for (int tries = 3 * count; count > 0 && tries > 0; --tries) {
      const auto target = FindThing();
      _tour.Expect(target.has_value(), "something is still lost");
      co_await Find(*target);
      const auto next = FindThing();
      if (!next || (*next - *target).Length() > 0)
        --count;
      else  // it appears only where nobody looks
        co_await LookAt(*target + Vec2{0, target->y > 25 ? -25.f : 25.f});
    }
  }
  Task<> FindJunk(int count) {
    auto& layouts = _tour.GetGame().GetProject().Get<IRegionContentConfigProvider>();
    const auto& region = GetProgress().MapUserModel.RegionUserModels.front();
    const auto& layout = *layouts.GetRegionContentConfigByID(region.RegionID);
    const auto points = region.RegionGarbageUserModel.ChainUserModel->_points;
    for (auto& point : points)
      if (point.IsShown() && count-- > 0) {
        const auto* place = layout.FindPlace(point.ItemId, point.ItemIndexInGroup, true);
        co_await Find(layout.LocalPosition + place->TransformData.LocalPosition + Vec2{0, 0.3f});
      }
  }
  Task<> Take(std::string id) {
    co_await Meet(id);
    co_await Delay(0.5);
    co_await Tap(id);
    co_await Delay(3);
    co_await BeFree();
    co_await Delay(1);
  }
  /// With a few pictures of it.
  Task<> HandIn(std::string id) {
    const int before = CountAll();
    co_await Meet(id);
    co_await Tap(id);
    for (int i = 0; i < 5; ++i) {
      co_await Delay(1.2);
      co_await _tour.Picture("handed in to " + id);
    }
    co_await BeFree();
    co_await Delay(2);
    _tour.Expect(CountAll() == before + 1, id + " has it all");
  }
  int CountTimes(std::string_view questId) const {
    const auto& done = GetProgress().QuestsModel.CompletedQuestModels;
    return done.contains(questId) ? done.at(questId).CompletedTimes : 0;
  }
  Task<> Tap(std::string id) { return TapAt(dynamic_cast<IMapTarget&>(*FindPerson(id))); }

 private:
  int CountAll() const {
    int count = 0;
    for (auto& [id, done] : GetProgress().QuestsModel.CompletedQuestModels) count += done.CompletedTimes;
    return count;
  }
  Task<> Find(Vec2 thing) {
    co_await LookAt(thing);
    co_await Delay(0.5);
    co_await _tour.TapAt(_tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(thing));
    co_await Delay(0.7);
  }
  std::optional<Vec2> FindThing() const {
    auto& layouts = _tour.GetGame().GetProject().Get<IRegionContentConfigProvider>();
    for (auto& region : GetProgress().MapUserModel.RegionUserModels)
      for (auto& chain : region.QuestItemChains)
        for (auto& point : chain._points)
          if (point.IsShown()) {
            const auto& layout = *layouts.GetRegionContentConfigByID(region.RegionID);
            const auto* place = layout.FindPlace(point.ItemId, point.ItemIndexInGroup, false);
            return layout.LocalPosition + place->TransformData.LocalPosition + Vec2{0, 0.3f};
          }
    return {};
  }

  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// Somebody new on the map helps people for the first time.
TOUR_FROM(quests, "fifth_level") {
  Player player(tour);
  Helper helper(tour);
  co_await player.SeeLobby();
  co_await tour.GetGame().GetProject().Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await Delay(1.5);
  co_await tour.Picture("the first gates");
  co_await Delay(6);
  co_await tour.Picture("somebody has lost something");
  co_await helper.Tap("grannyLegacy");
  co_await tour.Picture("answered at once");
  co_await Delay(2);
  co_await tour.Picture("with a move");
  co_await Delay(2);
  co_await tour.Picture("and with words");
  co_await helper.BeFree();
  co_await helper.FindThings(2);
  co_await tour.Picture("two of three");
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await player.EnterMap();
  co_await Delay(1);
  co_await tour.Picture("back again");
  co_await helper.FindThings(1);
  co_await helper.Meet("grannyLegacy");
  co_await Delay(1);
  co_await tour.Picture("she sees them");
  co_await helper.Tap("grannyLegacy");
  for (int i = 0; i < 8; ++i) {
    co_await Delay(0.8);
    co_await tour.Picture("handed in");
  }
  tour.Expect(helper.GetProgress().KeysUserModel.KeysCollected.Get() == 1, "a key for it");
  co_await helper.BeFree();
  co_await Delay(3);
  co_await tour.Picture("at the gates");
  co_await helper.TapAt(*tour.GetGame().GetWorld().Find<MapGates>());
  for (int i = 0; i < 4; ++i) {
    co_await Delay(0.9);
    co_await tour.Picture("they open");
  }
  co_await helper.BeFree();
  co_await Delay(1);
  co_await tour.Picture("a new region");
  tour.Expect(helper.GetProgress().MapUserModel.RegionUserModels.size() == 2, "it is open");

  // Somebody who has helped nearly everybody, and knows the pass.
  tour.GetHost().preferences.SetText(std::string(kPassTutorialKey), "1");
  co_await tour.RestartFrom("helped");
  co_await player.SeeLobby();
  co_await tour.Picture("the journey has nothing new");
  co_await player.EnterMap();
  co_await helper.Take("TribeHoarder");
  co_await tour.Picture("any junk will do");
  co_await helper.FindJunk(2);
  co_await helper.HandIn("TribeHoarder");
  co_await helper.Meet("grannyLegacy");
  co_await Delay(0.5);
  co_await tour.Picture("she needs a while");
  co_await helper.Tap("grannyLegacy");
  co_await Delay(1);
  co_await tour.Picture("or a stopwatch");
  co_await tour.Tap("UIWindowCooldown/close");
  co_await tour.SeeNoMore("UIWindowCooldown");
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();

  std::ofstream(tour.GetProfile() / "services.json") << R"({"device": {"clockOffset": 172800}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Picture("two days later");
  co_await player.EnterMap();
  co_await helper.Take("grannyLegacy");
  co_await tour.Picture("she is ready now");
  co_await helper.FindThings(4);
  co_await helper.HandIn("grannyLegacy");
  co_await tour.Picture("a costume for it");
  co_await tour.Tap("WardrobeButton");
  co_await tour.See("UIWindowWardrobe");
  co_await tour.Tap("tabs/Costume");
  co_await Delay(0.8);
  co_await tour.Picture("it is new");
  co_await tour.Tap("list/content/costume_granny");
  co_await Delay(0.5);
  co_await tour.Tap("side/button");
  co_await Delay(0.5);
  co_await tour.Tap("UIWindowWardrobe/close");
  co_await tour.SeeNoMore("UIWindowWardrobe");
  for (int i = 0; i < 3; ++i) {
    co_await Delay(0.4);
    co_await tour.Picture("worn on the map");
  }
  co_await helper.Take("asian_adventure");
  co_await tour.Picture("her guitars are gone again");
  co_await helper.FindThings(4);
  co_await helper.HandIn("asian_adventure");
  tour.Expect(helper.CountTimes("painter_guitars") == 2, "it was done again");

  // Two who want the same share what is found.
  co_await tour.RestartFrom("guitars");
  co_await player.SeeLobby();
  co_await player.EnterMap();
  co_await helper.Take("asian_adventure");
  co_await helper.Take("camper");
  co_await helper.FindThings(3);
  co_await Delay(1);
  co_await tour.Picture("three guitars for each");
  co_await helper.FindThings(1);
  co_await Delay(1);
  co_await tour.Picture("both have them all");
  co_await helper.HandIn("camper");
  co_await tour.Picture("one still waits");
  co_await tour.Tap("scroll/content/JourneyGoal");
  co_await tour.Wait("the other quest is handed in", [&] { return helper.CountTimes("painter_guitars") == 1; });
  co_await helper.BeFree();
  co_await Delay(1);
  co_await tour.Picture("nobody waits any more");
}

}  // namespace tour
