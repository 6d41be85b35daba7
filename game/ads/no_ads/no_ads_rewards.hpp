#pragma once
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::ads {

/// Switches ads off for good. That of a subscription only says that there are none as long as it runs.
class NoAdsReward final : public Implements<currencies::RewardReceiveStrategy<data::RewardNoAds>> {
 public:
  explicit NoAdsReward(INoAdsService& noAds) : _noAds(noAds) {}

  void Grant(const data::RewardNoAds& reward) override {
    if (reward.IsEnable) _noAds.EnablePermanentNoAds();
  }
  std::optional<bool> Has(const data::IReward& reward) const override {
    return IsForGood(reward) ? std::optional(_noAds.GetNoAdsBought()) : std::nullopt;
  }
  Sprite GetSprite(const data::IReward& reward) const override {
    return FindSprite(IsForGood(reward) ? "ui/period-lifetime" : "ui/no-ads-icon");
  }
  currencies::RewardDescription Describe(const data::IReward&) const override {
    return {"RewardNoAds", "coinmarket_tooltip_noads", "coinmarket_tooltip_desc_noads"};
  }

 private:
  static bool IsForGood(const data::IReward& reward) { return dynamic_cast<const data::RewardNoAds&>(reward).IsEnable; }

  INoAdsService& _noAds;
};

/// Switches interstitial ads off for some time, which begins once the time is certain.
class TemporaryNoAdsReward final : public Implements<currencies::RewardReceiveStrategy<data::RewardTemporaryNoAds>,
                                                     core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  TemporaryNoAdsReward(player_data::IUserDataProvider<AdsUserModel>& ads, const core::IServerTimeProvider& clock,
                       player_data::ISaveTriggerProvider& saving)
      : _ads(ads), _clock(clock), _saving(saving) {}

  void Initialization() override;
  void Grant(const data::RewardTemporaryNoAds& reward) override;
  /// It says how long.
  Sprite GetSprite(const data::IReward& reward) const override;

 private:
  void TryBegin();

  player_data::IUserDataProvider<AdsUserModel>& _ads;
  const core::IServerTimeProvider& _clock;
  player_data::ISaveTriggerProvider& _saving;
  Bag _subscriptions;
};

}  // namespace game::ads
