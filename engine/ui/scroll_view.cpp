#include "engine/ui/scroll_view.hpp"

#include "engine/async/time.hpp"
#include "engine/input/input.hpp"
#include "engine/motion/glide.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/layout.hpp"
#include "engine/ui/pointing.hpp"

namespace engine {

COMPONENT(ScrollView);

namespace {

constexpr float kSlop = 24;        // a finger that moves less is a tap
constexpr float kWheelStep = 160;  // units

float WayBack(float contentMin, float contentMax, float viewMin, float viewMax, bool restsAtMax) {
  bool fits = contentMax - contentMin <= viewMax - viewMin;
  if (fits) return restsAtMax ? viewMax - contentMax : viewMin - contentMin;
  if (contentMin > viewMin) return viewMin - contentMin;
  return std::max(0.f, viewMax - contentMax);
}

}  // namespace

void ScrollView::Inject(Input& input, Screen& screen, Lazy<Renderer> renderer) {
  _input = &input;
  _screen = &screen;
  _renderer = renderer;
}

// ---- where the content is

Rect ScrollView::GetView() const { return GetViewport().transform.GetRect(); }

Rect ScrollView::GetContentBox() const {
  auto toView = GetViewport().transform.GetWorld().Inverse().value_or(Affine{});
  return (toView * _content->transform.GetWorld()).Bounds(_content->transform.GetRect());
}

Vec2 ScrollView::GetHiddenSize() const {
  Vec2 hidden = GetContentBox().Size() - GetView().Size();
  return {std::max(0.f, hidden.x), std::max(0.f, hidden.y)};
}

void ScrollView::MoveTo(Vec2 corner) {
  Vec2 offset = corner - GetContentBox().min;
  if (!_horizontal) offset.x = 0;
  if (!_vertical) offset.y = 0;
  if (offset == Vec2{}) return;
  Transform& content = _content->transform;
  content.SetPosition(Vec2(content.GetPosition()) + GetViewport().transform.GetWorld().Direction(offset));
}

Vec2 ScrollView::GetWayBack(Vec2 corner) const {
  Rect view = GetView();
  Vec2 end = corner + GetContentBox().Size();
  return {_horizontal ? WayBack(corner.x, end.x, view.min.x, view.max.x, false) : 0,
          _vertical ? WayBack(corner.y, end.y, view.min.y, view.max.y, true) : 0};
}

Vec2 ScrollView::GetPosition() const {
  Vec2 hidden = GetHiddenSize(), before = GetView().min - GetContentBox().min;
  return {hidden.x > 0 ? before.x / hidden.x : 0, hidden.y > 0 ? before.y / hidden.y : 1};
}

void ScrollView::SetPosition(Vec2 position) {
  MoveTo(GetView().min - position * GetHiddenSize());
  Settle();
}

void ScrollView::Settle() {
  _velocity = {};
  Vec2 corner = GetContentBox().min;
  MoveTo(corner + GetWayBack(corner));
}

// ---- to a place

Vec2 ScrollView::GetCornerFor(const Rect& box) const {
  auto toView = GetViewport().transform.GetWorld().Inverse().value_or(Affine{});
  Vec2 middle = (toView * _content->transform.GetWorld())(box.Center());
  Vec2 corner = GetContentBox().min + GetView().Center() - middle;
  return corner + GetWayBack(corner);
}

void ScrollView::JumpTo(const Rect& box) {
  _scroll.Kill();
  _velocity = {};
  MoveTo(GetCornerFor(box));
}

Tween ScrollView::ScrollTo(const Rect& box, float seconds) {
  _scroll.Kill();
  _velocity = {};
  _scroll = Animate(
      *this, [](ScrollView& view) { return view.GetContentBox().min; },
      [](ScrollView& view, Vec2 corner) { view.MoveTo(corner); }, GetCornerFor(box), seconds);
  return _scroll;
}

namespace {

Rect GetBoxIn(const Object& content, const Object& target) {
  auto toContent = content.transform.GetWorld().Inverse().value_or(Affine{});
  return (toContent * target.transform.GetWorld()).Bounds(target.transform.GetRect());
}

}  // namespace

void ScrollView::JumpTo(const Object& target) {
  LayOut(*_content);
  JumpTo(GetBoxIn(*_content, target));
}

Tween ScrollView::ScrollTo(const Object& target, float seconds) {
  LayOut(*_content);
  return ScrollTo(GetBoxIn(*_content, target), seconds);
}

// ---- under the finger

Vec2 ScrollView::ToViewport(Vec2 pixel) const {
  return GetViewport().transform.ToLocal(_screen->GetPositionAt(pixel, GetObject()));
}

void ScrollView::OnDragBegin(PointerEvent& event) {
  Vec2 hidden = GetHiddenSize();
  bool canMove = (_horizontal && hidden.x > 0) || (_vertical && hidden.y > 0);
  if (!canMove || _touch) return;
  _touch = event.touch;
  _isDragged = false;
  _grip = ToViewport(event.pressPosition);
}

void ScrollView::OnDrag(PointerEvent& event) {
  if (_touch != event.touch) return;
  Vec2 finger = ToViewport(event.position);
  if (!_isDragged) {
    Vec2 way = finger - _grip;
    if (std::max(_horizontal ? std::abs(way.x) : 0, _vertical ? std::abs(way.y) : 0) < kSlop) return;
    _isDragged = true;
    _scroll.Kill();
    _grip = finger;
    _start = _last = GetContentBox().min;
  }
  event.cancelsClick = true;
  Vec2 corner = _start + finger - _grip, back = GetWayBack(corner), room = GetView().Size();
  MoveTo(corner + back - GiveWay(back, room));
}

void ScrollView::OnDragEnd(PointerEvent& event) {
  if (_touch != event.touch) return;
  _touch.reset();
  _isDragged = false;
}

bool ScrollView::IsPointedAt() const { return engine::IsPointedAt(GetObject(), *_input, **_renderer); }

// ---- each frame

void ScrollView::OnUpdate() {
  float seconds = float(Now().unscaledFrame);
  if (_isDragged) {
    // Smoothed, since fingers are reported unevenly.
    Vec2 corner = GetContentBox().min;
    if (seconds > 0) _velocity = Lerp(_velocity, (corner - _last) / seconds, std::min(1.f, seconds * 20));
    _last = corner;
    return;
  }
  if (!_scroll.IsOver()) {
    if (_input->WasPressed() && IsPointedAt()) _scroll.Kill();
    return;
  }
  if (_velocity != Vec2{} && _input->WasPressed() && IsPointedAt()) _velocity = {};
  if (float steps = _input->GetWheel(); steps != 0 && IsPointedAt()) {
    MoveTo(GetContentBox().min + (_vertical ? Vec2{0, -steps} : Vec2{steps, 0}) * kWheelStep);
    Settle();
  }
  if (!_touch) Glide(seconds);
}

void ScrollView::Glide(float seconds) {
  Vec2 corner = GetContentBox().min, back = GetWayBack(corner);
  if (_velocity == Vec2{} && back == Vec2{}) return;
  engine::Glide(corner, _velocity, back, seconds);
  MoveTo(corner);
}

void ScrollView::OnLateUpdate() {
  Vec2 position = GetPosition();
  if (std::exchange(_told, position) != position) _changed.Emit(position);
}

void ScrollView::OnDisabled() {
  _touch.reset();
  _isDragged = false;
  _velocity = {};
  _scroll.Kill();
}

}  // namespace engine
