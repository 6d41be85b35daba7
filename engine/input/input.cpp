#include "engine/input/input.hpp"

namespace engine {

void Input::Add(const TouchSample& sample) { _next.push_back(sample); }

void Input::CancelTouches() {
  for (const Touch& touch : _touches) Add({touch.id, TouchPhase::Cancelled, touch.position});
}

void Input::SetMultiTouch(bool isOn) {
  if (std::exchange(_isMultiTouch, isOn) && !isOn) CancelTouches();
}

void Input::BeginFrame() {
  std::erase_if(_touches, [](const Touch& touch) { return touch.phase >= TouchPhase::Ended; });
  for (Touch& touch : _touches) {
    touch.phase = TouchPhase::Still;
    touch.movement = {};
  }
  _wasPressed = _wasReleased = false;
  _wheel = std::exchange(_nextWheel, 0);
  _samples.clear();
  for (const TouchSample& sample : std::exchange(_next, {})) Apply(sample);
}

void Input::Apply(const TouchSample& sample) {
  auto isDown = [](const Touch& touch) { return touch.phase < TouchPhase::Ended; };
  auto known = std::ranges::find_if(_touches, [&](const Touch& t) { return t.id == sample.id && isDown(t); });
  bool begins = sample.phase == TouchPhase::Began;
  if (sample.id == kMouse && _primary == kNone) _position = sample.position;  // also while no button is down
  if (begins != (known == _touches.end())) return;  // a finger that doesn't count, or a repeated report
  if (begins && !_isMultiTouch && std::ranges::any_of(_touches, isDown)) return;
  _samples.push_back(sample);

  if (begins) {
    _wasPressed |= _primary == kNone;
    if (_primary == kNone) _primary = sample.id;
    known = _touches.insert(known, {.id = sample.id, .position = sample.position});
  }
  known->movement += sample.position - known->position;
  known->position = sample.position;
  if (known->phase != TouchPhase::Began || sample.phase >= TouchPhase::Ended) known->phase = sample.phase;
  if (sample.id == _primary) _position = sample.position;
  if (sample.phase >= TouchPhase::Ended && sample.id == _primary) {
    _primary = kNone;
    _wasReleased = true;
  }
  if (begins) touchBegan.Emit(Touch(*known));
}

}  // namespace engine
