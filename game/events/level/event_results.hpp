#pragma once
#include "engine/container/message_broker.hpp"
#include "game/analytics/api/events_tracker.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/events/boxes/challenge_boxes.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/platform/api/achievement_type.hpp"

namespace game::events {

/// The player has found things in an event's level.
struct EventItemsFoundMessage final : Implements<platform::IAchievementMessage> {
  platform::AchievementType GetAchievementType() const override { return platform::AchievementType::EventItemFound; }
};

/// How a level of an event went.
struct EventEpisodeStats {
  analytics::EventMission Mission;
  int PassedTime = 0, Stars = 0, Points = 0;
  level::Progress Items;
};

/// Turns a won level into what the player has of it.
class EventResults final {
 public:
  EventResults(EventsFacade& events, ChallengeBoxes& boxes, player_data::IUserDataProvider<EventUserModel>& data,
               player_data::ISaveTriggerProvider& saving, Lazy<currencies::IRewardReceiver> receiver,
               MessageBroker& broker, Optional<analytics::IEventsTracker> tracker)
      : _events(events),
        _boxes(boxes),
        _data(data),
        _saving(saving),
        _receiver(receiver),
        _broker(broker),
        _tracker(tracker) {}

  void Record(const EventEpisodeStats& stats);
  /// What was in the box that the last level has opened. Once.
  data::Rewards TakeNews() { return std::exchange(_news, {}); }

 private:
  EventsFacade& _events;
  ChallengeBoxes& _boxes;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  Lazy<currencies::IRewardReceiver> _receiver;
  MessageBroker& _broker;
  Optional<analytics::IEventsTracker> _tracker;
  data::Rewards _news;
};

}  // namespace game::events
