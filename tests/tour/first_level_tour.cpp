#include "engine/render/camera.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/hud.hpp"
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

  int CountMissing() const { return int(GetItems().GetNotFoundObjects().size()); }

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
    auto& hud = *_tour.GetGame().GetWorld().GetActiveScene()->GetRoot().Find<game::level::IHudFacade>();
    const Rect reachable{screen * Vec2{0.02f, hud.GetBottomHudPanelWithUnsafeAreaHeightPercentage() + 0.01f},
                         screen * Vec2{0.98f, 0.99f - hud.GetTopHudPanelWithUnsafeAreaHeightPercentage()}};
    for (int drags = 0; !reachable.Contains(GetPoint(item)); ++drags) {
      _tour.Expect(drags < 10, item.GetID() + " can be reached");
      Vec2 limit = screen * Vec2{0.6f, 0.4f}, way = middle - GetPoint(item);
      way = {std::clamp(way.x, -limit.x, limit.x), std::clamp(way.y, -limit.y, limit.y)};
      co_await _tour.Drag(middle - way / 2, middle + way / 2, 0.2f);
      co_await Delay(0.3);
    }
    co_await _tour.TapAt(GetPoint(item));
    _tour.Expect(item.IsFound(), item.GetID() + " is found");
    co_await Delay(0.2);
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
  co_await player.FindItems(1);
  co_await tour.Picture("found");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.3f});
  co_await Delay(0.1);
  co_await tour.Picture("missed");
  co_await player.FindItems(player.CountMissing());
  co_await Delay(0.5);
  co_await tour.Picture("confetti");
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.2);
  co_await tour.Picture("complete");
  co_await tour.Tap("UIWindowLevelComplete/next");

  co_await player.SeeLevel("countryside_2");
  co_await tour.Picture("next level");
  co_await player.FindItems(player.CountMissing() / 2);
  int missing = player.CountMissing();
  co_await tour.Picture("half way");
  co_await tour.Restart();

  co_await tour.See("Lobby/StartScreen");
  co_await Delay(0.5);
  co_await tour.Picture("lobby");
  co_await tour.Tap("card/play");
  co_await player.SeeLevel("countryside_2");
  tour.Expect(player.CountMissing() == missing, "what was found is still found");
  co_await tour.Picture("the next day");
  co_await player.FindItems(missing);
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.2);
  co_await tour.Picture("complete");
}

}  // namespace tour
