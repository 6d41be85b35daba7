#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::level {

/// Loads what belongs to single levels. It stays loaded until it is released.
struct IGameplayAssetsProvider {
  virtual ~IGameplayAssetsProvider() = default;
  /// The template with this name, with everything that it shows. Throws if there is none.
  virtual Task<Object*> LoadTemplateAsync(std::string address) = 0;
  virtual Task<Sprite> LoadSpriteAsync(std::string address) = 0;
  /// What was never loaded is ignored.
  virtual void Release(const std::string& address) = 0;
  virtual void CleanUp() = 0;
};

}  // namespace game::level
