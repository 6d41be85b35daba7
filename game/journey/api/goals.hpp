#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/scene/ref.hpp"
#include "game/game.hpp"

namespace engine {
class Object;
}

namespace game::journey {

/// Something to collect on the map.
struct JourneyGoal {
  /// Whose it is: several may want the same thing.
  std::string QuestID;
  /// Of the thing that counts towards it.
  std::string ItemID;
  std::string NameKey;
  Sprite Picture;
  /// A goal without a target only counts.
  std::function<int()> GetProgress;
  int Target = 0;
  /// A tap shows its name, and then does this.
  std::function<void()> OnTap = {};
};

/// The strip of goals on the journey's HUD. Found things fly to theirs; what no goal asks for counts as junk.
struct IGoalsFacade {
  virtual ~IGoalsFacade() = default;
  virtual void Add(JourneyGoal goal) = 0;
  /// Its card goes. Harmless for an unknown one.
  virtual void Remove(std::string_view questId) = 0;
  /// All cards show what is true now, whatever still flies.
  virtual void Refresh() = 0;
};

/// The counter of keys, which is only there while keys come.
struct IKeysIconProvider {
  virtual ~IKeysIconProvider() = default;
  /// Where keys fly to.
  virtual Object& GetIconTransform() const = 0;
  /// Without those that still fly.
  virtual const Property<int>& GetShownCount() const = 0;
  /// One has arrived: the number may show it. Without a flight it does so after a moment.
  virtual void OnKeyArrived() = 0;
};

}  // namespace game::journey
