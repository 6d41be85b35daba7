#include "game/events/stages/event_stages.hpp"

#include "engine/log/logger.hpp"

namespace game::events {

const currencies::RewardTrack& EventStages::GetTrack(const EventConfigData& event) const {
  const auto known = _tracks.find(event.ID);
  return known == _tracks.end() ? _tracks.emplace(event.ID, Make(event)).first->second : known->second;
}

currencies::RewardTrack EventStages::Make(const EventConfigData& event) const {
  struct Stage {
    int itemsToFind = 0;
    data::Rewards silver, platinum;
  };
  std::map<int, Stage> stages;
  for (auto& [id, row] : _lists.GetSheetData()) {
    if (row.EventID != event.Name) continue;
    Stage& stage = stages[row.Stage];
    stage.itemsToFind = row.ItemsToFind;
    const bool isOther = !row.RewardIDAgain.empty() && WasPaidBefore(row, event);
    const auto paid = _rewards.GetSheetData().find(isOther ? row.RewardIDAgain : row.RewardID);
    if (paid == _rewards.GetSheetData().end()) {
      LogException(InformationException(fmt::format("{} pays {}, which nobody knows", id, row.RewardID)));
      continue;
    }
    auto& list = row.ListType == ListType::Silver ? stage.silver : stage.platinum;
    list.insert(list.end(), paid->second.rewards.begin(), paid->second.rewards.end());
  }
  currencies::RewardTrack track;
  for (auto& [number, stage] : stages)
    if (!track.TryAdd(stage.itemsToFind, stage.silver, stage.platinum))
      LogException(InformationException(fmt::format("Stage {} of {} asks for too little", number, event.Name)));
  return track;
}

bool EventStages::WasPaidBefore(const EventRewardLists& row, const EventConfigData& event) const {
  return std::ranges::any_of(_events.GetRuns(event.Name), [&](auto* run) {
    return run->Term.StartDate < event.Term.StartDate && row.Stage <= _events.ReadProgress(*run).CurrentStage &&
           (row.ListType == ListType::Silver || _events.IsPassBought(*run));
  });
}

std::vector<currencies::RewardStage> EventStages::Advance(const EventConfigData& event, int found) {
  auto& progress = _events.GetProgress(event);
  progress.TotalFoundItemCount += found;
  const auto& track = GetTrack(event);
  const int reached = track.GetReached(progress.TotalFoundItemCount), paid = progress.CurrentStage;
  if (reached <= paid) return {};
  progress.CurrentStage = reached;
  return track.GetUnpaid(reached, paid, _events.IsPassBought(event) ? paid : reached);
}

std::vector<currencies::RewardStage> EventStages::GetPassRewards(const EventConfigData& event) {
  const int paid = _events.GetProgress(event).CurrentStage;
  return GetTrack(event).GetUnpaid(paid, paid, 0);
}

}  // namespace game::events
