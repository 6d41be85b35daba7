#include "game/currencies/api/reward_runtime.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game::level;

namespace {

ILevelMediator& GetLevel(Tour& tour) { return *tour.GetGame().GetProject().Get<IGameFactory>().FindMediator(); }

/// Somebody's hands in a close-up.
class Hands {
 public:
  Hands(Tour& tour, Player& player, IInternalLocation& location) : _tour(tour), _player(player), _location(location) {}

  Task<> Tap(std::string name, int times = 1) {
    for (int i = 0; i < times; ++i) {
      co_await _tour.TapAt(Find(name));
      co_await Delay(0.5);
    }
  }

  /// The first piece of a kind that is left.
  Task<> Drag(std::string name, std::string to, int times = 1) {
    for (int i = 0; i < times; ++i) {
      co_await _tour.Drag(Find(name), Find(to) - Vec2{0, 60}, 0.5f);
      co_await Delay(0.4);
    }
  }

 private:
  Vec2 Find(const std::string& name) const {
    Object* object = _location.GetContentPoint().FindByName(name);
    _tour.Expect(object, name + " is there");
    return _player.GetPoint(*object->Get<ITransformPoint>());
  }

  Tour& _tour;
  Player& _player;
  IInternalLocation& _location;

 public:
  Scope scope;
};

/// The lobby opens with the newest season.
Task<> EnterThirdEpisode(Tour& tour, Player& player) {
  co_await player.SeeLobby();
  co_await player.LeafSeasons(-1);
  co_await Delay(0.5);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_3");
}

/// On the keypad, which has the digits in their order.
Task<> Enter(Tour& tour, std::string code) {
  for (char digit : code) co_await tour.TapAt(tour.GetPoint(tour.Find("keys")->GetChild(std::size_t(digit - '1'))));
}

}  // namespace

/// Somebody who looks into everything.
TOUR_FROM(puzzles, "third_level") {
  Player player(tour);
  co_await EnterThirdEpisode(tour, player);
  co_await Delay(2);
  co_await tour.Picture("something glitters under the sink");
  const Vec2 strip = tour.GetPoint(*co_await tour.See("goals/strip")), way{tour.GetScreen().x * 0.45f, 0};
  for (int i = 0; i < 4; ++i) co_await tour.Drag(strip + way, strip - way, 0.15f);
  co_await Delay(1);
  co_await tour.Picture("cards with its sign");

  auto* house = co_await player.OpenCloseUp();
  Hands inHouse(tour, player, *house);
  co_await tour.Picture("the home of a mouse");
  co_await inHouse.Tap("drawer", 2);
  co_await tour.Picture("a drawer that sticks");
  co_await inHouse.Tap("drawer");
  co_await inHouse.Drag("rock", "glass");
  co_await tour.Picture("the water rises");
  house->Hint();
  co_await Delay(1);
  co_await tour.Picture("a hint for the next stone");
  co_await inHouse.Drag("rock", "glass", 2);
  co_await Delay(0.5);
  co_await tour.Picture("both puzzles are solved");
  co_await inHouse.Tap("ring");
  co_await Delay(1);
  co_await tour.Picture("the ring is found");
  house->Close();
  co_await Delay(0.4);
  tour.Expect(house->GetTotalItemsFound() == 1, "one thing is found in there");

  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"configuration": {"values": {"sw_prod_energy_feature_status": {"Version": "1.0.0", "IsEnabled": true}}}})";
  co_await tour.Restart();
  co_await EnterThirdEpisode(tour, player);
  house = co_await player.OpenCloseUp();
  co_await tour.Picture("the ring is still found");
  tour.Expect(house->GetTotalItemsFound() == 1, "it is still found after a restart");
  house->Close();

  co_await player.Win();
  co_await tour.Picture("a bonus");
  co_await tour.Tap("bonus/claim");
  co_await tour.See("UIWindowRewardReceiving");
  co_await Delay(1.5);
  co_await tour.Picture("the bonus is taken");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.1f});
  co_await tour.SeeNoMore("UIWindowRewardReceiving");

  co_await Delay(0.5);
  co_await tour.Picture("the next episode has its price");
  const auto getEnergy = [&] {
    using namespace game;
    return tour.GetGame()
        .GetProject()
        .Get<player_data::IUserDataProvider<player_data::ValuableStorage<currencies::CurrencyType>>>()
        .GetData()
        .GetAmount(currencies::CurrencyType::Energy);
  };
  const int before = getEnergy();

  co_await player.GoOn("countryside_4");
  tour.Expect(getEnergy() < before, "the episode is paid");
  co_await player.Win();
  co_await player.GoOn("countryside_5");
  auto* tent = co_await player.OpenCloseUp();
  Hands inTent(tour, player, *tent);
  co_await tour.Picture("a tent in the woods");
  co_await inTent.Drag("battery", "lantern", 3);
  co_await inTent.Tap("trunk", 3);
  co_await tour.Picture("light, and an open trunk");
  tent->Close();
  co_await player.Win();
  co_await player.GoOn("countryside_6");
  co_await player.Win();
  co_await player.GoOn("countryside_7");
  auto* hat = GetLevel(tour).GetAllHiddenObjects().GetAllProducers().front();
  for (int balloon = 0; balloon < hat->GetObjectsCount(); ++balloon) {
    co_await tour.TapAt(player.GetPoint(*hat));
    co_await Delay(0.3);
    if (balloon == 1) co_await tour.Picture("balloons out of a hat");
    co_await Delay(0.7);
  }
  tour.Expect(GetLevel(tour).GetAllHiddenObjects().GetAllNotEmptyProducers().empty(), "the hat is empty");
  co_await tour.Picture("the hat is empty");

  auto* circus = co_await player.OpenCloseUp();
  Hands inCircus(tour, player, *circus);
  co_await tour.Picture("behind the scenes");
  co_await inCircus.Tap("top-hat");
  co_await tour.Picture("what is in the hat");
  co_await inCircus.Tap("cannon", 3);
  co_await tour.Picture("three balls");
  co_await inCircus.Drag("softball", "rack", 3);
  circus->Hint();
  co_await Delay(0.6);
  co_await tour.Picture("a hint for the safe");
  co_await inCircus.Tap("safe");
  co_await tour.Picture("a keypad");
  co_await Enter(tour, "1234");
  co_await Delay(0.2);
  co_await tour.Picture("the wrong code");
  co_await Delay(0.5);
  co_await Enter(tour, "4729");
  co_await Delay(1.2);
  co_await tour.Picture("the code of the note opens it");
  co_await circus->ForceCompleteAsync();
  co_await tour.Picture("all is found in here");
}

/// The same, in the second season.
TOUR_FROM(more_puzzles, "adventurer") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("asian_adventure_4");
  auto* house = co_await player.OpenCloseUp();
  Hands inHouse(tour, player, *house);
  co_await tour.Picture("the hearth has gone out");
  co_await inHouse.Drag("wood", "hearth", 3);
  co_await inHouse.Tap("chest", 3);
  co_await tour.Picture("a fire, and a gift");
  co_await inHouse.Tap("roasted-sweet-potato");
  co_await inHouse.Tap("bell");
  co_await Delay(1);
  tour.Expect(house->GetTotalItemsFound() == 2, "both are found");
  house->Close();

  co_await player.Win();
  co_await player.GoOn("asian_adventure_5");
  co_await player.Win();
  co_await player.GoOn("asian_adventure_6");
  co_await player.Win();
  co_await player.GoOn("asian_adventure_7");
  auto* chamber = co_await player.OpenCloseUp();
  Hands inChamber(tour, player, *chamber);
  co_await tour.Picture("a frog without eyes");
  co_await inChamber.Drag("gem-stone", "frog", 3);
  co_await inChamber.Tap("urn", 3);
  co_await tour.Picture("it sees");
  chamber->Close();
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
}

}  // namespace tour
