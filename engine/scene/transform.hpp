#pragma once
#include "engine/math/affine.hpp"

namespace engine {

class Object;

/// How the rectangle of a UI object lies in its parent's.
struct Anchors {
  Vec2 min{0.5f, 0.5f}, max{0.5f, 0.5f};
  bool operator==(const Anchors&) const = default;
};
BOOST_DESCRIBE_STRUCT(Anchors, (), (min, max))

/// Where an object is: position, rotation and scale in its parent, and for UI objects a rectangle too.
/// Everything read from it is exact right after any change.
class Transform {
 public:
  explicit Transform(Object& owner) : _owner(owner) {}

  // ---- in the parent
  Vec3 GetLocalPosition() const;
  void SetLocalPosition(Vec3 position);
  /// Degrees from 0 to 360, counter-clockwise.
  float GetLocalRotation() const { return _rotation; }
  void SetLocalRotation(float degrees);
  Vec3 GetLocalScale() const { return _scale; }
  void SetLocalScale(Vec3 scale);
  void SetLocalScale(float all) { SetLocalScale({all, all, all}); }

  // ---- in the world
  const Affine& GetWorld() const;
  Vec3 GetPosition() const;
  void SetPosition(Vec3 position);
  float GetRotation() const;
  void SetRotation(float degrees);
  Vec2 GetScale() const;
  Vec2 ToWorld(Vec2 local) const { return GetWorld()(local); }
  /// The origin where this was squashed to nothing.
  Vec2 ToLocal(Vec2 world) const;
  /// Up in its own frame, with length 1.
  Vec2 GetUp() const;
  /// Turns so that "up" points there.
  void LookAt(Vec2 world);

  // ---- the rectangle of a UI object
  bool IsRect() const { return _isRect; }
  /// Gives it a rectangle; its position counts from the anchors then. A second call changes nothing.
  void MakeRect();
  /// Keeps anchored position and size delta, so the rectangle may jump; as do the pivot's changes.
  void SetAnchors(Anchors anchors);
  Vec2 GetPivot() const { return _pivot; }
  void SetPivot(Vec2 pivot);
  /// From the anchors' reference point to the pivot.
  Vec2 GetAnchoredPosition() const { return _anchoredPosition; }
  void SetAnchoredPosition(Vec2 position);
  Vec2 GetSize() const;
  void SetSize(Vec2 size);
  void SetWidth(float width) { SetSize({width, GetSize().y}); }
  void SetHeight(float height) { SetSize({GetSize().x, height}); }
  /// What the size adds to the distance between the anchors.
  void SetSizeDelta(Vec2 delta);
  /// Distance of the lower left and upper right corners from their anchors.
  void SetOffsets(Vec2 min, Vec2 max);
  void StretchToParent();
  /// In local coordinates: the pivot is the origin.
  Rect GetRect() const;
  /// Lower left, upper left, upper right, lower right.
  std::array<Vec2, 4> GetWorldCorners() const;

  /// Takes over every value that doesn't depend on the parent.
  void CopyFrom(const Transform& other);

 private:
  friend class Object;
  void Invalidate();
  void Refresh() const;
  const Transform* GetParent() const;
  Rect GetParentRect() const;
  Vec2 GetAnchorReference() const;

  Object& _owner;
  Vec3 _scale{1, 1, 1};
  float _rotation = 0;
  bool _isRect = false;
  Anchors _anchors;
  Vec2 _pivot{0.5f, 0.5f}, _anchoredPosition, _sizeDelta{100, 100};

  // Derived from the values above and the parents; valid unless _isStale.
  mutable bool _isStale = true;
  mutable Vec3 _position;  // a rectangle's comes from its anchors
  mutable Vec2 _size;
  mutable Affine _world;
};

}  // namespace engine
