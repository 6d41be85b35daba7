#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

class GameAssetsLoader final : public Implements<IGameAssetsLoader, IAssetsHolder> {
 public:
  GameAssetsLoader(IAssetsProvider& assets, ui::IGameWindowsLoader& windows, level::IGameFactory& levels,
                   level::IEpisodeAssetsWarmUpService& warmUp, ICrashReports& crashReports,
                   All<IAssetsLoadRequestsContainer> features)
      : _assets(assets),
        _windows(windows),
        _levels(levels),
        _warmUp(warmUp),
        _crashReports(crashReports),
        _features(std::move(features)) {}

  Task<> PreloadAssets(level::EpisodeSettings episode) override;
  void ReleaseAll() override;

 private:
  std::vector<LoadRequest> GetRequests() const;
  Task<> Track(std::string name, std::function<Task<>()> load);

  IAssetsProvider& _assets;
  ui::IGameWindowsLoader& _windows;
  level::IGameFactory& _levels;
  level::IEpisodeAssetsWarmUpService& _warmUp;
  ICrashReports& _crashReports;
  All<IAssetsLoadRequestsContainer> _features;
  level::EpisodeSettings _episode;

 public:
  Scope scope;
};

}  // namespace game::assets
