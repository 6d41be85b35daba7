#pragma once
#include "game/game.hpp"

namespace game::level {
struct IHudFacade;
}

namespace game::core {

/// Adds something to the HUD of each level before it starts.
struct IGameSceneAdditionalObjectsCreationService {
  virtual ~IGameSceneAdditionalObjectsCreationService() = default;
  /// Does nothing if it is there already, or not due.
  virtual void TryCreate(level::IHudFacade& hud) = 0;
};

}  // namespace game::core
