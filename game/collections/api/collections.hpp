#pragma once
#include "game/daily/api/task_message.hpp"
#include "game/data/api/for_platform.hpp"
#include "game/data/api/season_episode.hpp"
#include "game/data/api/sheets.hpp"
#include "game/platform/api/achievement_type.hpp"
#include "game/tutorials/api/feature_type.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::collections {

/// An item comes so many episodes after the one before it was found.
struct ItemSpawnRule {
  int LevelsToItem = 0;
  std::string Item;
  BOOST_DESCRIBE_CLASS(ItemSpawnRule, (), (LevelsToItem, Item), (), ())
};

/// So many stars lie in the season's levels, so many episodes after those of the rule before.
struct StarSpawnRule {
  int LevelsToCharger = 0, ChargersCount = 0;
  BOOST_DESCRIBE_CLASS(StarSpawnRule, (), (LevelsToCharger, ChargersCount), (), ())
};

/// Things that lie hidden in the levels of a season, one at a time. A complete collection is charged with stars, then
/// its reward can be claimed.
struct CollectionConfig final : data::SheetData {
  static constexpr data::Sheet kSheet{"CollectionConfig", "CollectionConfigs"};
  std::string SeasonID;
  /// A key.
  std::string CollectionName;
  std::string BaseRewardID, PremiumRewardID;
  /// The figure that the player gets to see with it.
  std::string AvatarID;
  int StarsToCharge = 0;
  /// So many of its items can be had for a video.
  int ItemsOpenWithRV = 0;
  data::SeasonEpisode CompleteToUnlockNewAndroid, CompleteToUnlockNewIOS;
  std::vector<ItemSpawnRule> ItemSpawnConfig;
  std::vector<StarSpawnRule> ChargersSpawnConfig;

  /// The episode that opens the collection.
  const data::SeasonEpisode& GetCompleteToUnlockNew(bool isIOS = data::kIsIOS) const {
    return data::ForPlatform(CompleteToUnlockNewAndroid, CompleteToUnlockNewIOS, isIOS);
  }
  bool HasItem(std::string_view itemId) const {
    return std::ranges::find(ItemSpawnConfig, itemId, &ItemSpawnRule::Item) != ItemSpawnConfig.end();
  }

  BOOST_DESCRIBE_CLASS(CollectionConfig, (data::SheetData),
                       (SeasonID, CollectionName, BaseRewardID, PremiumRewardID, AvatarID, StarsToCharge,
                        ItemsOpenWithRV, CompleteToUnlockNewAndroid, CompleteToUnlockNewIOS, ItemSpawnConfig,
                        ChargersSpawnConfig),
                       (), ())
};

/// What others ask of the collections.
struct ICollectionsStatus {
  virtual ~ICollectionsStatus() = default;
  /// Whether the player needs the season's levels to go on with its collection.
  virtual bool IsSeasonWithActiveNonChargedCollection(std::string_view seasonId) const = 0;
  /// Whether pieces or stars are missing for it; without that, it only waits to be charged.
  virtual bool IsAnythingMissing(std::string_view seasonId) const = 0;
};

/// The player has charged a collection: its season may be locked now.
struct CollectionsChargeMessage final : Implements<platform::IAchievementMessage, daily::ITaskMessage> {
  platform::AchievementType GetAchievementType() const override { return platform::AchievementType::CollectionCharged; }
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::CollectionCharged};
  }
};

/// There is a new set of collections. The text is a key, and says why.
struct CollectionExtRegenerateMessage final : Implements<ui::INotificationMessage> {
  explicit CollectionExtRegenerateMessage(std::string message) : Message(std::move(message)) {}
  std::string_view GetNotificationPanel() const override {
    return Message.empty() ? "" : "CollectionExtNotificationPanelView";
  }
  std::any GetPayload() const override { return *this; }

  std::string Message;
};

}  // namespace game::collections
