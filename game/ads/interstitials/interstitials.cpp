#include "game/ads/interstitials/interstitials.hpp"

#include "engine/async/raised.hpp"
#include "engine/async/waits.hpp"
#include "game/analytics/api/ad_events.hpp"

namespace game::ads {
namespace {

constexpr double kCheckSeconds = 3;
constexpr auto kUnit = "interstitial";
/// An offer that comes after the ad.
constexpr float kLateOfferSeconds = 1;

}  // namespace

Interstitials::Interstitials(services::IAds& ads, const services::IConsent& consent, Application& application,
                             const core::BuildSettings& settings, Interrupt& interrupt, Lazy<ui::IQuietMoment> quiet,
                             Lazy<ui::IWindowsService> windows, const INoAdsService& noAds,
                             shop::INoAdsOffersService& offers, player_data::IUserDataProvider<AdsUserModel>& progress,
                             player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                             player_data::IUserDataProvider<player_data::MetaUserModel>& meta,
                             player_data::ISaveTriggerProvider& saving, const core::IServerTimeProvider& clock,
                             const core::ILocalTimeProvider& localTime, Lazy<level::IGameFactory> levels,
                             analytics::IAdEventsTracker& tracker,
                             const data::IRemoteModelProvider<InterstitialRemoteConfig>& rules,
                             const data::IRemoteModelProvider<OfflineInterstitialConfigurationRemoteModel>& offline,
                             const data::IRemoteModelProvider<InterstitialBiddingRemoteModel>& bidding)
    : _ad(ads, services::AdFormat::Interstitial, {kUnit}),
      _ads(ads),
      _consent(consent),
      _application(application),
      _settings(settings),
      _interrupt(interrupt),
      _quiet(quiet),
      _windows(windows),
      _noAds(noAds),
      _offers(offers),
      _progress(progress),
      _classic(classic),
      _meta(meta),
      _saving(saving),
      _clock(clock),
      _localTime(localTime),
      _levels(levels),
      _tracker(tracker),
      _rules(rules),
      _offline(offline),
      _bidding(bidding) {}

std::vector<services::AdUnit> Interstitials::GetUnits() {
  _ad.SetUnits(_bidding.GetModel().GetUnits(kUnit));
  auto units = _ad.GetUnits();
  std::ranges::rotate(units, std::prev(units.end()));  // the ad service knows the main one first
  return units;
}

void Interstitials::Initialization() {
  if (_progress.GetData().InterstitialAdsShownTimes > 0) Pause(_rules.GetModel().interstitialTimer);
  _subscriptions.Add(_ad.Displayed().Subscribe([this] { Count(); }));
  _subscriptions.Add(_application.focusChanged.Subscribe([this](bool) { Pause(_rules.GetModel().interstitialTimer); }));
  _subscriptions.Add(_ads.Happened().Subscribe([this](const services::AdEvent& event) {
    if (event.kind != services::AdEventKind::Displayed) return;
    if (event.format == services::AdFormat::Rewarded) Pause(_rules.GetModel().rvInterstitialTimer);
    if (event.format == services::AdFormat::Interstitial) _tracker.ReportInterShow(event.network);
  }));
  scope.Start([this] { return SpareWhoDecides(); });
  scope.Start([this] { return Run(); });
}

// ---- when

bool Interstitials::IsFreeForSomeTime() const {
  const auto& ads = _progress.GetData();
  if (ads.PendingNoAdsSeconds > 0) return true;
  // Nobody who has paid for it is to lose some of it to a wrong clock.
  if (!_clock.IsCertain().Get()) return ads.TryGetInterstitialDisableEndDate().has_value();
  return ads.HasInterstitialDisabledTemporary(_clock.GetServerTime());
}

Situation Interstitials::GetSituation() const {
  return {.isSkippedByDeveloper = _settings.SkipInterstitial,
          .isAllowedHere = _isAllowed,
          .isUnderWay = _isUnderWay,
          .hasNoAds = _noAds.GetNoAds(),
          .isFreeForSomeTime = IsFreeForSomeTime(),
          .isConsentAsked = _consent.IsOpen(),
          .levelsWon = _classic.GetData().GetTotalCompletedEpisodes(),
          .shown = _progress.GetData().InterstitialAdsShownTimes,
          .secondsSinceFirstStart = _meta.GetData().GetTimeInGame(_localTime.GetLocalTime()).TotalSeconds(),
          .secondsToWait = std::max(0.0, _pauseEnd - Now().game)};
}

void Interstitials::Pause(double seconds) { _pauseEnd = std::max(_pauseEnd, Now().game + seconds); }

Task<> Interstitials::SpareWhoDecides() {
  for (;;) {
    co_await Until([this] { return _consent.IsOpen(); });
    Pause(_rules.GetModel().interstitialTimer);
  }
}

Task<> Interstitials::Run() {
  for (;;) {
    co_await Delay(kCheckSeconds);
    if (GetHindrance() != Hindrance::None) continue;
    const auto turn = co_await _quiet->WaitToSell(ui::Sale::Ad);
    if (GetHindrance() != Hindrance::None) continue;
    const Raised underWay(_isUnderWay);
    try {
      co_await InterruptPlayer().Quiet();
    } catch (const std::exception&) {
      LogException(std::current_exception(), "Interstitials");
    }
    Pause(_rules.GetModel().interstitialTimer);
  }
}

// ---- what

Task<> Interstitials::InterruptPlayer() {
  if (!_ad.IsReady()) {
    _ad.KeepReady();
    co_return co_await TakeBreak();
  }
  const auto offer = _offers.CanShowOffer();
  if (offer == shop::ShowPreventReason::None) {
    ++_progress.GetData().NoAdsOfferIsShownTimes;
    _saving.RequestSave();
    co_await _offers.ShowOffer();
    if (_noAds.GetNoAds() || IsFreeForSomeTime()) co_return;
  } else if (!co_await _interrupt.Ask()) {
    co_return;
  }
  co_await ShowAd();
  if (offer == shop::ShowPreventReason::LateShowOnly) co_await _offers.ShowOffer(kLateOfferSeconds);
}

Task<> Interstitials::TakeBreak() {
  const auto& offline = _offline.GetModel();
  if (offline.IsEnabled && co_await _windows->Show<UIWindowOfflineAds>(offline.DelaySeconds)) Count();
}

Task<> Interstitials::ShowAd() {
  if (_isAllowed) co_await _ad.Show("gameplay");  // the player may have left meanwhile
}

void Interstitials::Count() {
  ++_progress.GetData().InterstitialAdsShownTimes;
  _saving.RequestSave();
  _tracker.ReportInterWatched(_levels->GetOpenedEpisodeSettings());
}

}  // namespace game::ads
