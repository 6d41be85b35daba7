#pragma once
#include "game/game.hpp"

namespace game::journey {

/// The sheet and sprite that show the gates at the end of a region: "gate-03" for "region_2".
inline std::string GetGatePicture(std::string_view regionId) {
  return fmt::format("gate-0{}", std::atoi(std::string(regionId.substr(regionId.find('_') + 1)).c_str()) + 1);
}

}  // namespace game::journey
