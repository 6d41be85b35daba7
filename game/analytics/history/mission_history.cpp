#include "game/analytics/history/mission_history.hpp"

namespace game::analytics {

constexpr std::string_view kKey = "games.zelmor.mission_history";

MissionHistory::MissionHistory(MessageBroker& broker, Preferences& preferences, const core::ILocalTimeProvider& clock)
    : Extends(broker),
      _preferences(preferences),
      _clock(clock),
      _model(preferences.GetRecord<MissionHistoryModel>(kKey)) {}

const MissionRecord* MissionHistory::Find(const level::EpisodeSettings& episode) const {
  const auto found = std::ranges::find(_model.Missions, episode, &MissionRecord::EpisodeSettings);
  return found == _model.Missions.end() ? nullptr : &*found;
}

MissionRecord& MissionHistory::Get(const level::EpisodeSettings& episode) {
  if (auto* known = Find(episode)) return const_cast<MissionRecord&>(*known);
  return _model.Missions.emplace_back(MissionRecord{.EpisodeSettings = episode});
}

void MissionHistory::Save() { _preferences.SetRecord(kKey, _model); }

// ---- levels

void MissionHistory::IncrementAttempts(const level::EpisodeSettings& episode) {
  std::erase_if(_model.Missions, [&](const MissionRecord& mission) { return mission.IsWon; });
  MissionRecord& mission = Get(episode);
  ++mission.Attempts;
  const DateTime today = _clock.GetLocalTime().Date();
  if (std::exchange(mission.Day, today) != today) mission.AttemptsOnDay = 0;
  ++mission.AttemptsOnDay;
  Save();
}

int MissionHistory::GetAttempts(const level::EpisodeSettings& episode) const {
  const auto* mission = Find(episode);
  return mission ? mission->Attempts : 0;
}

int MissionHistory::GetAttempts(std::string_view level) const {
  const auto found = std::ranges::find(_model.Missions, level,
                                       [](const MissionRecord& mission) { return mission.EpisodeSettings.ToString(); });
  return found == _model.Missions.end() ? 0 : found->Attempts;
}

int MissionHistory::GetAttemptsOnDay(const level::EpisodeSettings& episode) const {
  const auto* mission = Find(episode);
  return mission ? mission->AttemptsOnDay : 0;
}

void MissionHistory::SetLastLaunchedMission(const level::EpisodeSettings& episode, std::string_view internalLocation) {
  _model.LastMission = episode;
  _model.LastInternalLocation = internalLocation;
  Save();
}

void MissionHistory::OnBoosterUsed(const level::EpisodeSettings& episode, boosters::BoosterType booster) {
  ++Get(episode).BoostersUsed[booster];
  Save();
}

void MissionHistory::ForgetBoosters(const level::EpisodeSettings& episode) {
  Get(episode).BoostersUsed = {};
  Save();
}

int MissionHistory::GetBoostersUsed(const level::EpisodeSettings& episode, boosters::BoosterType booster) const {
  const auto* mission = Find(episode);
  return mission && mission->BoostersUsed.contains(booster) ? mission->BoostersUsed.at(booster) : 0;
}

// ---- time

std::int64_t MissionHistory::GetSeconds(const level::EpisodeSettings& episode) const {
  const auto* mission = Find(episode);
  return mission ? mission->Time.Seconds : 0;
}

void MissionHistory::OnReceive(const level::MessageEpisodeStarted& message) {
  Get(message.EpisodeSettings).Time.Begun = _clock.GetUtcTime();
  Save();
}

void MissionHistory::OnReceive(const level::MessageEpisodeCompleted& message) {
  MissionRecord& mission = Get(message.EpisodeSettings);
  mission.IsWon = true;
  End(mission.Time);
}

void MissionHistory::End(PlayedTime& time) {
  if (!time.Begun.IsSet()) return;
  // A clock that was set back takes nothing away.
  time.Seconds += std::max(std::int64_t((_clock.GetUtcTime() - time.Begun).TotalSeconds()), std::int64_t(0));
  time.Begun = {};
  Save();
}

// ---- the map

int MissionHistory::BeginJourney() {
  _model.Journey.Begun = _clock.GetUtcTime();
  ++_model.JourneyVisits;
  Save();
  return _model.JourneyVisits;
}

void MissionHistory::EndJourney() { End(_model.Journey); }

int MissionHistory::CountJourneyItem() {
  ++_model.JourneyItems;
  Save();
  return _model.JourneyItems;
}

void MissionHistory::OnAbilityUsed(const std::string& regionId, journey::AbilityType ability) {
  ++_model.Regions[regionId].AbilitiesUsed[ability];
  Save();
}

int MissionHistory::GetAbilitiesUsed(std::string_view regionId, journey::AbilityType ability) const {
  const auto region = _model.Regions.find(regionId);
  if (region == _model.Regions.end() || !region->second.AbilitiesUsed.contains(ability)) return 0;
  return region->second.AbilitiesUsed.at(ability);
}

}  // namespace game::analytics
