#pragma once
#include "engine/container/implements.hpp"
#include "game/ads/api/ads.hpp"

namespace game::ads {

/// Everywhere the player may watch a video or skip it.
class AdsAccessModelProvider final : public Implements<IAdsAccessModelProvider> {
 public:
  AdsAccessModel GetModel(RewardedAdContext context) const override;
};

}  // namespace game::ads
