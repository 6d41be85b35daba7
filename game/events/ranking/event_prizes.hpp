#pragma once
#include "game/events/progress/events_facade.hpp"
#include "game/events/ranking/ranking_tables.hpp"

namespace game::events {

/// What the places in an event's list bring at its end. Those of former runs stay to be seen.
class EventPrizes final {
 public:
  EventPrizes(const data::ISheetDataProvider<EventRankingBadgeData>& prizes,
              player_data::IUserDataProvider<EventUserModel>& data)
      : _prizes(prizes), _data(data) {}

  /// Null for a place that brings nothing.
  const EventRankingBadgeData* TryGet(std::string_view eventName, int place) const;

  struct Medal {
    /// A picture.
    std::string Name;
    /// With which it was won.
    int Score = 0;
  };
  /// The last one first.
  std::vector<Medal> GetMedals(std::string_view eventName) const;

 private:
  const data::ISheetDataProvider<EventRankingBadgeData>& _prizes;
  player_data::IUserDataProvider<EventUserModel>& _data;
};

}  // namespace game::events
