#include "game/events/level/event_results.hpp"

namespace game::events {

EventEpisodeReward EventResults::Record(const EventEpisodeStats& stats) {
  const EventConfigData& event = _events.GetEvents().at(stats.Mission.EventID);
  const int stageBefore = _events.GetProgress(event).CurrentStage;
  EventEpisodeReward result{.EventID = event.ID,
                            .Found = stats.Items.Current,
                            .Points = stats.Points,
                            .PassedTime = stats.PassedTime,
                            .Multiplier = stats.Multiplier,
                            .TotalFound = _events.GetProgress(event).TotalFoundItemCount,
                            .RankingBefore = _ranking.GetRows(event)};
  result.Stages = _stages.Advance(event, result.Found * result.Multiplier);
  _ranking.AddPoints(event, result.Points);
  result.Ranking = _ranking.GetRows(event);
  _events.CountFinishedEpisode(event);
  if (const auto* box = _boxes.TryClaim(event, stats.Stars))
    result.BoxTier = box->Tier, result.BoxRewards = box->rewards;

  for (auto& stage : result.Stages) {
    _receiver->Receive(stage.Silver);
    _receiver->Receive(stage.Platinum);
  }
  _receiver->Receive(result.BoxRewards);
  _saving.RequestSave();
  _broker.Publish(EventItemsFoundMessage());
  if (!_tracker) return result;
  for (auto& stage : result.Stages) {
    data::Rewards paid = stage.Silver;
    paid.insert(paid.end(), stage.Platinum.begin(), stage.Platinum.end());
    const bool hasPass = _events.IsPassBought(event);
    if (stage.Number == int(_stages.GetTrack(event).GetStages().size()))
      _tracker->TrackEventPassCompleted(stats.Mission, stage.Number, stats.Points, hasPass, paid);
    else
      _tracker->TrackEventPassStep(stats.Mission, stage.Number, stats.Points, hasPass, paid);
  }
  _tracker->TrackEventEpisodeComplete(stats.Mission, {.ScoreEarned = stats.Points,
                                                      .FoundItems = stats.Items.Current,
                                                      .TotalItems = stats.Items.Target,
                                                      .SpendSeconds = stats.PassedTime,
                                                      .RewardStage = stageBefore + 1,
                                                      .ChallengeCompleted = result.BoxTier});
  return result;
}

}  // namespace game::events
