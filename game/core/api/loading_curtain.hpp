#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::core {

/// A curtain over the whole screen.
struct ILoadingCurtainService {
  virtual ~ILoadingCurtainService() = default;
  /// Shows it until the task has ended.
  virtual Task<> ShowWith(Task<> task) = 0;
  virtual void Show() = 0;
  virtual void Hide() = 0;
};

}  // namespace game::core
