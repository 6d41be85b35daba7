#pragma once
#include "engine/async/property.hpp"
#include "engine/records/fields.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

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

/// How far the player has come on the map. Regions are only ever added: keep their number, not their address.
struct JourneyModeProgress {
  journey::MapUserModel MapUserModel;
  journey::GarbageUserModel GarbageUserModel;
  journey::KeysUserModel KeysUserModel;
  journey::JourneyCollectionModel JourneyCollectionModel;
  BOOST_DESCRIBE_CLASS(JourneyModeProgress, (), (MapUserModel, GarbageUserModel, KeysUserModel, JourneyCollectionModel),
                       (), ())
};

}  // namespace game::journey
