#pragma once
#include "engine/container/container.hpp"
#include "engine/container/installer.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/api/game_factory.hpp"

namespace game::level {

/// Binds what tells others how the player gets on in levels.
class GamePersistantComponentsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// Binds what builds levels, and the rules of the modes.
class GameplayInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

class EpisodeSettingsProvider final : public Implements<IEpisodeSettingsProvider, IEpisodeSettingsSetter> {
 public:
  const level::EpisodeSettings& GetEpisodeSettings() const override { return _episode; }
  void SetEpisodeSettings(level::EpisodeSettings episode) override { _episode = std::move(episode); }

 private:
  level::EpisodeSettings _episode;
};

class EpisodeAssetsWarmUpService final : public Implements<IEpisodeAssetsWarmUpService> {
 public:
  explicit EpisodeAssetsWarmUpService(All<IEpisodeAssetsLoader> loaders) : _loaders(std::move(loaders)) {}

  Task<> WarmupEpisodeAssets(std::string seasonId, int episodeNumber) override;
  void TryReleasePrevious() override;
  void TryReleaseAll() override;

 private:
  All<IEpisodeAssetsLoader> _loaders;

 public:
  Scope scope;
};

}  // namespace game::level
