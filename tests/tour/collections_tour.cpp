#include "game/collections/field/collection_item_view.hpp"
#include "game/collections/model/all_collections_model.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/field/valuable_on_field.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using currencies::CurrencyType;

namespace {

/// Fills the first collection.
class Collector {
 public:
  explicit Collector(Tour& tour) : _tour(tour), _player(tour) {}

  /// In the lobby.
  Task<> SeeSeason() {
    co_await _player.SeeSeason("countryside", -1);
    co_await _tour.See("countryside/content/card/play/button");
  }
  Task<> EnterLevel(int episode) {
    co_await SeeSeason();
    co_await _tour.Tap("countryside/content/card/play/button");
    co_await _player.SeeLevel(fmt::format("countryside_{}", episode));
    co_await Delay(1.5);
  }
  Task<> LeaveLevel() {
    co_await _player.SeeNoNotice();
    co_await _tour.Tap("top/back");
    co_await _player.SeeLobby();
  }
  Task<> WinLevel() {
    _player.HearOfNothing();
    GetProject().Get<level::IGameFactory>().FindMediator()->CompleteLevel();
    co_await _tour.See("UIWindowLevelComplete");
    co_await Delay(2.5);
    co_await _tour.Tap("season/home/button");
    co_await _player.SeeLobby();
  }

  Task<> OpenTab() {
    co_await _tour.Tap("Collections");
    co_await _tour.See("CollectionsScreenView");
    co_await Delay(0.5);
  }
  Task<> LeaveTab() {
    co_await _tour.Tap("Home");
    co_await _player.SeeLobby();
    co_await Delay(0.5);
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
  int Count(CurrencyType type) const {
    return GetProject().Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  int CountStars() const { return Count(CurrencyType::Star); }
  int GetEpisode() const {
    auto& progress = GetProject().Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>().GetData();
    return progress.RecentEpisodeInSeason("countryside").value();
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

/// The pictures come over an average network while the level is played that opens collections.
TOUR_FROM(collections_open, "fifth_level") {
  Player player(tour);
  std::ofstream(tour.GetProfile() / "services.json") << R"({"contentServer": {"bytesPerSecond": 500000}})";
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_5");
  co_await player.Win();
  co_await player.GoOn("countryside_6");
  co_await Delay(60);
  co_await player.Win();
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Collections");
  const double start = Now().game;
  co_await tour.See("CollectionPanelViewExt/button");
  tour.Expect(Now().game - start < 1,
              fmt::format("collections open at once, not after {:.1f} seconds", Now().game - start));
  co_await tour.Picture("there they are");
}

/// Whoever doesn't wait for the pictures isn't led away from something else when they are there.
TOUR_FROM(collections_later, "collector") {
  Player player(tour);
  const auto setOutside = [&](std::string_view settings) {
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  };
  setOutside(R"({"contentServer": {"bytesPerSecond": 3000}})");
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Collections");
  co_await Delay(1);
  co_await player.LeafSeasons(-1);
  setOutside("{}");
  co_await tour.SeeNoMore("Collections/panel/download");
  co_await Delay(1);
  tour.Expect(!tour.Find("CollectionsScreenView"), "the player stays with the seasons");
  co_await tour.Tap("buttons/Collections");
  co_await tour.See("CollectionsScreenView");
}

/// A player who has all collections but one fills that, from its first item to its reward, and goes on with
/// new sets.
TOUR_FROM(collections, "collector") {
  Collector collector(tour);
  Player& player = collector.GetPlayer();
  const auto setOutside = [&](std::string_view settings) {
    std::ofstream(tour.GetProfile() / "services.json") << settings;
  };
  setOutside(R"({"contentServer": {"bytesPerSecond": 3000}})");
  co_await player.SeeLobby();

  co_await collector.EnterLevel(10);
  co_await tour.See("metaItems/collectible");
  co_await Delay(0.8);
  co_await tour.Picture("something is hidden here");
  co_await tour.See("metaItems/ticket");
  co_await Delay(0.8);
  co_await tour.Picture("and something else");
  co_await Delay(8);
  co_await tour.Picture("the signs step aside");
  tour.Expect(collector.FindItem(), "an item lies in the level");
  co_await player.Reach("the item", [&] { return tour.GetPoint(*collector.FindItem()); });
  co_await Delay(0.4);
  co_await tour.Picture("it glitters");
  co_await collector.TakeItem();
  co_await tour.Picture("it belongs to a collection");
  co_await collector.CloseFind();
  co_await collector.LeaveLevel();
  co_await collector.SeeSeason();
  co_await tour.Tap("countryside/heading/collection");
  co_await Delay(0.6);
  co_await tour.Picture("a badge says how far it is");

  // Over a slow network the button shows how far its pictures are, and the player is free meanwhile.
  co_await tour.Tap("Collections");
  co_await Delay(3);
  co_await tour.Picture("pictures are on their way");
  co_await tour.Tap("Home");
  co_await Delay(1);
  co_await tour.Tap("Collections");
  co_await Delay(1);
  tour.Expect(!tour.Find("CollectionsScreenView"), "they aren't there yet");
  setOutside("{}");
  co_await tour.See("CollectionsScreenView");
  co_await Delay(0.5);
  co_await tour.Picture("a collection opens");
  co_await tour.See("UIWindowCollectionsTips/close");
  co_await tour.Picture("how it works");
  co_await tour.Tap("UIWindowCollectionsTips/close");
  co_await tour.SeeNoMore("UIWindowCollectionsTips");
  co_await Delay(0.5);
  co_await tour.Picture("the collections");
  co_await tour.Tap("CollectionPanelView/button");
  co_await tour.See("UIWindowCollection");
  co_await Delay(0.7);
  co_await tour.Picture("the item is missing");
  co_await Delay(0.45);
  co_await tour.Picture("it pops into its place");
  co_await Delay(1);
  co_await tour.Picture("one of five");
  co_await tour.Tap("CollectionItemPanelView/info");
  co_await tour.See("UIWindowCollectionBuy");
  co_await Delay(0.7);
  co_await tour.Picture("where the next one is");
  co_await tour.Tap("UIWindowCollectionBuy/close");
  co_await tour.See("UIWindowCollection");
  co_await Delay(0.7);
  co_await tour.Tap("UIWindowCollection/close");
  co_await tour.SeeNoMore("UIWindowCollection");
  co_await collector.LeaveTab();

  // The level that has begun hides nothing more, the next one does.
  co_await collector.EnterLevel(10);
  tour.Expect(!collector.FindItem(), "the next item isn't due yet");
  co_await collector.WinLevel();
  co_await collector.EnterLevel(11);
  tour.Expect(collector.FindItem(), "the next item");
  const Vec2 place = collector.FindItem()->transform.GetPosition();
  co_await collector.LeaveLevel();
  co_await collector.EnterLevel(11);
  tour.Expect(collector.FindItem() && Vec2(collector.FindItem()->transform.GetPosition()) == place,
              "it lies where it lay before");

  for (int episode = 11; collector.GetCollection().GetFoundCount() < 5; ++episode) {
    tour.Expect(episode < 19, "all items can be found within two rounds of the season");
    if (episode > 11) co_await collector.EnterLevel(episode);
    if (collector.FindItem()) {
      co_await collector.TakeItem();
      if (collector.GetCollection().AllFound()) co_await tour.Picture("the last one");
      co_await collector.CloseFind();
    }
    co_await collector.WinLevel();
  }

  co_await collector.OpenTab();
  co_await tour.Tap("CollectionPanelView/button");
  co_await tour.See("UIWindowCollection");
  co_await Delay(2);
  co_await tour.Picture("complete");
  co_await Delay(2);
  co_await tour.Tap("UIWindowCollection/charge");
  co_await tour.See("UIWindowCollectionBuy");
  co_await Delay(0.7);
  co_await tour.Picture("it wants stars");
  co_await tour.Tap("UIWindowCollectionBuy/buttons/shop");
  co_await tour.See("UIWindowShop");
  co_await Delay(1.5);
  co_await tour.Picture("the shop has some");
  co_await tour.Tap("UIWindowShop/room/close");
  co_await tour.SeeNoMore("UIWindowShop");
  co_await Delay(0.5);
  co_await tour.Tap("UIWindowCollectionBuy/buttons/play");

  // The level begins from here.
  bool isFirst = true;
  while (!collector.GetCollection().CanBeCharged()) {
    const int episode = collector.GetEpisode();
    tour.Expect(episode <= 23, "the collection can be completed within two rounds of the season");
    if (!std::exchange(isFirst, false)) co_await collector.EnterLevel(episode);
    co_await player.SeeLevel(fmt::format("countryside_{}", episode));
    const auto stars = collector.FindStars();
    if (!stars.empty() && collector.CountStars() == 0) {
      co_await tour.See("metaItems/collectible");
      co_await Delay(0.8);
      co_await player.Reach("a star", [&] { return tour.GetPoint(*stars.front()); });
      co_await tour.Picture("stars lie in the next level");
      co_await tour.TapAt(tour.GetPoint(*stars.front()));
      co_await Delay(0.3);
      co_await tour.Picture("a star flies");
    }
    for (auto* star : collector.FindStars()) co_await player.TapThing(*star);
    co_await collector.WinLevel();
  }

  co_await collector.OpenTab();
  co_await tour.Picture("ready to charge");
  co_await tour.Tap("CollectionPanelView/button");
  co_await tour.See("UIWindowCollection");
  co_await Delay(0.7);
  const int stars = collector.CountStars();
  co_await tour.Tap("UIWindowCollection/charge");
  co_await Delay(0.5);
  co_await tour.Picture("stars fly into the collection");
  co_await tour.See("UIWindowCollectionReward");
  co_await Delay(0.8);
  co_await tour.Picture("its reward");
  tour.Expect(collector.CountStars() == stars - collector.GetCollection().GetConfig().StarsToCharge, "paid once");
  const int coins = collector.Count(CurrencyType::Coin);
  co_await tour.Tap("UIWindowCollectionReward/claim/button");
  co_await tour.See("UIWindowRewardReceiving");
  co_await Delay(1);
  co_await tour.Picture("the player gets it");
  co_await tour.SeeNoMore("UIWindowCollectionReward");
  co_await Delay(0.75);
  co_await tour.Picture("the panel gets its badge");
  co_await Delay(1.2);
  co_await tour.Picture("all collections are complete");
  const int paid = collector.Count(CurrencyType::Coin);
  tour.Expect(paid == coins + 150, "the reward is paid once");
  co_await collector.LeaveTab();
  co_await collector.SeeSeason();
  co_await tour.Picture("its season has a medal");

  // ---- the next day there are new sets
  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"configuration": {"values": {"sw_prod_collections_extended": {"Version": "1.0", "IsEnabled": true}}}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  tour.Expect(collector.Count(CurrencyType::Coin) == paid && collector.GetCollection().IsClaimed(),
              "nothing twice, and nothing lost");
  co_await collector.OpenTab();
  co_await tour.Picture("the collector's reward");
  co_await tour.Tap("CollectionsMetaRewardsView/claim");
  co_await tour.See("UIWindowRewardReceiving");
  co_await Delay(1);
  co_await tour.Picture("it is paid");
  co_await tour.See("UIWindowModal");
  co_await Delay(0.7);
  co_await tour.Picture("there is more to collect");
  co_await tour.Tap("UIWindowModal/accept");
  co_await tour.SeeNoMore("UIWindowModal");
  co_await Delay(0.5);
  co_await tour.Picture("a new set");
  tour.Expect(collector.Count(CurrencyType::Coin) == paid + 500, "the collector's reward is paid once");

  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"time": {"offset": 2700000}, "device": {"clockOffset": 2700000},)"
         R"( "configuration": {"values": {"sw_prod_collections_extended": {"Version": "1.0", "IsEnabled": true}}}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.See("CollectionExtNotificationPanelView");
  co_await Delay(0.6);
  co_await tour.Picture("a month later");
  co_await collector.OpenTab();
  co_await tour.Picture("the next set");
}

}  // namespace tour
