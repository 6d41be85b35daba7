#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/ads/api/ads.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::level {

/// Offers one reward more after a level, for a video.
class LevelEndBonusMode final : public Component {
 public:
  void Inject(boosters::ILevelEndBonusRewardProvider& bonuses, ads::IAdsAccessModelProvider& access,
              currencies::IEffectsRewardsService& effects);
  /// Hides itself where there is nothing to offer.
  void Offer(const EpisodeSettings& finished);

 private:
  void OnPurchaseSuccess(std::shared_ptr<const data::IReward> reward);

  Ref<Object> _rewards, _button;
  BOOST_DESCRIBE_CLASS(LevelEndBonusMode, (), (), (), (_rewards, _button))

  boosters::ILevelEndBonusRewardProvider* _bonuses = nullptr;
  ads::IAdsAccessModelProvider* _access = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
};

}  // namespace game::level
