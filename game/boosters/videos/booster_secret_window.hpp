#pragma once
#include "game/core/api/booster_type.hpp"

namespace game::boosters {

/// Offers one booster for a video.
struct UIWindowBoosterSecret {
  static constexpr std::string_view kName = "UIWindowBoosterSecret";
  struct Payload {
    boosters::BoosterType BoosterType = {};
  };
};

}  // namespace game::boosters
