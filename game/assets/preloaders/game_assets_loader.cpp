#include "game/assets/preloaders/game_assets_loader.hpp"

#include "engine/async/pace.hpp"
#include "game/assets/api/requests.hpp"

namespace game::assets {

using level::GameModeType;

std::vector<LoadRequest> GameAssetsLoader::GetRequests() const {
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kGame}, AssetType::AudioClip),
      With({Label::kAssets, Label::kGame}),
      With({Label::kAssets, Label::kGame}, AssetType::DataAsset),
  };
  const std::string& season = _episode.SeasonID;
  if (_episode.GameModeType == GameModeType::Classic)
    requests.push_back(With({Label::GetSeasonLabel(season), Label::kSounds}, AssetType::AudioClip));
  if (_episode.GameModeType == GameModeType::Premium)
    requests.push_back(With({season, Label::kSounds}, AssetType::AudioClip));
  for (auto* feature : _features) feature->AddLevelRequests(_episode, requests);
  return requests;
}

Task<> GameAssetsLoader::PreloadAssets(level::EpisodeSettings episode) {
  _episode = std::move(episode);
  std::vector<Task<>> loads;
  auto add = [&](std::string name, std::function<Task<>()> load) {
    loads.push_back(Track(std::move(name), std::move(load)));
  };
  add("_assetsProvider.PreloadAssetsAsync", [this] { return _assets.PreloadAssetsAsync(*this, GetRequests()); });
  add("_gameWindowsLoader.Preload", [this] { return _windows.Preload(_episode.GameModeType); });
  add("WarmUpEpisodePrefab", [this] { return _levels.WarmUpEpisodePrefab(_episode); });
  add("PreloadEpisodeAssets",
      [this] { return _warmUp.WarmupEpisodeAssets(_episode.SeasonID, _episode.EpisodeNumber); });
  co_await WhenAll(std::move(loads));
}

Task<> GameAssetsLoader::Track(std::string name, std::function<Task<>()> load) {
  co_await Breathe();
  co_await core::TrackAsyncMethod("[GameAssetsLoader] " + name, std::move(load), &_crashReports);
}

void GameAssetsLoader::ReleaseAll() {
  _assets.ReleaseAll(*this);
  _levels.Cleanup();
  _windows.Release();
}

}  // namespace game::assets
