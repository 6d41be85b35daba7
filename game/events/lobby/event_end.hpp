#pragma once
#include "game/events/extension/event_extension.hpp"
#include "game/events/ranking/event_prizes.hpp"
#include "game/events/ranking/event_ranking.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {

/// What follows on an event's last day. It waits until the player comes.
class EventEnd final {
 public:
  EventEnd(MessageBroker& broker, const EventsFacade& events, EventRanking& ranking, const EventExtension& extension,
           const shop::IUserSubscriptionProvider& subscriptions, const EventPrizes& prizes,
           player_data::IUserDataProvider<EventUserModel>& data, player_data::ISaveTriggerProvider& saving,
           const core::IServerTimeProvider& clock, Lazy<currencies::IRewardReceiver> receiver,
           currencies::IValuableFlights& flights, ui::IWindowsService& windows)
      : _broker(broker),
        _events(events),
        _ranking(ranking),
        _extension(extension),
        _subscriptions(subscriptions),
        _prizes(prizes),
        _data(data),
        _saving(saving),
        _clock(clock),
        _receiver(receiver),
        _flights(flights),
        _windows(windows) {}

  /// Those that are over, for a player who has found something there.
  std::vector<const EventConfigData*> GetDue() const;
  /// Records the place, and pays for it the first time.
  UIWindowEventFinish::Payload Finish(const EventConfigData& event);
  /// The same, before the player's eyes. Then they may have more of it.
  Task<> Show(const EventConfigData& event);
  /// More days. Who subscribes has them at once.
  Task<> OfferExtension(const EventConfigData& event);

 private:
  MessageBroker& _broker;
  const EventsFacade& _events;
  EventRanking& _ranking;
  const EventExtension& _extension;
  const shop::IUserSubscriptionProvider& _subscriptions;
  const EventPrizes& _prizes;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  Lazy<currencies::IRewardReceiver> _receiver;
  currencies::IValuableFlights& _flights;
  ui::IWindowsService& _windows;

 public:
  Scope scope;
};

}  // namespace game::events
