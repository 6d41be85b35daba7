#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/level/api/messages.hpp"

namespace game::events {

/// Gives free tickets each day, and says how many more lie in levels.
class EventTickets final : public Extends<MessageReceiver<core::IMessagePlacement, level::MessageValuableCollected>,
                                          daily::IDailyRenewal, currencies::IFieldValuablesLimit> {
 public:
  EventTickets(MessageBroker& broker, EventsFacade& events, player_data::IUserDataProvider<EventUserModel>& data,
               player_data::ISaveTriggerProvider& saving, const core::IServerTimeProvider& clock,
               const core::BuildSettings& settings, const tutorials::IFeatureUnlockProvider& features,
               currencies::IUserDataValuableStorageAdapter& valuables, Lazy<currencies::IRewardReceiver> receiver)
      : Extends(broker),
        _broker(broker),
        _events(events),
        _data(data),
        _saving(saving),
        _clock(clock),
        _settings(settings),
        _features(features),
        _valuables(valuables),
        _receiver(receiver) {}

  void OnNewDay() override;
  std::optional<int> TryGetMaxCount(const currencies::Valuable& type,
                                    const level::EpisodeSettings& episode) const override;

 private:
  void OnReceive(const core::IMessagePlacement& message) override;
  void OnReceive(const level::MessageValuableCollected& message) override;

  /// Once a day. An event may also begin in the middle of it.
  void TryGive();
  void Give(TicketsType type, int count);
  /// Of the tickets that were found today.
  int CountFound() const;

  MessageBroker& _broker;
  EventsFacade& _events;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  const core::BuildSettings& _settings;
  const tutorials::IFeatureUnlockProvider& _features;
  currencies::IUserDataValuableStorageAdapter& _valuables;
  Lazy<currencies::IRewardReceiver> _receiver;
};

}  // namespace game::events
