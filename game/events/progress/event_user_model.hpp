#pragma once
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/events/config/event_config.hpp"

// What is saved of live events. Dates are texts without a time zone: days are the player's own, wherever that is.
namespace game::events {

/// Not set where there is none.
inline DateTime ReadDate(const std::string& text) { return DateTime::Parse(text).value_or(DateTime()); }

struct EventTicketsUserModel {
  /// The day of which `EpisodeTicketsCollected` tells.
  DateTime EpisodeCounterReset;
  int EpisodeTicketsCollected = 0;
  /// The free ones of this day.
  bool IsEventTicketReceived = false;
  /// The price of a level that was paid for and has yet to start.
  std::optional<data::RewardTickets> LevelPrice;
  BOOST_DESCRIBE_CLASS(EventTicketsUserModel, (),
                       (EpisodeCounterReset, EpisodeTicketsCollected, IsEventTicketReceived, LevelPrice), (), ())
};

/// How far the player has come in an event.
struct EventProgressModel {
  std::string EventID;
  int TotalFoundItemCount = 0, CurrentStage = 0;
  /// The end of the day to which the episode belongs; empty before the first one.
  std::string _episodeExpireAt;
  /// From 1.
  int episodeIndex = 0;
  int _completedEpisodesToday = 0;
  BOOST_DESCRIBE_CLASS(EventProgressModel, (),
                       (EventID, TotalFoundItemCount, CurrentStage, _episodeExpireAt, episodeIndex,
                        _completedEpisodesToday),
                       (), ())
};

struct EventUserProgressModel {
  std::vector<EventProgressModel> ProgressUserData;
  BOOST_DESCRIBE_CLASS(EventUserProgressModel, (), (ProgressUserData), (), ())
};

struct EventPassRewardModel {
  /// The events whose pass the player owns.
  std::vector<std::string> EventIDs;
  /// The names of those that were unknown when their pass arrived.
  std::vector<std::string> WaitingEvents;
  BOOST_DESCRIBE_CLASS(EventPassRewardModel, (), (EventIDs, WaitingEvents), (), ())
};

/// A name as it is saved.
struct SavedName {
  struct Text {
    std::string Value;
    bool HasValue = true;
    BOOST_DESCRIBE_CLASS(Text, (), (Value, HasValue), (), ())
  };
  Text Content;
  BOOST_DESCRIBE_CLASS(SavedName, (), (Content), (), ())
};

struct EventRankingUserModel {
  /// What the player is called in all events.
  SavedName Name;
  OrderedMap<std::string, int> EventPoints;
  BOOST_DESCRIBE_CLASS(EventRankingUserModel, (), (Name, EventPoints), (), ())
};

/// How an event ended for the player.
struct CompletedEventModel {
  std::string EventID, EventName;
  int Score = 0, Place = 0;
  DateTime FinishDate;
  BOOST_DESCRIBE_CLASS(CompletedEventModel, (), (EventID, EventName, Score, Place, FinishDate), (), ())
};

struct EventsHistoryUserModel {
  OrderedMap<std::string, CompletedEventModel> CompletedEvents;
  BOOST_DESCRIBE_CLASS(EventsHistoryUserModel, (), (CompletedEvents), (), ())
};

/// A box of the day. What it holds stays the same when the table changes.
struct ChallengeBoxStatus {
  /// Empty until it is opened.
  std::string _claimedAt;
  std::string EventId;
  EventChallengeBoxData ChallengeBox;

  bool IsClaimed() const { return ReadDate(_claimedAt).IsSet(); }
  BOOST_DESCRIBE_CLASS(ChallengeBoxStatus, (), (_claimedAt, EventId, ChallengeBox), (), ())
};

/// Those of an event, one for each tier.
struct EventChallengeBoxStatus {
  std::string _expiredAt;
  std::string EventId;
  std::vector<ChallengeBoxStatus> ChallengeBoxStatuses;
  BOOST_DESCRIBE_CLASS(EventChallengeBoxStatus, (), (_expiredAt, EventId, ChallengeBoxStatuses), (), ())
};

struct EventChallengeUserModel {
  std::vector<EventChallengeBoxStatus> ChallengeBoxStatuses;
  BOOST_DESCRIBE_CLASS(EventChallengeUserModel, (), (ChallengeBoxStatuses), (), ())
};

/// More days of an event.
struct EventExtensionUserData {
  std::string EventID;
  bool ExtensionIsBought = false;
  /// Not set until the time was certain.
  DateTime BoughtDate;
  BOOST_DESCRIBE_CLASS(EventExtensionUserData, (), (EventID, ExtensionIsBought, BoughtDate), (), ())
};

struct EventExtensionUserModel {
  std::vector<EventExtensionUserData> ExtensionUserData;
  BOOST_DESCRIBE_CLASS(EventExtensionUserModel, (), (ExtensionUserData), (), ())
};

/// Which offer of an event the player was made last, and until when.
struct EventLimitedAccessData {
  std::string _activeProductId, _activeProductEndAccessDate, EventID;
  BOOST_DESCRIBE_CLASS(EventLimitedAccessData, (), (_activeProductId, _activeProductEndAccessDate, EventID), (), ())
};

struct EventLimitedAccessDataCollection {
  std::vector<EventLimitedAccessData> LimitedProductAccessData;
  BOOST_DESCRIBE_CLASS(EventLimitedAccessDataCollection, (), (LimitedProductAccessData), (), ())
};

struct EventShopUserModel {
  EventLimitedAccessDataCollection EventsLimitedProductAccessData;
  BOOST_DESCRIBE_CLASS(EventShopUserModel, (), (EventsLimitedProductAccessData), (), ())
};

struct EventUserModel {
  EventTicketsUserModel Tickets;
  EventPassRewardModel Rewards;
  EventRankingUserModel Ranking;
  EventChallengeUserModel Challenge;
  EventExtensionUserModel Extension;
  EventUserProgressModel UserProgress;
  EventShopUserModel Shop;
  EventsHistoryUserModel EventsHistory;
  BOOST_DESCRIBE_CLASS(EventUserModel, (),
                       (Tickets, Rewards, Ranking, Challenge, Extension, UserProgress, Shop, EventsHistory), (), ())
};

}  // namespace game::events
