#include "game/events/config/event_config.hpp"

#include "engine/draw/sprite.hpp"
#include "engine/log/logger.hpp"

namespace game::events {
namespace {

const Logger kLog("Events");

/// Of an event that comes back each month, they last for thirty years.
constexpr int kRuns = 365;

/// A date that can't be read never comes.
DateTime ReadDay(const std::string& text) {
  if (text.size() == 10 && text[2] == '.' && text[5] == '.')
    if (const auto date = DateTime::Parse(text)) return *date;
  kLog.Error("Invalid date format: {0}", text);
  return DateTime::Max();
}

bool Has(const auto& table, const auto& isWanted) {
  return std::ranges::any_of(table.GetSheetData(), [&](auto& row) { return isWanted(row.second); });
}

}  // namespace

std::string GetPodium(const std::string& event) {
  const std::string own = "event-stages/" + event;
  return Atlas::LoadWith(own)->Find(event) ? own : "event-stages/fair";
}

const OrderedMap<std::string, EventConfigData>& EventConfigSheetDataProviderDecorator::GetSheetData() const {
  const void *rows = &_inner->GetSheetData(), *remote = &_remote.GetModel();
  if (_versions.empty() || _versions.back()->rows != rows || _versions.back()->remote != remote)
    _versions.push_back(std::make_unique<Version>(rows, remote, Make()));
  return _versions.back()->events;
}

OrderedMap<std::string, EventConfigData> EventConfigSheetDataProviderDecorator::Make() const {
  OrderedMap<std::string, EventConfigData> events;
  for (auto [id, event] : _inner->GetSheetData()) {
    if (const auto missing = FindWhatIsMissing(event); !missing.empty()) {
      kLog.Error("{0} is left out: it has no {1}", id, missing);
      continue;
    }
    double announcedBefore = 0;
    for (auto& change : _remote.GetModel().Events) {
      if (change.ID != id) continue;
      event.startDate = change.StartDate, event.finishDate = change.FinishDate;
      event.showStartDate = change.ShowStartDate;
      event.Tickets = change.Tickets;
      announcedBefore = change.ShowUpcomingDate ? change.UpcomingSeconds : 0;
    }
    const DateTime start = ReadDay(event.startDate), end = ReadDay(event.finishDate);
    for (int run = 0; run < (event.repeatDays > 0 ? kRuns : 1); ++run) {
      const DateTime begin = start.AddDays(run * event.repeatDays);
      event.ID = run ? fmt::format("{}_{}", id, run + 1) : id;
      event.Term = {begin, end.AddDays(run * event.repeatDays), begin.AddSeconds(-announcedBefore),
                    event.showStartDate};
      events[event.ID] = event;
    }
  }
  return events;
}

std::string_view EventConfigSheetDataProviderDecorator::FindWhatIsMissing(const EventConfigData& event) const {
  const auto isOfIt = [&](auto& row) { return row.EventID == event.Name; };
  if (!Has(_tickets, isOfIt)) return "tickets";
  if (event.IsContentInGame() && !Has(_levels, isOfIt)) return "levels";
  if (_variables.GetSheetData().empty()) return "variables";
  return {};
}

}  // namespace game::events
