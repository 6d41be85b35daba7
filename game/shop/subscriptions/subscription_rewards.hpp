#pragma once
#include "engine/container/lifecycle.hpp"
#include "game/core/api/clocks.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::shop {

/// Gives subscribers their bonus, once a day: after the purchase, and when they come to the lobby.
class SubscriptionRewards final
    : public Implements<ISubscriptionRewardsReceiveTrigger, daily::IDailyRenewal, IInitializable> {
 public:
  SubscriptionRewards(const IUserSubscriptionProvider& subscriptions, const ISubscriptionBenefitsProvider& benefits,
                      player_data::IUserDataProvider<player_data::SubscriptionUserModel>& saved,
                      const IPurchaseService& purchases, const core::IServerTimeProvider& clock,
                      currencies::IRewardReceiver& receiver, currencies::IEffectsRewardsService& effects,
                      player_data::ISaveTriggerProvider& saving, ui::IQuietMoment& quiet)
      : _subscriptions(subscriptions),
        _benefits(benefits),
        _saved(saved),
        _purchases(purchases),
        _clock(clock),
        _receiver(receiver),
        _effects(effects),
        _saving(saving),
        _quiet(quiet) {}

  void Initialize() override;
  void OnNewDay() override;
  Task<> TryReceiveSubscriptionRewardsAndOpenWindow() override;

 private:
  /// What is due; nothing for most.
  data::Rewards Receive();
  Task<> Show(data::Rewards bonus, bool isCounted = false);
  /// A payment may arrive amid a level.
  Task<> ShowLater(data::Rewards bonus);

  const IUserSubscriptionProvider& _subscriptions;
  const ISubscriptionBenefitsProvider& _benefits;
  player_data::IUserDataProvider<player_data::SubscriptionUserModel>& _saved;
  const IPurchaseService& _purchases;
  const core::IServerTimeProvider& _clock;
  currencies::IRewardReceiver& _receiver;
  currencies::IEffectsRewardsService& _effects;
  player_data::ISaveTriggerProvider& _saving;
  ui::IQuietMoment& _quiet;
  Bag _events;

 public:
  Scope scope;
};

}  // namespace game::shop
