#include "game/ads/no_ads/no_ads_rewards.hpp"

namespace game::ads {

void TemporaryNoAdsReward::Initialization() {
  _subscriptions.Add(_clock.IsSynced().Bind([this](bool) { TryBegin(); }));
  _subscriptions.Add(_ads.OnDataOverride().Subscribe([this] { TryBegin(); }));
}

void TemporaryNoAdsReward::Grant(const data::RewardTemporaryNoAds& reward) {
  _ads.GetData().PendingNoAdsSeconds += std::max(reward.Seconds, 0);
  TryBegin();
}

void TemporaryNoAdsReward::TryBegin() {
  if (!_clock.IsSynced().Get()) return;
  auto& ads = _ads.GetData();
  const auto seconds = std::exchange(ads.PendingNoAdsSeconds, 0);
  if (!seconds) return;
  ads.DisableInterstitialTemporary(_clock.GetServerTime(), TimeSpan::FromSeconds(double(seconds)));
  _saving.RequestSave();
}

}  // namespace game::ads
