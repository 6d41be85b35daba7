#include "game/ads/on_return/ad_on_return.hpp"

#include "engine/async/waits.hpp"

namespace game::ads {
namespace {

constexpr std::string_view kLeftAt = "games.zelmor.focus_lost_time";
/// Time to read what comes.
constexpr double kWordSeconds = 1.3;

}  // namespace

void AdOnReturn::Initialization() {
  using Kind = services::AdEventKind;
  _preferences.SetRecord(kLeftAt, _clock.GetLocalTime());
  _subscriptions.Add(_ads.Happened().Subscribe([this](const services::AdEvent& event) {
    if (event.format == services::AdFormat::Banner) return;
    if (event.kind == Kind::Displayed) _isAdShown = true;
    if (event.kind == Kind::Hidden) _isAdShown = false;
  }));
  _subscriptions.Add(_purchases.PurchaseInitiated().Subscribe([this] { _isPaying = true; }));
  _subscriptions.Add(_purchases.PurchaseError().Subscribe([this](auto&) { _isPaying = false; }));
  _subscriptions.Add(_purchases.ProductBought().Subscribe([this](auto&) { _isPaying = false; }));
  _subscriptions.Add(_application.focusChanged.Subscribe([this](bool hasFocus) { OnFocus(hasFocus); }));
}

void AdOnReturn::OnAdsStarted() {
  if (_model.GetModel().FocusStartPreferences.IsEnabled) _ad.KeepReady();
}

Availability AdOnReturn::GetAvailability() const {
  const auto& rules = _model.GetModel().FocusStartPreferences;
  if (!rules.IsEnabled) return Availability::restricted_not_enabled;
  const Situation now = _interstitials.GetSituation();
  if (now.hasNoAds || now.isFreeForSomeTime || now.isSkippedByDeveloper) return Availability::restricted_no_ads;
  if (_launches.GetSessionCount() < rules.MinLaunches) return Availability::restricted_launch_count_not_passed;
  if (_wasTakenAway) return Availability::restricted_focus_lost_reason;
  const auto leftAt = _preferences.FindRecord<DateTime>(kLeftAt);
  if (!leftAt || (_clock.GetLocalTime() - *leftAt).TotalSeconds() <= rules.Timeout)
    return Availability::restricted_afk_not_passed;
  return _ad.IsReady() ? Availability::granted : Availability::restricted_not_loaded;
}

void AdOnReturn::OnFocus(bool hasFocus) {
  if (!hasFocus) {
    _preferences.SetRecord(kLeftAt, _clock.GetLocalTime());
    _wasTakenAway = _isAdShown || _isPaying;
    return;
  }
  _isPaying = false;
  const Availability availability = GetAvailability();
  if (availability == Availability::restricted_not_loaded) _ad.KeepReady();  // for the next time
  if (availability == Availability::granted && _quiet.IsFree()) scope.Start([this] { return Show(); });
}

Task<> AdOnReturn::Show() {
  const auto undisturbed = _quiet.KeepAway();
  const auto reward = std::make_shared<data::RewardCurrency>(_model.GetModel().FocusStartPreferences.Reward);
  const UIWindowIncentivisedAppOpenAd::Payload payload{reward};
  const auto gone = _windows.Show<UIWindowIncentivisedAppOpenAd>(payload);
  co_await Delay(kWordSeconds);
  const AdOutcome outcome = co_await _ad.Show("focus");
  if (outcome != AdOutcome::NotShown) _receiver.Receive(reward);
  payload.Over->Emit();
  co_await gone;
  if (outcome != AdOutcome::NotShown) co_await _effects.PlayReceive({reward});
}

}  // namespace game::ads
