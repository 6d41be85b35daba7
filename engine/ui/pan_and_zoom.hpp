#pragma once
#include "engine/container/parameters.hpp"
#include "engine/motion/tween.hpp"
#include "engine/render/camera.hpp"

namespace engine {

class Input;
class Renderer;
class TouchLock;

/// Lets the player drag and zoom a picture that is larger than the screen, by moving the camera on its object. What
/// lies under the fingers or the mouse stays there. Flung, the picture runs on; its ends give way a little.
class PanAndZoom final : public Component {
 public:
  using Needs = Types<Camera>;
  void Inject(Input& input, Screen& screen, TouchLock& touchLock, Lazy<Renderer> renderer);
  void OnCreated() override { _camera = GetObject().Get<Camera>(); }
  void OnUpdate() override;

  /// Where the picture is in the world, and the object on which fingers come down, or on something below it.
  void SetPicture(const Rect& box, Object& surface);
  /// The shares of the screen's height where other things lie over the picture: it can be moved out from under them.
  void SetCovered(float top, float bottom) { _top = top, _bottom = bottom; }
  /// Only keeps the player from moving it.
  void SetLocked(bool isLocked);
  /// Whether a finger is on it.
  bool IsHeld() const { return !_fingers.empty(); }

  /// The camera's size at which the picture just fills the room that is left, or the largest that it may have.
  float GetLargestSize() const;
  float GetSmallestSize() const { return _smallestSize; }
  /// As near to that as the picture allows.
  void LookAt(Vec2 position, float size);
  /// The player can't interfere.
  Tween LookAt(Vec2 position, float size, float seconds);

  /// In each frame in which the player does it.
  const Signal<>& Swiped() const { return _swiped; }
  const Signal<>& Zoomed() const { return _zoomed; }

 private:
  /// Where the fingers are: the point in the middle of them, and how far they are from it.
  struct Grip {
    Vec2 middle;
    float spread = 0;
  };

  void Stop();
  void Forget(const std::function<bool(std::int64_t finger)>& which);
  Grip GetGrip() const;
  void Follow(const Grip& grip, float seconds);
  void FollowWheel(float seconds);
  void RunOn(float seconds);

  /// Brings what appears at one pixel to another, at another size.
  void Bring(Vec2 from, Vec2 to, float size);
  float ClampSize(float size) const;
  /// The nearest place from which the camera sees nothing but the picture.
  Vec2 Clamp(Vec2 position) const;
  Vec2 GetPosition() const { return GetTransform().GetPosition(); }
  void MoveTo(Vec2 position) { GetTransform().SetPosition({position, GetTransform().GetPosition().z}); }

  float _smallestSize = 2;
  float _largestSize = 0;  ///< none
  BOOST_DESCRIBE_CLASS(PanAndZoom, (), (), (), (_smallestSize, _largestSize))

  Input* _input = nullptr;
  Screen* _screen = nullptr;
  TouchLock* _touchLock = nullptr;
  std::optional<Lazy<Renderer>> _renderer;
  Ref<Camera> _camera;

  Rect _picture;
  Ref<Object> _surface;
  Subscription _onPressed;
  float _top = 0, _bottom = 0;
  bool _isLocked = false;

  std::vector<std::int64_t> _fingers;
  std::optional<Grip> _grip;  // in the last frame; none if the fingers were others
  bool _isDragged = false;    // they have moved far enough
  Vec2 _free;                 // where the camera would be if the picture had no ends
  Vec2 _velocity;             // in units of canvases
  float _wheelSize = 0;       // what the wheel has asked for; 0 when that is done
  Tween _flight;
  Signal<> _swiped, _zoomed;
};

}  // namespace engine
