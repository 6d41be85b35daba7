#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/clocks.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::currencies {

/// A purchase was paid with a video.
struct MessageRewardedPurchase final : Implements<daily::ITaskMessage> {
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::RewardForAdReceived};
  }
};

/// What a purchase would be paid with now.
struct PurchasePrice {
  /// `None` if it can't be bought at all.
  PurchaseRequestResult Means = PurchaseRequestResult::None;
  /// Null for videos and what is free.
  std::shared_ptr<const data::AReward> Payment;
};

/// Decides what a purchase is paid with, and makes it.
class Till final {
 public:
  Till(IRewardExchanger& exchanger, IRewardReceiver& receiver, const ads::IAdsAccessModelProvider& access,
       ads::IRewardedAdService& videos, const core::IServerTimeProvider& clock,
       Lazy<ui::IErrorWindowOpenerService> errors, MessageBroker& broker)
      : _exchanger(exchanger),
        _receiver(receiver),
        _access(access),
        _videos(videos),
        _clock(clock),
        _errors(errors),
        _broker(broker) {}

  PurchasePrice GetPrice(const PurchasePayment& payment) const;
  bool CanPay(const PurchasePrice& price) const;
  /// Whether ads are switched off where it would be paid with one.
  bool IsDisabled(const PurchasePayment& payment) const;

  /// Goes on when the button has gone: the player has what a video was watched for. Returns `None` as means if nothing
  /// was paid.
  Task<PurchasePrice> Buy(PurchaseModel model);

 private:
  PurchasePrice GetPriceOfVideo(ads::RewardedAdContext context) const;
  /// Warns the player where there is none.
  bool HasNetwork(const PurchaseModel& model, const PurchasePrice& price) const;
  Task<bool> Watch(PurchaseModel model);
  bool Exchange(const PurchaseModel& model, const PurchasePrice& price);

  IRewardExchanger& _exchanger;
  IRewardReceiver& _receiver;
  const ads::IAdsAccessModelProvider& _access;
  ads::IRewardedAdService& _videos;
  const core::IServerTimeProvider& _clock;
  Lazy<ui::IErrorWindowOpenerService> _errors;
  MessageBroker& _broker;

 public:
  Scope scope;
};

}  // namespace game::currencies
