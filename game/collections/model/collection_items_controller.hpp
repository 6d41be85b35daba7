#pragma once
#include "game/collections/model/meta_reward.hpp"
#include "game/collections/model/unlock_service.hpp"

namespace game::analytics {
struct ICollectionEventsTracker;
}

namespace game::collections {

/// An item in a level, and what picks one of the level's places for it.
struct CollectionItemPlacement {
  std::string ItemID;
  int Place = 0;
  bool operator==(const CollectionItemPlacement&) const = default;
};

/// Decides which item lies in which level, and keeps what was found.
class CollectionItemsController final : public MessageReceiver<level::MessageCollectionItemFound> {
 public:
  CollectionItemsController(AllCollectionsModel& collections, const CollectionsUnlockService& unlock,
                            const ICollectionConfigsProvider& configs,
                            const data::ISheetDataProvider<CollectionMetaConfig>& settings,
                            player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                            const core::IServerTimeProvider& clock, CollectionsMetaReward& metaReward,
                            player_data::ISaveTriggerProvider& saves, analytics::ICollectionEventsTracker& tracker,
                            MessageBroker& broker)
      : MessageReceiver(broker),
        _collections(collections),
        _unlock(unlock),
        _configs(configs),
        _settings(settings),
        _classic(classic),
        _clock(clock),
        _metaReward(metaReward),
        _saves(saves),
        _tracker(tracker) {}

  /// The same as long as the item isn't found. Other modes have none.
  std::optional<CollectionItemPlacement> TryGetItemToSpawn(const level::EpisodeSettings& episode);

  /// Whether the item can be had for a video now.
  bool CanCollectWithRv(std::string_view itemId) const;
  void CollectItemWithRv(const std::string& itemId);
  /// The player has seen all that were found.
  void SetLastItemShownInWindowCollection(std::string_view collectionId);

 private:
  void OnReceive(const level::MessageCollectionItemFound& message) override;
  /// False if it is no item of an open collection, or found already.
  bool Find(const std::string& itemId, bool withVideo);

  AllCollectionsModel& _collections;
  const CollectionsUnlockService& _unlock;
  const ICollectionConfigsProvider& _configs;
  const data::ISheetDataProvider<CollectionMetaConfig>& _settings;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  const core::IServerTimeProvider& _clock;
  CollectionsMetaReward& _metaReward;
  player_data::ISaveTriggerProvider& _saves;
  analytics::ICollectionEventsTracker& _tracker;
};

}  // namespace game::collections
