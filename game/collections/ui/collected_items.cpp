#include "game/collections/ui/collected_items.hpp"

#include "engine/scene/component_type.hpp"

namespace game::collections {

COMPONENT(CollectedItem);
COMPONENT(CollectionsScreen);

void CollectedItem::SetUnlockedItem(Sprite picture) {
  _itemImage->SetSprite(std::move(picture));
  _itemImage->GetObject().SetActive(true);
  _locker->SetActive(false);
}

void CollectionsScreen::SetupAll(const std::vector<std::string>& items) {
  const auto places = GetObject().FindAll<CollectedItem>(Search::All);
  for (std::size_t i = 0; i < std::min({items.size(), places.size(), kItemsTotalCount}); ++i)
    places[i]->SetUnlockedItem(FindSprite(items[i]));
}

}  // namespace game::collections
