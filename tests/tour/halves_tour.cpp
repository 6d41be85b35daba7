#include "engine/scene/component_type.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/halves/found_in_both.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

/// Copies of what a level of the game consists of.
class PartsOfLevel final : public Component {
 public:
  void OnCreated() override {
    Object& level = *GetWorld().templates.Get(_level);
    for (auto& part : _parts) GetWorld().templates.Copy(*level.FindPath(part), GetObject());
  }

 private:
  std::string _level;
  std::vector<std::string> _parts;
  BOOST_DESCRIBE_CLASS(PartsOfLevel, (), (), (), (_level, _parts))
};
COMPONENT(PartsOfLevel);

}  // namespace

/// A level whose picture is shown twice.
TOUR_FROM(halves, "third_level") {
  using namespace game::level;
  Player player(tour);
  tour.GetGame().GetWorld().templates.AddFolder("tests/tour/levels");

  // By its place in the list, in the upper or the lower half.
  const auto find = [&](int index, bool isAbove) -> Task<> {
    auto& copies = *tour.GetGame().GetWorld().Find<DuplicateAllHiddenObjects>();
    auto& top = *copies.TopHiddenObjectWith(index);
    auto& bottom = *copies.BottomHiddenObjectWith(index);
    const int missing = player.CountMissing();
    co_await tour.TapAt(tour.GetPoint((isAbove ? top : bottom).GetObject()));
    tour.Expect(player.CountMissing() == missing - 1, "it counts once");
    tour.Expect(!top.IsRunning() && !bottom.IsRunning(), "it is found in both halves");
  };
  const auto play = [&]() -> Task<> {
    co_await player.SeeLobby();
    co_await tour.Tap("card/play");
    co_await player.SeeLevel("countryside_3");
  };

  co_await play();
  co_await tour.Picture("two halves");
  const int all = player.CountMissing();
  co_await find(1, false);
  co_await Delay(0.1);
  co_await tour.Picture("found below");
  co_await find(4, false);
  co_await find(0, true);
  co_await Delay(0.1);
  co_await tour.Picture("found above");
  co_await Delay(1.5);

  co_await tour.Tap("safeArea/top/back");
  co_await play();
  tour.Expect(player.CountMissing() == all - 3, "what was found is still found");
  co_await tour.Picture("back again");
  player.HearOfNothing();
  for (int index : {2, 3, 5}) co_await find(index, index == 3);
  co_await Delay(0.3);
  co_await tour.Picture("all found");
  co_await tour.See("UIWindowLevelComplete");
}

}  // namespace tour
