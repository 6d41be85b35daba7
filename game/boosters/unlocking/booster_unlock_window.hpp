#pragma once
#include "game/core/api/booster_type.hpp"

namespace game::boosters {

/// Presents a booster that opens.
struct UIWindowBoosterUnlock {
  static constexpr std::string_view kName = "UIWindowBoosterUnlock";
  struct Payload {
    boosters::BoosterType BoosterType = {};
    /// The player has bought it before.
    bool EarlyUnlock = false;
  };
};

}  // namespace game::boosters
