#pragma once
#include "engine/math/vec.hpp"
#include "engine/records/fields.hpp"
#include "engine/render/sorting.hpp"
#include "game/game.hpp"

namespace game::journey {

// Where everything of a region stands. Positions count from the region's middle, unless said otherwise. The order in
// which places lie here is saved with the progress: new ones come last.

struct TransformData {
  Vec2 LocalPosition;
  Vec3 LocalScale{1, 1, 1}, EulerAngles;
  BOOST_DESCRIBE_CLASS(TransformData, (), (LocalPosition, LocalScale, EulerAngles), (), ())
};

/// A sprite, a template, a person or something to find: `Id` says which.
struct DecorViewData {
  std::string Id;
  journey::TransformData TransformData;
  SortingLayer SortingLayerName = SortingLayer::Default;
  int SortingOrder = 0;
  BOOST_DESCRIBE_CLASS(DecorViewData, (), (Id, TransformData, SortingLayerName, SortingOrder), (), ())
};

/// Where the player's figure stands when it comes to somebody, counted from them.
struct AvatarData {
  Vec2 AvatarPositionOffset;
  BOOST_DESCRIBE_CLASS(AvatarData, (), (AvatarPositionOffset), (), ())
};

struct QuestGiverData final : DecorViewData {
  journey::AvatarData AvatarData;
  BOOST_DESCRIBE_CLASS(QuestGiverData, (DecorViewData), (AvatarData), (), ())
};

struct GatesViewData final : DecorViewData {
  journey::AvatarData AvatarData;
  /// Above the doors, counted from the gates.
  Vec2 TopPoint;
  BOOST_DESCRIBE_CLASS(GatesViewData, (DecorViewData), (AvatarData, TopPoint), (), ())
};

/// A way on which the player's figure walks.
struct Path {
  std::vector<Vec2> _points;
  BOOST_DESCRIBE_CLASS(Path, (), (_points), (), ())
};

/// The layout of a region, as it is baked with its pictures.
struct RegionContentConfig {
  static constexpr float kWidth = 40.96f;

  std::string RegionID;
  float Height = 0;
  /// The picture at index i is the sprite "region_0_bg_i".
  std::vector<Vec2> BackgroundPositions;
  std::vector<DecorViewData> SimpleDecorViews, PrefabDecorViews;
  std::vector<QuestGiverData> QuestGivers;
  std::vector<GatesViewData> GateViews;
  std::vector<DecorViewData> Items, GarbageItems;
  std::vector<Path> Paths;
  std::vector<DecorViewData> Clouds;

  /// Its middle on the map; not in the file.
  Vec2 LocalPosition;

  /// The places for things of a kind, in their order.
  std::vector<const DecorViewData*> GetPlaces(std::string_view itemId) const;
  /// Null if there is no such place.
  const DecorViewData* FindPlace(std::string_view itemId, int indexInGroup, bool isGarbage) const;

  BOOST_DESCRIBE_CLASS(RegionContentConfig, (),
                       (RegionID, Height, BackgroundPositions, SimpleDecorViews, PrefabDecorViews, QuestGivers,
                        GateViews, Items, GarbageItems, Paths, Clouds),
                       (), ())
};

/// Where somebody lives.
struct Home {
  const RegionContentConfig* region = nullptr;
  const QuestGiverData* place = nullptr;

  explicit operator bool() const { return place; }
  /// On the map, at their feet.
  Vec2 GetPosition() const { return region->LocalPosition + place->TransformData.LocalPosition; }
};

/// The layouts of all regions that are in the game.
struct IRegionContentConfigProvider {
  virtual ~IRegionContentConfigProvider() = default;
  /// Null for a region without a row in the table or without a readable layout, which is logged once.
  virtual const RegionContentConfig* GetRegionContentConfigByID(std::string_view regionId) = 0;
  /// Somebody lives in one place only. Without a name, it is the first person of all.
  virtual Home FindHome(std::string_view questGiverId) { return {}; }
};

}  // namespace game::journey
