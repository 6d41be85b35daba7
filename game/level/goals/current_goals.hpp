#pragma once
#include "game/level/api/hidden_object.hpp"

namespace engine {
class Object;
}

namespace game::level {

/// The strip of goals on the level's HUD, as far as found items fly to it.
struct ICurrentGoals {
  virtual ~ICurrentGoals() = default;
  /// A new level: one goal each, those that are complete at the end.
  virtual void Setup(const std::vector<HiddenObjectProgressDTO>& goals) = 0;
  /// Scrolls the strip until the goal can be seen, and returns the object to fly to, which may still be moving. Null if
  /// there is no such goal.
  virtual Object* ScrollToTarget(std::string_view objName) = 0;
  /// The item has arrived: the goal shows its new count, and goes to the end when it is complete.
  virtual void UpdateGoalProgress(const HiddenObjectProgressDTO& goal) = 0;
  /// Makes room for something else below the strip.
  virtual void HideName() = 0;
};

}  // namespace game::level
