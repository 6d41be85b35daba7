#include "game/collections/field/collection_item_view.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/collections/content/collection_assets.hpp"

namespace game::collections {

COMPONENT(CollectionItemView);

void CollectionItemView::Show(std::string itemId) {
  _itemId = std::move(itemId);
  GetObject().Need<SpriteRenderer>().SetSprite(CollectionAssets::GetSpriteField(_itemId));
  GetObject().SetActive(true);
}

void CollectionItemView::OnClick(PointerEvent&) {
  GetObject().SetActive(false);
  _broker->Publish(level::MessageCollectionItemFound{_itemId});
  _windows->OpenInCurrentLayer<UIWindowCollectionItemFound>(_itemId);
}

std::optional<level::MetaItemDescription> CollectionItemView::Describe() const {
  return level::MetaItemDescription{level::MetaItemKind::Collectible,
                                    0,
                                    CollectionAssets::GetSpriteBig(_itemId),
                                    {"colection_gameplay_item_title", {_itemId}},
                                    "colection_gameplay_item_hint"};
}

void CollectionItemsSpawner::OnReceive(const level::MessageEpisodeStarted& message) {
  const auto placement = _items.TryGetItemToSpawn(message.EpisodeSettings);
  if (!placement) return;
  const auto places = _world.FindAll<CollectionItemView>(Search::All);
  if (places.empty())
    return Logger("Collections").Error("{} has no place for items", message.EpisodeSettings.ToString());
  auto* view = places[std::size_t(placement->Place) % places.size()];
  if (CollectionAssets::HasPictures(placement->ItemID)) return view->Show(placement->ItemID);
  // It appears as soon as its picture has been downloaded, as long as the level lasts.
  view->scope.Start([view, item = placement->ItemID]() -> Task<> {
    while (!CollectionAssets::HasPictures(item)) co_await Delay(1);
    view->Show(item);
  });
}

}  // namespace game::collections
