/*
 * Computes placement lazily. Setters store the local values and call Invalidate, which marks the
 * object and everything below it as stale; getters call Refresh, which first brings the parent up
 * to date and then derives size, position and world matrix. For a rectangle, anchors, pivot,
 * anchored position and size delta are what counts, and _position follows from them.
 */
#include "engine/scene/transform.hpp"

#include "engine/scene/world.hpp"

namespace engine {

const Transform* Transform::GetParent() const { return _owner._parent ? &_owner._parent->transform : nullptr; }

void Transform::Invalidate() {
  if (_isStale) return;  // then everything below is stale too
  _isStale = true;
  for (auto& child : _owner.GetChildren()) child->transform.Invalidate();
}

void Transform::Refresh() const {
  if (!_isStale) return;
  const Transform* parent = GetParent();
  // Parents go first, since the matrix and the rectangle below build on theirs. It also keeps the
  // rule that Invalidate's early return relies on: nothing fresh lies below something stale.
  if (parent) parent->Refresh();
  if (_isRect) {
    // With a parent 200 wide, anchors from 0 to 1 and a delta of -40, the width is 160. Where the
    // anchors coincide, the delta is the size.
    Vec2 size = GetParentRect().Size() * (_anchors.max - _anchors.min) + _sizeDelta;
    if (std::exchange(_size, size) != size && _owner.IsLive()) _owner.GetWorld()._resized.push_back(_owner);
    _position = Vec3(GetAnchorReference() + _anchoredPosition, _position.z);
  }
  Affine local = Affine::Make(_position, _rotation, _scale);
  _world = parent ? parent->_world * local : local;
  _isStale = false;
}

Rect Transform::GetParentRect() const {
  const Transform* parent = GetParent();
  return parent && parent->_isRect ? parent->GetRect() : Rect{};
}

Vec2 Transform::GetAnchorReference() const {
  return GetParentRect().Inner(_anchors.min + (_anchors.max - _anchors.min) * _pivot);
}

Vec3 Transform::GetLocalPosition() const {
  Refresh();
  return _position;
}

void Transform::SetLocalPosition(Vec3 position) {
  // Undoes the sum in Refresh, which would otherwise overwrite the new position: with the
  // reference at (100, 50), a position of (110, 60) is stored as (10, 10).
  if (_isRect) _anchoredPosition = Vec2(position) - GetAnchorReference();
  _position = position;
  Invalidate();
}

void Transform::SetLocalRotation(float degrees) {
  // Kept from 0 up to 360: 450 becomes 90, and -90 becomes 270.
  float turned = std::fmod(degrees, 360.f);
  _rotation = turned < 0 ? turned + 360 : turned;
  Invalidate();
}

void Transform::SetLocalScale(Vec3 scale) {
  _scale = scale;
  Invalidate();
}

const Affine& Transform::GetWorld() const {
  Refresh();
  return _world;
}

Vec3 Transform::GetPosition() const {
  Refresh();
  // The z is the object's own and isn't added to that of its parents.
  return {_world.origin, _position.z};
}

void Transform::SetPosition(Vec3 position) {
  const Transform* parent = GetParent();
  SetLocalPosition({parent ? parent->ToLocal(position) : Vec2(position), position.z});
}

float Transform::GetRotation() const {
  Vec2 right = GetWorld().x;
  // A mirrored or squashed x axis says nothing about turning; the y axis then does.
  if (_scale.x <= 0) right = Vec2{_world.y.y, -_world.y.x};
  float degrees = Degrees(std::atan2(right.y, right.x));
  return degrees < 0 ? degrees + 360 : degrees;
}

void Transform::SetRotation(float degrees) {
  const Transform* parent = GetParent();
  SetLocalRotation(parent ? degrees - parent->GetRotation() : degrees);
}

Vec2 Transform::GetScale() const {
  const Affine& world = GetWorld();
  float width = world.x.Length();
  // The determinant carries the sign, so a mirrored object gets a negative height.
  return {width, width > 0 ? world.Determinant() / width : world.y.Length()};
}

Vec2 Transform::ToLocal(Vec2 world) const {
  auto inverse = GetWorld().Inverse();
  // A world matrix squashed to nothing has no inverse; the answer is then the origin.
  return inverse ? (*inverse)(world) : Vec2{};
}

Vec2 Transform::GetUp() const { return GetWorld().y.Normalized(); }

void Transform::LookAt(Vec2 world) {
  Vec2 direction = world - Vec2(GetPosition());
  // Turns the y axis towards the point: straight above is 0 degrees, to the right is -90. A point
  // at the own position has no direction and changes nothing.
  if (direction.SquaredLength() > 0) SetRotation(Degrees(std::atan2(-direction.x, direction.y)));
}

void Transform::MakeRect() {
  if (_isRect) return;
  _isRect = true;
  SetAnchoredPosition(_position);
}

void Transform::SetAnchors(Anchors anchors) {
  _anchors = anchors;
  Invalidate();
}

void Transform::SetPivot(Vec2 pivot) {
  _pivot = pivot;
  Invalidate();
}

void Transform::SetAnchoredPosition(Vec2 position) {
  _anchoredPosition = position;
  Invalidate();
}

Vec2 Transform::GetSize() const {
  Refresh();
  return _isRect ? _size : Vec2{};
}

void Transform::SetSize(Vec2 size) { SetSizeDelta(size - GetParentRect().Size() * (_anchors.max - _anchors.min)); }

void Transform::SetSizeDelta(Vec2 delta) {
  _sizeDelta = delta;
  Invalidate();
}

void Transform::SetOffsets(Vec2 min, Vec2 max) {
  _sizeDelta = max - min;
  // Offsets (10, 20) and (-30, -40) with a centred pivot give a delta of (-40, -60) and an
  // anchored position of (-10, -10).
  _anchoredPosition = min + _sizeDelta * _pivot;
  Invalidate();
}

void Transform::StretchToParent() {
  SetAnchors({{0, 0}, {1, 1}});
  SetOffsets({}, {});
}

Rect Transform::GetRect() const {
  Vec2 size = GetSize();
  // The pivot is the local origin: a size of (100, 40) with the pivot (0.5, 0) starts at (-50, 0).
  return Rect::At(-(size * _pivot), size);
}

std::array<Vec2, 4> Transform::GetWorldCorners() const {
  auto corners = GetRect().Corners();
  for (Vec2& corner : corners) corner = ToWorld(corner);
  return corners;
}

void Transform::CopyFrom(const Transform& other) {
  _scale = other._scale;
  _rotation = other._rotation;
  _isRect = other._isRect;
  _anchors = other._anchors;
  _pivot = other._pivot;
  _anchoredPosition = other._anchoredPosition;
  _sizeDelta = other._sizeDelta;
  _position = other._position;
  // Size and world matrix aren't copied, as they depend on the parent; the next Refresh works them
  // out.
  Invalidate();
}

}  // namespace engine
