#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "game/data/api/seasons.hpp"
#include "game/journey/api/ability_type.hpp"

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

/// The pictures of abilities.
struct IAbilityAssetsProvider {
  virtual ~IAbilityAssetsProvider() = default;
  virtual Sprite GetAbilityIcon(AbilityType ability) const = 0;
};

/// What the avatar is doing with its abilities.
struct IAbilityService {
  virtual ~IAbilityService() = default;
  virtual const Property<bool>& IsAbilityActive() const = 0;
};

}  // namespace game::journey
