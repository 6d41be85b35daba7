#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "engine/records/fields.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/core/api/ability_type.hpp"
#include "game/journey/api/quests.hpp"

namespace game::journey {

/// A place of a region where something waits to appear, lies, or was found.
struct ItemPointModel {
  bool IsSpawned = false, IsFound = false;
  std::string ItemId;
  /// Its place in the region's layout: among those for junk, or among those for things of its kind.
  int ItemIndexInGroup = 0;

  bool IsWaiting() const { return !IsSpawned && !IsFound; }
  bool IsShown() const { return IsSpawned && !IsFound; }
  bool operator==(const ItemPointModel&) const = default;
  BOOST_DESCRIBE_CLASS(ItemPointModel, (), (IsSpawned, IsFound, ItemId, ItemIndexInGroup), (), ())
};

/// Things that appear one after the other, in this order.
struct ChainUserModel {
  std::vector<ItemPointModel> _points;
  BOOST_DESCRIBE_CLASS(ChainUserModel, (), (_points), (), ())
};

struct RegionGarbageUserModel {
  /// None until the region is first seen.
  std::optional<journey::ChainUserModel> ChainUserModel;
  /// When the last one was found, in whole seconds of the device's clock.
  std::int64_t LastTimeItemSpawned = 0;
  BOOST_DESCRIBE_CLASS(RegionGarbageUserModel, (), (ChainUserModel, LastTimeItemSpawned), (), ())
};

/// An open region.
struct RegionUserModel {
  std::string RegionID;
  /// Things that quests ask for, a chain for each quest.
  std::vector<ChainUserModel> QuestItemChains;
  journey::RegionGarbageUserModel RegionGarbageUserModel;
  BOOST_DESCRIBE_CLASS(RegionUserModel, (), (RegionID, QuestItemChains, RegionGarbageUserModel), (), ())
};

struct MapUserModel {
  /// In the order in which they were opened, from below upwards.
  std::vector<RegionUserModel> RegionUserModels;
  BOOST_DESCRIBE_CLASS(MapUserModel, (), (RegionUserModels), (), ())
};

struct KeysUserModel {
  Property<int> KeysCollected;
  BOOST_DESCRIBE_CLASS(KeysUserModel, (), (KeysCollected), (), ())
};

struct GarbageUserModel {
  Property<int> GarbageItemsFound;
  BOOST_DESCRIBE_CLASS(GarbageUserModel, (), (GarbageItemsFound), (), ())
};

/// A kind of junk: the name of its picture, and the first thing found that has it.
struct GarbageItem {
  std::string ID, Name;
  BOOST_DESCRIBE_CLASS(GarbageItem, (), (ID, Name), (), ())
};
struct GarbageCollection {
  OrderedMap<std::string, GarbageItem> GarbageItems;
  BOOST_DESCRIBE_CLASS(GarbageCollection, (), (GarbageItems), (), ())
};
struct JourneyCollectionModel {
  journey::GarbageCollection GarbageCollection;
  BOOST_DESCRIBE_CLASS(JourneyCollectionModel, (), (GarbageCollection), (), ())
};

/// Where the player's figure is.
struct AvatarOnMapUserModel {
  /// Empty until it has left the first person.
  std::string RegionID;
  BOOST_DESCRIBE_CLASS(AvatarOnMapUserModel, (), (RegionID), (), ())
};

/// A date that may not be set.
struct DateTimeWrapper {
  DateTime Time;
  BOOST_DESCRIBE_CLASS(DateTimeWrapper, (), (Time), (), ())
};
struct AbilityChargesModel {
  /// From older saves; they become chargers.
  Property<int> Charges{1};
  /// Seconds until the free staff, while one is due.
  Property<int> ChargeProgress;
  /// When it is due, by the trusted clock.
  DateTimeWrapper FreeAbilityChargeTimer;
  BOOST_DESCRIBE_CLASS(AbilityChargesModel, (), (Charges, ChargeProgress, FreeAbilityChargeTimer), (), ())
};
struct AbilitiesModel {
  /// The one that the figure has in its hand.
  Property<AbilityType> CurrentAbility;
  journey::AbilityChargesModel AbilityChargesModel;
  OrderedMap<AbilityType, int> AbilitiesUseCount;
  BOOST_DESCRIBE_CLASS(AbilitiesModel, (), (CurrentAbility, AbilityChargesModel, AbilitiesUseCount), (), ())
};

struct JourneyTutorialsModel {
  bool IsAbilityTutorialShown = false, IsGarbageTutorialShown = false;
  /// Whose finished goal the hand has shown already.
  std::vector<std::string> QuestsIDsHandShownOnGoals;
  BOOST_DESCRIBE_CLASS(JourneyTutorialsModel, (),
                       (IsAbilityTutorialShown, IsGarbageTutorialShown, QuestsIDsHandShownOnGoals), (), ())
};

/// The player's way through one list of the pass.
struct JourneyPassListProgress {
  std::string ID;
  /// By the trusted clock, once that was certain.
  DateTime StartDate, FinishDate;
  int TotalItemCount = 0;
  /// The highest stage paid, and the highest one whose platinum reward was; -1 in saves that don't say it.
  int LastStageRewardReceived = 0, LastPlatinumStageReceived = -1;
  bool IsBought = false, IsFinished = false, IsActive = false;
  int LastItemShown = 0;
  bool isCoolDown = false;
  BOOST_DESCRIBE_CLASS(JourneyPassListProgress, (),
                       (ID, StartDate, FinishDate, TotalItemCount, LastStageRewardReceived, LastPlatinumStageReceived,
                        IsBought, IsFinished, IsActive, LastItemShown, isCoolDown),
                       (), ())
};
struct JourneyPassUserModel {
  std::vector<JourneyPassListProgress> PassProgress;
  bool IsUnlocked = false;
  /// Lists whose pass was paid for, and has yet to count.
  std::vector<std::string> WaitingPasses;
  BOOST_DESCRIBE_CLASS(JourneyPassUserModel, (), (PassProgress, IsUnlocked, WaitingPasses), (), ())
};

/// How far the player has come on the map. Regions are only ever added: keep their number, not their address.
struct JourneyModeProgress {
  journey::MapUserModel MapUserModel;
  journey::GarbageUserModel GarbageUserModel;
  journey::KeysUserModel KeysUserModel;
  journey::JourneyCollectionModel JourneyCollectionModel;
  journey::QuestsModel QuestsModel;
  journey::AvatarOnMapUserModel AvatarOnMapUserModel;
  journey::AbilitiesModel AbilitiesModel;
  JourneyPassUserModel JourneyPassModel;
  journey::JourneyTutorialsModel JourneyTutorialsModel;
  BOOST_DESCRIBE_CLASS(JourneyModeProgress, (),
                       (MapUserModel, GarbageUserModel, KeysUserModel, JourneyCollectionModel, QuestsModel,
                        AvatarOnMapUserModel, AbilitiesModel, JourneyPassModel, JourneyTutorialsModel),
                       (), ())
};

}  // namespace game::journey
