#include "engine/render/camera.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"
#include "tests/tour/tour.hpp"

namespace tour {
namespace {

using game::level::IHiddenObject;

/// Plays the level that is open.
class Player {
 public:
  explicit Player(Tour& tour) : _tour(tour) {}

  game::level::ILevelAllHiddenObjects& GetItems() const {
    return _tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->GetAllHiddenObjects();
  }
  Task<> SeeLevel(std::string name) {
    co_await _tour.Wait(name, [this, name] {
      auto* level = _tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator();
      return level && level->GetEpisodeSettings().ToString() == name && !_tour.GetGame().GetTouchLock().IsLocked() &&
             !_tour.Find("LoaderView");
    });
  }

  /// Finds so many items, in the order in which they are wanted.
  Task<> FindItems(int count) {
    for (int i = 0; i < count; ++i) co_await Tap(*GetItems().GetNotFoundObjects().front());
  }

 private:
  Vec2 GetPoint(IHiddenObject& item) const {
    return _tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(item.GetPositionCenter());
  }

  Task<> Tap(IHiddenObject& item) {
    _tour.Say("find " + item.GetID());
    Vec2 screen = _tour.GetScreen(), middle = screen / 2;
    for (int i = 0; i < 10; ++i) {
      Vec2 way = middle - GetPoint(item), limit = screen * Vec2{0.4f, 0.25f};
      if (std::abs(way.x) < limit.x && std::abs(way.y) < limit.y) break;
      way = {std::clamp(way.x, -limit.x, limit.x), std::clamp(way.y, -limit.y, limit.y)};
      co_await _tour.Drag(middle - way / 2, middle + way / 2);
      co_await Delay(0.3);
    }
    co_await _tour.TapAt(GetPoint(item));
    _tour.Expect(item.IsFound(), item.GetID() + " is found");
    co_await Delay(0.4);
  }

  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// A new player's first two levels, the second in two sittings.
TOUR(first_level) {
  Player player(tour);
  co_await tour.Picture("loading");
  co_await player.SeeLevel("countryside_1");
  co_await tour.Picture("level");
  co_await player.FindItems(2);
  co_await tour.Picture("found");
  co_await player.FindItems(int(player.GetItems().GetNotFoundObjects().size()));
  co_await Delay(0.5);
  co_await tour.Picture("complete");
}

}  // namespace tour
