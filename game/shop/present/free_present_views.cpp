#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/present/free_present_window.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::shop {
namespace {

/// The box in the shop, or how long it is until the next one.
class FreePresentCard final : public ui::ActionButton {
 public:
  void Inject(const FreePresent& present, ui::IWindowsService& windows) { _present = &present, _windows = &windows; }
  void OnUpdate() override {
    const bool isThere = _present->IsThere();
    const DateTime next = _present->GetNext();
    // A subscription brings it nearer. The seconds until midnight come and go.
    if (_isThere == isThere && std::abs((next - _next).TotalSeconds()) < 5) return;
    _isThere = isThere;
    _next = next;
    _open->SetActive(isThere);
    _waiting->SetActive(!isThere);
    if (!isThere) _time->CountTo({.Time = next, .IsServerTimeBased = true});
  }

 private:
  void Execute() override {
    if (const auto* present = _present->Get(); present && _present->IsThere())
      _windows->OpenInHigherLayer<UIWindowFreePresent>({present->ID, present->rewards});
  }

  Ref<Object> _open, _waiting;
  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(FreePresentCard, (), (), (), (_open, _waiting, _time))

  const FreePresent* _present = nullptr;
  ui::IWindowsService* _windows = nullptr;
  std::optional<bool> _isThere;
  DateTime _next;
};
COMPONENT(FreePresentCard);

/// Opens the box. What is in it can be taken as it is, or twice for a video; once in any case.
class FreePresentWindow final : public ui::PayloadWindow<UIWindowFreePresent::Payload> {
 public:
  void Inject(FreePresent& present, currencies::IRewardReceiver& receiver, currencies::IEffectsRewardsService& effects,
              const ads::IAdsAccessModelProvider& access, ui::IRewardTooltipFirstAppear& explanations,
              MessageBroker& broker) {
    _present = &present, _receiver = &receiver, _effects = &effects, _access = &access, _broker = &broker;
    _explanations = &explanations;
  }
  void OnBackClick() override {
    if (!_isLive) return;
    _isLive = false;
    if (_present->Claim(_payload.ProductId)) {
      _receiver->Receive(_payload.Rewards);
      // The window has gone by then.
      ProgramScope().Start([effects = _effects, rewards = _payload.Rewards] { return effects->PlayReceive(rewards); });
    }
    Close();
  }

 private:
  void OnOpening(const Payload& payload) override {
    _payload = payload;
    _rewards->transform.SetLocalScale(0);
    for (auto* group : {&_claim, &_closing}) (*group)->SetAlpha(0), (*group)->SetBlocksTouches(false);
    data::Rewards seen, doubled;
    for (auto& reward : payload.Rewards) {
      const auto* amount = dynamic_cast<const data::AReward*>(reward.get());
      if (!amount || amount->Value > 0) seen.push_back(reward);
      doubled.push_back(amount ? data::Multiply(*amount, 2) : reward);
    }
    _rewards->Need<currencies::IRewardsRow>().SetRewards(seen);
    _claim->GetObject()
        .Find<currencies::IPurchaseButton>(Search::All)
        ->SetModel({.Payment = GetPaymentForDoubled(),
                    .Reward = {.OnSuccessPurchase = [this, doubled] { Celebrate(doubled); },
                               .OnPaid =
                                   [present = _present, receiver = _receiver, id = payload.ProductId, doubled] {
                                     if (present->Claim(id)) receiver->Receive(doubled);
                                   }}});
    scope.Start([this] { return OpenBox(); });
  }

  /// Free where the player can neither watch a video nor skip it.
  currencies::PurchasePayment GetPaymentForDoubled() const {
    constexpr auto kPlace = ads::RewardedAdContext::free_present;
    if (_access->GetModel(kPlace).GetAccessMode() == ads::AdsAccessModel::Mode::DisabledAll)
      return currencies::PurchasePayment::CreateForFree("claim_btn");
    return currencies::PurchasePayment::CreateForAd(kPlace, {}, "present_twice");
  }

  Task<> OpenBox() {
    co_await Delay(0.4);
    co_await PunchRotation(*_box, 10, 0.8f, 8);
    _broker->Publish(core::MessagePlacement(core::placements::kFreePresentOpen));
    Scale(*_box, {1.25f, 0.7f}, 0.15f);
    co_await Delay(0.15);
    Scale(*_box, 1, 0.3f).Ease(Ease::OutBack);
    co_await Scale(*_rewards, 1.2f, 0.45f).Ease(Ease::OutBack);
    for (auto* group : {&_claim, &_closing}) {
      co_await Fade(**group, 1, 0.35f);
      (*group)->SetBlocksTouches(true);
    }
    _isLive = true;
    _explaining = _explanations->TryForceShowOnFirstAppearing(_payload.Rewards, _rewards);
  }

  void Celebrate(data::Rewards doubled) {
    _isLive = false;
    _explaining = {};
    scope.Start([this, doubled]() -> Task<> {
      co_await _effects->PlayReceive(doubled);
      Close();
    });
  }

  Ref<Object> _box, _rewards;
  Ref<CanvasGroup> _claim, _closing;
  BOOST_DESCRIBE_CLASS(FreePresentWindow, (PayloadWindow<Payload>), (), (), (_box, _rewards, _claim, _closing))

  FreePresent* _present = nullptr;
  currencies::IRewardReceiver* _receiver = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  const ads::IAdsAccessModelProvider* _access = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  MessageBroker* _broker = nullptr;
  Payload _payload;
  Task<> _explaining;
  bool _isLive = false;
};
COMPONENT(FreePresentWindow);

}  // namespace
}  // namespace game::shop
