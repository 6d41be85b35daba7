#pragma once
#include "engine/input/pointer.hpp"
#include "engine/scene/component.hpp"
#include "game/collections/model/collection_items_controller.hpp"
#include "game/level/api/meta_items.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::collections {

/// A place in a level where an item can lie. It is found when it is tapped.
class CollectionItemView final : public Extends<Component, IClickHandler, level::IMetaItem> {
 public:
  void Inject(MessageBroker& broker, ui::IWindowsService& windows) { _broker = &broker, _windows = &windows; }

  void Show(std::string itemId);
  void OnClick(PointerEvent&) override;
  std::optional<level::MetaItemDescription> Describe() const override;

 private:
  MessageBroker* _broker = nullptr;
  ui::IWindowsService* _windows = nullptr;
  std::string _itemId;
};

/// Puts the item that is due into a level that begins.
class CollectionItemsSpawner final : public MessageReceiver<level::MessageEpisodeStarted> {
 public:
  CollectionItemsSpawner(CollectionItemsController& items, World& world, MessageBroker& broker)
      : MessageReceiver(broker), _items(items), _world(world) {}

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override;

  CollectionItemsController& _items;
  World& _world;
};

/// Shows the player what they have found.
struct UIWindowCollectionItemFound {
  static constexpr std::string_view kName = "UIWindowCollectionItemFound";
  /// The item.
  using Payload = std::string;
};

}  // namespace game::collections
