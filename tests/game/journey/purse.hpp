#pragma once
#include "game/currencies/api/reward_runtime.hpp"

namespace game::journey {

/// Notes what is paid.
struct Purse final : Implements<currencies::IRewardReceiver> {
  void Receive(std::shared_ptr<const data::IReward> reward) override { got += reward->ToString() + "\n"; }
  void Receive(const data::Rewards& rewards) override {
    for (auto& reward : rewards) Receive(reward);
  }
  const Signal<std::shared_ptr<const data::IReward>>& OnReceive() const override { return received; }
  std::string got;
  Signal<std::shared_ptr<const data::IReward>> received;
};

}  // namespace game::journey
