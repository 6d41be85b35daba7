#pragma once
#include "game/assets/api/content_loaders.hpp"
#include "game/assets/content/content_group.hpp"
#include "game/core/api/initialization.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::assets {

class DailyLevelsContentLoader final : public Implements<IDailyLevelsContentLoader> {
 public:
  DailyLevelsContentLoader(IContentDownloader& downloader, daily::IDailyLevelBundleProvider& levels,
                           IDownloadErrorHandler& errors);

  /// Throws for an unknown bundle.
  void LoadDailyLevelBundle(std::string bundleId, bool handleErrors) override;
  AssetLoadStatus::Status GetContentLoadStatus(std::string_view bundleId) override;
  const Signal<ContentChangeStatus>& OnContentStatusChanged() const override { return _group.onStatusChanged; }
  const Signal<ContentLoadingProcess>& Progress() const override { return _group.loadingProcess; }
  Task<> UpdateLoadStatuses() override;

 private:
  const std::vector<ContentEntity>& GetBundles();
  const ContentEntity* Find(std::string_view bundleId);

  IContentDownloader& _downloader;
  daily::IDailyLevelBundleProvider& _levels;
  std::optional<std::vector<ContentEntity>> _bundles;
  ContentGroup _group;

 public:
  Scope scope;
};

/// Downloads the daily levels that come with the player's seasons, in the background.
class DailyLevelsDownloadingTriggerHandler final
    : public Implements<core::IInitializable<core::PostPreloaderInitializeState>> {
 public:
  DailyLevelsDownloadingTriggerHandler(IDailyLevelsContentLoader& levels, level::IGameEvents& events,
                                       daily::IDailyLevelConfigProvider& configs,
                                       player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress)
      : _levels(levels), _events(events), _configs(configs), _progress(progress) {}

  void Initialization() override;

 private:
  void LoadFor(const std::string& seasonId);

  IDailyLevelsContentLoader& _levels;
  level::IGameEvents& _events;
  daily::IDailyLevelConfigProvider& _configs;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;

 public:
  Scope scope;
};

}  // namespace game::assets
