#include "game/collections/ui/meta_reward_view.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::collections {

COMPONENT(CollectionsMetaRewardsView);

constexpr float kGlintStep = 0.25f, kHideSeconds = 0.3f;

void CollectionsMetaRewardsView::Inject(AllCollectionsModel& collections, CollectionsMetaReward& reward,
                                        currencies::IRewardReceiver& receiver,
                                        currencies::IEffectsRewardsService& effects,
                                        ui::INotificationPanelService& notices) {
  _collections = &collections, _reward = &reward, _receiver = &receiver, _effects = &effects, _notices = &notices;
}

void CollectionsMetaRewardsView::Setup() {
  _reward->TryStart();
  GetObject().SetActive(_reward->Exists());
  if (!_reward->Exists()) return;
  const data::Rewards rewards = _reward->GetRewards();
  _rewards->Find<currencies::IRewardsRow>()->SetRewards(rewards);
  Glint();
  scope.Add(_collections->AnyValueChanged().Subscribe([this] { ShowProgress(); }));
  scope.Add(_claim->Clicked().Subscribe([this, rewards] {
    if (!_isLeaving) scope.Start([this, rewards] { return Claim(rewards); });
  }));
  _time->CountTo({.Time = _reward->GetEnd(), .IsServerTimeBased = true}, [this] {
    if (!_isLeaving) scope.Start([this] { return Leave(); });
  });
  _claim->GetObject().SetActive(_reward->IsReadyToClaim());  // it has waited, and needs no entrance
  ShowProgress();
}

/// One reward after the other.
void CollectionsMetaRewardsView::Glint() {
  for (float delay = 0; auto& view : _rewards->GetChildren())
    if (view->IsActive()) Punch(*view, {0.14f, 0.14f}, 0.5f, 3).Delay(std::exchange(delay, delay + kGlintStep));
}

void CollectionsMetaRewardsView::ShowProgress() {
  if (_isLeaving) return;
  _progress->SetCount(_collections->GetFoundCount(), _collections->GetTargetCount());
  const bool isReady = _reward->IsReadyToClaim();
  _progress->GetObject().SetActive(!isReady);
  if (isReady && !_claim->GetObject().IsActive()) {
    _claim->GetTransform().SetLocalScale(0);
    Sequence(*_claim).Append(Scale(*_claim, 1.2f, 0.333f)).Append(Scale(*_claim, 1, 0.167f));
  }
  _claim->GetObject().SetActive(isReady);
}

/// The claim may bring another set of collections at once, so the rewards are those that the player has seen.
Task<> CollectionsMetaRewardsView::Claim(data::Rewards rewards) {
  if (!_reward->IsReadyToClaim()) co_return;
  _isLeaving = true;
  const ui::NotificationPause quiet(*_notices);
  _receiver->Receive(rewards);
  _reward->SetClaimed();
  co_await _effects->PlayReceive(rewards);
  co_await Leave();
}

Task<> CollectionsMetaRewardsView::Leave() {
  _isLeaving = true;
  co_await Scale(*this, Vec2{1, 0}, kHideSeconds).Ease(Ease::InCubic);
  GetObject().SetActive(false);
}

}  // namespace game::collections
