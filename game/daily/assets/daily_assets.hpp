#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/daily/api/daily_levels.hpp"

namespace game::daily {

/// What daily levels need, and their place in the lobby.
class DailyAssets final : public Implements<assets::IAssetsLoadRequestsContainer> {
 public:
  DailyAssets(Optional<IDailyLevelBundleProvider> levels, Optional<IDailyLevelConfigProvider> bundles)
      : _levels(levels), _bundles(bundles) {}

  void AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const override;
  void AddLevelRequests(const level::EpisodeSettings& episode,
                        std::vector<assets::LoadRequest>& requests) const override;

 private:
  /// The one that the level belongs to, or null.
  const DailyLevelConfigData* FindBundle(const level::EpisodeSettings& episode) const;

  Optional<IDailyLevelBundleProvider> _levels;
  Optional<IDailyLevelConfigProvider> _bundles;
};

}  // namespace game::daily
