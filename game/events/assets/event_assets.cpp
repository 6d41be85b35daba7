#include "game/events/assets/event_assets.hpp"

#include "game/assets/api/requests.hpp"
#include "game/level/api/episode.hpp"

namespace game::events {

using namespace assets;

void EventAssets::AddLobbyRequests(std::vector<LoadRequest>& requests) const {
  requests.push_back(With({Label::kEvents, Label::kAssets}));
}

void EventAssets::AddLevelRequests(const level::EpisodeSettings& episode, std::vector<LoadRequest>& requests) const {
  if (episode.GameModeType != level::GameModeType::Event) return;
  requests.push_back(At(MelodyNameString(episode), AssetType::AudioClip));
  requests.push_back(With({Label::kEvents, Label::kAssets}));
  requests.push_back(With({Label::kEvents, Label::kSounds}, AssetType::AudioClip));
}

}  // namespace game::events
