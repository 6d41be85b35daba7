#pragma once
#include "engine/input/pointer.hpp"
#include "game/game.hpp"

namespace game::level {

/// The area of a level's picture: a drag that begins anywhere on it moves the picture, and then finds nothing.
class EpisodeTapControl final : public Extends<Component, IDragHandler> {
 public:
  void OnDragBegin(PointerEvent& event) override { event.cancelsClick = true; }
  void OnDrag(PointerEvent&) override {}
};

}  // namespace game::level
