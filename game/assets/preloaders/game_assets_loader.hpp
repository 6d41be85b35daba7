#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

class GameAssetsLoader final : public Implements<IGameAssetsLoader, IAssetsHolder> {
 public:
  GameAssetsLoader(IAssetsProvider& assets, ui::IGameWindowsLoader& windows, level::IGameFactory& levels,
                   level::IEpisodeAssetsWarmUpService& warmUp, ICrashReports& crashReports,
                   Optional<characters::ICharactersDetailGroupAssetsProvider> characters,
                   Optional<characters::IRankingCharactersDetailGroupAssetsProvider> ranking,
                   Optional<boosters::IWrongMarkerAddressProvider> wrongMarker,
                   Optional<daily::IDailyLevelBundleProvider> dailyLevels,
                   Optional<daily::IDailyLevelConfigProvider> dailyBundles)
      : _assets(assets),
        _windows(windows),
        _levels(levels),
        _warmUp(warmUp),
        _crashReports(crashReports),
        _characters(characters),
        _ranking(ranking),
        _wrongMarker(wrongMarker),
        _dailyLevels(dailyLevels),
        _dailyBundles(dailyBundles) {}

  Task<> PreloadAssets(level::EpisodeSettings episode) override;
  void ReleaseAll() override;

 private:
  std::vector<LoadRequest> GetRequests() const;
  /// The one that the daily level belongs to, or null.
  const daily::DailyLevelConfigData* FindDailyBundle() const;
  Task<> Track(std::string name, std::function<Task<>()> load);

  IAssetsProvider& _assets;
  ui::IGameWindowsLoader& _windows;
  level::IGameFactory& _levels;
  level::IEpisodeAssetsWarmUpService& _warmUp;
  ICrashReports& _crashReports;
  Optional<characters::ICharactersDetailGroupAssetsProvider> _characters;
  Optional<characters::IRankingCharactersDetailGroupAssetsProvider> _ranking;
  Optional<boosters::IWrongMarkerAddressProvider> _wrongMarker;
  Optional<daily::IDailyLevelBundleProvider> _dailyLevels;
  Optional<daily::IDailyLevelConfigProvider> _dailyBundles;
  level::EpisodeSettings _episode;

 public:
  Scope scope;
};

}  // namespace game::assets
