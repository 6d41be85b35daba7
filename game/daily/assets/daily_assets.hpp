#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/preloaders.hpp"

namespace game::daily {

/// What daily levels need, and their place in the lobby.
struct DailyAssets final : Implements<assets::IAssetsLoadRequestsContainer> {
  void AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const override;
  void AddLevelRequests(const level::EpisodeSettings& episode,
                        std::vector<assets::LoadRequest>& requests) const override;
};

}  // namespace game::daily
