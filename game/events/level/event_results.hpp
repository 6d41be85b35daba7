#pragma once
#include "engine/container/message_broker.hpp"
#include "game/analytics/api/live_events.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/events/boxes/challenge_boxes.hpp"
#include "game/events/ranking/event_ranking.hpp"
#include "game/events/stages/event_stages.hpp"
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
  /// So often each find counts.
  int Multiplier = 1;
};

/// What the player has of it. All of that is theirs already.
struct EventEpisodeReward {
  std::string EventID;
  int Found = 0, Points = 0, PassedTime = 0, Stars = 0;
  /// So often each find counts.
  int Multiplier = 1;
  /// Of the event, before the level.
  int TotalFound = 0;
  /// Those reached, with what was paid.
  std::vector<currencies::RewardStage> Stages;
  /// The list before and after it.
  std::vector<RankingRow> RankingBefore, Ranking;
  /// 0 for no box.
  int BoxTier = 0;
  data::Rewards BoxRewards;
  /// What counters leave out until the box is opened.
  std::shared_ptr<currencies::NewGifts> UnseenBox;
};

/// Turns a won level into what the player has of it.
class EventResults final {
 public:
  EventResults(EventsFacade& events, EventStages& stages, EventRanking& ranking, ChallengeBoxes& boxes,
               player_data::ISaveTriggerProvider& saving, Lazy<currencies::IRewardReceiver> receiver,
               currencies::IValuableFlights& flights, MessageBroker& broker, analytics::ILiveEventsTracker& tracker)
      : _events(events),
        _stages(stages),
        _ranking(ranking),
        _boxes(boxes),
        _saving(saving),
        _receiver(receiver),
        _flights(flights),
        _broker(broker),
        _tracker(tracker) {}

  EventEpisodeReward Record(const EventEpisodeStats& stats);

 private:
  int CountStages(const EventConfigData& event) const;
  void ReportStage(const EventConfigData& event, const EventEpisodeStats& stats,
                   const std::vector<currencies::RewardStage>& reached);

  EventsFacade& _events;
  EventStages& _stages;
  EventRanking& _ranking;
  ChallengeBoxes& _boxes;
  player_data::ISaveTriggerProvider& _saving;
  Lazy<currencies::IRewardReceiver> _receiver;
  currencies::IValuableFlights& _flights;
  MessageBroker& _broker;
  analytics::ILiveEventsTracker& _tracker;
};

}  // namespace game::events
