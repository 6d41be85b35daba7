#pragma once
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/currencies/api/reward_runtime.hpp"

namespace game::devtools {

/// Rewards that are only announced: developers have given them to themselves already.
struct ForcedRewards {
  Signal<std::shared_ptr<const data::IReward>> received;
};

class RewardReceiverDevDecorator final : public Implements<currencies::IRewardReceiver> {
 public:
  RewardReceiverDevDecorator(Inner<currencies::IRewardReceiver> receiver, const ForcedRewards& forced)
      : _receiver(receiver) {
    for (auto* received : {&receiver->OnReceive(), &forced.received})
      _subscriptions.Add(received->Subscribe([this](auto& reward) { _received.Emit(reward); }));
  }

  void Receive(std::shared_ptr<const data::IReward> reward) override { _receiver->Receive(std::move(reward)); }
  void Receive(const data::Rewards& rewards) override { _receiver->Receive(rewards); }
  const Signal<std::shared_ptr<const data::IReward>>& OnReceive() const override { return _received; }

 private:
  Inner<currencies::IRewardReceiver> _receiver;
  Signal<std::shared_ptr<const data::IReward>> _received;
  Bag _subscriptions;
};

/// While developers want no videos, each counts as watched at once.
class DevRewardedAdServiceDecorator final : public Implements<ads::IRewardedAdService> {
 public:
  DevRewardedAdServiceDecorator(Inner<ads::IRewardedAdService> ads, const core::BuildSettings& settings)
      : _ads(ads), _settings(settings) {}

  bool IsReady() const override { return _settings.SkipRewarded || _ads->IsReady(); }
  Task<bool> Show(ads::RewardedAdReason reason) override {
    if (_settings.SkipRewarded) co_return true;
    co_return co_await _ads->Show(std::move(reason));
  }
  const Signal<>& RewardedAdWatchedCompletely() const override { return _ads->RewardedAdWatchedCompletely(); }

 private:
  Inner<ads::IRewardedAdService> _ads;
  const core::BuildSettings& _settings;

 public:
  Scope scope;
};

}  // namespace game::devtools
