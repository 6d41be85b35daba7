#include "engine/ui/text.hpp"
#include "game/collections/field/collection_item_view.hpp"
#include "game/collections/model/all_collections_model.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

/// After the last level there is, the green button leads to where pieces of collections lie. Without any, it leads from
/// level to level, and to another season when all of this one have come again.
TOUR_FROM(all_played, "all_played") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("desert_city_7");
  co_await player.Win();
  co_await tour.Picture("the last level");
  co_await tour.Tap("UIWindowLevelComplete/next");

  co_await player.SeeLobby();
  co_await Delay(1);
  co_await tour.Picture("home leads on");
  tour.Expect(tour.Find("countryside/content/card/text")->Find<Text>()->GetText().ends_with("8"),
              "home says which level comes next");
  co_await player.SeeNoNotice();
  co_await tour.Tap("countryside/content/card/play/button");
  int episode = 8;
  const auto goOn = [&]() -> Task<> {
    player.HearOfNothing();
    co_await player.Win();
    co_await tour.Picture(fmt::format("level {} is won", episode));
    co_await player.GoOn(fmt::format("countryside_{}", ++episode));
  };
  co_await player.SeeLevel("countryside_8");
  const auto findPiece = [&] { return tour.GetGame().GetWorld().Find<collections::CollectionItemView>(); };
  while (!findPiece()) {
    tour.Expect(episode < 14, "a piece lies in one of the season's levels");
    co_await goOn();
  }
  co_await player.TapThing(findPiece()->GetObject());
  co_await tour.See("UIWindowCollectionItemFound");
  co_await Delay(1);
  co_await tour.Picture("a piece of a collection");
  co_await tour.Tap("UIWindowCollectionItemFound/close");
  co_await tour.SeeNoMore("UIWindowCollectionItemFound");
  co_await goOn();

  for (auto& collection : tour.GetGame().GetProject().Get<collections::AllCollectionsModel>().GetModels())
    collection.GetSaved()->IsCharged.Set(true);
  while (episode < 14) co_await goOn();
  co_await player.Win();
  co_await Delay(1);
  co_await tour.Picture("the season is through once more");
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await player.SeeLobby();
  co_await Delay(1);
  co_await tour.Picture("another season");
  co_await player.SeeNoNotice();
  co_await tour.Tap("asian_adventure/content/card/play/button");
  co_await player.SeeLevel("asian_adventure_8");
}

}  // namespace tour
