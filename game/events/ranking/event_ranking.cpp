#include "game/events/ranking/event_ranking.hpp"

#include <boost/algorithm/string/trim.hpp>

#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"

namespace game::events {
namespace {

/// So many of the others have a name; the rest never chose one.
constexpr float kNamedShare = 0.8f;
/// When an event comes back, each of them makes up to so much more or less than the table says.
constexpr float kChange = 0.2f;

const Logger kLog("Events");

std::string GetFileName(std::string_view eventId) { return fmt::format(".event_{}.json", eventId); }
std::string MakeName() { return fmt::format("Player_{}", Random::Shared().Range(25000, 99999)); }

}  // namespace

int GetBotPoints(int basePoints, float frequency, double hours, double eventHours) {
  constexpr float kMostDifference = 1.11f, kDifference = 1.02f;
  if (hours < 1 || eventHours <= 0) return 0;
  const int most = int(kMostDifference * float(basePoints));
  if (hours <= 24) return int(std::trunc(hours) * (most / eventHours) * double(kDifference));
  if (frequency <= 0) return 0;
  const int step = int(double(frequency * float(most)) / eventHours);
  return int(kDifference * float(int(hours / double(frequency)) * step));
}

// ---- the list

std::vector<RankingRow> EventRanking::GetRows(const EventConfigData& event, int playersPoints) {
  const EventTerm& term = event.Term;
  const DateTime now = std::min(_clock.GetServerTime().WithKind(DateTimeKind::Unspecified), term.EndDate);
  std::vector<RankingRow> rows;
  for (auto& bot : Get(event).Players) {
    const int points = GetBotPoints(bot.basePoints, bot.frequency, (now - term.StartDate).TotalHours(),
                                    (term.EndDate - term.StartDate).TotalHours());
    if (points > bot.points.Value || core::IsFromWrongClock(ReadDate(bot.points._date), now))
      bot.points = {now.ToString(), points};
    rows.push_back({bot.name.Content.Value, bot.points.Value, bot.avatar.AvailableParts});
  }
  rows.push_back({.Name = GetName(), .Points = playersPoints, .IsPlayer = true});
  std::ranges::stable_sort(rows, std::greater(), &RankingRow::Points);
  return rows;
}

int EventRanking::GetPlace(const std::vector<RankingRow>& rows) {
  return 1 + int(std::ranges::find(rows, true, &RankingRow::IsPlayer) - rows.begin());
}

int EventRanking::GetPlace(const EventConfigData& event) {
  const auto* end = TryGetEnd(event.ID);
  return end ? end->Place : GetPlace(GetRows(event));
}

const CompletedEventModel* EventRanking::TryGetEnd(std::string_view eventId) const {
  const auto& ends = _data.GetData().EventsHistory.CompletedEvents;
  const auto found = ends.find(eventId);
  return found == ends.end() ? nullptr : &found->second;
}

// ---- the player

int EventRanking::GetPoints(const EventConfigData& event) const {
  const auto& points = _data.GetData().Ranking.EventPoints;
  const auto found = points.find(event.ID);
  return found == points.end() ? 0 : found->second;
}

void EventRanking::AddPoints(const EventConfigData& event, int points) {
  _data.GetData().Ranking.EventPoints[event.ID] += points;
  _saving.RequestSave();
}

const std::string& EventRanking::GetName() {
  auto& name = _data.GetData().Ranking.Name.Content.Value;
  if (name.empty()) SetName(MakeName());
  return name;
}

void EventRanking::SetName(std::string name) {
  boost::trim(name);
  if (name.empty()) return;
  _data.GetData().Ranking.Name.Content.Value = std::move(name);
  _saving.RequestSave();
}

// ---- the others

EventRankingModel& EventRanking::Get(const EventConfigData& event) {
  if (const auto known = _rankings.find(event.ID); known != _rankings.end()) return known->second;
  EventRankingModel ranking;
  try {
    if (const auto text = _files.Read(GetFileName(event.ID))) ReadJson(ranking, *text);
    for (auto& bot : ranking.Players)  // an older version has written their clothes as parts
      if (auto& clothes = bot.avatar.AvailableParts; clothes.empty())
        for (auto& piece : std::exchange(bot.avatar.Parts, {})) clothes.push_back(piece.Id);
  } catch (const std::exception& error) {
    kLog.Error("The list of {0} can't be read, and begins anew: {1}", event.ID, error.what());
    ranking = {};
  }
  if (ranking.Players.empty()) {
    ranking = Make(event);
    Write(ranking);
  }
  return _rankings[event.ID] = std::move(ranking);
}

EventRankingModel EventRanking::Make(const EventConfigData& event) const {
  std::vector<int> budgets;
  for (auto& [id, row] : _points.GetSheetData())
    if (row.EventID == event.Name && std::ssize(budgets) + 1 < event.PlayersAmount) budgets.push_back(row.Points);
  if (std::ssize(budgets) + 1 < event.PlayersAmount)
    kLog.Warning("Not enough records in points config sheet with id {0}. Total amount will be decreased to {1}",
                 event.Name, budgets.size());
  if (event.ID != event.Name)
    for (int& points : budgets) points = int(float(points) * Random::Shared().Between(1 - kChange, 1 + kChange));
  Random::Shared().Shuffle(budgets);
  const auto names = DrawNames(budgets.size());

  std::vector<const BotConfigData*> rhythms;
  for (auto& [id, row] : _rhythms.GetSheetData())
    if (row.GroupID == event.ConfigGroupID) rhythms.push_back(&row);
  EventRankingModel ranking{event.ID, {}};
  float share = 0;
  for (std::size_t i = 0, rhythm = 0; i < budgets.size() && !rhythms.empty(); ++i) {
    // Each rhythm has its share of them, and the last one the rest.
    while (rhythm + 1 < rhythms.size() &&
           float(i) >= std::nearbyint((share + rhythms[rhythm]->Percentage) / 100 * float(budgets.size())))
      share += rhythms[rhythm++]->Percentage;
    BotModel& bot = ranking.Players.emplace_back();
    bot.name.Content.Value = names[i];
    bot.basePoints = budgets[i];
    bot.pointsDifference = event.PointsDifference;
    bot.frequency = rhythms[rhythm]->Frequency;
    bot.avatar.AvailableParts = _wardrobe.GetRandomCharacterItems();
  }
  return ranking;
}

std::vector<std::string> EventRanking::DrawNames(std::size_t count) const {
  std::vector<std::string> pool, names;
  for (auto& [id, row] : _names.GetSheetData())
    if (!std::ranges::count(pool, row.name)) pool.push_back(row.name);
  Random::Shared().Shuffle(pool);
  for (std::size_t i = 0; i < count; ++i)
    names.push_back(i < pool.size() && Random::Shared().Share() <= kNamedShare ? pool[i] : MakeName());
  return names;
}

void EventRanking::Write(const EventRankingModel& ranking) const {
  CallGuarded([&] { _files.Write(GetFileName(ranking.EventID), WriteJson(ranking)); });
}

void EventRanking::OnReceive(const core::LobbyExitMessage&) {
  for (auto& [id, ranking] : _rankings)
    TryGetEnd(id) ? _files.Delete(GetFileName(id)) : Write(ranking);  // nobody asks for it any more
}

}  // namespace game::events
