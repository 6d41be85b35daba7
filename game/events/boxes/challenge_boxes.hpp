#pragma once
#include "game/events/progress/events_facade.hpp"

namespace game::events {

/// Three boxes a day. The more stars a level has left, the better the one that it opens; the best needs a pass.
class ChallengeBoxes final {
 public:
  static constexpr int kTiers = 3;

  ChallengeBoxes(const data::ISheetDataProvider<EventChallengeBoxData>& table, const EventsFacade& events,
                 player_data::IUserDataProvider<EventUserModel>& data, player_data::ISaveTriggerProvider& saving,
                 const core::IServerTimeProvider& clock)
      : _table(table), _events(events), _data(data), _saving(saving), _clock(clock) {}

  /// Today's, from the first tier to the last.
  const std::vector<ChallengeBoxStatus>& GetBoxes(const EventConfigData& event) { return Find(event); }
  /// The best one that is still closed, of those that so many stars open. Null if there is none.
  const EventChallengeBoxData* TryClaim(const EventConfigData& event, int stars);

 private:
  /// New ones are drawn when there are none of today.
  std::vector<ChallengeBoxStatus>& Find(const EventConfigData& event);
  ChallengeBoxStatus Draw(const EventConfigData& event, int tier) const;

  const data::ISheetDataProvider<EventChallengeBoxData>& _table;
  const EventsFacade& _events;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
};

}  // namespace game::events
