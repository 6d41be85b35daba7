#include "game/player_data/migrations/season_migrations.hpp"

#include "engine/log/logger.hpp"
#include "game/currencies/api/spawned_valuables.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/migrations/saved_part.hpp"
#include "game/tutorials/api/one_time_events.hpp"

namespace game::player_data {
namespace {

struct Classic : SavedPart<ClassicModeProgress> {
  explicit Classic(SavedProgress& progress) : SavedPart(progress, "ClassicModeUserData") {}
  std::vector<SeasonProgress>& GetSeasons() { return data.SeasonsProgress.Seasons; }
};

struct Premium : SavedPart<PremiumModeProgress> {
  explicit Premium(SavedProgress& progress) : SavedPart(progress, "PremiumModeUserData") {}
  std::vector<SeasonProgress>& GetSeasons() { return data.SeasonsProgress.Seasons; }
};

/// The classic seasons, each as it was saved.
struct SavedSeasons {
  std::vector<Json> Seasons;
  BOOST_DESCRIBE_CLASS(SavedSeasons, (), (Seasons), (), ())
};
struct SavedClassicMode {
  SavedSeasons SeasonsProgress;
  BOOST_DESCRIBE_CLASS(SavedClassicMode, (), (SeasonsProgress), (), ())
};

std::string GetSeasonId(const Json& saved) {
  SeasonProgress season;
  ReadJson(season, saved);
  return season.GetSeasonID();
}

std::optional<std::string> FindSeasonId(int number) {
  const auto classic = data::TryGetSeasonID(number);
  return classic ? classic : data::TryLegacyPremiumSeasonID(number);
}

std::string GetSeasonId(int number) { return FindSeasonId(number).value_or(std::to_string(number)); }

/// A season without an id is known by its place in the list.
void SetSeasonIds(std::vector<SeasonProgress>& seasons) {
  for (int i = 0; i < int(seasons.size()); ++i) {
    auto& episode = seasons[i].RecentEpisodeSettings;
    data::MigratePremium(episode);
    data::Migrate(episode);
    if (!episode.SeasonID.empty()) continue;
    if (const auto id = FindSeasonId(i + 1))
      episode = {episode.GameModeType, *id, episode.EpisodeNumber};
    else
      Log(LogLevel::Error, fmt::format("SeasonID is null after migration. Index {}", i));
  }
}

void MigrateCoins(SavedProgress& progress) {
  SavedPart<CurrenciesUserModel> currencies(progress, "CurrenciesUserData");
  auto& coins = currencies.data.SpawnedCoinsDataFacade;
  const auto numbered = std::exchange(coins._coinsOnSeasons, {});
  if (!numbered) return;
  for (auto& [number, episode] : *numbered) coins._coinsOnSeasonsNew[GetSeasonId(number)] = episode;
  currencies.Save();
}

/// Of a storage of valuables: those that lie in levels.
struct SavedStorage {
  currencies::SpawnedValuablesContainer SpawnedValuablesOnAllSeasons;
  BOOST_DESCRIBE_CLASS(SavedStorage, (), (SpawnedValuablesOnAllSeasons), (), ())
};

void MigrateValuables(SavedProgress& progress) {
  for (auto key : {"AbilityStorageUserData", "BoostersStorageUserData", "CurrenciesStorageUserData",
                   "EventTicketsStorageUserData", "MetaBoostersStorageUserData"}) {
    SavedPart<SavedStorage> storage(progress, key);
    bool isOld = false;
    for (auto& [kind, seasons] : storage.data.SpawnedValuablesOnAllSeasons.allValuables) {
      const auto numbered = std::exchange(seasons._valuablesOnSeason, {});
      if (!numbered) continue;
      isOld = true;
      for (auto& [number, episode] : *numbered) seasons._valuablesOnSeasonNew[GetSeasonId(number)] = episode;
    }
    if (isOld) storage.Save();
  }
}

void MigrateLocations(SavedProgress& progress) {
  SavedPart<LocationsRewardModel> locations(progress, "LocationRewardUserData");
  const auto numbers = std::exchange(locations.data.LocationsIDs, {});
  if (!numbers) return;
  for (const int number : *numbers) locations.data.AddSeason(GetSeasonId(number));
  locations.Save();
}

}  // namespace

bool SeparatePremiumFromClassicMigrationAction::IsPremium(const std::string& seasonId) const {
  return data::TryGetPremiumSeasonNumber(seasonId) || _premium.GetSheetData().contains(seasonId);
}

void SeparatePremiumFromClassicMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  MigrateCoins(progress);
  MigrateValuables(progress);
  MigrateLocations(progress);

  Classic classic(progress);
  if (!classic.isThere) return;
  Premium premium(progress);
  auto& seasons = classic.GetSeasons();
  SetSeasonIds(seasons);
  const auto moved = std::erase_if(seasons, [&](SeasonProgress season) {
    if (!IsPremium(season.GetSeasonID())) return false;
    season.RecentEpisodeSettings.GameModeType = level::GameModeType::Premium;
    premium.data.SeasonsProgress.TryAddSeasonProgress(std::move(season));
    return true;
  });
  classic.Save();
  if (moved) premium.Save();
}

void PremiumGameModeFixMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  Premium premium(progress);
  if (!premium.isThere) return;
  for (auto& season : premium.GetSeasons()) season.RecentEpisodeSettings.GameModeType = level::GameModeType::Premium;
  premium.Save();
}

void EpisodeProgressClearMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType source) {
  if (source != ProgressSourceType::Cloud) return;
  const auto clear = [](auto mode) {
    if (!mode.isThere) return;
    for (auto& season : mode.GetSeasons()) season.FoundIndexes.clear();
    mode.Save();
  };
  clear(Classic(progress));
  clear(Premium(progress));
}

void NotificationSaveMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  Classic classic(progress);
  if (!classic.isThere) return;
  SavedPart<tutorials::OneTimeEventsUserModel> events(progress, "OneTimeEventsUserData");
  for (auto& [id, row] : _features.GetSheetData()) {
    const auto episode = classic.data.RecentEpisodeInSeason(row.UnlockCondition.SeasonID);
    // Who has played on since has been told; who left right after the level that opens it has not.
    if (episode && *episode > row.UnlockCondition.Episode + 1)
      events.data.MarkCompleted(fmt::format("{}Unlock", EnumName(row.Feature)));
  }
  events.Save();
}

void RemoveClassicSeasonIfNotExistInBalanceMigration::Migrate(SavedProgress& progress, ProgressSourceType) {
  SavedPart<SavedClassicMode> classic(progress, "ClassicModeUserData");
  const auto& table = _seasons.GetSheetData();
  // Without a table no season would be left.
  if (!classic.isThere || table.empty()) return;
  auto& seasons = classic.data.SeasonsProgress.Seasons;
  const auto removed = SetUnknownAside(
      progress, "ClassicModeUserData (unknown seasons)", seasons,
      [](const Json& season) { return GetSeasonId(season); },
      [&](const std::string& id) { return table.contains(id); });
  if (!removed.empty())
    Log(LogLevel::Error, fmt::format(" Removed classic seasons from user data. {}", fmt::join(removed, ",")));
  // One that comes back isn't the newest: that one opens the next.
  std::ranges::stable_sort(
      seasons, {}, [&](const Json& season) { return std::distance(table.begin(), table.find(GetSeasonId(season))); });
  // There always is a season to play.
  if (seasons.empty())
    seasons.push_back(FromJson<Json>(WriteJson(SeasonProgress(level::GameModeType::Classic, table.begin()->first))));
  classic.Save();
}

}  // namespace game::player_data
