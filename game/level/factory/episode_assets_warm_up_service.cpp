#include "game/level/factory/episode_assets_warm_up_service.hpp"

namespace game::level {

Task<> EpisodeAssetsWarmUpService::WarmupEpisodeAssets(std::string seasonId, int episodeNumber) {
  std::vector<Task<>> tasks;
  for (auto* loader : _loaders) tasks.push_back(loader->WarmupEpisodeAssets(seasonId, episodeNumber));
  co_await WhenAll(std::move(tasks));
}

void EpisodeAssetsWarmUpService::TryReleasePrevious() {
  for (auto* loader : _loaders) loader->TryReleasePreviousEpisode();
}

void EpisodeAssetsWarmUpService::TryReleaseAll() {
  for (auto* loader : _loaders) loader->TryReleaseEpisodeAssets();
}

}  // namespace game::level
