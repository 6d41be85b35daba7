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
  requests.push_back(With({Label::kDailyLevels, Label::kGame}));
}

}  // namespace game::daily
