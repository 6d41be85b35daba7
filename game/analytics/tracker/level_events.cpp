#include "game/analytics/tracker/events_tracker.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::analytics {
namespace {

constexpr int kLevels[]{1, 3, 5, 10, 15, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100, 125, 150, 200, 250, 300, 350};
constexpr int kLevelsInGreaterSteps[]{1,   10,  20,  30,  50,  75,  100, 125, 150, 175,
                                      200, 250, 300, 400, 500, 600, 700, 800, 900, 1000};

bool Contains(std::span<const int> numbers, int number) { return std::ranges::find(numbers, number) != numbers.end(); }

std::pair<std::string_view, std::string> GetLevel(const level::EpisodeSettings& episode) {
  return {"sw_level_id", episode.ToString()};
}

/// The first levels are watched thing by thing. Their replays have higher numbers.
bool IsWatchedClosely(const level::EpisodeSettings& episode) {
  const int season = data::TryGetSeasonNumber(episode.SeasonID).value_or(0);
  return (season == 1 && episode.EpisodeNumber <= 7) || (season == 2 && episode.EpisodeNumber <= 5);
}

}  // namespace

void EventsTracker::ReportEpisodeStarted(const level::EpisodeSettings& episode) {
  Analyse("SW_START", {GetLevel(episode), GetDay()});
  PublishMission("mission_started", _situation.GetMission(),
                 {.Attempt = _situation.GetAttempts(),
                  .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::booster_balance_data}),
                                         _history.GetSeconds(episode))});
}

void EventsTracker::ReportEpisodeCompleted(const level::EpisodeSettings& episode) {
  Analyse("SW_FINISH", {GetLevel(episode), GetDay()});
  // The progress hasn't moved on yet, so the second level is the first that counts: campaigns are set to that.
  const int completed = _classic.GetData().GetTotalCompletedEpisodes();
  if (Contains(kLevels, completed)) TrackMilestone(fmt::format("level_complete_{}", completed));
  if (Contains(kLevelsInGreaterSteps, completed) && _flag.GetModel().IsEnabled)
    TrackMilestone(fmt::format("episode_completed_{}", completed));
  _attribution.Track("level_complete", {.partnerParameters = Data{{"level_complete", episode.ToString()}}});
  // Its last thing may have lain in a close-up, which is still open.
  PublishMission(
      "mission_completed", _situation.GetLevel(),
      {.Score = GetFound(),
       .Attempt = _situation.GetAttempts(),
       .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::boosters_data, Fact::booster_balance_data}),
                              _history.GetSeconds(episode))});
}

void EventsTracker::ReportEpisodeAbandoned(const level::EpisodeSettings& episode) {
  _history.SetLastLaunchedMission(episode);  // whatever close-up was open has gone with it
  PublishMission(
      "mission_abandoned", _situation.GetLevel(),
      {.Score = GetFound(),
       .Attempt = _situation.GetAttempts(),
       .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::boosters_data, Fact::booster_balance_data}),
                              _history.GetSeconds(episode))});
}

void EventsTracker::ReportInternalLocationAbandoned(const level::EpisodeSettings&) {
  PublishMission("mission_abandoned", _situation.GetMission(),
                 {.Score = GetFound(),
                  .Attempt = _situation.GetAttempts(),
                  .Details = _situation.Get({Fact::items_data, Fact::boosters_data, Fact::booster_balance_data})});
}

void EventsTracker::ReportItemFound(const level::EpisodeSettings& episode, const level::IHiddenObject& hiddenObject,
                                    double time, bool withHint, int totalFoundOnEpisode) {
  const int total = GetFound();
  if (_attribution.IsMilestone(total)) TrackMilestone(fmt::format("items_found_{}", total));
  const bool isInside = hiddenObject.IsInsideLocation(), isWatched = IsWatchedClosely(episode);
  if (!isInside && !isWatched) return;
  Analyse(isInside ? "SW_PUZZLE_SOLVED" : "SW_ITEM_FOUND",
          {GetLevel(episode),
           {"sw_item", fmt::format("{}_{}", hiddenObject.GetID(), hiddenObject.GetIndexOnMap())},
           {isInside ? "sw_puzzle_time" : "sw_item_time", std::to_string(std::int64_t(std::ceil(float(time))))},
           {"sw_booster_used", withHint ? "1" : "0"}});
  const bool isStep = totalFoundOnEpisode == 2 || (totalFoundOnEpisode % 10 == 0 && totalFoundOnEpisode <= 200);
  if (!isWatched || !isStep) return;
  const std::string level =
      fmt::format("{}_{}", data::TryGetSeasonNumber(episode.SeasonID).value_or(0), episode.EpisodeNumber);
  PublishStep({{"stats_data", Data{{"episode", level}, {"items", totalFoundOnEpisode}}},
               {"tutorial_name", fmt::format("{}_ItemCollected{}", _situation.GetNumbers(), totalFoundOnEpisode)}},
              totalFoundOnEpisode);
}

void EventsTracker::ReportBoosterUsed(const level::EpisodeSettings& episode, std::string_view boosterName) {
  Analyse("SW_BOOSTER", {GetLevel(episode), {"sw_booster_type", std::string(boosterName)}, GetDay()});
  const Mission mission = _situation.GetMission();
  Publish("power_up_used", {{"mission_id", mission.Id},
                            {"mission_type", mission.Type},
                            {"attempt", _situation.GetAttempts()},
                            {"power_up_name", ToAnalyticsParam(boosterName)},
                            {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data, Fact::quests_data,
                                                                Fact::booster_balance_data})}});
}

// ---- seasons

void EventsTracker::ReportSeasonUnlocked(std::string_view seasonId) {
  const std::string season(seasonId);
  Analyse("SW_CHAPTER_OPEN", {{"chapter_id", season}, GetDay()});
  Publish("feature_unlocked", {{"feature_name", _situation.GetSeasonName(season)},
                               {"feature_type", "level_unlock"},
                               {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data})}});
}

void EventsTracker::ReportSeasonCompletedWhenNextUnlocked(std::string_view seasonId) {
  const std::string season(seasonId);
  TrackMilestone("chapter_complete_" + season);
  Analyse("Chapter_Complete", {{"chapter_id", season}});
  _attribution.Track("Chapter_Complete", {.callbackParameters = Data{{"chapter_id", season}}});
}

void EventsTracker::ReportAllUniqueEpisodesInSeasonCompleted(std::string_view seasonId) {
  Analyse("SW_CHAPTER_COMPLETE", {{"chapter_id", std::string(seasonId)}, GetDay()});
}

// ---- producers and puzzles

void EventsTracker::PublishStep(Data details, int score) {
  PublishMission("mission_step", _situation.GetMission(),
                 {.Score = score, .Attempt = _situation.GetAttempts(), .Details = std::move(details)});
}

void EventsTracker::TrackObjectProducedEmpty(std::string_view name, Vec2 position) {
  PublishStep({{"producer_data", Data{{"producer_name", name}, {"position_x", position.x}, {"position_y", position.y}}},
               {"tutorial_name", "InteractiveItemCollected"}});
}

void EventsTracker::TrackAllObjectsProducerEmpty() {
  PublishStep({{"producer_data", Data{{"tutorial_name", "AllInteractivesActivated_" + _situation.GetNumbers()}}}});
}

void EventsTracker::TrackInternalLocationSolved(std::string_view puzzleName) {
  PublishStep({{"producer_data", Data{{"tutorial_name", _situation.GetNumbers() + "_InternalLocationSolved"},
                                      {"puzzle_name", puzzleName}}}});
}

}  // namespace game::analytics
