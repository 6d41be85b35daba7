#include "game/ads/on_return/ad_on_return.hpp"

#include "engine/async/waits.hpp"

namespace game::ads {
namespace {

constexpr std::string_view kLeftAt = "games.zelmor.focus_lost_time";
/// Time to read what comes.
constexpr double kWordSeconds = 1.3;
/// The start waits no longer, whatever is asked for.
constexpr float kMostSeconds = 5;

}  // namespace

void AdOnReturn::Initialization() {
  _preferences.SetRecord(kLeftAt, _clock.GetLocalTime());
  _subscriptions.Add(_purchases.PurchaseInitiated().Subscribe([this] { _isPaying = true; }));
  _subscriptions.Add(_purchases.PurchaseError().Subscribe([this](auto&) { _isPaying = false; }));
  _subscriptions.Add(_purchases.ProductBought().Subscribe([this](auto&) { _isPaying = false; }));
  _subscriptions.Add(_application.focusChanged.Subscribe([this](bool hasFocus) { OnFocus(hasFocus); }));
  _hasProgress = true;
  TryLoad();
}

void AdOnReturn::TryLoad() {
  if (!_hasProgress || !_ads.IsStarted()) return;
  const auto isMissing = [this](const AppOpenAdUnitPreferences& rules) {
    return GetAvailability(rules) == Availability::restricted_not_loaded;
  };
  const auto& model = _model.GetModel();
  if (isMissing(model.ColdStartPreferences) || isMissing(model.FocusStartPreferences)) _ad.KeepReady();
}

// ---- who sees one

Availability AdOnReturn::GetAvailability(const AppOpenAdUnitPreferences& rules) const {
  const Situation now = _interstitials.GetSituation();
  if (now.hasNoAds || now.isFreeForSomeTime || now.isSkippedByDeveloper) return Availability::restricted_no_ads;
  if (_launches.GetSessionCount() < rules.MinLaunches) return Availability::restricted_launch_count_not_passed;
  if (!rules.IsEnabled) return Availability::restricted_not_enabled;
  return _ad.IsReady() ? Availability::granted : Availability::restricted_not_loaded;
}

Availability AdOnReturn::GetAvailability() const {
  const auto& rules = _model.GetModel().FocusStartPreferences;
  const Availability availability = GetAvailability(rules);
  if (availability != Availability::granted && availability != Availability::restricted_not_loaded) return availability;
  if (_wasTakenAway) return Availability::restricted_focus_lost_reason;
  const auto leftAt = _preferences.FindRecord<DateTime>(kLeftAt);
  const bool wasAway = leftAt && (_clock.GetLocalTime() - *leftAt).TotalSeconds() > rules.Timeout;
  return wasAway ? availability : Availability::restricted_afk_not_passed;
}

// ---- what they see

Task<> AdOnReturn::ShowAtStart() {
  const auto& rules = _model.GetModel().ColdStartPreferences;
  if (GetAvailability(rules) == Availability::restricted_not_loaded)
    co_await FirstOf(Until([this] { return _ad.IsReady(); }), DelayReal(std::min(rules.Timeout, kMostSeconds)));
  if (GetAvailability(rules) != Availability::granted) co_return;
  struct Word {
    explicit Word(ui::ILoaderContext& screen) : loader(screen) { loader.SetText("app_open_at_start"); }
    ~Word() { loader.SetActiveText(false); }
    ui::ILoaderContext& loader;
  } word(_loader);
  co_await Delay(kWordSeconds);
  co_await _ad.Show("cold");
}

void AdOnReturn::OnFocus(bool hasFocus) {
  if (!hasFocus) {
    _preferences.SetRecord(kLeftAt, _clock.GetLocalTime());
    _wasTakenAway = _isPaying || !_quiet.IsFree();
    return;
  }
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
  if (outcome != AdOutcome::NotShown) co_await _effects.PlayReceive({reward});
  co_await gone;
}

}  // namespace game::ads
