#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/files/preferences.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/events/extension/event_extension.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/messages.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::analytics {
struct ILiveEventsTracker;
}

namespace engine {
class World;
}

namespace game::events {

struct MessageEventEpisodeStarted final : Implements<level::IMessageEpisodeStarted> {
  explicit MessageEventEpisodeStarted(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  const level::EpisodeSettings& GetEpisodeSettings() const override { return EpisodeSettings; }

  level::EpisodeSettings EpisodeSettings;
};

/// Enters the level of the day. If it doesn't start, the player gets a ticket back, at the latest when the game is
/// started again.
class EventGameLauncher final : public MessageReceiver<core::IMessagePlacement> {
 public:
  EventGameLauncher(MessageBroker& broker, EventsFacade& events, const EventExtension& extension,
                    assets::IEventContentLoader& content, level::IGameModesFactory& modes, World& world,
                    core::IGameStateMachine& states, TouchLock& touches,
                    player_data::IUserDataProvider<EventUserModel>& data, player_data::ISaveTriggerProvider& saving,
                    Lazy<currencies::IRewardReceiver> receiver, ui::IWindowsService& windows,
                    Lazy<ui::IQuietMoment> quiet, Preferences& preferences, analytics::ILiveEventsTracker& tracker)
      : MessageReceiver(broker),
        _broker(broker),
        _events(events),
        _extension(extension),
        _content(content),
        _modes(modes),
        _world(world),
        _states(states),
        _touches(touches),
        _data(data),
        _saving(saving),
        _receiver(receiver),
        _windows(windows),
        _quiet(quiet),
        _preferences(preferences),
        _tracker(tracker) {}

  /// How much of it is on the device.
  assets::AssetLoadStatus::Status GetContentStatus(const EventConfigData& event) const;
  /// Goes on, whatever the player does meanwhile. With `handleErrors` they are told if it fails.
  void Download(const EventConfigData& event, bool handleErrors);
  /// Nothing else is missing once the content is there.
  bool HasLevels(const EventConfigData& event) const;
  /// It is paid for.
  void Launch(const std::string& eventId);

 private:
  /// The lobby opens: it should have been the level.
  void OnReceive(const core::IMessagePlacement& message) override;
  Task<> GiveBack(data::RewardTickets price);
  /// Kept with the progress until the level has started.
  void SetPrice(std::optional<data::RewardTickets> price);

  MessageBroker& _broker;
  EventsFacade& _events;
  const EventExtension& _extension;
  assets::IEventContentLoader& _content;
  level::IGameModesFactory& _modes;
  World& _world;
  core::IGameStateMachine& _states;
  TouchLock& _touches;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  Lazy<currencies::IRewardReceiver> _receiver;
  ui::IWindowsService& _windows;
  Lazy<ui::IQuietMoment> _quiet;
  Preferences& _preferences;
  analytics::ILiveEventsTracker& _tracker;

 public:
  Scope scope;
};

}  // namespace game::events
