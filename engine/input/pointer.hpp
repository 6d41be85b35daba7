#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "engine/math/vec.hpp"
#include "engine/scene/component.hpp"

namespace engine {

/// What a finger or the mouse does to an object. Points of the screen are in pixels, see `Screen`.
struct PointerEvent {
  std::int64_t touch = 0;
  Vec2 position;
  Vec2 pressPosition;
  Vec2 movement;              ///< since the drag event before
  Ref<Object> target;         ///< what lies there; the handler's object or something below it
  bool cancelsClick = false;  ///< set by who takes a drag for itself: the press then ends without a click
};

// What a component implements to hear them. Each kind of event goes to all its handlers on the object that was touched,
// or on the nearest ancestor that has any. A finger stays with those that it met when it came down.

struct IPressHandler {
  virtual ~IPressHandler() = default;
  virtual void OnPress(PointerEvent& event) = 0;
};

/// The end of a press, wherever the finger is by then.
struct IReleaseHandler {
  virtual ~IReleaseHandler() = default;
  virtual void OnRelease(PointerEvent& event) = 0;
};

/// Pressed and released on the same handler's object, however far the finger went: see `pressPosition`.
struct IClickHandler {
  virtual ~IClickHandler() = default;
  virtual void OnClick(PointerEvent& event) = 0;
};

struct IDragHandler {
  virtual ~IDragHandler() = default;
  virtual void OnDragBegin(PointerEvent& event) {}
  virtual void OnDrag(PointerEvent& event) = 0;
  virtual void OnDragEnd(PointerEvent& event) {}
};

/// Tells of the clicks on its object.
class ClickListener final : public Extends<Component, IClickHandler> {
 public:
  void OnClick(PointerEvent& event) override { clicked.Emit(event); }
  Signal<const PointerEvent&> clicked;
};

/// Tells when its object is pressed and released.
class PressListener final : public Extends<Component, IPressHandler, IReleaseHandler> {
 public:
  void OnPress(PointerEvent& event) override { pressed.Emit(event); }
  void OnRelease(PointerEvent& event) override { released.Emit(event); }
  Signal<const PointerEvent&> pressed, released;
};

/// Tells of drags that begin on its object.
class DragListener final : public Extends<Component, IDragHandler> {
 public:
  void OnDragBegin(PointerEvent& event) override { began.Emit(event); }
  void OnDrag(PointerEvent& event) override { dragged.Emit(event); }
  void OnDragEnd(PointerEvent& event) override { ended.Emit(event); }
  Signal<const PointerEvent&> began, dragged, ended;
};

}  // namespace engine
