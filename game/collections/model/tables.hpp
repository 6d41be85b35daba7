#pragma once
#include "game/collections/api/collections.hpp"
#include "game/data/api/products.hpp"

// The tables of both modes. Those of the extended one are called `CollectionExt…`.
namespace game::collections {

struct CollectionItemConfig final : data::SheetData {
  static constexpr data::Sheet kSheet{"CollectionItemConfig", "CollectionItems"};
  std::string LocalizationKey, collectionID;
  BOOST_DESCRIBE_CLASS(CollectionItemConfig, (data::SheetData), (LocalizationKey, collectionID), (), ())
};

/// The collector's reward, for all collections together. Only the first row counts.
struct CollectionMetaConfig final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"CollectionMetaConfig", "CollectionMetaConfig"};
  /// How long the player has for it, and between two items for a video; in seconds.
  int MetaRewardTimer = 0, RVItemCD = 0;
  /// So many stars can be found without the extended mode.
  int FreeStarsMax = 0;
  BOOST_DESCRIBE_CLASS(CollectionMetaConfig, (data::RewardableSheetData), (MetaRewardTimer, RVItemCD, FreeStarsMax), (),
                       ())
};

/// What a collection pays: free, or sold in the store.
struct CollectionRewardConfig : data::IAPSheetData {
  BOOST_DESCRIBE_CLASS(CollectionRewardConfig, (data::IAPSheetData), (), (), ())
};
struct CollectionRewardConfigInitialVariant final : CollectionRewardConfig {
  static constexpr data::Sheet kSheet{"CollectionRewardConfigInitialVariant", "CollectionRewards"};
  BOOST_DESCRIBE_CLASS(CollectionRewardConfigInitialVariant, (CollectionRewardConfig), (), (), ())
};

// ---- the extended mode hands out sets: a collection of each chosen season, the next one of a group

struct CollectionExtUnlockConfig final {
  static constexpr data::Sheet kSheet{"CollectionExtUnlockConfig", "[Collection]Unlock"};
  std::string GroupID, SeasonID;
  data::SeasonEpisode CompleteToUnlockNewAndroid, CompleteToUnlockNewIOS;
  std::string AvatarID;

  const data::SeasonEpisode& GetCompleteToUnlockNew(bool isIOS = data::kIsIOS) const {
    return data::ForPlatform(CompleteToUnlockNewAndroid, CompleteToUnlockNewIOS, isIOS);
  }

  BOOST_DESCRIBE_CLASS(CollectionExtUnlockConfig, (),
                       (GroupID, SeasonID, CompleteToUnlockNewAndroid, CompleteToUnlockNewIOS, AvatarID), (), ())
};

/// A collection of a group.
struct CollectionExtGroupContent final {
  static constexpr data::Sheet kSheet{"CollectionExtGroupContent", "[Collection]Group"};
  std::string GroupID, CollectionID;
  /// Its place in the group.
  int CollectionNum = 0;
  std::string LocalizationKey;
  BOOST_DESCRIBE_CLASS(CollectionExtGroupContent, (), (GroupID, CollectionID, CollectionNum, LocalizationKey), (), ())
};

/// What the collections of a set cost and pay, by the number of the set and their places in it, both from 1.
struct CollectionExtCharge final {
  static constexpr data::Sheet kSheet{"CollectionExtCharge", "[Collection]Charge"};
  int SpawnID = 0, CollectionNumInSpawn = 0, StarsToCharge = 0;
  std::string BaseRewardID, PremiumRewardID;
  int ItemsOpenWithRV = 0;
  BOOST_DESCRIBE_CLASS(CollectionExtCharge, (),
                       (SpawnID, CollectionNumInSpawn, StarsToCharge, BaseRewardID, PremiumRewardID, ItemsOpenWithRV),
                       (), ())
};

/// Where the items and stars of a collection come.
struct CollectionExtSpawnConfig final : data::SheetData {
  static constexpr data::Sheet kSheet{"CollectionExtSpawnConfig", "[Collection]Spawn"};
  std::vector<ItemSpawnRule> ItemSpawnConfig;
  std::vector<StarSpawnRule> ChargersSpawnConfig;
  BOOST_DESCRIBE_CLASS(CollectionExtSpawnConfig, (data::SheetData), (ItemSpawnConfig, ChargersSpawnConfig), (), ())
};

struct CollectionExtItem final : data::SheetData {
  static constexpr data::Sheet kSheet{"CollectionExtItem", "[Collection]Items"};
  std::string LocalizationKey, collectionID;
  BOOST_DESCRIBE_CLASS(CollectionExtItem, (data::SheetData), (LocalizationKey, collectionID), (), ())
};

struct CollectionExtRewards final : CollectionRewardConfig {
  static constexpr data::Sheet kSheet{"CollectionExtRewards", "[Collection]Rewards"};
  BOOST_DESCRIBE_CLASS(CollectionExtRewards, (CollectionRewardConfig), (), (), ())
};

/// The collector's reward of a set, by its number.
struct CollectionExtEpicCollectorReward final {
  static constexpr data::Sheet kSheet{"CollectionExtEpicCollectorReward", "[Collection]EpicCollectorReward"};
  int SpawnID = 0;
  std::string RewardID;
  BOOST_DESCRIBE_CLASS(CollectionExtEpicCollectorReward, (), (SpawnID, RewardID), (), ())
};

/// Only the first row counts.
struct CollectionExtVariables final {
  static constexpr data::Sheet kSheet{"CollectionExtVariables", "[Collection]Variables"};
  /// How long a set lasts, in seconds.
  int CollectionTimer = 0;
  int CollectionsInGroup = 0;
  BOOST_DESCRIBE_CLASS(CollectionExtVariables, (), (CollectionTimer, CollectionsInGroup), (), ())
};

}  // namespace game::collections
