#include "engine/container/container.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/analytics/api/daily_events.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/calendar/weekly_rewards.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"

namespace game::daily {
namespace {

using enum DailyRewardStatus;

constexpr float kMissedAlpha = 0.5f, kPopSeconds = 0.35f;

/// Its cards look after themselves.
class DailyRewardWindow final : public ui::Window {
  BOOST_DESCRIBE_CLASS(DailyRewardWindow, (Window), (), (), ())
};
COMPONENT(DailyRewardWindow);

/// The gift of a day, or of the whole week. A tap on a closed one tells what is in it.
class DailyRewardView final : public Component {
 public:
  void Inject(WeeklyRewards& calendar, currencies::IEffectsRewardsService& effects, ui::IUITooltip& tooltip,
              ui::IRewardTooltipFirstAppear& explanations, analytics::IDailyEventsTracker& tracker) {
    _calendar = &calendar;
    _effects = &effects;
    _tooltip = &tooltip;
    _explanations = &explanations;
    _tracker = &tracker;
  }

  void OnCreated() override {
    if (_day < kDaysInWeek) _title->SetArgumentsToLocalizationText({_day + 1});
    scope.Add(_gift->Need<Button>().Clicked().Subscribe([this] { TellContent(); }));
    scope.Add(_calendar->Updated().Subscribe([this] { Show(); }));
    Show();
  }

 private:
  void Show() {
    const auto status = _calendar->GetStatus(_day);
    _today->SetActive(status == ReadyToClaim || status == WaitingEpisode);
    _rays->SetActive(status == ReadyToClaim);
    _gift->SetActive(status != Claimed);
    _rewards->SetActive(status == Claimed);
    _done->SetActive(status == Claimed);
    _lock->SetActive(status == WaitingTime);
    _missed->SetActive(status == ReadyToClaimForAd || status == Missed);
    _hint->SetActive(status == WaitingEpisode);
    _gift->GetOrAdd<CanvasGroup>().SetAlpha(status == Missed ? kMissedAlpha : 1);
    if (status == Claimed) _rewards->Find<currencies::IRewardsRow>()->SetRewards(_calendar->GetRewards(_day));
    const bool canClaim = status == ReadyToClaim || status == ReadyToClaimForAd;
    _claim->SetActive(canClaim);
    _mark->SetActive(status == ReadyToClaim);
    if (canClaim) Offer(status == ReadyToClaim);
  }

  void Offer(bool isFree) {
    using currencies::PurchasePayment;
    const data::Rewards rewards = _calendar->GetRewards(_day);
    _claim->Find<currencies::IPurchaseButton>()->SetModel(
        {.Payment = isFree ? PurchasePayment::CreateForFree("daily_claim")
                           : PurchasePayment::CreateForAd(ads::RewardedAdContext::daily_reward, {}, "daily_claim_for"),
         // The week may end before it is paid.
         .Reward = {rewards, [this, rewards] { Celebrate(rewards); },
                    [calendar = _calendar, tracker = _tracker, week = _calendar->GetWeek(), day = _day, rewards] {
                      tracker->ReportDailyRewardClaimed(rewards);
                      calendar->Claim(week, day);
                    }}});
  }

  void Celebrate(const data::Rewards& rewards) {
    PopUp(*_done, kPopSeconds);
    scope.Start([this, rewards]() -> Task<> {
      co_await _effects->PlayReceive(rewards);
      co_await _explanations->TryForceShowOnFirstAppearing(rewards, _rewards);
    });
  }

  void TellContent() {
    ui::TooltipModel model = ui::TooltipBeside(*_gift);
    model.Rewards = _calendar->GetRewards(_day);
    _tooltip->Show(model);
  }

  int _day = 0;
  Ref<LocalizedText> _title;
  Ref<Object> _today, _rays, _gift, _rewards, _done, _lock, _missed, _hint, _claim, _mark;
  BOOST_DESCRIBE_CLASS(DailyRewardView, (), (), (),
                       (_day, _title, _today, _rays, _gift, _rewards, _done, _lock, _missed, _hint, _claim, _mark))

  WeeklyRewards* _calendar = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  analytics::IDailyEventsTracker* _tracker = nullptr;
};
COMPONENT(DailyRewardView);

/// A day of the week on the card of the whole week.
class DailyExtraRewardBullet final : public Component {
 public:
  void Inject(WeeklyRewards& calendar) { _calendar = &calendar; }
  void OnCreated() override {
    _number->SetText(std::to_string(_day + 1));
    scope.Add(_calendar->Updated().Subscribe([this] { Show(); }));
    Show();
  }

 private:
  void Show() {
    const auto status = _calendar->GetStatus(_day);
    if (status == Claimed && !_done->IsActive() && _isShown) Punch(GetObject(), {0.4f, 0.4f}, kPopSeconds, 2, 0.5f);
    _done->SetActive(status == Claimed);
    _missed->SetActive(status == Missed || status == ReadyToClaimForAd);
    _number->GetObject().SetActive(status != Claimed);
    _isShown = true;
  }

  int _day = 0;
  Ref<Text> _number;
  Ref<Object> _done, _missed;
  BOOST_DESCRIBE_CLASS(DailyExtraRewardBullet, (), (), (), (_day, _number, _done, _missed))

  WeeklyRewards* _calendar = nullptr;
  bool _isShown = false;
};
COMPONENT(DailyExtraRewardBullet);

}  // namespace
}  // namespace game::daily
