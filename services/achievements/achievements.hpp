#pragma once
#include "engine/async/task.hpp"

namespace services {

struct Achievement {
  std::string id;
  double percent = 0;
};

/// The platform's list of the player's achievements.
class IAchievements {
 public:
  virtual ~IAchievements() = default;
  /// Empty when the player is signed out.
  virtual engine::Task<std::vector<Achievement>> Load() = 0;
  virtual engine::Task<bool> Report(std::string id, double percent) = 0;
  /// Does nothing when the player is signed out.
  virtual void Show() = 0;
  virtual void ResetAll() = 0;
};

}  // namespace services
