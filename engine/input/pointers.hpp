#pragma once
#include "engine/input/input.hpp"
#include "engine/input/pointer.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/render/renderer.hpp"

namespace engine {

/// Brings what fingers do to the objects under them. What lies in front swallows a touch, handled or not.
class Pointers {
 public:
  Pointers(const Input& input, TouchLock& lock, Screen& screen, Renderer& renderer);

  /// Once a frame. Flows that an event wakes go on before the next event.
  void Update();

 private:
  /// A finger that is down, and who gets to hear of it.
  struct Press {
    PointerEvent event;
    Ref<Object> released, clicked, dragged;
    bool isDragging = false, isLost = false;
  };

  void Handle(const TouchSample& sample);
  void Begin(const TouchSample& sample);
  void Move(Press& press, Vec2 position);
  void End(Press& press, bool canClick);
  void Release(Press& press);

  const Input& _input;
  TouchLock& _lock;
  Screen& _screen;
  Renderer& _renderer;
  std::vector<Press> _presses;
  Subscription _onLocked;
};

}  // namespace engine
