#include "game/offers/stages/stage_card.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"

namespace game::offers {

using currencies::PurchasePayment;
using enum StageState;

COMPONENT(StageCard);

void StageCard::OnCreated() {
  scope.Add(_buy->Find<shop::IPurchaseItem>()->Bought().Subscribe([this] { _celebrated.Emit(); }));
  scope.Add(_lock->Need<Button>().Clicked().Subscribe([this] { Refuse(); }));
}

void StageCard::Show(const Stage& stage) {
  const bool isNew = _stage.Row != stage.Row;
  _stage = stage;
  const OfferStageData& row = *stage.Row;
  const bool isReached = stage.State == ReadyToClaim || stage.State == ReadyToClaimButLocked;
  if (isNew) {
    ShowRewards(row.IsPurchasable() ? _catalogue->GetProduct(row.ProductId).Rewards : row.rewards);
    ShowPrice();
  }
  _buy->SetActive(isReached && row.IsPurchasable());
  _pay->SetActive(isReached && !row.IsPurchasable());
  const bool waitsForNothing = stage.State == Waiting && row.ItemsCount == 0;
  _lock->SetActive(stage.State == ReadyToClaimButLocked || waitsForNothing);
  _claimed->SetActive(stage.State == Claimed);
  _waiting->SetActive(stage.State == Waiting && !waitsForNothing);
  _count->SetText(fmt::format("{}", row.ItemsCount));
  _progress->GetObject().SetActive(stage.State == InProgress);
  _progress->SetCount(stage.Progress, row.ItemsCount);
  _background->SetSprite(FindSprite(stage.State == ReadyToClaim ? "ui/card-chosen"
                                    : stage.State == Claimed    ? "ui/card-done"
                                                                : "ui/card"));
}

void StageCard::ShowRewards(const data::Rewards& rewards) {
  constexpr Vec2 kReward{248, 270};
  _rewards->Need<currencies::IRewardsRow>().SetRewards(rewards);
  const Vec2 room = _rewards->GetParent()->transform.GetRect().Size();
  _rewards->transform.SetLocalScale(std::min(room.x / (kReward.x * float(rewards.size())), room.y / kReward.y));
}

void StageCard::ShowPrice() {
  const OfferStageData& row = *_stage.Row;
  if (row.IsPurchasable()) return _buy->Find<shop::IPurchaseItem>()->SetProductID(row.ProductId);
  currencies::PurchaseModel model;
  model.Payment = row.IsFree() ? PurchasePayment::CreateForFree("button_free")
                               : PurchasePayment::CreateForAd(ads::RewardedAdContext::progressive_offer);
  model.PurchaseName = "progressive_offer";
  model.Reward.Rewards = row.rewards;
  model.Reward.OnPaid = [offers = _offers, id = row.ID] { offers->Claim(id); };
  model.Reward.OnSuccessPurchase = [this, rewards = row.rewards] {
    _pay->SetActive(false);  // it can't be paid twice
    _audio->PlayOneShot("bonus");
    scope.Start([this, rewards] { return Celebrate(rewards); });
  };
  _pay->Find<currencies::IPurchaseButton>()->SetModel(std::move(model));
}

Task<> StageCard::Celebrate(data::Rewards rewards) {
  co_await _effects->PlayReceive(std::move(rewards));
  _celebrated.Emit();
}

void StageCard::Refuse() {
  constexpr double kReadingSeconds = 1.3;
  if (!_refusing.IsDone()) return;
  _refusing = Delay(kReadingSeconds);
  _audio->PlayOneShot("wrong_tap");
  PunchRotation(*_lock->FindChild("picture"), 24, 0.6f, 8);
  PunchPosition(*this, {14, 0}, 0.4f, 8);
  _tooltip->Show(ui::TooltipAbove(*_lock, {"offer_stage_locked"}));
}

}  // namespace game::offers
