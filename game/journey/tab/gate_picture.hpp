#pragma once
#include "game/game.hpp"

namespace game::journey {

/// 2 for "region_2".
inline int GetRegionNumber(std::string_view regionId) {
  return std::atoi(std::string(regionId.substr(regionId.find('_') + 1)).c_str());
}

/// The sheet and sprite that show the gates at the end of a region: "gate-03" for "region_2".
inline std::string GetGatePicture(std::string_view regionId) {
  return fmt::format("gate-0{}", GetRegionNumber(regionId) + 1);
}

/// Where somebody is cheered in a region.
inline std::string GetPodium(std::string_view regionId) { return fmt::format("{0}-podium/{0}-podium", regionId); }

}  // namespace game::journey
