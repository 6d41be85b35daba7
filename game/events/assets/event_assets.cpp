#include "game/events/assets/event_assets.hpp"

#include "game/assets/api/requests.hpp"
#include "game/core/api/episode_settings.hpp"

namespace game::events {

using namespace assets;

void EventAssets::AddLobbyRequests(std::vector<LoadRequest>& requests) const {
  if (auto event = _event ? _event->CanLaunch() : std::nullopt)
    requests.push_back(At(fmt::format("p_s{}_c_c", *event), AssetType::Sprite));
}

void EventAssets::AddLevelRequests(const level::EpisodeSettings& episode, std::vector<LoadRequest>& requests) const {
  if (episode.GameModeType != level::GameModeType::Event) return;
  const std::string event = Label::GetEventLabel(episode.SeasonID);
  requests.push_back(With({event, Label::kSounds}, AssetType::AudioClip));
  requests.push_back(With({Label::kEvents, Label::kAssets, event}));
  requests.push_back(With({Label::kEvents, Label::kSounds}, AssetType::AudioClip));
}

}  // namespace game::events
