#include "game/ads/api/ads_user_model.hpp"

#include "engine/log/logger.hpp"

namespace game::ads {

std::optional<DateTime> AdsUserModel::TryGetInterstitialDisableEndDate() const {
  const auto end = DateTime::Parse(_interstitialDisableEndDate);
  return end ? std::optional(end->WithKind(DateTimeKind::Utc)) : std::nullopt;
}

bool AdsUserModel::HasInterstitialDisabledTemporary(DateTime now) const {
  return NoAds || TryGetInterstitialDisableEndDate().value_or(now) > now;
}

void AdsUserModel::DisableInterstitialTemporary(DateTime now, TimeSpan duration) {
  const DateTime end = std::max(now.ToUtc(), TryGetInterstitialDisableEndDate().value_or(now)) + duration;
  _interstitialDisableEndDate = end.ToString();
  Log(LogLevel::Information, "Temporary disable interstitial ads until: $" + end.ToString());
  _endDateChanged.Emit(end);
}

}  // namespace game::ads
