#pragma once
#include "engine/async/task.hpp"
#include "game/assets/api/load_request.hpp"

namespace game::core {
struct LobbySceneStatePayload;
}
namespace game::level {
struct EpisodeSettings;
}

namespace game::assets {

/// What a feature wants in memory while a scene is open. The scene's loader asks all that are bound.
struct IAssetsLoadRequestsContainer {
  virtual ~IAssetsLoadRequestsContainer() = default;
  virtual void AddLobbyRequests(std::vector<LoadRequest>&) const {}
  virtual void AddLevelRequests(const level::EpisodeSettings&, std::vector<LoadRequest>&) const {}
  virtual void AddJourneyRequests(std::vector<LoadRequest>&) const {}
};

/// Loads what every scene needs.
struct ICommonAssetsLoader {
  virtual ~ICommonAssetsLoader() = default;
  virtual Task<> LoadAssets() = 0;
};

/// Loads the lobby's assets.
struct ILobbyAssetsLoader {
  virtual ~ILobbyAssetsLoader() = default;
  virtual Task<> PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload> payload) = 0;
  virtual void ReleaseAll() = 0;
};

/// Loads the assets of one level.
struct IGameAssetsLoader {
  virtual ~IGameAssetsLoader() = default;
  virtual Task<> PreloadAssets(level::EpisodeSettings episode) = 0;
  virtual void ReleaseAll() = 0;
};

/// Loads the journey's assets.
struct IJourneyAssetsLoader {
  virtual ~IJourneyAssetsLoader() = default;
  virtual Task<> PreloadAssets(Token token = {}) = 0;
  virtual void ReleaseAll() = 0;
};

/// Chooses the content server and opens the catalogue.
struct IServerAccessChecker {
  virtual ~IServerAccessChecker() = default;
  virtual Task<> CheckServerAccess() = 0;
};

}  // namespace game::assets
