#include "game/assets/preloaders/game_assets_loader.hpp"

#include "engine/async/pace.hpp"
#include "game/assets/preloaders/requests.hpp"
#include "game/level/api/episode.hpp"

namespace game::assets {

using level::GameModeType;

std::vector<LoadRequest> GameAssetsLoader::GetRequests() const {
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kGame}, AssetType::AudioClip),
      With({Label::kAssets, Label::kGame}),
      With({Label::kAssets, Label::kGame}, AssetType::DataAsset),
      With({Label::kCollectibles, Label::kGame}, AssetType::Sprite),
  };
  auto add = [&](LoadRequest request) { requests.push_back(std::move(request)); };
  if (_wrongMarker) add(At(_wrongMarker->GetAddress()));

  const std::string& season = _episode.SeasonID;
  switch (_episode.GameModeType) {
    case GameModeType::Classic:
      add(With({Label::GetSeasonLabel(season), Label::kSounds}, AssetType::AudioClip));
      break;
    case GameModeType::Premium:
      add(With({season, Label::kSounds}, AssetType::AudioClip));
      break;
    case GameModeType::Event:
      add(With({Label::GetEventLabel(season), Label::kSounds}, AssetType::AudioClip));
      add(With({Label::kEvents, Label::kAssets, Label::GetEventLabel(season)}));
      add(With({Label::kEvents, Label::kSounds}, AssetType::AudioClip));
      break;
    case GameModeType::Daily:
      add(At(MelodyNameString(_episode), AssetType::AudioClip));
      add(With({Label::kDailyLevels, Label::kSounds}, AssetType::AudioClip));
      if (auto* bundle = FindDailyBundle())
        add(With({Label::GetSeasonLabel(bundle->DependedSeasonID), Label::kSounds, Label::kDecor},
                 AssetType::AudioClip));
      add(With({Label::kDailyLevels, Label::kGame}));
      break;
  }
  return requests;
}

const daily::DailyLevelConfigData* GameAssetsLoader::FindDailyBundle() const {
  if (!_dailyLevels || !_dailyBundles) return nullptr;
  return _dailyBundles->TryGetDailyLevelConfig(
      _dailyLevels->GetDailyLevelDataBySheetID(_episode.SeasonID).LevelBundleID);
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

  bool isEvent = _episode.GameModeType == GameModeType::Event;
  if (_characters) {
    if (isEvent) {
      add("TryLoadEventCharactersAssets", [this] {
        return WhenAll(_characters->PreloadCharactersContentAsync(_episode.SeasonID),
                       _characters->PreloadAvailableCharactersContentAsync());
      });
    }
    for (std::string group : {"Permanent", "RateWindow", "CoinMarket"})
      add("PreloadCharactersContentAsync " + group,
          [this, group] { return _characters->PreloadCharactersContentAsync(group); });
  }
  if (_ranking && isEvent)
    add("TryLoadEventRankingAssets",
        [this] { return _ranking->PreloadRankingCharactersContentAsync(_episode.SeasonID); });
  co_await WhenAll(std::move(loads));
}

Task<> GameAssetsLoader::Track(std::string name, std::function<Task<>()> load) {
  co_await Breathe();
  co_await core::TrackAsyncMethod("[GameAssetsLoader] " + name, std::move(load), &_crashReports);
}

void GameAssetsLoader::ReleaseAll() {
  if (_ranking && _episode.GameModeType == GameModeType::Event) _ranking->ReleaseAssetsAll();
  _assets.ReleaseAll(*this);
  _levels.Cleanup();
  _windows.Release();
}

}  // namespace game::assets
