#pragma once
#include "engine/input/input.hpp"
#include "engine/input/pointer.hpp"
#include "game/level/camera/episode_camera.hpp"

namespace game::level {

/// The area of a level's picture: a drag that begins anywhere on it moves the picture, and then finds nothing.
class EpisodeTapControl final : public Extends<Component, IPressHandler, IDragHandler, IPointerDownListener> {
 public:
  void Inject(Input& input) { _input = &input; }

  bool IsPointerDown() const override { return _isPointerDown && _input->IsPressed(); }
  void OnPress(PointerEvent&) override { _isPointerDown = true; }
  void OnDragBegin(PointerEvent& event) override { event.cancelsClick = true; }
  void OnDrag(PointerEvent&) override {}
  void OnUpdate() override { _isPointerDown = IsPointerDown(); }

 private:
  Input* _input = nullptr;
  bool _isPointerDown = false;
};

}  // namespace game::level
