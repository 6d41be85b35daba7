#pragma once
#include "engine/async/signal.hpp"
#include "engine/math/affine.hpp"
#include "engine/scene/object.hpp"

namespace engine {

class Camera;

/// What the player sees: the size of the picture, the cameras that fill it, and where in it things appear. All points
/// of the screen are pixels from its lower left corner.
class Screen {
 public:
  static constexpr std::string_view kMainCameraTag = "MainCamera";
  /// Canvases are this high, whatever the screen.
  static constexpr Vec2 kCanvasReference{2048, 2732};

  explicit Screen(Vec2 size = {1080, 1920});

  Vec2 GetSize() const { return _size; }
  void SetSize(Vec2 size);
  /// The part that nothing of the device covers.
  Rect GetSafeArea() const { return _safeArea.value_or(Rect{{}, _size}); }
  /// None is the whole screen.
  void SetSafeArea(std::optional<Rect> area);
  Signal<> changed;
  /// How far a finger may miss or tremble, in pixels: 24 on a screen that is 1920 high.
  float GetFingertip() const { return _size.y / 80; }
  /// The scale of what was designed for a screen of this width through height: it shrinks on narrower ones.
  float GetFit(float aspect = 9.f / 16) const { return std::min(_size.x / _size.y / aspect, 1.f); }

  /// The units of a canvas that fills a picture of so many pixels.
  static Vec2 GetCanvasSize(Vec2 pixels);
  Vec2 GetCanvasSize() const { return GetCanvasSize(_size); }
  /// From the units of canvases, whose middle is the origin, to pixels.
  static Affine CanvasToPixels(Vec2 pixels);

  /// The running ones, in the order in which they draw; those with a texture of their own come first.
  const std::vector<Camera*>& GetCameras() const { return _cameras; }
  /// The one tagged "MainCamera"; null while there is none.
  Camera* GetMainCamera() const;
  /// The one that looks at a place of the world: others may look at other places of it. Null while there is none.
  const Camera* FindCamera(Vec2 place) const;

  // ---- Where things appear. Objects on canvases and objects of the world have different coordinates; these tell them
  // apart by the canvas above the object, and its mode.

  /// From the coordinates that the object's `GetPosition` is in, to pixels.
  Affine ToPixels(const Object& object) const;
  /// Where the object appears.
  Vec2 GetPoint(const Object& object) const;
  /// A point of its rectangle, from (0, 0) lower left to (1, 1) upper right.
  Vec2 GetPoint(const Object& object, Vec2 share) const;
  /// The position at which the object would appear at this point.
  Vec2 GetPositionAt(Vec2 point, const Object& object) const;
  /// The position at which the object would appear where the other one does: for what flies from the world to the
  /// interface, or back.
  Vec2 GetPositionAt(const Object& target, const Object& object) const {
    return GetPositionAt(GetPoint(target), object);
  }

 private:
  friend class Camera;
  void Add(Camera& camera);
  void Remove(Camera& camera);

  Vec2 _size;
  std::optional<Rect> _safeArea;
  std::vector<Camera*> _cameras;
};

}  // namespace engine
