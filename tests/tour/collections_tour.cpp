#include "engine/ui/scroll_view.hpp"
#include "game/collections/field/collection_item_view.hpp"
#include "game/collections/model/all_collections_model.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/field/valuable_on_field.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using currencies::CurrencyType;

namespace {

/// Fills the first collection.
class Collector {
 public:
  explicit Collector(Tour& tour) : _tour(tour), _player(tour) {}

  Task<> EnterLevel(int episode) {
    co_await _tour.Tap("card/play/button");
    co_await _player.SeeLevel(fmt::format("countryside_{}", episode));
    co_await Delay(1.5);
  }
  Task<> LeaveLevel() {
    co_await _tour.Tap("top/back");
    co_await _player.SeeLobby();
  }
  Task<> WinLevel() {
    GetProject().Get<level::IGameFactory>().FindMediator()->CompleteLevel();
    co_await _tour.See("UIWindowLevelComplete");
    co_await Delay(2.5);
  }
  Task<> GoOn(int episode) {
    co_await _tour.Tap("UIWindowLevelComplete/next");
    co_await _player.SeeLevel(fmt::format("countryside_{}", episode));
    co_await Delay(1.5);
  }

  /// Null when no item lies in the level.
  Object* FindItem() const {
    auto* view = _tour.GetGame().GetWorld().Find<collections::CollectionItemView>();
    return view ? &view->GetObject() : nullptr;
  }
  std::vector<Object*> FindStars() const {
    std::vector<Object*> stars;
    for (auto* view : _tour.GetGame().GetWorld().FindAll<currencies::ValuableOnField>())
      if (view->GetValuable() == currencies::Valuable(CurrencyType::Star)) stars.push_back(&view->GetObject());
    return stars;
  }
  int CountStars() const {
    return GetProject()
        .Get<currencies::IUserDataValuableStorageAdapter>()
        .GetReactiveProperty(CurrencyType::Star)
        .Get();
  }
  Task<> TakeItem() {
    co_await _player.TapThing(*FindItem());
    co_await _tour.See("UIWindowCollectionItemFound");
    co_await Delay(1);
  }
  Task<> CloseFind() {
    co_await _tour.Tap("UIWindowCollectionItemFound/close");
    co_await _tour.SeeNoMore("UIWindowCollectionItemFound");
  }
  collections::CollectionModel GetCollection() const {
    return *GetProject().Get<collections::AllCollectionsModel>().TryGet("countryside");
  }

  Container& GetProject() const { return _tour.GetGame().GetProject(); }
  Player& GetPlayer() { return _player; }

 private:
  Tour& _tour;
  Player _player;

 public:
  Scope scope;
};

}  // namespace

/// A player who has one of the two collections fills the other, from its first item to its reward, and goes on with
/// new sets.
TOUR_FROM(collections, "collector") {
  Collector collector(tour);
  Player& player = collector.GetPlayer();
  co_await player.SeeLobby();
  co_await tour.Tap("card/previous");

  co_await collector.EnterLevel(3);
  co_await tour.See("metaItems/collectible");
  co_await Delay(0.8);
  co_await tour.Picture("something is hidden here");
  tour.Expect(collector.FindItem(), "an item lies in the level");
  co_await player.TapThing(*collector.FindItem());
  co_await tour.Picture("it is tapped");
}

}  // namespace tour
