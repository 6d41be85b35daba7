#pragma once
#include "engine/container/container.hpp"
#include "game/level/api/game_factory.hpp"

namespace game::level {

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
