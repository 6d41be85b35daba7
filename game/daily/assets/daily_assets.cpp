#include "game/daily/assets/daily_assets.hpp"

#include "game/assets/api/requests.hpp"
#include "game/level/api/episode.hpp"

namespace game::daily {

using namespace assets;

void DailyAssets::AddLobbyRequests(std::vector<LoadRequest>& requests) const {
  for (auto type : {AssetType::SceneObject, AssetType::AudioClip, AssetType::Sprite})
    requests.push_back(With({Label::kDailyLevels, Label::kLocal}, type));
}

void DailyAssets::AddLevelRequests(const level::EpisodeSettings& episode, std::vector<LoadRequest>& requests) const {
  if (episode.GameModeType != level::GameModeType::Daily) return;
  requests.push_back(At(MelodyNameString(episode), AssetType::AudioClip));
  requests.push_back(With({Label::kDailyLevels, Label::kSounds}, AssetType::AudioClip));
  if (auto* bundle = FindBundle(episode))
    requests.push_back(
        With({Label::GetSeasonLabel(bundle->DependedSeasonID), Label::kSounds, Label::kDecor}, AssetType::AudioClip));
  requests.push_back(With({Label::kDailyLevels, Label::kGame}));
}

const DailyLevelConfigData* DailyAssets::FindBundle(const level::EpisodeSettings& episode) const {
  if (!_levels || !_bundles) return nullptr;
  return _bundles->TryGetDailyLevelConfig(_levels->GetDailyLevelDataBySheetID(episode.SeasonID).LevelBundleID);
}

}  // namespace game::daily
