#pragma once
#include "game/currencies/api/reward_track.hpp"
#include "game/events/progress/events_facade.hpp"

namespace game::events {

/// What everybody gets, and what a pass adds.
enum class ListType { Silver, Platinum };
BOOST_DESCRIBE_ENUM(ListType, Silver, Platinum)

/// A gift on the way through an event.
struct EventRewardLists final : data::SheetData {
  static constexpr data::Sheet kSheet{"EventRewardLists", "[Events]EventRewardLists"};
  std::string EventID;
  events::ListType ListType = events::ListType::Silver;
  int Stage = 0;
  /// Counted from the event's beginning.
  int ItemsToFind = 0;
  /// Names the row of what is paid; and of what is paid in its place to who has had it the last time, if that isn't
  /// the same.
  std::string RewardID, RewardIDAgain;
  BOOST_DESCRIBE_CLASS(EventRewardLists, (data::SheetData),
                       (EventID, ListType, Stage, ItemsToFind, RewardID, RewardIDAgain), (), ())
};

struct EventRewardData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"EventRewardData", "[Events]RewardData"};
  BOOST_DESCRIBE_CLASS(EventRewardData, (data::RewardableSheetData), (), (), ())
};

/// The stages of events, which things found lead to. What a player was paid is told by the stage that is saved,
/// whatever the tables say now.
class EventStages final {
 public:
  EventStages(const data::ISheetDataProvider<EventRewardLists>& lists,
              const data::ISheetDataProvider<EventRewardData>& rewards, EventsFacade& events)
      : _lists(lists), _rewards(rewards), _events(events) {}

  const currencies::RewardTrack& GetTrack(const EventConfigData& event) const;
  /// Counts things found, and tells which stages they lead to, with what is to be paid for them.
  std::vector<currencies::RewardStage> Advance(const EventConfigData& event, int found);
  /// What a pass adds to the stages that were paid before.
  std::vector<currencies::RewardStage> GetPassRewards(const EventConfigData& event);

 private:
  currencies::RewardTrack Make(const EventConfigData& event) const;
  /// In an earlier run of the event.
  bool WasPaidBefore(const EventRewardLists& row, const EventConfigData& event) const;

  const data::ISheetDataProvider<EventRewardLists>& _lists;
  const data::ISheetDataProvider<EventRewardData>& _rewards;
  EventsFacade& _events;
  mutable std::map<std::string, currencies::RewardTrack> _tracks;
};

}  // namespace game::events
