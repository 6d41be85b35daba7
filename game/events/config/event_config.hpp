#pragma once
#include "engine/container/parameters.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/rewards.hpp"
#include "game/events/api/event_level_config.hpp"
#include "game/events/api/events.hpp"

// The tables of live events.
namespace game::events {

/// One run of an event. What it consists of, such as levels, pictures, tickets and gifts, is found by its `Name`, and
/// what the player has of it is saved by its `ID`.
struct EventConfigData final : Extends<data::SeasonConfigBase, IEventSeasonConfig> {
  static constexpr data::Sheet kSheet{"EventConfigData", "[Events]Config"};
  std::string Name;
  /// Kept with its ranking.
  float PointsDifference = 0;
  /// In its ranking, the player included.
  int PlayersAmount = 0;
  std::string ConfigGroupID;
  /// "dd.MM.yyyy": it ends as that day begins.
  std::string startDate, finishDate;
  /// It comes back so many days after it has begun; never for 0.
  int repeatDays = 0;
  bool showStartDate = false;
  /// The first one is the price of a level.
  std::vector<data::RewardTickets> Tickets;
  level::GameModeType GameMode = level::GameModeType::Event;

  /// Made of the dates.
  EventTerm Term;

  const std::string& GetContentID() const override { return Name; }
  const std::string& GetName() const override { return Name; }
  const EventTerm& GetTerm() const override { return Term; }
  level::GameModeType GetGameMode() const override { return GameMode; }
  /// The picture of where somebody is cheered there.
  std::string GetPodium() const { return events::GetPodium(Name); }

  BOOST_DESCRIBE_CLASS(EventConfigData, (data::SeasonConfigBase),
                       (Name, PointsDifference, PlayersAmount, ConfigGroupID, startDate, finishDate, repeatDays,
                        showStartDate, Tickets, GameMode),
                       (), ())
};

/// What all events have in common. Only the first row counts.
struct EventVariablesData final : data::SheetData {
  static constexpr data::Sheet kSheet{"EventVariablesData", "EventVariables"};
  /// For nothing, each day: for who has none, and for the owner of the event's pass.
  int DailyTickets = 0, TicketPass = 0;
  /// So many can be found in levels each day.
  int EpisodeTickets = 0;
  /// Of each kind, the most that lie in one level.
  std::vector<data::RewardTickets> EpisodeMaxTicketsSpawn;
  /// A level that takes longer loses its first, second and third star.
  int ChallengeTime3 = 0, ChallengeTime2 = 0, ChallengeTime1 = 0;
  int PointsPerItem = 0;

  BOOST_DESCRIBE_CLASS(EventVariablesData, (data::SheetData),
                       (DailyTickets, TicketPass, EpisodeTickets, EpisodeMaxTicketsSpawn, ChallengeTime3,
                        ChallengeTime2, ChallengeTime1, PointsPerItem),
                       (), ())
};

/// What a level holds when so many have been won that day, or more than any row says.
struct EventLevelConfigSheetData final : Implements<IEventLevelConfigSheetData> {
  static constexpr data::Sheet kSheet{"EventLevelConfigSheetData", "EventLevelConfig"};
  std::string EventID;
  int Finished = 0;
  /// Nothing ends with it: the clock of these levels counts up.
  int MaxLevelTime = 0;
  int ItemsAmount = 0, InteractiveAmount = 0;

  int GetItemsAmount() const override { return ItemsAmount; }
  int GetInteractiveAmount() const override { return InteractiveAmount; }
  BOOST_DESCRIBE_CLASS(EventLevelConfigSheetData, (), (EventID, Finished, MaxLevelTime, ItemsAmount, InteractiveAmount),
                       (), ())
};

/// A cell of the bar that multiplies points.
struct PointsMultiplierConfig final : data::SheetData {
  static constexpr data::Sheet kSheet{"PointsMultiplierConfig", "PointsMultiplierConfig"};
  /// Owners of a pass have a ladder of their own.
  bool Pass = false;
  /// From 0, where the empty bar stands.
  int num = 0;
  float DecreasePerSecond = 0, Multiplier = 1;
  /// Of the points, and a word that is said once; empty or "null" for none.
  std::string ColorPoints, LocalizationKey;
  BOOST_DESCRIBE_CLASS(PointsMultiplierConfig, (data::SheetData),
                       (Pass, num, DecreasePerSecond, Multiplier, ColorPoints, LocalizationKey), (), ())
};

/// What a box may hold.
struct EventChallengeBoxData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"EventChallengeBoxData", "[Events]ChallengeRewards"};
  std::string EventId;
  /// The stars that open it, from 1 to 3.
  int Tier = 0;
  BOOST_DESCRIBE_CLASS(EventChallengeBoxData, (data::RewardableSheetData), (EventId, Tier), (), ())
};

/// Other dates and prices. Of an event that comes back, the dates are those of the first run, and all others are
/// counted from there: a first run that is moved to next year stays closed to all who have seen its end.
struct EventConfigRemoteModel {
  static constexpr std::string_view kKey = "event_config";
  struct EventConfigDTO {
    std::string ID, StartDate;
    bool ShowStartDate = false;
    std::string FinishDate;
    std::vector<data::RewardTickets> Tickets;
    /// So long before its start.
    bool ShowUpcomingDate = false;
    float UpcomingSeconds = 0;
    BOOST_DESCRIBE_CLASS(EventConfigDTO, (),
                         (ID, StartDate, ShowStartDate, FinishDate, Tickets, ShowUpcomingDate, UpcomingSeconds), (), ())
  };
  std::string Version = "0.0.1";
  std::vector<EventConfigDTO> Events;
  BOOST_DESCRIBE_CLASS(EventConfigRemoteModel, (), (Version, Events), (), ())
};

/// Hands out the events as remote values want them: of one that comes back, each run is an event of its own. One that
/// can't be played is left out, with one line in the log.
class EventConfigSheetDataProviderDecorator final : public Implements<data::ISheetDataProvider<EventConfigData>> {
 public:
  template <class Row>
  using Table = data::ISheetDataProvider<Row>;

  EventConfigSheetDataProviderDecorator(Inner<Table<EventConfigData>> inner,
                                        data::IRemoteModelProvider<EventConfigRemoteModel>& remote,
                                        Table<EventTicketsSheetData>& tickets, Table<EventLevelConfigSheetData>& levels,
                                        Table<EventVariablesData>& variables)
      : _inner(inner), _remote(remote), _tickets(tickets), _levels(levels), _variables(variables) {}

  const OrderedMap<std::string, EventConfigData>& GetSheetData() const override;

 private:
  /// With what they were made of. Whoever still has rows of the older ones keeps them.
  struct Version {
    const void *rows, *remote;
    OrderedMap<std::string, EventConfigData> events;
  };

  OrderedMap<std::string, EventConfigData> Make() const;
  /// Empty if nothing does.
  std::string_view FindWhatIsMissing(const EventConfigData& event) const;

  Inner<Table<EventConfigData>> _inner;
  data::IRemoteModelProvider<EventConfigRemoteModel>& _remote;
  Table<EventTicketsSheetData>& _tickets;
  Table<EventLevelConfigSheetData>& _levels;
  Table<EventVariablesData>& _variables;
  mutable std::vector<std::unique_ptr<Version>> _versions;
};

}  // namespace game::events
