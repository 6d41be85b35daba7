#include "game/ads/no_ads/no_ads_rewards.hpp"

namespace game::ads {

void TemporaryNoAdsReward::Initialization() {
  _subscriptions.Add(_clock.IsCertain().Bind([this](bool) { TryBegin(); }));
  _subscriptions.Add(_ads.OnDataOverride().Subscribe([this] { TryBegin(); }));
}

Sprite TemporaryNoAdsReward::GetSprite(const data::IReward& reward) const {
  const int seconds = dynamic_cast<const data::RewardTemporaryNoAds&>(reward).Seconds;
  for (const int minutes : {5, 10})
    if (seconds == minutes * 60) return FindSprite(fmt::format("ui/{}minutes", minutes));
  for (const int days : {7, 30, 180, 365})
    if (seconds == days * 86400) return FindSprite(fmt::format("ui/period-{}days", days));
  return FindSprite("ui/no-ads-icon");
}

void TemporaryNoAdsReward::Grant(const data::RewardTemporaryNoAds& reward) {
  _ads.GetData().PendingNoAdsSeconds += std::max(reward.Seconds, 0);
  TryBegin();
}

void TemporaryNoAdsReward::TryBegin() {
  if (!_clock.IsCertain().Get()) return;
  auto& ads = _ads.GetData();
  const auto seconds = std::exchange(ads.PendingNoAdsSeconds, 0);
  if (!seconds) return;
  ads.DisableInterstitialTemporary(_clock.GetUtcTime(), TimeSpan::FromSeconds(double(seconds)));
  _saving.RequestSave();
}

}  // namespace game::ads
