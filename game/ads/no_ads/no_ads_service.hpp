#pragma once
#include "engine/container/implements.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/subscriptions.hpp"

namespace game::ads {

class NoAdsService final : public Implements<INoAdsService> {
 public:
  NoAdsService(player_data::IUserDataProvider<AdsUserModel>& ads, const shop::IUserSubscriptionProvider& subscriptions,
               const shop::IUserSubscriptionEvents& events, const player_data::IUserDataContainerBinder& progress,
               player_data::ISaveTriggerProvider& saving)
      : _ads(ads), _subscriptions(subscriptions), _saving(saving) {
    for (auto* event : {&events.OnSubscriptionActivated(), &events.OnSubscriptionDeactivated()})
      _reasons.Add(event->Subscribe([this](auto&) { _changed.Emit(); }));
    _reasons.Add(progress.OverrideCompleted().Subscribe([this] { _changed.Emit(); }));
  }

  bool GetNoAds() const override {
    return (_subscriptions.IsSubscriptionFeatureEnabled() && _subscriptions.IsAnySubscriptionActive()) ||
           GetNoAdsBought();
  }
  bool GetNoAdsBought() const override { return _ads.GetData().NoAds; }
  void EnablePermanentNoAds() override {
    _ads.GetData().NoAds = true;
    _saving.RequestSave();
    _changed.Emit();
  }
  const Signal<>& Changed() const override { return _changed; }

 private:
  player_data::IUserDataProvider<AdsUserModel>& _ads;
  const shop::IUserSubscriptionProvider& _subscriptions;
  player_data::ISaveTriggerProvider& _saving;
  Signal<> _changed;
  Bag _reasons;
};

}  // namespace game::ads
