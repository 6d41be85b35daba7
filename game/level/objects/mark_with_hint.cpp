#include "game/level/objects/mark_with_hint.hpp"

namespace game::level {

Task<> MarkWithHintBehaviour::MarkWithHint(std::string sortingLayer) {
  if (_isMarked) co_return;
  _isMarked = _wasMarked = true;
  _circle = _circles.CreateCircleHint(_thing, *_parent, sortingLayer);
}

void MarkWithHintBehaviour::HideMark() {
  _isMarked = false;
  if (_circle) _circle->SetActive(false);
}

}  // namespace game::level
