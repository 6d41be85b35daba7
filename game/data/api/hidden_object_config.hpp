#pragma once
#include "game/game.hpp"

namespace game::data {

/// What an item in a level looks like, and what it is.
struct HiddenObjectConfig {
  HiddenObjectConfig() = default;
  explicit HiddenObjectConfig(std::string id) : ImageName(id), ObjName(std::move(id)) {}

  std::string ImageName, ObjName, Season;
  int Episode = 0;

  bool operator==(const HiddenObjectConfig& other) const {
    return ImageName == other.ImageName && ObjName == other.ObjName;
  }

  BOOST_DESCRIBE_CLASS(HiddenObjectConfig, (), (ImageName, ObjName, Season, Episode), (), ())
};

}  // namespace game::data
