#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

// What is saved of the collections.
namespace game::collections {

struct ItemsUserModel {
  std::vector<std::string> FoundItems;
  /// The episode from which the next item's distance counts.
  int EpisodeNumLastRuleStarted = 0;
  /// Found since the collection was last looked at.
  std::vector<std::string> NotShownInWindowFoundItems;

  bool IsFound(std::string_view itemId) const { return std::ranges::find(FoundItems, itemId) != FoundItems.end(); }

  BOOST_DESCRIBE_CLASS(ItemsUserModel, (), (FoundItems, EpisodeNumLastRuleStarted, NotShownInWindowFoundItems), (), ())
};

/// Where the next item lies.
struct CollectionItemSpawnedUserModel {
  bool IsSpawned = false;
  int Episode = 0;
  /// Picks the place in the level.
  int IndexViewData = 0;
  BOOST_DESCRIBE_CLASS(CollectionItemSpawnedUserModel, (), (IsSpawned, Episode, IndexViewData), (), ())
};

struct SeasonStarsRulesUserModel {
  int RuleIndex = 0, FoundCountSinceLastRuleStarted = 0;
  /// 0 until all items are found.
  int EpisodeNumLastRuleStarted = 0;
  BOOST_DESCRIBE_CLASS(SeasonStarsRulesUserModel, (),
                       (RuleIndex, FoundCountSinceLastRuleStarted, EpisodeNumLastRuleStarted), (), ())
};

struct CollectionUserModel {
  std::string ID;
  Property<bool> IsClaimed, IsCharged;
  bool IsUnlockAnimShown = false, IsChargeAnimShown = false;
  SeasonStarsRulesUserModel StarsRulesUserModel;
  collections::ItemsUserModel ItemsUserModel;
  /// For a video each.
  int ItemsOpenWithRV = 0;
  DateTime DateTimeItemRVCDStarted;
  collections::CollectionItemSpawnedUserModel CollectionItemSpawnedUserModel;

  BOOST_DESCRIBE_CLASS(CollectionUserModel, (),
                       (ID, IsClaimed, IsCharged, IsUnlockAnimShown, IsChargeAnimShown, StarsRulesUserModel,
                        ItemsUserModel, ItemsOpenWithRV, DateTimeItemRVCDStarted, CollectionItemSpawnedUserModel),
                       (), ())
};

/// The collector's reward. Both modes use it.
struct CollectionsMetaRewardUserModel {
  /// Lies ahead until the time is certain.
  DateTime StartedAt;
  Property<bool> IsReadyToClaim, IsClaimed;
  BOOST_DESCRIBE_CLASS(CollectionsMetaRewardUserModel, (), (StartedAt, IsReadyToClaim, IsClaimed), (), ())
};

struct CollectionsCommonProgress {
  bool IsCollectionsLobbyScreenOpened = false;
  /// In all; spending takes none away.
  int ReceivedStars = 0;
  /// They were counted after the fact for those who had some before.
  bool ReceivedStarsMigrated = false;
  BOOST_DESCRIBE_CLASS(CollectionsCommonProgress, (),
                       (IsCollectionsLobbyScreenOpened, ReceivedStars, ReceivedStarsMigrated), (), ())
};

struct CollectionsUserModel {
  /// Those that are open, by id.
  OrderedMap<std::string, CollectionUserModel> collections;
  collections::CollectionsMetaRewardUserModel CollectionsMetaRewardUserModel;
  collections::CollectionsCommonProgress CollectionsCommonProgress;
  BOOST_DESCRIBE_CLASS(CollectionsUserModel, (),
                       (collections, CollectionsMetaRewardUserModel, CollectionsCommonProgress), (), ())
};

// ---- the extended mode

struct ActiveCollectionsExtUserModel {
  /// The present set. A collection's place in it is its number.
  OrderedMap<std::string, CollectionUserModel> collections;
  BOOST_DESCRIBE_CLASS(ActiveCollectionsExtUserModel, (), (collections), (), ())
};

struct CompletedCollectionGroupProgress {
  std::string GroupID;
  int CompletedTimes = 0;
  std::string LastCollectionID;
  BOOST_DESCRIBE_CLASS(CompletedCollectionGroupProgress, (), (GroupID, CompletedTimes, LastCollectionID), (), ())
};

struct CompletedCollectionGroupsUserModel {
  OrderedMap<std::string, CompletedCollectionGroupProgress> groups;
  BOOST_DESCRIBE_CLASS(CompletedCollectionGroupsUserModel, (), (groups), (), ())
};

struct CollectionsExtUserModelFacade {
  collections::ActiveCollectionsExtUserModel ActiveCollectionsExtUserModel;
  collections::CompletedCollectionGroupsUserModel CompletedCollectionGroupsUserModel;
  /// The number of the present set, from 1.
  int CurrentSpawn = 0;
  int StarsLeftToSpawn = 0;
  bool IsModeApplied = false, IsIntroductionWindowShown = false;
  BOOST_DESCRIBE_CLASS(CollectionsExtUserModelFacade, (),
                       (ActiveCollectionsExtUserModel, CompletedCollectionGroupsUserModel, CurrentSpawn,
                        StarsLeftToSpawn, IsModeApplied, IsIntroductionWindowShown),
                       (), ())
};

}  // namespace game::collections
