/*
 * Moves and resizes a camera over a picture. OnUpdate does nothing until SetPicture has given it a
 * surface; then each frame has one driver: a running flight, else the lock, else the fingers, else
 * the wheel with the run-on after a fling. Fingers come in through the surface's press signal and
 * leave once their touch has ended or the touch lock is on. The size is set before a position is
 * clamped, since Clamp reads it from the camera.
 */
#include "engine/ui/pan_and_zoom.hpp"

#include "engine/async/time.hpp"
#include "engine/input/input.hpp"
#include "engine/input/pointer.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/glide.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/pointing.hpp"

namespace engine {

COMPONENT(PanAndZoom);

constexpr float kWheelStep = 0.85f;  // what a step leaves of the camera's size
constexpr float kWheelSpeed = 10;
constexpr float kEnds = 0.06f;  // how far the picture can be pulled beyond its ends, as a share of the screen

void PanAndZoom::Inject(Input& input, Screen& screen, TouchLock& touchLock, Lazy<Renderer> renderer) {
  _input = &input;
  _screen = &screen;
  _touchLock = &touchLock;
  _renderer = renderer;
}

void PanAndZoom::SetPicture(const Rect& box, Object& surface) {
  _picture = box;
  _surface = surface;
  _fingers.clear();
  _flight.Kill();
  Stop();
  _onPressed = surface.GetOrAdd<PressListener>().pressed.Subscribe([this](const PointerEvent& event) {
    _fingers.push_back(event.touch);
    _grip.reset();
  });
}

// ---- what there is to see

float PanAndZoom::GetLargestSize() const {
  // The camera's size is half the height it sees. Covered shares don't count as room: a picture
  // 900 high with 0.1 covered at the top allows 900 / 0.9 / 2 = 500, if its width does too.
  const float filling = std::min(_picture.Height() / (1 - _top - _bottom), _picture.Width() / _camera->GetAspect()) / 2;
  return _largestSize > 0 ? std::min(_largestSize, filling) : filling;
}

float PanAndZoom::ClampSize(float size) const {
  float largest = GetLargestSize();
  // For a small picture the largest size wins over the smallest, which also keeps the bounds in
  // order, as std::clamp needs.
  return std::clamp(size, std::min(_smallestSize, largest), largest);
}

Vec2 PanAndZoom::Clamp(Vec2 position) const {
  float half = _camera->GetSize();
  Vec2 min = _picture.min + Vec2{half * _camera->GetAspect(), half - 2 * half * _bottom};
  Vec2 max = _picture.max - Vec2{half * _camera->GetAspect(), half - 2 * half * _top};
  auto clamp = [](float value, float min, float max) {
    return min < max ? std::clamp(value, min, max) : (min + max) / 2;
  };
  return {clamp(position.x, min.x, max.x), clamp(position.y, min.y, max.y)};
}

void PanAndZoom::LookAt(Vec2 position, float size) {
  Stop();
  _camera->SetSize(ClampSize(size));
  MoveTo(Clamp(position));
}

Tween PanAndZoom::LookAt(Vec2 position, float size, float seconds) {
  _flight.Kill();
  Vec2 from = GetPosition();
  float fromSize = _camera->GetSize();
  // Each step goes through the immediate LookAt, so that one must not kill _flight: the tween
  // would end itself.
  _flight = Counter(*this, 0.0f, 1.0f, seconds, [=, this](float share) {
              LookAt(Lerp(from, position, share), Lerp(fromSize, size, share));
            }).Ease(Ease::InOutQuad);
  return _flight;
}

// ---- the player's hand

void PanAndZoom::SetLocked(bool isLocked) {
  if (std::exchange(_isLocked, isLocked) != isLocked) Stop();
}

void PanAndZoom::Stop() {
  _grip.reset();
  _velocity = {};
  _wheelSize = 0;
}

void PanAndZoom::OnUpdate() {
  if (!_surface) return;
  Forget([this](std::int64_t finger) {
    return _touchLock->IsLocked() || std::ranges::none_of(_input->GetTouches(), [&](const Touch& touch) {
             return touch.id == finger && touch.phase < TouchPhase::Ended;
           });
  });
  float seconds = float(Now().unscaledFrame);
  if (!_flight.IsOver()) {
    Stop();
  } else if (_isLocked) {
    RunOn(seconds);  // the screen may have turned
  } else if (!_fingers.empty()) {
    Follow(GetGrip(), seconds);
  } else {
    FollowWheel(seconds);
    RunOn(seconds);
  }
}

void PanAndZoom::Forget(const std::function<bool(std::int64_t)>& which) {
  if (std::erase_if(_fingers, which) == 0) return;
  // The fingers left have another middle. _isDragged stays up until the last one goes, so they
  // needn't pass the threshold again.
  _grip.reset();
  if (_fingers.empty()) _isDragged = false;
}

PanAndZoom::Grip PanAndZoom::GetGrip() const {
  std::vector<Vec2> points;
  for (auto& touch : _input->GetTouches())
    if (touch.phase < TouchPhase::Ended && std::ranges::count(_fingers, touch.id)) points.push_back(touch.position);
  Grip grip;
  for (Vec2 point : points) grip.middle += point / float(points.size());
  // A single finger is its own middle and gives 0, by which Follow tells dragging from zooming.
  for (Vec2 point : points) grip.spread += (point - grip.middle).Length() / float(points.size());
  return grip;
}

void PanAndZoom::Bring(Vec2 from, Vec2 to, float size) {
  Vec2 middle = _screen->GetSize() / 2;
  float unitsPerPixel = 2 / _screen->GetSize().y;
  Vec2 held = _free + (from - middle) * unitsPerPixel * _camera->GetSize();
  _camera->SetSize(ClampSize(size));
  // Solved with the size read back, since ClampSize may have changed it: the held point then still
  // appears at the second pixel.
  _free = held - (to - middle) * unitsPerPixel * _camera->GetSize();
}

void PanAndZoom::Follow(const Grip& grip, float seconds) {
  if (!_grip) {
    Stop();
    _grip = grip;
    _free = GetPosition();
  }
  bool zooms = grip.spread > 0;
  if (!_isDragged && !zooms && (grip.middle - _grip->middle).Length() < _screen->GetFingertip()) return;
  // The grip is taken anew, or the picture would jump by the distance of the threshold.
  if (!std::exchange(_isDragged, true)) _grip = grip;

  Vec2 before = GetPosition();
  float size = _camera->GetSize();
  Bring(_grip->middle, grip.middle, zooms ? size * _grip->spread / grip.spread : size);
  Vec2 back = Clamp(_free) - _free, room = _camera->GetView().Size() * kEnds;
  // _free keeps the whole pull; only the place shown is held back, so this doesn't build up from
  // frame to frame.
  MoveTo(_free + back - GiveWay(back, room));
  if (_camera->GetSize() != size) _zoomed.Emit();
  if (!zooms && grip.middle != _grip->middle) _swiped.Emit();
  // Smoothed, since fingers are reported unevenly.
  float units = Screen::kCanvasReference.y / _camera->GetView().Height();
  // A frame of 0.01 seconds goes a fifth of the way to the new velocity, one of 0.05 the whole
  // way.
  if (seconds > 0)
    _velocity =
        zooms ? Vec2{} : Lerp(_velocity, (GetPosition() - before) * (units / seconds), std::min(1.f, seconds * 20));
  _grip = grip;
}

void PanAndZoom::FollowWheel(float seconds) {
  if (float steps = _input->GetWheel();
      steps != 0 && !_touchLock->IsLocked() && IsPointedAt(*_surface, *_input, **_renderer)) {
    // Steps build on the size still being approached: two quick ones from 100 aim at 100 * 0.85 *
    // 0.85 = 72.25.
    float from = _wheelSize > 0 ? _wheelSize : _camera->GetSize();
    _wheelSize = ClampSize(from * std::pow(kWheelStep, steps));
    _velocity = {};
  }
  if (_wheelSize == 0) return;
  float size = Lerp(_camera->GetSize(), _wheelSize, std::min(1.f, seconds * kWheelSpeed));
  // Nearing it by shares might never quite arrive; within a thousandth the goal is taken and
  // cleared.
  if (std::abs(size / _wheelSize - 1) < 0.001f) size = std::exchange(_wheelSize, 0.f);
  _free = GetPosition();
  Bring(_input->GetPosition(), _input->GetPosition(), size);
  MoveTo(Clamp(_free));
  _zoomed.Emit();
}

void PanAndZoom::RunOn(float seconds) {
  _camera->SetSize(ClampSize(_camera->GetSize()));  // the room may have changed
  Vec2 back = Clamp(GetPosition()) - GetPosition();
  if (_velocity == Vec2{} && back == Vec2{}) return;
  float units = Screen::kCanvasReference.y / _camera->GetView().Height();
  // The velocity is in canvas units, so the position and the way back are converted for Glide, and
  // its result is converted back.
  Vec2 position = GetPosition() * units;
  Glide(position, _velocity, back * units, seconds);
  MoveTo(position / units);
}

}  // namespace engine
