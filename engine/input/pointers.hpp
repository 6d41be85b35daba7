#pragma once
#include "engine/input/input.hpp"
#include "engine/input/pointer.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/render/renderer.hpp"

namespace engine {

/// Brings what fingers do to the objects under them.
class Pointers {
 public:
  Pointers(Input& input, TouchLock& lock, Renderer& renderer);

  /// Once a frame. Flows that an event wakes go on before the next event.
  void Update();

 private:
  struct Press;
  void Handle(const TouchSample& sample);
  void Begin(const TouchSample& sample);
  void Move(Press& press, Vec2 position);
  void End(Press& press, bool canClick);

  Input& _input;
  TouchLock& _lock;
  Renderer& _renderer;
  std::vector<std::unique_ptr<Press>> _presses;
  bool _wasLocked = false;
  Subscription _onLocked;
};

}  // namespace engine
