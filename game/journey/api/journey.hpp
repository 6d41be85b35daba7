#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "game/core/api/ability_type.hpp"
#include "game/data/api/seasons.hpp"

namespace game::journey {

/// A region of the map, in the map's order.
struct RegionSheetData {
  static constexpr data::Sheet kSheet{"RegionSheetData", "JourneyMap"};
  /// "region_1".
  std::string RegionID, LocalizationKey;
  int KeyToUnlockNext = 0, GarbageItemsCount = 0;
  data::ContentStatus Status = data::ContentStatus::InGame;
  BOOST_DESCRIBE_CLASS(RegionSheetData, (), (RegionID, LocalizationKey, KeyToUnlockNext, GarbageItemsCount, Status), (),
                       ())
};

/// The stage of the initialisation that the journey's scene runs.
struct JourneyInitStage {};

}  // namespace game::journey
