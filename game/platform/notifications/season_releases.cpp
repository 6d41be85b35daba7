/*
 * Looks up release dates in the remote records and keeps the list of seasons a player wants to
 * hear of. The list is read from the preferences once, brought to the newer form of ids, and
 * afterwards changed in memory and written back whole by Save, which also tells the listeners.
 */
#include "game/platform/notifications/season_releases.hpp"

#include "game/data/api/seasons.hpp"
#include "services/analytics/analytics.hpp"

namespace game::platform {

constexpr std::string_view kPreferenceKey = "SeasonReleaseNotificationPreferencesModel";

std::optional<DateTime> SeasonsReleaseRemoteModel::GetReleaseDate(std::string_view seasonId) const {
  constexpr int kLastNumbered = 14;
  const auto number = data::TryGetSeasonNumber(seasonId);
  // An id with number 7 is sought as "season_7". With a number above 14, or none, the id itself
  // follows the prefix: "polar_station" becomes "season_polar_station".
  const std::string name =
      number && *number <= kLastNumbered ? fmt::format("season_{}", *number) : fmt::format("season_{}", seasonId);
  const auto record = std::ranges::find(Records, name, &SeasonReleaseRemoteRecord::SeasonID);
  if (record == Records.end() || !record->ReleaseDateUtc.IsSet()) return std::nullopt;
  return record->ReleaseDateUtc.ToLocal();
}

SeasonReleaseHooks::SeasonReleaseHooks(Preferences& preferences, IAnalytics& analytics)
    : _preferences(preferences),
      _analytics(analytics),
      _model(preferences.GetRecord<SeasonReleaseNotificationPreferencesModel>(kPreferenceKey)) {
  // An old record with number 7 becomes "7" with -1 in the old field, which marks it as converted.
  // Nothing is written here; the new form is stored with the next Save.
  for (auto& record : _model.Records)
    if (record.SeasonID != -1) record.SeasonIDNew = std::to_string(std::exchange(record.SeasonID, -1));
}

bool SeasonReleaseHooks::HasNotificationHook(std::string_view seasonId) const {
  return std::ranges::find(_model.Records, seasonId, &SeasonReleaseNotificationRecord::SeasonIDNew) !=
         _model.Records.end();
}

void SeasonReleaseHooks::AddNotificationHook(const std::string& seasonId) {
  // Keeps one record per season, and a repeated request neither saves nor signals.
  if (HasNotificationHook(seasonId)) return;
  _model.Records.push_back({-1, seasonId});
  Save();
  // The announcement will be aimed at those who have it.
  CallGuarded([&] { _analytics.SetUserProperty("notification_hook_season_id", seasonId); });
}

void SeasonReleaseHooks::RemoveNotificationHook(std::string_view seasonId) {
  // The number of erased records decides: removing a hook that isn't there changes nothing and
  // stays silent.
  if (std::erase_if(_model.Records, [&](auto& record) { return record.SeasonIDNew == seasonId; })) Save();
}

void SeasonReleaseHooks::Save() {
  _preferences.SetRecord(kPreferenceKey, _model);
  _changed.Emit();
}

}  // namespace game::platform
