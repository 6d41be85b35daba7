#include "game/events/level/event_results.hpp"

namespace game::events {

EventEpisodeReward EventResults::Record(const EventEpisodeStats& stats) {
  const EventConfigData& event = _events.GetEvents().at(stats.Mission.EventID);
  const int wantedStage = std::min(_events.GetProgress(event).CurrentStage + 1, CountStages(event));
  EventEpisodeReward result{.EventID = event.ID,
                            .Found = stats.Items.Current,
                            .Points = stats.Points,
                            .PassedTime = stats.PassedTime,
                            .Stars = stats.Stars,
                            .Multiplier = stats.Multiplier,
                            .TotalFound = _events.GetProgress(event).TotalFoundItemCount,
                            .RankingBefore = _ranking.GetRows(event)};
  result.Stages = _stages.Advance(event, result.Found * result.Multiplier);
  _ranking.AddPoints(event, result.Points);
  result.Ranking = _ranking.GetRows(event);
  _events.CountFinishedEpisode(event);
  if (const auto* box = _boxes.TryClaim(event, stats.Stars))
    result.BoxTier = box->Tier, result.BoxRewards = box->rewards;

  for (auto& stage : result.Stages) _receiver->Receive(stage.GetRewards());
  _receiver->Receive(result.BoxRewards);
  HoldBack(result.Stages, _flights);
  result.UnseenBox = std::make_shared<currencies::NewGifts>(result.BoxRewards, _flights);
  _saving.RequestSave();
  _broker.Publish(EventItemsFoundMessage());
  _tracker.TrackEventEpisodeComplete(stats.Mission, {.ScoreEarned = stats.Points,
                                                     .FoundItems = stats.Items.Current,
                                                     .TotalItems = stats.Items.Target,
                                                     .SpendSeconds = stats.PassedTime,
                                                     .RewardStage = wantedStage,
                                                     .ChallengeCompleted = result.BoxTier});
  ReportStage(event, stats, result.Stages);
  return result;
}

int EventResults::CountStages(const EventConfigData& event) const {
  return int(_stages.GetTrack(event).GetStages().size());
}

void EventResults::ReportStage(const EventConfigData& event, const EventEpisodeStats& stats,
                               const std::vector<currencies::RewardStage>& reached) {
  const bool isLast = !reached.empty() && reached.back().Number == CountStages(event);
  // Only the stage that the player was on the way to is a step; some pass others with it.
  if (reached.size() != 1 && !isLast) return;
  data::Rewards paid;
  for (auto& stage : reached) std::ranges::copy(stage.GetRewards(), std::back_inserter(paid));
  // Reports name the step that comes next.
  const int step = reached.back().Number + 1;
  const bool hasPass = _events.IsPassBought(event);
  isLast ? _tracker.TrackEventPassCompleted(stats.Mission, step, stats.Points, hasPass, paid)
         : _tracker.TrackEventPassStep(stats.Mission, step, stats.Points, hasPass, paid);
}

}  // namespace game::events
