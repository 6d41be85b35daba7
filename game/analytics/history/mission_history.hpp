#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/analytics/api/mission_history.hpp"
#include "game/core/api/clocks.hpp"
#include "game/level/api/messages.hpp"

namespace game::analytics {

/// How long something was played, all sittings together.
struct PlayedTime {
  std::int64_t Seconds = 0;
  /// Of the sitting that hasn't ended.
  DateTime Begun;
  BOOST_DESCRIBE_CLASS(PlayedTime, (), (Seconds, Begun), (), ())
};

struct MissionRecord {
  level::EpisodeSettings EpisodeSettings;
  int Attempts = 0;
  /// Of those, on the day of the last one.
  int AttemptsOnDay = 0;
  DateTime Day;
  PlayedTime Time;
  /// Since it last ended.
  OrderedMap<boosters::BoosterType, int> BoostersUsed;
  /// Its number never comes again: it's forgotten when the next level begins.
  bool IsWon = false;
  BOOST_DESCRIBE_CLASS(MissionRecord, (), (EpisodeSettings, Attempts, AttemptsOnDay, Day, Time, BoostersUsed, IsWon),
                       (), ())
};

struct RegionRecord {
  OrderedMap<journey::AbilityType, int> AbilitiesUsed;
  BOOST_DESCRIBE_CLASS(RegionRecord, (), (AbilitiesUsed), (), ())
};

struct MissionHistoryModel {
  std::vector<MissionRecord> Missions;
  level::EpisodeSettings LastMission{level::GameModeType::Classic, "countryside", 0};
  /// Empty unless a close-up is open.
  std::string LastInternalLocation;
  PlayedTime Journey;
  int JourneyVisits = 0, JourneyItems = 0;
  /// By id.
  OrderedMap<std::string, RegionRecord> Regions;
  BOOST_DESCRIBE_CLASS(MissionHistoryModel, (),
                       (Missions, LastMission, LastInternalLocation, Journey, JourneyVisits, JourneyItems, Regions), (),
                       ())
};

/// Keeps what reports say of earlier levels on the device, apart from the player's progress.
class MissionHistory final
    : public Extends<
          MessageReceiver<level::MessageEpisodeStarted, level::MessageEpisodeCompleted, level::MessageEpisodeAbandoned>,
          IMissionHistory> {
 public:
  MissionHistory(MessageBroker& broker, Preferences& preferences, const core::ILocalTimeProvider& clock);

  void IncrementAttempts(const level::EpisodeSettings& episode) override;
  int GetAttempts(const level::EpisodeSettings& episode) const override;
  int GetAttemptsOnDay(const level::EpisodeSettings& episode) const override;
  void SetLastLaunchedMission(const level::EpisodeSettings& episode, std::string_view internalLocation = {}) override;
  void OnBoosterUsed(const level::EpisodeSettings& episode, boosters::BoosterType booster) override;
  void ForgetBoosters(const level::EpisodeSettings& episode) override;

  /// Of "countryside_3".
  int GetAttempts(std::string_view level) const;
  const level::EpisodeSettings& GetLastMission() const { return _model.LastMission; }
  const std::string& GetLastInternalLocation() const { return _model.LastInternalLocation; }
  int GetBoostersUsed(const level::EpisodeSettings& episode, boosters::BoosterType booster) const;
  /// In all sittings that have ended.
  std::int64_t GetSeconds(const level::EpisodeSettings& episode) const;

  /// The number of visits with this one.
  int BeginJourney();
  void EndJourney();
  std::int64_t GetJourneySeconds() const { return _model.Journey.Seconds; }
  /// Their number with this one.
  int CountJourneyItem();
  int GetJourneyItems() const { return _model.JourneyItems; }
  void OnAbilityUsed(const std::string& regionId, journey::AbilityType ability);
  int GetAbilitiesUsed(std::string_view regionId, journey::AbilityType ability) const;

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override;
  void OnReceive(const level::MessageEpisodeCompleted& message) override;
  void OnReceive(const level::MessageEpisodeAbandoned& message) override { End(Get(message.EpisodeSettings).Time); }

  const MissionRecord* Find(const level::EpisodeSettings& episode) const;
  MissionRecord& Get(const level::EpisodeSettings& episode);
  void End(PlayedTime& time);
  void Save();

  Preferences& _preferences;
  const core::ILocalTimeProvider& _clock;
  MissionHistoryModel _model;
};

}  // namespace game::analytics
