#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/clocks.hpp"
#include "game/events/lobby/event_end.hpp"
#include "game/level/api/messages.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::events {

/// The player looks at the events.
struct MessageEventsTabOpen final : Implements<lobby::IMessageAlertUpdate> {};
/// One has ended while the player was elsewhere in the lobby.
struct MessageEventOver final : Implements<lobby::IMessageAlertUpdate> {};

/// The place of live events in the lobby. It is marked when one has ended; and while there are tickets, until the
/// player has looked, and again after the next level.
class EventsTab final
    : public Extends<MessageReceiver<level::IMessageEpisodeStarted, MessageEventsTabOpen>, lobby::ILobbyTab> {
 public:
  using Tickets = player_data::IUserDataProvider<player_data::ValuableStorage<TicketsType>>;

  EventsTab(MessageBroker& broker, const EventsFacade& events, const EventEnd& end, Tickets& tickets,
            const core::IServerTimeProvider& clock, const tutorials::IFeatureUnlockProvider& features,
            const tutorials::IUnlockConditionTexts& conditions, ui::IErrorWindowOpenerService& errors,
            ui::IWaitingScreenService& waiting)
      : Extends(broker),
        _events(events),
        _end(end),
        _tickets(tickets),
        _clock(clock),
        _features(features),
        _conditions(conditions),
        _errors(errors),
        _waiting(waiting) {}

  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Events; }
  std::string_view GetTitle() const override { return "events_tab"; }
  std::string_view GetScreen() const override { return "EventsScreen"; }
  std::string_view GetIcon() const override { return "ui/party-icon"; }
  std::string GetLock() const override;
  bool IsMarked() const override;
  /// Events go by the trusted clock.
  Task<bool> Prepare(Token token) override;

 private:
  void OnReceive(const level::IMessageEpisodeStarted&) override { _hasLooked = false; }
  void OnReceive(const MessageEventsTabOpen&) override { _hasLooked = true; }

  const EventsFacade& _events;
  const EventEnd& _end;
  Tickets& _tickets;
  const core::IServerTimeProvider& _clock;
  const tutorials::IFeatureUnlockProvider& _features;
  const tutorials::IUnlockConditionTexts& _conditions;
  ui::IErrorWindowOpenerService& _errors;
  ui::IWaitingScreenService& _waiting;
  bool _hasLooked = false;

 public:
  Scope scope;
};

}  // namespace game::events
