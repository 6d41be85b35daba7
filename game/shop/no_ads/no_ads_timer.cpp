#include "game/shop/no_ads/no_ads_timer.hpp"

#include "engine/async/waits.hpp"

namespace game::shop {
namespace {

using enum NoAdsExpireInformationPeriod;

constexpr int kHour = 3600, kDay = 86400;
/// How often each notice was shown, as the number of products that had been bought by then.
constexpr std::string_view kShown = "games.zelmor.no_ads_products_count";

}  // namespace

std::optional<NoAdsNotice> GetNoticeAtStart(double secondsLeft) {
  if (secondsLeft < 0) return NoAdsNotice{0, Now};
  if (secondsLeft < kHour) return NoAdsNotice{kHour, LastHour};
  if (secondsLeft < kDay) return NoAdsNotice{kDay, LastDay};
  if (secondsLeft < 3 * kDay) return NoAdsNotice{3 * kDay, Days, int(secondsLeft) / kDay};
  return {};
}

std::optional<NoAdsNotice> GetNoticeBetween(double secondsBefore, double secondsLeft) {
  static const NoAdsNotice kNotices[]{{0, Now}, {kHour, LastHour}, {kDay, LastDay}, {{}, Days, 2}, {{}, Days, 3}};
  for (auto& notice : kNotices) {
    const double due = notice.key.value_or(notice.days * kDay);
    if (secondsLeft <= due && due < secondsBefore) return notice;
  }
  return {};
}

void NoAdsTimer::Initialization() {
  scope.Start([this] { return TellAtStart(); });
  scope.Add(_ads.GetData().OnInterstitialDisableEndDateChanged().Subscribe([this](DateTime) { Begin(); }));
  scope.Add(_noAds.Changed().Subscribe([this] { Begin(); }));
  scope.Add(_clock.IsCertain().Bind([this](bool) { Begin(); }));
}

Task<> NoAdsTimer::TellAtStart() {
  const auto end = _ads.GetData().TryGetInterstitialDisableEndDate();
  if (!end) co_return;
  co_await Until(_clock.IsCertain());
  if (const auto notice = GetNoticeAtStart((*end - _clock.GetServerTime()).TotalSeconds())) Tell(*notice);
}

void NoAdsTimer::Begin() {
  _timer = nullptr;
  _isActive.Set(false);
  const auto end = _ads.GetData().TryGetInterstitialDisableEndDate();
  if (!end || _noAds.GetNoAdsBought() || (_clock.IsSynced().Get() && *end <= _clock.GetServerTime())) return;
  _secondsLeft.Set(0);
  _timer = _timers.Create(
      {.Time = *end, .IsServerTimeBased = true}, [this](double left) { OnTick(left); },
      [this] { _isActive.Set(false); });
  _timer->Start();
  _isActive.Set(true);
}

void NoAdsTimer::OnTick(double secondsLeft) {
  // The first one of a new time counts, as it stands.
  const double before = _secondsLeft.Get() > 0 ? _secondsLeft.Get() : secondsLeft + 1;
  _secondsLeft.Set(secondsLeft);
  if (const auto notice = GetNoticeBetween(before, secondsLeft)) Tell(*notice);
}

void NoAdsTimer::Tell(const NoAdsNotice& notice) {
  if (!_clock.IsCertain().Get() || _noAds.GetNoAds()) return;
  if (notice.key) {
    const int bought = int(std::ranges::count_if(_purchases.GetData().GetBoughtProductsAll(),
                                                 [](auto& id) { return id.find("no_ads") != id.npos; }));
    auto shown = _preferences.GetRecord<OrderedMap<int, int>>(kShown);
    if (shown[*notice.key] >= bought) return;
    shown[*notice.key] = bought;
    _preferences.SetRecord(kShown, shown);
  }
  _broker.Publish(NoAdsExpireMessage(notice.period, notice.days));
}

}  // namespace game::shop
