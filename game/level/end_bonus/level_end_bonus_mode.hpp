#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/ads/api/ads.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/level/end_bonus/level_end_bonus_reward_provider.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::level {

/// Offers one reward more after a level, for a video.
class LevelEndBonusMode final : public Component {
 public:
  void Inject(LevelEndBonusRewardProvider& bonuses, ads::IAdsAccessModelProvider& access,
              currencies::IEffectsRewardsService& effects, ui::IRewardTooltipFirstAppear& explanations);
  /// Hides itself where there is nothing to offer.
  void Offer(const EpisodeSettings& finished);

 private:
  Task<> Appear(std::shared_ptr<const data::IReward> reward);
  void OnPurchaseSuccess(std::shared_ptr<const data::IReward> reward);

  Ref<Object> _rewards, _button;
  BOOST_DESCRIBE_CLASS(LevelEndBonusMode, (), (), (), (_rewards, _button))

  LevelEndBonusRewardProvider* _bonuses = nullptr;
  ads::IAdsAccessModelProvider* _access = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  Task<> _appearing;
};

}  // namespace game::level
