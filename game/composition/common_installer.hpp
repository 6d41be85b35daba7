#pragma once
#include <span>

#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game {

/// One line in the composition of the game.
struct Step {
  /// Of the installer.
  std::string_view name;
  void (*install)(Container&);
};

/// What each run of the game is made of, in the order in which it is bound.
std::span<const Step> GetProjectSteps();
/// What a scene has besides, while it is open.
std::span<const Step> GetSceneSteps(std::string_view scene);

void Install(std::span<const Step> steps, Container& container);

}  // namespace game
