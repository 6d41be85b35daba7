#include "game/events/progress/events_facade.hpp"

namespace game::events {

// ---- events

const EventConfigData* EventsFacade::TryGetEvent(std::string_view id) const {
  const auto found = GetEvents().find(id);
  return found == GetEvents().end() ? nullptr : &found->second;
}

std::vector<const EventConfigData*> EventsFacade::GetRuns(std::string_view name) const {
  std::vector<const EventConfigData*> runs;
  for (auto& [id, event] : GetEvents())
    if (event.Name == name) runs.push_back(&event);
  return runs;
}

const EventConfigData* EventsFacade::TryGetPlayed(std::string_view name) const {
  const auto getOrder = [this](const EventConfigData& event) {
    const bool hasBegun = event.Term.StartDate <= _clock.GetServerTime() || IsOver(event);
    return std::pair(hasBegun, event.Term.StartDate);
  };
  const EventConfigData* played = TryGetEvent(name);
  for (auto& progress : _data.GetData().UserProgress.ProgressUserData)
    if (const auto* event = TryGetEvent(progress.EventID);
        event && event->Name == name && (!played || getOrder(*played) < getOrder(*event)))
      played = event;
  return played;
}

std::vector<const EventConfigData*> EventsFacade::GetActiveEvents() const {
  std::vector<const EventConfigData*> active;
  if (!_clock.IsSynced().Get()) return active;
  const DateTime now = _clock.GetServerTime();
  for (auto& [id, event] : GetEvents())
    if (event.IsContentInGame() && event.Term.IsInTerm(now) && !IsOver(event)) active.push_back(&event);
  return active;
}

bool EventsFacade::IsOver(const EventConfigData& event) const {
  return event.Term.IsOver(_clock.GetServerTime()) || _data.GetData().EventsHistory.CompletedEvents.contains(event.ID);
}

std::optional<std::string> EventsFacade::CanLaunch() const {
  const auto active = GetActiveEvents();
  if (active.empty() || !_features->IsUnlocked(tutorials::FeatureType::Events)) return std::nullopt;
  return active.back()->ID;
}

int EventsFacade::GetEpisodeOccurrence(const EventConfigData& event, DateTime date) const {
  if (event.EpisodesCount <= 0) return 1;
  return ((date - event.Term.StartDate).Days() - 1) / event.EpisodesCount + 1;
}

// ---- tickets

TicketsType EventsFacade::GetTickets(const EventConfigData& event) const {
  for (auto& [id, tickets] : _tickets.GetSheetData())
    if (tickets.EventID == event.Name) return tickets.Type;
  throw std::out_of_range("there are no tickets for " + event.Name);
}

data::RewardTickets EventsFacade::GetPrice(const EventConfigData& event) const {
  return event.Tickets.empty() ? data::RewardTickets(GetTickets(event), 1) : event.Tickets.front();
}

std::optional<TicketsType> EventsFacade::Resolve(TicketsType type) const {
  if (type != TicketsType::CurrentActive) return type;
  const auto event = CanLaunch();
  return event ? std::optional(GetTickets(GetEvents().at(*event))) : std::nullopt;
}

const EventTicketsSheetData* EventsFacade::TryGetTicketByType(TicketsType type) const {
  const auto resolved = Resolve(type);
  for (auto& [id, tickets] : _tickets.GetSheetData())
    if (tickets.Type == resolved) return &tickets;
  return nullptr;
}

// ---- the player

bool EventsFacade::IsPassBought(const EventConfigData& event) const {
  return std::ranges::count(_data.GetData().Rewards.EventIDs, event.ID) > 0;
}

EventProgressModel& EventsFacade::GetProgress(const EventConfigData& event) {
  auto& all = _data.GetData().UserProgress.ProgressUserData;
  const auto found = std::ranges::find(all, event.ID, &EventProgressModel::EventID);
  return found == all.end() ? all.emplace_back(EventProgressModel{.EventID = event.ID}) : *found;
}

EventProgressModel EventsFacade::ReadProgress(const EventConfigData& event) const {
  const auto& all = _data.GetData().UserProgress.ProgressUserData;
  const auto found = std::ranges::find(all, event.ID, &EventProgressModel::EventID);
  return found == all.end() ? EventProgressModel() : *found;
}

int EventsFacade::GetActiveEventEpisode(const EventConfigData& event) {
  auto& progress = GetProgress(event);
  const DateTime now = _clock.GetServerTime(), end = ReadDate(progress._episodeExpireAt);
  const DateTime tomorrow = now.Date().AddDays(1);
  if (end.IsSet() && now <= end && !core::IsFromWrongClock(end, tomorrow)) return progress.episodeIndex;
  progress.episodeIndex = end.IsSet() && progress.episodeIndex < event.EpisodesCount ? progress.episodeIndex + 1 : 1;
  progress._episodeExpireAt = tomorrow.ToString();
  progress._completedEpisodesToday = 0;
  _saving.RequestSave();
  return progress.episodeIndex;
}

std::vector<const EventLevelConfigSheetData*> EventsFacade::GetLevels(const EventConfigData& event) const {
  std::vector<const EventLevelConfigSheetData*> levels;
  for (auto& [id, level] : _levels.GetSheetData())
    if (level.EventID == event.Name) levels.push_back(&level);
  return levels;
}

const EventLevelConfigSheetData& EventsFacade::GetLevel(const EventConfigData& event) {
  static const EventLevelConfigSheetData kAll = [] {
    EventLevelConfigSheetData all;
    all.ItemsAmount = all.InteractiveAmount = 1000;
    return all;
  }();
  return _settings.EventsEpisodeTestMode ? kAll : FindLevel(event, GetProgress(event)._completedEpisodesToday);
}

const EventLevelConfigSheetData& EventsFacade::FindLevel(const EventConfigData& event, int finished) const {
  const auto levels = GetLevels(event);
  if (levels.empty()) throw std::out_of_range("there are no levels for " + event.Name);
  const auto found = std::ranges::find(levels, finished, &EventLevelConfigSheetData::Finished);
  return found == levels.end() ? *levels.back() : **found;
}

Ladder EventsFacade::GetLadder(const EventConfigData& event) const {
  Ladder ladder;
  for (auto& [id, cell] : _ladders.GetSheetData())
    if (cell.Pass == IsPassBought(event)) ladder.emplace(cell.num, &cell);
  return ladder;
}

void EventsFacade::CountFinishedEpisode(const EventConfigData& event) {
  int most = 0;
  for (auto* level : GetLevels(event)) most = std::max(most, level->Finished);
  auto& progress = GetProgress(event);
  progress._completedEpisodesToday = std::min(progress._completedEpisodesToday + 1, most);
  if (_settings.EventsEpisodeTestMode) progress._episodeExpireAt = _clock.GetServerTime().AddDays(-1).ToString();
}

}  // namespace game::events
