#pragma once
#include "game/events/level/event_results.hpp"

// The windows of live events.
namespace game::events {

/// What a level has brought: gifts, a place, a box.
struct UIWindowEventEpisodeReward {
  static constexpr std::string_view kName = "UIWindowEventEpisodeReward";
  using Payload = EventEpisodeReward;
};

/// The list of an event, by its id.
struct UIWindowEventsRanking {
  static constexpr std::string_view kName = "UIWindowEventsRanking";
  using Payload = std::string;
};

/// All stages of an event.
struct UIWindowEventReward {
  static constexpr std::string_view kName = "UIWindowEventReward";
  using Payload = currencies::ShownTrack;
};

/// Stages that a pass has paid afterwards.
struct UIWindowEventPassReward {
  static constexpr std::string_view kName = "UIWindowEventPassReward";
  using Payload = currencies::RevealedStages;
};

/// An event is over.
struct UIWindowEventFinish {
  static constexpr std::string_view kName = "UIWindowEventFinish";
  struct Payload {
    std::string EventID;
    int Place = 0, Score = 0;
    /// What the player was paid for the place.
    data::Rewards Rewards;
    /// A picture; empty for none.
    std::string Medal;
    /// What counters leave out until the player sees the rewards.
    std::shared_ptr<currencies::NewGifts> Unseen;
  };
};

/// What can be explained.
enum class EventTips { Gifts, Ranking, Boxes };
BOOST_DESCRIBE_ENUM(EventTips, Gifts, Ranking, Boxes)
struct UIWindowEventTips {
  static constexpr std::string_view kName = "UIWindowEventTips";
  using Payload = EventTips;
};

/// An event ends soon.
struct UIWindowEventAlmostOver {
  static constexpr std::string_view kName = "UIWindowEventAlmostOver";
  struct Payload {
    std::string EventID;
    int RestDays = 0;
    /// How far the player is, and how far one can get.
    std::pair<int, int> RankingStats, RewardStats;
  };
};

/// More days of an event that is over, by its id.
struct UIWindowEventExtension {
  static constexpr std::string_view kName = "UIWindowEventExtension";
  using Payload = std::string;
};

}  // namespace game::events
