#pragma once
#include <map>

#include "engine/container/implements.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/events/progress/event_user_model.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::events {

/// The cells of the bar that multiplies points, by their numbers, which begin with 0.
using Ladder = std::map<int, const PointsMultiplierConfig*>;

/// Which live events run, what they cost, and where the player is in each of them.
class EventsFacade final : public Implements<ICurrentEventLaunchAvailability, IEventTicketsProvider> {
 public:
  EventsFacade(const data::ISheetDataProvider<EventConfigData>& events,
               const data::ISheetDataProvider<EventTicketsSheetData>& tickets,
               const data::ISheetDataProvider<EventLevelConfigSheetData>& levels,
               const data::ISheetDataProvider<EventVariablesData>& variables,
               const data::ISheetDataProvider<PointsMultiplierConfig>& ladders,
               player_data::IUserDataProvider<EventUserModel>& data, player_data::ISaveTriggerProvider& saving,
               const core::IServerTimeProvider& clock, const core::BuildSettings& settings,
               Lazy<tutorials::IFeatureUnlockProvider> features)
      : _events(events),
        _tickets(tickets),
        _levels(levels),
        _variables(variables),
        _ladders(ladders),
        _data(data),
        _saving(saving),
        _clock(clock),
        _settings(settings),
        _features(features) {}

  // ---- events

  const OrderedMap<std::string, EventConfigData>& GetEvents() const { return _events.GetSheetData(); }
  const EventConfigData* TryGetEvent(std::string_view id) const;
  /// All of one that comes back, the first one first.
  std::vector<const EventConfigData*> GetRuns(std::string_view name) const;
  /// The run that the player was in last, or else the first. Levels and purchases name an event only, and mean this
  /// one. A run that has yet to begin was only seen by a wrong clock.
  const EventConfigData* TryGetPlayed(std::string_view name) const;
  /// Those that run now, by the trusted clock. While it is not in step, none does.
  std::vector<const EventConfigData*> GetActiveEvents() const;
  /// Its days are over; or the player has seen its end, whatever the dates say now.
  bool IsOver(const EventConfigData& event) const;
  std::optional<std::string> CanLaunch() const override;
  /// How often its levels have begun anew by then, from 1.
  int GetEpisodeOccurrence(const EventConfigData& event, DateTime date) const;

  // ---- tickets

  TicketsType GetTickets(const EventConfigData& event) const;
  data::RewardTickets GetPrice(const EventConfigData& event) const;
  std::optional<TicketsType> Resolve(TicketsType type) const override;
  const EventTicketsSheetData* TryGetTicketByType(TicketsType type) const override;

  // ---- the player

  bool IsPassBought(const EventConfigData& event) const;
  /// Made when it is first asked for, by who plays the event. Change it in place.
  EventProgressModel& GetProgress(const EventConfigData& event);
  /// Nothing for an event that the player never came to.
  EventProgressModel ReadProgress(const EventConfigData& event) const;
  /// From 1. The next one comes with the next day on which somebody asks, and after the last one the first.
  int GetActiveEventEpisode(const EventConfigData& event);
  /// The level that comes next today.
  const EventLevelConfigSheetData& GetLevel(const EventConfigData& event);
  /// The time that the table gives all of its levels, in the row for the second one of a day.
  int GetTimer(const EventConfigData& event) const { return FindLevel(event, 1).MaxLevelTime; }
  void CountFinishedEpisode(const EventConfigData& event);

  Ladder GetLadder(const EventConfigData& event) const;
  /// The events' common numbers. There are some where there are events.
  const EventVariablesData& GetVariables() const { return _variables.GetSheetData().begin()->second; }

 private:
  /// The day's first levels come first.
  std::vector<const EventLevelConfigSheetData*> GetLevels(const EventConfigData& event) const;
  /// The one for so many that were won, or else the last.
  const EventLevelConfigSheetData& FindLevel(const EventConfigData& event, int finished) const;

  const data::ISheetDataProvider<EventConfigData>& _events;
  const data::ISheetDataProvider<EventTicketsSheetData>& _tickets;
  const data::ISheetDataProvider<EventLevelConfigSheetData>& _levels;
  const data::ISheetDataProvider<EventVariablesData>& _variables;
  const data::ISheetDataProvider<PointsMultiplierConfig>& _ladders;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  const core::BuildSettings& _settings;
  Lazy<tutorials::IFeatureUnlockProvider> _features;
};

}  // namespace game::events
