#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "game/data/api/hidden_object_config.hpp"
#include "game/level/api/episode.hpp"

namespace game::level {

struct IHudFacade;
struct ILevelMediator;

/// The level that is open now.
struct IOpenedEpisodeProvider {
  virtual ~IOpenedEpisodeProvider() = default;
  virtual EpisodeSettings GetOpenedEpisodeSettings() const = 0;
};

/// Builds levels in the open scene.
struct IGameFactory : Implements<IOpenedEpisodeProvider> {
  /// Null outside of levels, as is the HUD.
  virtual ILevelMediator* FindMediator() = 0;
  virtual IHudFacade* FindHud() = 0;

  /// Loads the level's template, so that it is there when it is needed.
  virtual Task<> WarmUpEpisodePrefab(EpisodeSettings episode) = 0;
  virtual Task<Ref<Episode>> CreateEpisode(EpisodeSettings episode) = 0;
  virtual Task<Ref<Episode>> CreateEventModeEpisode(EpisodeSettings episode, int itemsAmount,
                                                    int interactiveAmount) = 0;
  virtual Task<Ref<Episode>> CreateDailyModeEpisode(EpisodeSettings episode, int itemsAmount) = 0;

  /// The loading screen, until the curtain is destroyed.
  virtual void CreateCurtain() = 0;
  virtual void DestroyCurtain() = 0;

  virtual Task<Sprite> LoadItemSprite(data::HiddenObjectConfig config) = 0;
  /// Lets go of all assets.
  virtual void Cleanup() = 0;
};

/// Loads what a feature adds to an episode.
struct IEpisodeAssetsLoader {
  virtual ~IEpisodeAssetsLoader() = default;
  virtual Task<> WarmupEpisodeAssets(std::string seasonId, int episodeNumber) = 0;
  virtual void TryReleasePreviousEpisode() = 0;
  virtual void TryReleaseEpisodeAssets() = 0;
};

/// Asks every `IEpisodeAssetsLoader`.
struct IEpisodeAssetsWarmUpService {
  virtual ~IEpisodeAssetsWarmUpService() = default;
  virtual Task<> WarmupEpisodeAssets(std::string seasonId, int episodeNumber) = 0;
  virtual void TryReleasePrevious() = 0;
  virtual void TryReleaseAll() = 0;
};

}  // namespace game::level
