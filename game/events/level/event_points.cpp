#include "game/events/level/event_points.hpp"

namespace game::events {

/// Sums that should be whole are not quite.
constexpr float kRounding = 0.001f;

const PointsMultiplierConfig& EventPoints::GetCell() const {
  const auto cell = _ladder.find(int(_value));
  return cell == _ladder.end() ? *_ladder.rbegin()->second : *cell->second;
}

EventPoints::Find EventPoints::Add() {
  const auto& cell = GetCell();
  const float left = _value - std::floor(_value), exact = (left + cell.Multiplier) * float(_pointsPerItem);
  Find find{int(std::ceil(exact - kRounding)), Color::From(cell.ColorPoints), {}};
  if (cell.LocalizationKey != "null" && _saidWords.insert(cell.LocalizationKey).second)
    find.word = cell.LocalizationKey;
  _points += find.points;
  _value = std::min(std::floor(_value) + 1 + kFull, GetTop());
  return find;
}

void EventPoints::Sink(float seconds) {
  if (_isForced || _value == 0) return;
  _value = std::max(_value - seconds * GetCell().DecreasePerSecond, 0.f);
  if (_value < 1) _saidWords.clear();
}

void EventPoints::SetForceMax(bool isForced) {
  _isForced = isForced;
  if (isForced) _value = GetTop();
}

int GetStars(const EventVariablesData& variables, int seconds) {
  return seconds <= variables.ChallengeTime3   ? 3
         : seconds <= variables.ChallengeTime2 ? 2
         : seconds <= variables.ChallengeTime1 ? 1
                                               : 0;
}

}  // namespace game::events
