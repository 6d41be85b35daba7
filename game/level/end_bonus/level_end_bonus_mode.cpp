#include "game/level/end_bonus/level_end_bonus_mode.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"

namespace game::level {

COMPONENT(LevelEndBonusMode);

constexpr auto kPlacement = ads::RewardedAdContext::win;

void LevelEndBonusMode::Inject(LevelEndBonusRewardProvider& bonuses, ads::IAdsAccessModelProvider& access,
                               currencies::IEffectsRewardsService& effects,
                               ui::IRewardTooltipFirstAppear& explanations) {
  _bonuses = &bonuses;
  _access = &access;
  _effects = &effects;
  _explanations = &explanations;
}

void LevelEndBonusMode::Offer(const EpisodeSettings& finished) {
  auto reward = _bonuses->GetNextReward(finished);
  const bool isAllowed = _access->GetModel(kPlacement).GetAccessMode() != ads::AdsAccessModel::Mode::DisabledAll;
  GetObject().SetActive(reward && isAllowed);
  if (!GetObject().IsActive()) return;
  _rewards->Need<currencies::IRewardsRow>().SetRewards({reward});
  _button->Need<currencies::IPurchaseButton>().SetModel(
      {.Payment = currencies::PurchasePayment::CreateForAd(kPlacement, {}, "claim_bonus_btn_with_arg"),
       .Reward = {{reward}, [this, reward] { OnPurchaseSuccess(reward); }}});
  _appearing = Appear(reward);
}

Task<> LevelEndBonusMode::Appear(std::shared_ptr<const data::IReward> reward) {
  co_await PopUp(*this).Delay(1.8f);
  co_await _explanations->TryForceShowOnFirstAppearing({reward}, _rewards);
}

void LevelEndBonusMode::OnPurchaseSuccess(std::shared_ptr<const data::IReward> reward) {
  _appearing = {};
  Scale(*this, 0, 0.25f).Ease(Ease::InBack);
  scope.Start([this, reward] { return _effects->PlayReceive({reward}); });
}

}  // namespace game::level
