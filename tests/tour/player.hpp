#pragma once
#include "game/level/api/hidden_object.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

/// Plays the level that is open.
class Player {
 public:
  explicit Player(Tour& tour) : _tour(tour) {}

  /// Until it can be played; its name is "countryside_2". If it presents a booster, the player accepts that.
  Task<> SeeLevel(std::string name);
  Task<> SeeLobby();
  /// What the very first level begins with.
  Task<> TakeFirstLesson();
  int CountMissing() const;
  /// Finds so many items, in the order in which they are wanted.
  Task<> FindItems(int count);
  /// Finds all of them, and goes on.
  Task<> Complete();

 private:
  Vec2 GetPoint(game::level::IHiddenObject& item) const;
  Task<> Tap(game::level::IHiddenObject& item);

  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace tour
