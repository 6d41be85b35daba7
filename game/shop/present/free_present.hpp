#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/messages.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/data/api/rewards.hpp"
#include "game/data/api/sheets.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/subscriptions.hpp"

namespace game::shop {

/// What may be in the shop's present.
struct FreePresentBundleData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"FreePresentBundleData", "[Shop]FreeGift"};
  BOOST_DESCRIBE_CLASS(FreePresentBundleData, (RewardableSheetData), (), (), ())
};

/// The player has taken the present.
struct MessageFreePresentProductClaimed final
    : Implements<core::IMessageActionButton, lobby::IMessageAlertUpdate, daily::ITaskMessage> {
  explicit MessageFreePresentProductClaimed(std::string id) : ProductID(std::move(id)) {}
  std::string GetPlacement() const override { return "msg_free_present_product_claimed " + ProductID; }
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::FreePresentReceived};
  }
  std::string ProductID;
};

/// A present that waits in the shop: each day, and for subscribers some hours after the last one.
class FreePresent final : public Implements<daily::IDailyRenewal> {
 public:
  FreePresent(const data::ISheetDataProvider<FreePresentBundleData>& presents,
              player_data::IUserDataProvider<player_data::ShopUserModel>& saved,
              player_data::ISaveTriggerProvider& saving, const IUserSubscriptionProvider& subscriptions,
              const ISubscriptionBenefitsProvider& benefits, daily::IRewardsTimerService& days,
              const core::IServerTimeProvider& clock, MessageBroker& broker)
      : _presents(presents),
        _saved(saved),
        _saving(saving),
        _subscriptions(subscriptions),
        _benefits(benefits),
        _days(days),
        _clock(clock),
        _broker(broker) {}

  void OnNewDay() override { GetRecord().IsRewardReceived = false; }

  /// The player can take it now.
  bool IsThere() const;
  /// When the next one comes.
  DateTime GetNext() const;
  /// The same one until it is taken; null where the table has none.
  const FreePresentBundleData* Get() const;
  /// False if it was taken already.
  bool Claim(const std::string& id);

 private:
  shop::FreePresentRelativelyUserModel& GetRecord() const { return _saved.GetData().freePresentRelativelyProduct; }
  /// How soon subscribers get another one; nothing for everybody else.
  std::optional<TimeSpan> GetCycle() const;

  const data::ISheetDataProvider<FreePresentBundleData>& _presents;
  player_data::IUserDataProvider<player_data::ShopUserModel>& _saved;
  player_data::ISaveTriggerProvider& _saving;
  const IUserSubscriptionProvider& _subscriptions;
  const ISubscriptionBenefitsProvider& _benefits;
  daily::IRewardsTimerService& _days;
  const core::IServerTimeProvider& _clock;
  MessageBroker& _broker;
};

}  // namespace game::shop
