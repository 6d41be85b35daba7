#include "game/events/ranking/event_prizes.hpp"

namespace game::events {

const EventRankingBadgeData* EventPrizes::TryGet(std::string_view eventName, int place) const {
  for (auto& [id, prize] : _prizes.GetSheetData())
    if (prize.EventId == eventName && prize.positionFrom <= place && place <= prize.positionTo) return &prize;
  return nullptr;
}

std::vector<EventPrizes::Medal> EventPrizes::GetMedals(std::string_view eventName) const {
  std::vector<const CompletedEventModel*> runs;
  for (auto& [id, run] : _data.GetData().EventsHistory.CompletedEvents)
    if (run.EventName == eventName) runs.push_back(&run);
  std::ranges::stable_sort(runs, std::greater(), &CompletedEventModel::FinishDate);
  std::vector<Medal> medals;
  for (auto* run : runs)
    if (const auto* prize = TryGet(eventName, run->Place); prize && prize->HasAsset())
      medals.push_back({prize->assetName, run->Score});
  return medals;
}

}  // namespace game::events
