#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/preloaders.hpp"

namespace game::events {

/// What events need in the lobby, and what their levels do.
class EventAssets final : public Implements<assets::IAssetsLoadRequestsContainer> {
 public:
  void AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const override;
  void AddLevelRequests(const level::EpisodeSettings& episode,
                        std::vector<assets::LoadRequest>& requests) const override;
};

}  // namespace game::events
