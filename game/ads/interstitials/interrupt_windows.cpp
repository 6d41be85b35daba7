#include "engine/async/waits.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "game/ads/interstitials/interrupt.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"

namespace game::ads {
namespace {

class InterstitialInterruptWindow final : public ui::PayloadWindow<UIWindowInterstitialInterrupt::Payload> {
 public:
  void Inject(currencies::IEffectsRewardsService& effects, ui::IRewardTooltipFirstAppear& explanations) {
    _effects = &effects, _explanations = &explanations;
  }
  /// Going back is going on.
  void OnBackClick() override {
    if (!_isPaid) *_continues = true;
    PayloadWindow::OnBackClick();
  }

 private:
  void OnOpening(const Payload& payload) override {
    _continues = payload.Continues;
    _title->SetLocalizationKey(payload.Title);
    _content->SetLocalizationKey(payload.Content.Key, {}, payload.Content.Args);
    scope.Add(_continue->Clicked().Subscribe([this] { OnBackClick(); }));
    _offer->SetActive(payload.Reward != nullptr);
    if (payload.Reward)
      Offer(*payload.Reward, {payload.Reward});
    else
      GetObject().transform.SetHeight(_main->transform.GetSize().y);  // in the middle by itself
  }

  void OnOpenAnimFinished() override {
    if (!_offered.empty()) _explaining = Explain();
  }
  /// Once they have read what the explanation covers.
  Task<> Explain() {
    constexpr double kReadingSeconds = 4;
    co_await Delay(kReadingSeconds);
    co_await _explanations->TryForceShowOnFirstAppearing(_offered, _offer);
  }

  void Offer(const data::IReward& reward, data::Rewards rewards) {
    const auto* time = dynamic_cast<const data::RewardTemporaryNoAds*>(&reward);
    _instead->SetLocalizationKey(time ? "interrupt_free_time" : "interrupt_reward", {},
                                 {time ? (time->Seconds + 59) / 60 : 0});
    if (!time) _offered = rewards;
    _offer->Find<currencies::IRewardsRow>()->SetRewards(rewards);
    _offer->Find<currencies::IPurchaseButton>()->SetModel(
        {.Payment = currencies::PurchasePayment::CreateForAd(RewardedAdContext::interstitial_interrupt),
         .Reward = {rewards, [this, rewards] { scope.Start([this, rewards] { return Finish(rewards); }); }}});
  }

  Task<> Finish(data::Rewards rewards) {
    _isPaid = true;
    _explaining = {};
    co_await _effects->PlayReceive(rewards);
    Close();
  }

  Ref<LocalizedText> _title, _content, _instead;
  Ref<Button> _continue;
  Ref<Object> _main, _offer;
  BOOST_DESCRIBE_CLASS(InterstitialInterruptWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _content, _instead, _continue, _main, _offer))

  currencies::IEffectsRewardsService* _effects = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  /// What may have to be explained.
  data::Rewards _offered;
  Task<> _explaining;
  std::shared_ptr<bool> _continues;
  bool _isPaid = false;
};
COMPONENT(InterstitialInterruptWindow);

/// Can be closed once its button has filled, which takes some seconds at most, whatever is asked for.
class OfflineAdsWindow final : public ui::PayloadWindow<float> {
 public:
  void Inject(TouchLock& touches) { _touches = &touches; }

 private:
  void OnOpening(const float& seconds) override {
    _seconds = std::clamp(seconds, 0.f, kMostSeconds);
    SetClosableFromUser(false);
    _close->SetFill(0);
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this]() -> Task<> {
      {
        const TouchLock::Guard guard(*_touches, "UIWindowOfflineAds");
        co_await Animate(*_close, &Image::GetFill, &Image::SetFill, 1, _seconds).Ease(Ease::Linear);
      }
      SetClosableFromUser(true);
    });
  }

  static constexpr float kMostSeconds = 10;
  Ref<Image> _close;
  BOOST_DESCRIBE_CLASS(OfflineAdsWindow, (PayloadWindow<float>), (), (), (_close))

  TouchLock* _touches = nullptr;
  float _seconds = 0;
};
COMPONENT(OfflineAdsWindow);

}  // namespace
}  // namespace game::ads
