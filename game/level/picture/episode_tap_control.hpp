#pragma once
#include "engine/input/pointer.hpp"
#include "game/game.hpp"

namespace game::level {

/// The area of a level's picture, or the journey's map. Fingers that move it find nothing, nor does one that rests on
/// it meanwhile, as a thumb does when another finger zooms.
class EpisodeTapControl final : public Extends<Component, IPressHandler, IReleaseHandler, IDragHandler> {
 public:
  void OnPress(PointerEvent& event) override { _takesPart[event.touch] = _dragCount > 0; }
  void OnRelease(PointerEvent& event) override;
  void OnDragBegin(PointerEvent& event) override;
  void OnDrag(PointerEvent&) override {}
  void OnDragEnd(PointerEvent&) override { --_dragCount; }

 private:
  int _dragCount = 0;
  /// For each finger on the picture, whether it belongs to a drag.
  std::map<std::int64_t, bool> _takesPart;
};

}  // namespace game::level
