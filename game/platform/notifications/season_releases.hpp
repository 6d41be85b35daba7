/*
 * Holds two separate sets of records: release dates that come from remote data, and the player's
 * hooks that live in the preferences. SeasonReleaseHooks owns the second set, and its changes pass
 * through Save to the preferences and the signal. The two sets spell a season differently, and
 * GetReleaseDate translates between them.
 */
#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/date_time.hpp"
#include "game/platform/api/season_release.hpp"

namespace services {
class IAnalytics;
}

namespace game::platform {

struct SeasonReleaseRemoteRecord {
  // With the prefix that GetReleaseDate puts on, such as "season_polar_station"; hooks hold the
  // bare id.
  std::string SeasonID;
  // May be unset for a season without a known date.
  DateTime ReleaseDateUtc;
  BOOST_DESCRIBE_CLASS(SeasonReleaseRemoteRecord, (), (SeasonID, ReleaseDateUtc), (), ())
};

/// When the seasons come out that have been announced.
struct SeasonsReleaseRemoteModel {
  static constexpr std::string_view kKey = "seasons_release";
  std::vector<SeasonReleaseRemoteRecord> Records;
  BOOST_DESCRIBE_CLASS(SeasonsReleaseRemoteModel, (), (Records), (), ())

  /// In local time; none where it isn't known.
  std::optional<DateTime> GetReleaseDate(std::string_view seasonId) const;
};

struct SeasonReleaseNotificationRecord {
  // -1 means that the record uses the newer id.
  int SeasonID = -1;  ///< what seasons were named by before
  std::string SeasonIDNew;
  BOOST_DESCRIBE_CLASS(SeasonReleaseNotificationRecord, (), (SeasonID, SeasonIDNew), (), ())
};
struct SeasonReleaseNotificationPreferencesModel {
  std::vector<SeasonReleaseNotificationRecord> Records;
  BOOST_DESCRIBE_CLASS(SeasonReleaseNotificationPreferencesModel, (), (Records), (), ())
};

class SeasonReleaseHooks final : public Implements<ISeasonReleaseHooks> {
 public:
  SeasonReleaseHooks(Preferences& preferences, IAnalytics& analytics);

  bool HasNotificationHook(std::string_view seasonId) const override;
  const Signal<>& HooksChanged() const override { return _changed; }
  void AddNotificationHook(const std::string& seasonId);
  void RemoveNotificationHook(std::string_view seasonId);

 private:
  void Save();

  Preferences& _preferences;
  IAnalytics& _analytics;
  // The working copy, loaded in the constructor; queries read this and not the preferences.
  SeasonReleaseNotificationPreferencesModel _model;
  Signal<> _changed;
};

}  // namespace game::platform
