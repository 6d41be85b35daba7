#pragma once
#include <set>

#include "game/events/progress/events_facade.hpp"

namespace game::events {

/// Counts the points of a level. Each find lifts a value to the next cell of a ladder, and it sinks from there: who
/// finds the next thing at once gets more for it.
class EventPoints final {
 public:
  /// What a find is worth.
  struct Find {
    int points = 0;
    Color color;
    /// The key of a word; most finds have none.
    std::string word;
  };

  /// With one cell at least.
  EventPoints(Ladder ladder, int pointsPerItem) : _ladder(std::move(ladder)), _pointsPerItem(pointsPerItem) {}

  Find Add();
  void Sink(float seconds);
  /// Who buys the pass meanwhile goes on with another one.
  void SetLadder(Ladder ladder) { _ladder = std::move(ladder); }
  /// It stays at the top as long as it is forced.
  void SetForceMax(bool isForced);

  /// The cell that it is in, and how much of that is left.
  float GetValue() const { return _value; }
  const PointsMultiplierConfig& GetCell() const;
  int GetPoints() const { return _points; }

 private:
  float GetTop() const { return float(_ladder.rbegin()->first) + kFull; }

  /// A cell is never quite full, or it would be the next one.
  static constexpr float kFull = 0.999f;

  Ladder _ladder;
  int _pointsPerItem;
  float _value = 0;
  int _points = 0;
  bool _isForced = false;
  std::set<std::string> _saidWords;
};

/// How many stars a level has left after so many seconds.
int GetStars(const EventVariablesData& variables, int seconds);

}  // namespace game::events
