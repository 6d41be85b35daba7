#include "game/player_data/migrations/event_migrations.hpp"

#include "engine/log/logger.hpp"
#include "game/player_data/migrations/saved_part.hpp"

namespace game::player_data {
namespace {

// What the migrations need to know of the record of the live events; the rest stays as it is.

struct SavedRanking {
  Json Name;
  int Points = 0;
  OrderedMap<std::string, int> EventPoints;
  BOOST_DESCRIBE_CLASS(SavedRanking, (), (Name, Points, EventPoints), (), ())
};

struct SavedCompletedEvent {
  std::string EventID, EventName;
  int Score = 0, Place = 0;
  DateTime FinishDate;
  BOOST_DESCRIBE_CLASS(SavedCompletedEvent, (), (EventID, EventName, Score, Place, FinishDate), (), ())
};

struct SavedEventsHistory {
  OrderedMap<std::string, SavedCompletedEvent> CompletedEvents;
  BOOST_DESCRIBE_CLASS(SavedEventsHistory, (), (CompletedEvents), (), ())
};

struct SavedExtensions {
  std::vector<Json> ExtensionUserData;
  BOOST_DESCRIBE_CLASS(SavedExtensions, (), (ExtensionUserData), (), ())
};

struct SavedEventsProgress {
  std::vector<Json> ProgressUserData;
  BOOST_DESCRIBE_CLASS(SavedEventsProgress, (), (ProgressUserData), (), ())
};

struct SavedEvents {
  Json Tickets, Rewards;
  SavedRanking Ranking;
  Json Challenge;
  SavedExtensions Extension;
  SavedEventsProgress UserProgress;
  Json Shop;
  SavedEventsHistory EventsHistory;
  BOOST_DESCRIBE_CLASS(SavedEvents, (),
                       (Tickets, Rewards, Ranking, Challenge, Extension, UserProgress, Shop, EventsHistory), (), ())
};

struct Events : SavedPart<SavedEvents> {
  explicit Events(SavedProgress& progress) : SavedPart(progress, "EventUserData") {}
};

/// The opponents of an event, as they lie in its file.
struct SavedOpponents {
  struct Points {
    int Value = 0;
    BOOST_DESCRIBE_CLASS(Points, (), (Value), (), ())
  };
  struct Player {
    Points points;
    BOOST_DESCRIBE_CLASS(Player, (), (points), (), ())
  };
  std::vector<Player> Players;
  BOOST_DESCRIBE_CLASS(SavedOpponents, (), (Players), (), ())
};

std::string GetEventId(const Json& record) {
  const auto* object = record.if_object();
  const auto* id = object ? object->if_contains("EventID") : nullptr;
  return id && id->is_string() ? std::string(id->get_string()) : "";
}

const events::IEventSeasonConfig* FindEvent(const data::ISeasonConfigsProvider& seasons, std::string_view id) {
  for (auto* season : seasons.GetSeasonConfigs(level::GameModeType::Event))
    if (season->GetID() == id) return dynamic_cast<const events::IEventSeasonConfig*>(season);
  return nullptr;
}

}  // namespace

void CompletedEventMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  Events events(progress);
  if (!events.isThere) return;
  auto& history = events.data.EventsHistory.CompletedEvents;
  for (const std::string id : {"Christmas", "Valentine"}) {
    const auto* event = FindEvent(_seasons, id);
    if (!event || history.contains(id)) continue;
    SavedCompletedEvent completed{id, event->GetName(), 0, 50, event->GetTerm().EndDate};
    const std::string file = ".event_" + id + ".json";
    if (const auto text = id == "Valentine" ? _folder.Read(file) : std::nullopt) {
      const auto& points = events.data.Ranking.EventPoints;
      const auto found = points.find(id);
      completed.Score = found == points.end() ? 0 : found->second;
      completed.Place = 1 + int(std::ranges::count_if(FromJson<SavedOpponents>(*text).Players, [&](auto& player) {
                          return player.points.Value > completed.Score;
                        }));
      completed.FinishDate = _folder.GetLastChange(file);
    }
    history[id] = completed;
  }
  events.Save();
}

void EventExtensionMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  Events events(progress);
  const auto isOfNoEvent = [](const Json& extension) { return GetEventId(extension).empty(); };
  if (std::erase_if(events.data.Extension.ExtensionUserData, isOfNoEvent)) events.Save();
}

void EventRankingPointsMigration::Migrate(SavedProgress& progress, ProgressSourceType) {
  Events events(progress);
  const int points = std::exchange(events.data.Ranking.Points, 0);
  if (!points) return;
  const auto& history = events.data.EventsHistory.CompletedEvents;
  const auto patrick = history.find("Patrick");
  const int counted = patrick == history.end() ? 0 : patrick->second.Score;
  events.data.Ranking.EventPoints["Easter"] += std::max(points - counted, 0);
  events.Save();
}

void EventPremiumSeasonsMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  // Without a table nothing would be left.
  if (_seasons.GetSeasonConfigs(level::GameModeType::Event).empty()) return;
  Events events(progress);
  if (!events.isThere) return;
  const auto removed =
      SetUnknownAside(progress, "EventUserData (unknown events)", events.data.UserProgress.ProgressUserData, GetEventId,
                      [&](const std::string& id) { return FindEvent(_seasons, id); });
  if (!removed.empty()) Log(LogLevel::Error, fmt::format("Removed wrong progress data {}", removed.size()));
  events.Save();
}

}  // namespace game::player_data
