#include "game/events/level/event_results.hpp"

namespace game::events {

void EventResults::Record(const EventEpisodeStats& stats) {
  const auto* event = _events.TryGetEvent(stats.Mission.EventID);
  if (!event) return;
  _events.GetProgress(*event).TotalFoundItemCount += stats.Items.Current;
  _events.CountFinishedEpisode(*event);
  _data.GetData().Ranking.EventPoints[event->ID] += stats.Points;
  const auto* box = _boxes.TryClaim(*event, stats.Stars);
  if (box) _receiver->Receive(box->rewards);
  _news = box ? box->rewards : data::Rewards();
  _saving.RequestSave();
  _broker.Publish(EventItemsFoundMessage());
  if (_tracker)
    _tracker->TrackEventEpisodeComplete(stats.Mission, {.ScoreEarned = stats.Points,
                                                        .FoundItems = stats.Items.Current,
                                                        .TotalItems = stats.Items.Target,
                                                        .SpendSeconds = stats.PassedTime,
                                                        .ChallengeCompleted = box ? box->Tier : 0});
}

}  // namespace game::events
